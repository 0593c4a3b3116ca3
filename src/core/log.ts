import { Constant } from './settings';

/**
 * Writes to the debug console, and nowhere else; silent in release builds. Bodies and query values hold credentials, codes,
 * card data or health data, so callers name what happened and never hand over what was sent.
 */
export const log = (what: string) => {
  if (typeof __DEV__ !== 'undefined' && __DEV__) console.debug(what);
};

/** An address without its query, whose values say who the patient is and what ails him. */
export const withoutQuery = (address: string) => address.split('?', 1)[0]!;

/** Notes an error that nobody needs to hear of. */
export const renderErrorCatch = (screen = '', operation = '', error?: unknown) =>
  log(`${Constant.messageErrorCatch}${error instanceof Error ? error.message : ''}( ${screen} - ${operation})`);
