import { tones, type Tone, type ToneName } from '../../theme/tokens';

/** Evenly spread colours; "#fff8 0.3" pins one to a place. */
type Stops = readonly string[];

/** A colour, a gradient from top to bottom, one from left to right, or one from the centre outwards. */
export type Paint = string | Stops | { across: Stops } | { radial: Stops };

export const toneOf = (tone: ToneName | Tone): Tone => (typeof tone === 'string' ? tones[tone] : tone);

/** Names a definition after its content, so that pictures combine without clashes and hash alike on every run. */
export function define(tag: string, attributes: string, content: string): { url: string; markup: string } {
  let hash = 0x811c9dc5;
  for (const character of tag + attributes + content) hash = Math.imul(hash ^ character.charCodeAt(0), 0x01000193);
  const id = `d${(hash >>> 0).toString(36)}`;
  return { url: `url(#${id})`, markup: `<defs><${tag} id="${id}" ${attributes}>${content}</${tag}></defs>` };
}

/** For hand-written SVG: put `markup` anywhere and use `url` as a fill or a stroke. */
export function paint(fill: Paint): { url: string; markup: string } {
  if (typeof fill === 'string') return { url: fill, markup: '' };
  if ('radial' in fill) return define('radialGradient', '', stops(fill.radial));
  if ('across' in fill) return define('linearGradient', '', stops(fill.across));
  return define('linearGradient', 'x2="0" y2="1"', stops(fill));
}

function stops(list: Stops): string {
  return list
    .map((stop, index) => {
      const [color, offset = index / Math.max(1, list.length - 1)] = stop.split(' ');
      return `<stop offset="${offset}" stop-color="${color}"/>`;
    })
    .join('');
}

/** Red, green and blue of "#rgb" or "#rrggbb", each from 0 to 1. */
export function channels(color: string): number[] {
  const digits = color.length < 7 ? color.slice(1).replace(/./g, '$&$&') : color.slice(1);
  return [0, 2, 4].map(start => parseInt(digits.slice(start, start + 2), 16) / 255);
}

const toHex = (parts: number[]) =>
  `#${parts.map(part => (256 + Math.round(part * 255)).toString(16).slice(1)).join('')}`;

export const alpha = (color: string, opacity: number): string => toHex([...channels(color), opacity]);

/** The colour that lies `share` of the way from one to the other. */
export function mix(from: string, to: string, share: number): string {
  const target = channels(to);
  return toHex(channels(from).map((part, index) => part + (target[index] - part) * share));
}

/** A whole tone around one colour, for surfaces that the theme has no name for. */
export function toneFrom(color: string): Tone {
  return {
    top: mix(color, '#fff', 0.4),
    bottom: mix(color, '#000', 0.12),
    rim: mix(color, '#fff', 0.72),
    edge: mix(color, '#000', 0.55),
    ink: '#ffffff',
  };
}
