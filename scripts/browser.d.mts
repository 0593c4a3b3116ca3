export const findBrowser: () => string | undefined;
export const installBrowser: () => string | undefined;
