export const precompiled: string;
export const treeShaking: Record<string, string>;
