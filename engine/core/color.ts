/*
 * Packs colours into 0xrrggbb numbers, reads them from hex text and blends two of them channel by
 * channel.
 */
import { lerp } from './geometry';

/** 0xrrggbb, or the same as "#rrggbb" or "#rgb". */
export type Color = number | string;

export const WHITE = 0xffffff;

export const rgb = (red: number, green: number, blue: number): number => (red << 16) | (green << 8) | blue;

export function toRgb(color: Color): number {
  if (typeof color === 'number') return color;
  const digits = color.replace('#', '');
  // "#fa3" becomes "ffaa33"; digits after the sixth are cut off.
  const value = parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits.slice(0, 6), 16);
  return Number.isNaN(value) ? WHITE : value;
}

export function mixRgb(from: number, to: number, t: number): number {
  return rgb(mixByte(from >> 16, to >> 16, t), mixByte(from >> 8, to >> 8, t), mixByte(from, to, t));
}

/**
 * The mask drops the higher channels that a shifted colour still carries.
 */
const mixByte = (from: number, to: number, t: number) => Math.round(lerp(from & 255, to & 255, t));
