export const timeout = 20_000;
export const maximumAge = 20_000;
