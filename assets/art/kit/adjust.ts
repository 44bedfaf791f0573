import { channels, define } from './paint';
import type { Picture, Point, Size } from './Picture';

/** What can be done to any picture. Directions are the game's: y upwards, angles counter-clockwise. */
export interface Adjustments {
  at?: Point;
  scale?: number | Point;
  rotate?: number;
  /** Mirrors left and right. */
  flip?: boolean;
  opacity?: number;
  /** Turns all colours round the colour wheel, in degrees. */
  hue?: number;
  /** 0 is grey, 1 unchanged. */
  saturate?: number;
  brightness?: number;
  /** Repaints in shades of one colour: a golden shark, an icy crab. */
  tint?: string;
  /** Leans all colours towards this one, as the water between does. */
  haze?: string;
  blur?: number;
  outline?: string;
  glow?: string;
  /** A soft shadow below; a number says how far. */
  shadow?: boolean | number;
}

const OUTLINE_WIDTH = 2;
const SHADOW_DROP = 3;

/** Moves, turns, recolours or lights a picture. It grows to hold the result. */
export function adjust(picture: Picture, how: Adjustments = {}): Picture {
  return move(filter(turn(picture, how), how), how);
}

/** Shows a picture only where the shape is. */
export function clip(picture: Picture, shape: Picture): Picture {
  const mask = define('mask', `${region(shape.size, 'maskUnits')} mask-type="alpha"`, shape.svg);
  return { size: shape.size, svg: `${mask.markup}<g mask="${mask.url}">${picture.svg}</g>` };
}

function turn(picture: Picture, { scale = 1, rotate = 0, flip }: Adjustments): Picture {
  if (scale === 1 && !rotate && !flip) return picture;
  const [scaleX, scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
  const [width, height] = [Math.abs(picture.size[0] * scaleX), Math.abs(picture.size[1] * scaleY)];
  const [sin, cos] = [Math.sin, Math.cos].map(part => Math.abs(part((rotate * Math.PI) / 180)));
  return {
    size: [width * cos + height * sin, width * sin + height * cos],
    svg: `<g transform="rotate(${-rotate}) scale(${flip ? -scaleX : scaleX} ${scaleY})">${picture.svg}</g>`,
  };
}

function move(picture: Picture, { at, opacity = 1 }: Adjustments): Picture {
  if (!at && opacity === 1) return picture;
  const [x, y] = at ?? [0, 0];
  return {
    size: [picture.size[0] + 2 * Math.abs(x), picture.size[1] + 2 * Math.abs(y)],
    svg: `<g transform="translate(${x} ${-y})" opacity="${opacity}">${picture.svg}</g>`,
  };
}

function filter(picture: Picture, how: Adjustments): Picture {
  const { hue, saturate, brightness, tint, haze, blur = 0, outline, glow, shadow = 0 } = how;
  const halo = glow ? Math.max(2, Math.min(...picture.size) / 22) : 0;
  const drop = shadow === true ? SHADOW_DROP : Number(shadow);
  const steps = [
    hue && `<feColorMatrix type="hueRotate" values="${hue}"/>`,
    saturate !== undefined && `<feColorMatrix type="saturate" values="${saturate}"/>`,
    tint && tintStep(tint),
    brightness !== undefined && transfer(() => `type="linear" slope="${brightness}"`),
    haze && hazeStep(haze),
    blur && `<feGaussianBlur stdDeviation="${blur}"/>`,
    outline && behind(outline, OUTLINE_WIDTH * 0.6, 12),
    glow && behind(glow, halo, 1.7),
    drop && behind('#03183a', drop * 0.6, 0.42, drop),
  ].filter(Boolean);
  if (steps.length === 0) return picture;

  const margin = 2.5 * Math.max(blur, halo, drop * 0.8) + (outline ? OUTLINE_WIDTH : 0);
  const size: Size = [picture.size[0] + 2 * margin, picture.size[1] + 2 * margin];
  const attributes = `${region(size, 'filterUnits')} color-interpolation-filters="sRGB"`;
  const { url, markup } = define('filter', attributes, steps.join(''));
  return { size, svg: `${markup}<g filter="${url}">${picture.svg}</g>` };
}

/** The attributes of a filter or a mask that covers a picture of this size. */
export const region = ([width, height]: Size, units: string) =>
  `${units}="userSpaceOnUse" x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}"`;

function transfer(curve: (channel: number) => string): string {
  const functions = ['R', 'G', 'B'].map((name, channel) => `<feFunc${name} ${curve(channel)}/>`);
  return `<feComponentTransfer>${functions.join('')}</feComponentTransfer>`;
}

function tintStep(color: string): string {
  const shades = channels(color).map(part => [part ** 2 * 0.25, part ** 2 * 0.7, part, (part + 1) / 2, 1].join(' '));
  const darkened = transfer(() => 'type="gamma" exponent="1.35"');
  const colored = transfer(channel => `type="table" tableValues="${shades[channel]}"`);
  return `<feColorMatrix type="saturate" values="0"/>${darkened}${colored}`;
}

const HAZE = 0.16;

function hazeStep(color: string): string {
  const rows = channels(color).map((part, channel) =>
    [0, 1, 2, 3]
      .map(column => (column === channel ? 1 - HAZE : 0))
      .concat(part * HAZE)
      .join(' '),
  );
  return `<feColorMatrix values="${rows.join(' ')} 0 0 0 1 0"/>`;
}

/** Lays a blurred silhouette under what is drawn so far; a great strength hardens it into an outline. */
function behind(color: string, spread: number, strength: number, drop = 0): string {
  const [red, green, blue] = channels(color);
  return (
    `<feOffset result="front"/><feGaussianBlur stdDeviation="${spread}"/><feOffset dy="${drop}"/>` +
    `<feColorMatrix values="0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 0 0 0 ${strength} 0" result="back"/>` +
    `<feMerge><feMergeNode in="back"/><feMergeNode in="front"/></feMerge>`
  );
}
