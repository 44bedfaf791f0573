import { adjust } from './adjust';
import { inkOf, type InkOptions } from './glyphs';
import { paint } from './paint';
import type { Picture } from './Picture';

/** One line of outlined text in the game's display fonts: what the first lacks, which is all Chinese, is the second's. */
export function lettering(text: string, size = 28, options: InkOptions = {}): Picture {
  const { fill, edge } = inkOf(options);
  const { url, markup } = paint(fill);
  const outline = Math.max(1.6, size * 0.085);
  const safe = text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  const line = (drop: number, style: string) =>
    `<text y="${size * 0.35 + drop}" font-family="GameLatin" font-size="${size}" text-anchor="middle" ` +
    `stroke-linejoin="round" xml:space="preserve" ${style}>${safe}</text>`;
  const edged = `fill="${edge}" stroke="${edge}" stroke-width="${outline * 2}"`;
  // The display font is thin for its outline: a hairline in its own colour gives it body.
  const face = `fill="${url}" stroke="${url}" stroke-width="${size * 0.022}"`;
  const picture: Picture = {
    size: [widthInEms(text) * size + outline * 2 + 2, size * 1.1 + outline * 3],
    svg: markup + line(outline * 0.6, edged) + line(0, edged) + line(0, face),
  };
  return adjust(picture, options);
}

const ADVANCES: readonly [RegExp, number][] = [
  [/[ .,:;!'iIlj|]/, 0.3],
  [/[MWmw%@]/, 0.92],
  [/[A-Z]/, 0.68],
  [/[ -~¥]/, 0.6],
];

/** A generous guess, since recipes are read without the fonts. */
function widthInEms(text: string): number {
  return [...text].reduce((sum, letter) => sum + (ADVANCES.find(([kind]) => kind.test(letter))?.[1] ?? 0.96), 0);
}
