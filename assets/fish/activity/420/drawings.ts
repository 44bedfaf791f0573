/** A vault full of beans, and the piglet that guards it. */

import type { Picture, Size } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  fan,
  fin,
  gem,
  glints,
  GOLD,
  type Ink,
  line,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The piglet's skin; its `belly` and `edge` are also read directly, for the patch on the body and
 * the mouth.
 */
const ROSY = skinOf('#ff9fb4', { back: '#ee6f92', belly: '#ffe6ea', fin: '#ff8aa6', edge: '#6a1838' });
/**
 * The chests and the vault's curtain share it, so a change of colour shows in both.
 */
const VELVET = skinOf('#c83a5a', { back: '#8a1e3e', belly: '#ff9aa8', edge: '#4a0c20' });

/**
 * Ring, line and dot are shares of `r`, so a coin looks the same at any size: for 24 the ring lies
 * at 15.84, is 3 wide and has a dot of 4.8.
 */
const coin = (x: number, y: number, r: number): Ink =>
  gilded(oval(x, y, r)) + line(oval(x, y, r * 0.66), '#d8820a', r / 8) + spots('#d8820a', [x, y, r * 0.2]);

/** A heap of coins whose foot is at the origin. */
const heap = (rows: number, r: number): Ink =>
  times(rows, row =>
    times(rows - row + 1, i => coin((i - (rows - row) / 2) * r * 1.7 + ((row * 7) % 5) - 2, -row * r * 0.95, r)),
  );

/**
 * The neck is painted after the body and the red band after both, to hide the joint around -28.
 * The origin is inside the sack, which reaches from 58 above it to 62 below.
 */
const sack = (): Ink =>
  solid('M-24-26Q-66 20-44 54Q0 70 44 54Q66 20 24-26Q0-18-24-26Z', ['#f8d89a', '#d08a3c'], '#5a2c0c') +
  solid('M-26-30Q0-20 26-30L34-54L12-46L0-58L-12-46L-34-54Z', ['#f8d89a', '#d08a3c'], '#5a2c0c') +
  line('M-26-28Q0-18 26-28', '#c83a5a', 8) +
  coin(0, 18, 20);

/** It has the fins of a flying fish for wings. */
export const piglet = (): Picture =>
  drawing(
    [300, 330],
    bothSides(fin('M62-10Q120-76 144-30Q150 10 118 40Q92 50 66 34Z', ROSY, fan(66, 14, 90, 30))),
    bothSides(shell('M22 102H62V136Q42 146 22 136Z', ROSY), shape('M22 126H62V136Q42 146 22 136Z', '#8a2e50')),
    shell('M-84 44C-84-12 84-12 84 44C84 98 50 122 0 122C-50 122-84 98-84 44Z', ROSY, spots(ROSY.belly, [0, 92, 56])),
    at([0, 82, 0.92], sack()),
    bothSides(shell('M70 52Q92 78 52 96Q38 92 44 78Z', ROSY)),
    bothSides(shell('M34-108L94-142L80-72Z', ROSY, shape('M50-104L80-122L74-84Z', '#ff6f90'))),
    shell('M-88-50C-88-116 88-116 88-50C88 8 48 26 0 26C-48 26-88 8-88-50Z', ROSY),
    eye(-36, -56, 13, '#fff', 0.1),
    eye(36, -56, 13, '#fff', 0.1),
    spots('#ff6f9088', [-62, -30, 13], [62, -30, 13]),
    shell(oval(0, -30, 27, 20), ROSY, spots('#8a2e50', [-10, -30, 5.5], [10, -30, 5.5])),
    line('M-16-2Q0 12 16-2', ROSY.edge, 4),
    gilded('M-40-104L-48-142L-22-124L0-152L22-124L48-142L40-104Q0-94-40-104Z'),
    gem(0, -116, 8, '#35c8ff'),
    glints([108, -112, 9], [-112, -60, 7]),
  );

/**
 * The larger coin comes last, so it lies on the two behind it.
 */
export const bean = (): Picture => drawing([96, 96], coin(-16, 18, 24), coin(18, 20, 24), coin(2, -10, 28));

/** What is on sale, from a small sack of beans to a chest that overflows. */
export const goods = (tier: number): Picture =>
  drawing(
    [184, 140],
    ...[
      [at([0, 8, 0.76], sack())],
      [at([-42, 48], heap(2, 14)), at([4, -4], sack()), at([52, 50], heap(1, 14))],
      [at([0, 4, 0.86], chest(VELVET, 2).svg)],
      [at([-40, 52], heap(3, 14)), at([42, 52], heap(3, 14)), at([0, 0], chest(VELVET, 3).svg)],
    ][tier],
  );

/**
 * It runs from -330 to 330 around the picture's middle, so it fills a vault up to 660 high. The
 * base is painted over the shaft and its grooves.
 */
const pillar = (x: number): Ink =>
  at(
    [x, 0],
    solid(
      'M-36-330H36V330H-36Z',
      { across: ['#f8d070', '#b86a1c', '#e8a83c'] },
      GOLD.edge,
      line('M-14-330V330M14-330V330', '#8a4a0c66', 4),
    ),
    gilded('M-52 196H52V240H-52Z'),
  );

/** Red velvet between golden pillars, knee-deep in beans. */
export const vault = ([width, height]: Size): Picture => {
  // Paths here write a negative half right after another number, with the minus sign as the
  // separator, so both sizes must be above zero.
  const [x, y] = [width / 2, height / 2];
  // The heaps are 4, 6 and 5 rows high in turn, as `(i * 5) % 3` gives 0, 2, 1. A heap of 4 has
  // rows of 5, 4, 3 and 2 coins. Their feet lie 14 below the bottom edge, which makes them seem to
  // go on further down. They come after the pillars, to cover the feet of those.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#7a1434', '#b02a4c 0.5', '#5a0c28']),
    times(14, i =>
      shape(`M${-x + i * 100} ${-y}q30 ${y} 0 ${2 * y}h46q30 ${-y} 0 ${-2 * y}Z`, ['#ffffff12', '#00000022']),
    ),
    spots({ radial: ['#ffe9a0aa', '#ffb84a00'] }, [60, -40, 460]),
    times(9, i => {
      // The first swag starts 60 outside the left edge, so it is cut like one that goes on. They
      // are 174 wide but 172 apart, and the overlap of 2 leaves no seam. The ninth ends 1490 from
      // the left edge, which limits how wide the vault can be.
      const left = -x + i * 172 - 60;
      // The golden trim starts 2 lower and hangs 58 deep, against 70 for the cloth, so at the
      // lowest point it lies 10 inside the edge.
      return solid(
        `M${left} ${-y}h174q0 70-87 70t-87-70Z`,
        [VELVET.flank, VELVET.back],
        VELVET.edge,
        line(`M${left} ${-y + 2}q0 58 87 58t87-58`, '#ffd65a', 6),
      );
    }),
    pillar(-620),
    pillar(620),
    times(12, i => at([-x + 40 + i * 118, y + 14], heap(4 + ((i * 5) % 3), 22))),
    glints([-420, -120, 9], [330, -190, 8], [520, 40, 7], [-260, 230, 10], [200, 244, 9]),
  );
};
