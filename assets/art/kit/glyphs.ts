import type { Tone, ToneName } from '../../theme/tokens';
import { adjust, type Adjustments, region } from './adjust';
import { define, paint, toneOf, type Paint } from './paint';
import { svg, type Picture } from './Picture';

/** The icon sets are far too large to import: a recipe leaves this mark, and the baker fills in the drawing. */
const mark = (set: string, name: string) => `<glyph set="${set}" name="${name}"/>`;

const EMOJI_GRID = 32;
const EMBLEM_GRID = 512;

/** How much of its square a glyph takes, so that its edge has room. */
const EMOJI_SHARE = 0.96;

/** Thin lines and air, which an edge would smother. */
const EDGELESS = new Set(['bubbles', 'snowflake']);

/** A shaded, full-colour glyph by its name in the set: "shark", "wrapped-gift", "gem-stone". */
export function emoji(name: string, size = 96, options: Adjustments = {}): Picture {
  const [margin, scale] = [(size * (1 - EMOJI_SHARE)) / 2, (size * EMOJI_SHARE) / EMOJI_GRID];
  const place = `translate(${margin} ${margin}) scale(${scale})`;
  const glyph = svg(size, `<g transform="${place}">${mark('fluent-emoji', name)}</g>`);
  return adjust(EDGELESS.has(name) ? glyph : enamel(glyph), options);
}

/** Gives a soft glyph the hand of the drawn things: a dark edge in its own colours, a light upper rim and full colours. */
function enamel({ size, svg: glyph }: Picture): Picture {
  const edge = 0.32 * Math.sqrt(size[0]);
  const steps =
    '<feColorMatrix type="saturate" values="1.25" result="body"/>' +
    `<feOffset in="SourceAlpha" dy="${edge * 0.9}" result="below"/>` +
    '<feComposite in="SourceAlpha" operator="out" in2="below"/>' +
    '<feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 0.95 0 0 0 0.7 0" result="rim"/>' +
    `<feGaussianBlur in="SourceGraphic" stdDeviation="${edge * 0.85}"/>` +
    '<feColorMatrix values="0.36 0 0 0 0 0 0.26 0 0 0 0 0 0.36 0 0.1 0 0 0 12 -1.6" result="edge"/>' +
    '<feMerge><feMergeNode in="edge"/><feMergeNode in="body"/><feMergeNode in="rim"/></feMerge>';
  const { url, markup } = define('filter', `${region(size, 'filterUnits')} color-interpolation-filters="sRGB"`, steps);
  return { size, svg: `${markup}<g filter="${url}">${glyph}</g>` };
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
