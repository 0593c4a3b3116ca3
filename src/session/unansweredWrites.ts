/**
 * The subjects of the writes that may have happened though no answer has said so. They outlive their screen: whoever
 * reads of a lost connection goes back and starts again as often as he presses again.
 */
export const unansweredWrites = new Set<string>();
