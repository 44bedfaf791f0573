import { Font } from '@game/engine';
import { colors, tones } from './tokens';

const SYSTEM = ['PingFang SC', 'Microsoft YaHei', 'Noto Sans CJK SC', 'sans-serif'];
const DISPLAY = ['GameLatin', 'GameHanzi', 'GameBody', ...SYSTEM];

const digits = (fill: string, edge: string) =>
  new Font({ fontFamily: DISPLAY, fill, stroke: { color: edge, width: 6, join: 'round' } }, true);

/** Each has the resource path "font/" and its name. All but the first two put running numbers together from glyphs. */
export const fonts = {
  display: new Font({ fontFamily: DISPLAY }),
  body: new Font({ fontFamily: ['GameBody', ...SYSTEM] }),
  white: digits(colors.white, colors.night),
  gold: digits('#ffdb4d', tones.gold.ink),
  silver: digits('#e3edf8', tones.silver.ink),
  go: digits('#a4f56f', tones.go.edge),
  blue: digits('#9fe6ff', tones.blue.edge),
  red: digits('#ff8a80', '#6b0c0e'),
};

export type FontName = keyof typeof fonts;

/** A font for texts that are codes: with `pictureFont({ _: '/', y: '元' })` the text "3_5y" reads "3/5元". */
export const pictureFont = (letters: Record<string, string>, look: FontName = 'display'): Font =>
  fonts[look].showing(letters);
