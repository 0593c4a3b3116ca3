/** Left to the browser. */
export const useKeepAwake = () => {};
