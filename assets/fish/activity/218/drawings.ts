/** An elephant calf on its first voyage, with a present in its trunk. */

import type { Picture } from '@game/assets/art';
import { gilded, piece } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  limb,
  line,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The edge colour also draws the brows and the mouth, and the trunk's creases append 66 to it for
 * transparency, so it must stay a six-digit hex colour.
 */
const HIDE = skinOf('#a9c0ea', { back: '#7a90cc', belly: '#dfeaff', edge: '#2c3868' });
const BLUE = '#2a78d8';

/**
 * Drawn around its own origin and from back to front: box, wider lid, ribbon, bow. The bow is
 * given as its right half and mirrored. The box ends at y 32, so at scale 0.95 and height -108 its
 * bottom lies near -78, just above the trunk's tip at -74.
 */
const present = (): Ink =>
  piece('M-30-20H30V32H-30Z', '#ff5c6c') +
  piece('M-36-32H36V-14H-36Z', '#ff7a84') +
  gilded('M-8-32H8V32H-8Z') +
  bothSides(gilded('M0-34Q10-62 32-54Q36-36 0-34Z'));

/**
 * Later strokes cover earlier ones, so the order matters: the ears come before the head, which
 * hides their inner edges, the trunk comes after the mouth, and the present comes after the trunk
 * that holds it. The outer shift of 6, 10 moves the whole figure at once.
 */
export const calf = (): Picture =>
  drawing(
    [300, 356],
    at(
      [6, 10],
      bothSides(
        shell('M8 96H56Q64 150 54 154H14Q4 150 8 96Z', HIDE, shape('M12 144Q34 134 58 144V160H12Z', '#fff4e4')),
        shell('M44 20Q92 30 98 74Q82 92 66 82Q56 66 40 66Z', HIDE),
      ),
      solid(
        'M-50 8H50Q76 70 62 112Q0 136-62 112Q-76 70-50 8Z',
        ['#ffffff', '#d8e6fa'],
        HIDE.edge,
        line('M-70 98Q0 124 70 98', BLUE, 12),
      ),
      solid(
        'M-56 8Q0 26 56 8Q58 36 26 46L0 64L-26 46Q-58 36-56 8Z',
        ['#5aa4f4', BLUE],
        '#0c2c6a',
        line('M-44 22Q-26 42 0 54Q26 42 44 22', '#fff', 3),
      ),
      piece('M-18 56Q-28 84-10 92L0 66L10 92Q28 84 18 56Q0 46-18 56Z', '#ff5c6c'),
      bothSides(
        shell(
          'M46-96Q96-140 130-104Q148-60 112-14Q80 14 52-10Z',
          HIDE,
          shape('M60-86Q96-116 116-90Q126-56 100-24Q78-6 60-20Z', ['#ffc8dc', '#f49abc']),
        ),
      ),
      shell('M0-134C56-134 80-100 78-56C76-10 44 18 0 18C-44 18-76-10-78-56C-80-100-56-134 0-134Z', HIDE),
      bothSides(
        eye(33, -60, 15, '#fff', -0.12),
        spots('#ff8fa899', [54, -32, 12]),
        line('M22-84Q34-92 46-84', HIDE.edge, 3),
      ),
      shape('M-24 0Q0 20 24 0Q20 12 0 14Q-20 12-24 0Z', '#e8506a', HIDE.edge),
      limb('M0-36Q-4 8-44 14T-104-24Q-116-50-104-74', HIDE.flank, HIDE.edge, 30),
      line('M-12 2l14 12M-36 2l4 20M-62-2l-8 18M-84-16l-16 12M-92-36l-22 2', `${HIDE.edge}66`, 3),
      at([-100, -108, 0.95, -10], present()),
      at(
        [8, -122, 1, 6],
        solid(
          'M-50 4L-60-30Q0-62 60-30L50 4Q0-10-50 4Z',
          ['#ffffff', '#d8e6fa'],
          '#0c2c6a',
          line('M-54-4Q0-20 54-4', BLUE, 12),
        ),
        gilded(oval(0, -30, 10)),
      ),
      glints([120, -130, 9]),
    ),
  );
