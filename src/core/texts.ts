// The servers write names in capitals, and some texts as they stand in an address. These make them fit to be read.

const title = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();
const isText = (value: unknown): value is string => typeof value === 'string';

export const decodeData = (text = '') => {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
};

export const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** For a search by name: whoever types in a hurry leaves out the accents, and keyboards put a blank behind. */
export const nameContains = (name: string | null | undefined, typed: string) =>
  withoutAccents(name ?? '')
    .toLowerCase()
    .includes(withoutAccents(typed).trim().toLowerCase());

const cleaned = (text: string | null | undefined) =>
  decodeData(text ?? '')
    .replace('  ', ' ')
    .trim();

export const loweCaseWord = (text: string | null | undefined) => cleaned(text).toLowerCase();
export const upperCaseWord = (text: string | null | undefined) => cleaned(text).toUpperCase();
/** Each word with a capital, behind signs too: "¿Qué?". */
export const capitalizeFirstWord = (text: string | null | undefined) =>
  loweCaseWord(text).replace(/\S+/g, (word) => word.replace(/[a-z\dà-öø-ÿ]/, (letter) => letter.toUpperCase()));

export const capitalizeFirstLetter = <T>(value: T) =>
  isText(value) ? value.charAt(0).toUpperCase() + value.slice(1) : value;
export const capitalizeFirstLetterOnly = <T>(value: T) => (isText(value) ? value.replace(/[^ ]+/g, title) : value);
export const capitalizeWords = (text: string | null | undefined) => capitalizeFirstLetterOnly(text ?? '');
export const capitalizeWholeWord = <T>(value: T) => (isText(value) ? value.toUpperCase() : value);
export const capitalizeSentence = title;
export const capitalizeWordsWithDash = (value: unknown) =>
  isText(value) ? value.replace(/[^\s-]+/g, title) : undefined;

/** For names of places and services: initials ("J.R.") and codes ("b12x") keep their letters. */
export const TextFormat = (text: string) =>
  text.replace(/[^ ]+/g, (word) => {
    if (/^([A-Z]\.)+$/.test(word)) return word;
    if (/[a-z]\d/i.test(word)) return capitalizeFirstLetter(word);
    return word.replace(/[^-]+/g, title);
  });

export const fullPatientName = (first?: string | null, ...others: (string | null | undefined)[]) =>
  [first ?? '', ...others.filter(Boolean)].join(' ');

/** The servers write a doctor's two surnames first. */
export const formatDoctorName = (name: string | null | undefined) => {
  const words = (name ?? '').trim().split(/\s+/).map(title);
  if (words.length > 2) words.unshift(...words.splice(-2));
  return words.join(' ');
};

const longest = 26;
export const cutText = (text: string) =>
  text.replace(/\s/g, '').length < longest ? text : `${text.slice(0, longest)}...`;

export const safeText = (text: string | null | undefined) => text ?? 'Error de carga';
export const safeNumber = (number: number | null | undefined) => number ?? 0;

/** The pieces of a text whose important parts stand between asterisks, in their order. */
export const starred = (text: string | null | undefined) =>
  text?.split(/\*(.*?)\*/).map((piece, place) => ({ text: piece, strong: place % 2 === 1 })) ?? [];
export const getsubtitleConfig2 = (text: string | null | undefined) => starred(text).map((piece) => piece.text);
