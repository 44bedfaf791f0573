export const EMOJI_COUNT = 24;

/** How emoji are written in a message. */
export interface EmojiCode {
  /** The character that starts a code. */
  subSymbol: string;
  /** The most digits of a code. */
  sublenght: number;
  _emojiMaxNum: number;
}

export const USUAL_CODE: EmojiCode = { subSymbol: '#', sublenght: 2, _emojiMaxNum: EMOJI_COUNT };

const twoDigits = (number: number): string => String(number).padStart(2, '0');

export const emojiPath = (number: number): string => `fish/chat/emoji/emoji_${twoDigits(number)}`;

/** Always as long as a code can be, so that a number which the player writes behind it stays his. */
export const emojiCode = (number: number): string => `${USUAL_CODE.subSymbol}${twoDigits(number)}`;

/** A message as runs of text and the numbers of its emoji. What is no valid code stays as it was typed. */
export function splitEmoji(message: string, { subSymbol, sublenght, _emojiMaxNum } = USUAL_CODE): (string | number)[] {
  const pieces: (string | number)[] = [];
  const pattern = new RegExp(`${subSymbol.replace(/\W/g, '\\$&')}(\\d{1,${sublenght}})`, 'g');
  let runStart = 0;
  for (const { 0: code, 1: digits, index } of message.matchAll(pattern)) {
    const number = Number(digits);
    if (number < 1 || number > _emojiMaxNum) continue;
    pieces.push(message.slice(runStart, index), number);
    runStart = index + code.length;
  }
  return [...pieces, message.slice(runStart)].filter(piece => piece !== '');
}
