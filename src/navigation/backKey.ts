/** On phones the layers and the stack listen to the back key themselves. */
export const useBackKey = () => undefined;
