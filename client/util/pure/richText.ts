const NUMBER = /\d+(?:\.\d+)?/g;
const WHITE = '#FFFFFF';

/** What a run of `sliceByNumber` is made of. */
const RunKind = { Number: 0, String: 1 } as const;

type StyledText = readonly [text: string | number, color: string, size: number];

export function conv2RichText(text: string | number, color: string): string {
  return `<color=${color}>${text}</color>`;
}

export function getRichText(text: string | number, color: string, size: number): string {
  return conv2RichText(`<size=${size}>${text}</size>`, color);
}

export function getRichTextByArray(entries: readonly (StyledText | null | undefined)[]): string {
  return entries.map(entry => (entry ? getRichText(...entry) : '')).join('');
}

export function converRichTextToStr(text: string): string {
  return text.replace(/[\r\n]|<[^>]*>/g, '');
}

/** The numbers of a text and the pieces around them, which an underscore splits too. */
export function splitNumAndStr(text: string): { nums: string[]; text: string[] } {
  return { nums: text.match(NUMBER) ?? [], text: text ? text.replace(NUMBER, '_').split('_') : [] };
}

export function checkFirstIsNum(text: string): boolean {
  return /^\d/.test(text);
}

/** Gives the numbers of a text one colour and the words between them another. */
export function convertStrToRichText(text: string, wordColor = WHITE, numberColor = WHITE): string {
  return text.replace(/\d+(?:\.\d+)?|\D+/g, run => conv2RichText(run, checkFirstIsNum(run) ? numberColor : wordColor));
}

/** The numbers of a text and its Chinese words of two characters or more. */
export function extStrNumAndStr(text: string): { nums: string[] | null; text: string[] | null } {
  if (!text) return { nums: [], text: [] };
  return { nums: text.match(NUMBER), text: text.match(/[\u4e00-\u9fa5]{2,}/g) };
}

/** Cuts a text into runs of digits or blanks, and runs of anything else. */
export function sliceByNumber(text: string): { type: number; value: string }[] {
  return [...text.matchAll(/([\d\s]+)|[^\d\s]+/g)].map(([value, digits]) => ({
    type: digits ? RunKind.Number : RunKind.String,
    value,
  }));
}
