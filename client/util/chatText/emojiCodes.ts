export const EMOJI_COUNT = 24;

const CODE = /#(\d{1,2})/g;

export const emojiPath = (number: number): string => `fish/chat/emoji/emoji_${String(number).padStart(2, '0')}`;

/** A message as runs of text and the numbers of its emoji. What is no valid code stays as it was typed. */
export function splitEmoji(message: string): (string | number)[] {
  const pieces: (string | number)[] = [];
  let runStart = 0;
  for (const { 0: code, 1: digits, index } of message.matchAll(CODE)) {
    const number = Number(digits);
    if (number < 1 || number > EMOJI_COUNT) continue;
    pieces.push(message.slice(runStart, index), number);
    runStart = index + code.length;
  }
  return [...pieces, message.slice(runStart)].filter(piece => piece !== '');
}
