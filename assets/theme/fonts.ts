import { FillGradient } from 'pixi.js';
import { Font } from '@game/engine';
import { colors, tones, type Tone } from './tokens';

const SYSTEM = ['PingFang SC', 'Microsoft YaHei', 'Noto Sans CJK SC', 'sans-serif'];
const DISPLAY = ['Lilita One', 'ZCOOL KuaiLe', 'Noto Sans SC', ...SYSTEM];

function digits(stops: string[], edge: string): Font {
  const colorStops = stops.map((color, index) => ({ color, offset: 0.2 + (0.6 * index) / (stops.length - 1) }));
  const fill = new FillGradient({ end: { x: 0, y: 1 }, colorStops });
  return new Font({ fontFamily: DISPLAY, fill, stroke: { color: edge, width: 6, join: 'round' } }, true);
}

const toned = ({ rim, top, bottom, edge }: Tone) => digits([rim, top, bottom], edge);

/** Each has the resource path "font/" and its name. All but the first two are sheets of glyphs, for running numbers. */
export const fonts = {
  display: new Font({ fontFamily: DISPLAY }),
  body: new Font({ fontFamily: ['Noto Sans SC', ...SYSTEM] }),
  white: digits([colors.white, colors.white], colors.night),
  gold: toned({ ...tones.gold, edge: tones.gold.ink }),
  silver: toned({ ...tones.silver, edge: tones.silver.ink }),
  go: toned(tones.go),
  blue: toned(tones.blue),
  red: toned(tones.red),
};

export type FontName = keyof typeof fonts;
