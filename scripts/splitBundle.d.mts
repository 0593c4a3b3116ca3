export const precompiled: string;
