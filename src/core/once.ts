/** Makes a thing at its first use, and gives the same one ever after. */
export const once = <T>(make: () => T) => {
  let made: { it: T } | undefined;
  return () => {
    made ??= { it: make() };
    return made.it;
  };
};
