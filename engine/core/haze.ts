import { clamp } from './geometry';
import { type Color, toRgb } from './color';

/** Fifteen bits hold the share in steps of a 63rd and, above it, three bits for each channel of the colour. */
const STEPS = 63;
/** The highest of the sixteen bits marks a picture as a light: see `addLight`. */
export const LIGHT = 0x8000;

/** How a picture is lost in the water before it: a share of its colours, from 0 to 1, gives way to this one. */
export function haze(color: Color, share: number): number {
  const steps = Math.round(clamp(share, 0, 1) * STEPS);
  if (steps === 0) return 0;
  const rgb = toRgb(color);
  const channel = (shift: number) => Math.round((((rgb >> shift) & 255) / 255) * 7);
  return (steps << 9) | (channel(16) << 6) | (channel(8) << 3) | channel(0);
}
