/** A message with a link matters more than its picture, where only one of them can be sent. */
export const holdsLink = (message: string) => /:\/\/|\w\.\w/.test(message);
