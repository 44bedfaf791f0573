import type { Tone, ToneName } from '../../theme/tokens';
import { adjust, type Adjustments } from './adjust';
import { paint, toneOf, type Paint } from './paint';
import { svg, type Picture } from './Picture';

/** The icon sets are far too large to import: a recipe leaves this mark, and the baker fills in the drawing. */
const mark = (set: string, name: string) => `<glyph set="${set}" name="${name}"/>`;

const EMOJI_GRID = 32;
const EMBLEM_GRID = 512;

/** A shaded, full-colour glyph by its name in the set: "shark", "wrapped-gift", "gem-stone". */
export function emoji(name: string, size = 96, options: Adjustments = {}): Picture {
  return adjust(svg(size, `<g transform="scale(${size / EMOJI_GRID})">${mark('fluent-emoji', name)}</g>`), options);
}

export interface InkOptions extends Adjustments {
  /** Gives the gradient and the outline; without it, white with a dark blue outline. */
  tone?: ToneName | Tone;
  fill?: Paint;
  /** The outline's colour, or "none". */
  edge?: string;
}

/** How emblems and letters are coloured. */
export function inkOf({ tone, fill, edge }: InkOptions): { fill: Paint; edge: string } {
  if (!tone) return { fill: fill ?? '#ffffff', edge: edge ?? '#04204a' };
  const surface = toneOf(tone);
  return { fill: fill ?? [surface.rim, `${surface.top} 0.4`, surface.bottom], edge: edge ?? surface.edge };
}

/** A one-colour, outlined glyph by its name in the set: "cannon", "trident", "open-treasure-chest". */
export function emblem(name: string, size = 96, options: InkOptions = {}): Picture {
  const { fill, edge } = inkOf(options);
  const { url, markup } = paint(fill);
  const glyph = mark('game-icons', name);
  const outline = `<g fill="${edge}" stroke="${edge}" stroke-width="36" stroke-linejoin="round">${glyph}</g>`;
  const fit = `translate(${size * 0.04} ${size * 0.04}) scale(${(size * 0.92) / EMBLEM_GRID})`;
  return adjust(svg(size, `${markup}<g transform="${fit}">${outline}<g fill="${url}">${glyph}</g></g>`), options);
}
