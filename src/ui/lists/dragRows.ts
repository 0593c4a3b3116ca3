/** A finger moves a sideways row by itself. */
export const dragRows = () => {};
