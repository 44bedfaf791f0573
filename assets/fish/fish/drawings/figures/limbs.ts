/** The legs and trunks of four-footed beasts. */

import type { Ink } from '../pen';
import { folds, piece } from './strokes';

/** A hind leg and a foreleg that hang from the origin, and the foot of either. */
export const HAUNCH =
  'M-26-4C-30-36 26-38 28-6C28 14 16 24 12 36C10 46 10 50 12 58H-12C-14 46-10 42-10 34C-18 24-25 14-26-4Z';
export const SHOULDER = 'M-21-4C-24-32 24-34 23-2C22 18 13 32 12 56H-12C-12 36-19 18-21-4Z';
const PAW = 'M-15 52C-22 66-17 76-5 76H16C30 75 28 58 13 54Q0 50-15 52Z';

export const pawed = (outline: string, coat: string, foot: string, ...marks: Ink[]): Ink =>
  piece(outline, coat, ...marks) + piece(PAW, foot, folds('M4 76Q2 68 5 64M13 75Q12 68 15 64', foot));

export const hoofed = (outline: string, coat: string, hoof: string, ...marks: Ink[]): Ink =>
  piece(outline, coat, ...marks) + piece('M-14 54H14L19 76H-16Z', hoof, folds('M4 58V76', hoof));

/** A deep chest, a drawn-in belly and strong haunches. */
export const LITHE =
  'M-98-4C-100-38-62-46-34-34C-8-26 10-40 44-44C74-44 94-22 92 4C90 36 62 52 34 48C10 44-8 30-30 34C-60 46-96 38-98-4Z';
/** Round as a barrel. */
export const STOUT = 'M-100 2C-102-42-54-54-10-50C34-56 94-46 96 2C94 42 60 56 6 54C-48 56-98 46-100 2Z';
