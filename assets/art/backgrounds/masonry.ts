/** The masonry of sunken places, lit from above. The origin is the middle of the picture, and y points down. */

import { alpha, type Stone } from '@game/assets/art';
import { at, type Ink, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';

/**
 * Gives path data, not ink, so it has to go through `shape`. The sides are relative moves:
 * `box(-10, 0, 20, 5)` becomes `M-10 0h20v5h-20Z`.
 */
export const box = (x: number, y: number, width: number, height: number) => `M${x} ${y}h${width}v${height}h${-width}Z`;

/** A wall whose upper edge shines and whose right side lies in the shade. */
export const block = (x: number, y: number, width: number, height: number, { lit, face, shade, deep }: Stone): Ink =>
  shape(box(x, y, width, height), [face, shade]) +
  shape(box(x + width * 0.7, y, width * 0.3, height), alpha(deep, 0.4)) +
  shape(box(x, y, width, Math.min(5, height / 4)), lit);

/**
 * The opacity drops from `strength` through a third of it to zero, so the disc has no visible rim.
 * A strength of 0.9 gives 0.9, 0.3 and 0.
 */
export const halo = (x: number, y: number, r: number, colour: string, strength = 0.7): Ink =>
  shape(oval(x, y, r), { radial: [alpha(colour, strength), alpha(colour, strength / 3), alpha(colour, 0)] });

/** Fluted, and broken off where it is `worn`. */
export function column(x: number, top: number, foot: number, stone: Stone, width = 30, worn = false): Ink {
  const { lit, face, shade, deep } = stone;
  const half = width / 2;
  // Two extra points make the jagged break: a notch 14 below the top on the left and a tooth 4
  // above it right of the middle. The right edge then starts 18 lower.
  const head = worn ? `L${x - half * 0.3} ${top + 14}L${x + half * 0.2} ${top - 4}` : '';
  const shaft = `M${x - half} ${foot}L${x - half * 0.84} ${top}${head}L${x + half * 0.84} ${top + (worn ? 18 : 0)}L${x + half} ${foot}Z`;
  // The grooves start 18 below the top, which is the lowest point of a broken edge, so they don't
  // stick out of a worn shaft.
  const flute = (share: number) => `M${x + half * share} ${top + 18}V${foot}`;
  // The slabs go over the ends of the shaft. The upper one rises 10 above `top`, so a beam on an
  // intact column belongs at `top - 10`; a worn one has no upper slab.
  return (
    shape(shaft, { across: [lit, `${face} 0.35`, `${shade} 0.7`, deep] }) +
    line(flute(-0.45) + flute(0) + flute(0.45), alpha(deep, 0.4), width / 12) +
    (worn ? '' : block(x - half * 1.35, top - 10, width * 1.35, 12, stone)) +
    block(x - half * 1.35, foot - 8, width * 1.35, 12, stone)
  );
}

/** An upturned roof of tiles that rests on the given height. */
export function roof(x: number, y: number, width: number, height: number, { lit, face, shade, deep }: Stone): Ink {
  // `top` is half the ridge: a roof 200 wide has a ridge reaching 54 to either side and eaves
  // reaching 116, because the tips go out to 1.16 of `half`.
  const [half, top] = [width / 2, width * 0.27];
  const outline = `M${x - half * 1.16} ${y - 12}Q${x - half * 0.72} ${y - 6} ${x - top} ${y - height}H${x + top}Q${x + half * 0.72} ${y - 6} ${x + half * 1.16} ${y - 12}Q${x + half} ${y + 8} ${x + half * 0.86} ${y + 7}H${x - half * 0.86}Q${x - half} ${y + 8} ${x - half * 1.16} ${y - 12}Z`;
  // The eleven lines run from -5 to 5 around the middle. They are closer together on the ridge
  // than at the eaves, which makes the tiles fan out.
  const tiles = times(11, i => `M${x + (i - 5) * top * 0.19} ${y - height}L${x + (i - 5) * half * 0.175} ${y + 4}`);
  return (
    shape(outline, [lit, `${face} 0.35`, shade]) +
    line(tiles, alpha(deep, 0.3), 2) +
    line(`M${x - top} ${y - height}H${x + top}`, lit, 6) +
    line(
      `M${x - half * 1.16} ${y - 12}Q${x - half} ${y + 8} ${x - half * 0.86} ${y + 7}H${x + half * 0.86}Q${x + half} ${y + 8} ${x + half * 1.16} ${y - 12}`,
      lit,
      2.4,
    )
  );
}

/** A storey with lamps behind its windows, which are no taller in a tower. */
export const storey = (x: number, y: number, width: number, height: number, stone: Stone, windows = 5): Ink =>
  block(x - width / 2, y, width, height, stone) +
  times(windows, i => {
    const [step, tall] = [width / windows, Math.min(height * 0.62, 56)];
    // A window takes 0.56 of its step and starts at 0.22, so 0.22 is left on the other side too.
    // The sill is the wall's lower edge up to a height of 88; in a tower 190 high the windows stay
    // near the top, from about 32 to 88.
    const [left, sill] = [x - width / 2 + step * (i + 0.22), y + Math.min(height, 88)];
    return shape(`M${left} ${sill}v${-tall}q${step * 0.28} -12 ${step * 0.56} 0v${tall}Z`, [
      alpha(stone.glow, 0.66),
      alpha(stone.glow, 0.28),
    ]);
  });

/**
 * Storeys are 74 apart but 54 high, and the roof between them, 34 high, hides the gap of 20. Being
 * painted from the bottom up, a storey also covers the ridge of the roof below it. Five storeys
 * are the limit: the fifth is 54 wide with one window, and a sixth would be 10 wide with none.
 */
export const pagoda = (x: number, foot: number, scale: number, storeys: number, stone: Stone): Ink =>
  at(
    [x, foot, scale],
    halo(0, -60, 210, stone.glow, 0.28),
    block(-150, -16, 300, 40, stone),
    times(storeys, i => {
      const width = 230 - i * 44;
      return storey(0, -70 - i * 74, width, 54, stone, 5 - i) + roof(0, -70 - i * 74, width + 70, 34, stone);
    }),
    line(`M0 ${-104 - (storeys - 1) * 74}v-34`, stone.lit, 5),
    halo(0, -142 - (storeys - 1) * 74, 26, stone.glow, 1) + shape(oval(0, -142 - (storeys - 1) * 74, 8), stone.glow),
  );

export const prism = (x: number, foot: number, width: number, height: number, tilt: number, stone: Stone): Ink => {
  const { lit, face, shade, deep } = stone;
  // The shoulders lie 0.9 widths below the tip, so a crystal must be clearly taller than it is
  // wide. One 66 wide and 290 high has them at -230.6.
  const [half, shoulder] = [width / 2, -height + width * 0.9];
  return at(
    [x, foot, 1, tilt],
    shape(`M${-half} 0V${shoulder}L${-half * 0.1} ${-height}L${half} ${shoulder + 8}V0Z`, [lit, face, shade]),
    shape(`M${half * 0.2} 0V${shoulder + 16}L${-half * 0.1} ${-height}L${half} ${shoulder + 8}V0Z`, [face, deep]),
    shape(`M${-half} ${shoulder}L${-half * 0.1} ${-height}L${half * 0.2} ${shoulder + 16}Z`, alpha(lit, 0.75)),
    line(`M${-half * 0.1} ${-height}L${half * 0.2} ${shoulder + 16}V0`, alpha(lit, 0.7), 2),
  );
};

/**
 * Later crystals cover earlier ones, so the tallest comes after its neighbours, and the two short
 * ones in front, with the lowest feet, come last.
 */
export const cluster = (x: number, foot: number, scale: number, stone: Stone): Ink =>
  at(
    [x, foot, scale],
    halo(0, -70, 190, stone.glow, 0.5),
    prism(-74, 0, 40, 150, -28, stone),
    prism(78, 0, 44, 170, 26, stone),
    prism(-38, 4, 52, 236, -11, stone),
    prism(40, 4, 46, 210, 11, stone),
    prism(2, 10, 66, 290, 1, stone),
    prism(-106, 12, 28, 84, -42, stone),
    prism(104, 12, 30, 90, 40, stone),
  );

/** Half out of the sand, or in a machine. */
export const gear = (x: number, y: number, r: number, { lit, face, shade, deep }: Stone): Ink =>
  at(
    [x, y],
    `<g stroke-linecap="butt" stroke-dasharray="${r * 0.3} ${r * 0.2236}">${line(oval(0, 0, r), shade, r * 0.42)}</g>`,
    line(oval(0, 0, r * 0.72), face, r * 0.3),
    line(oval(0, 0, r * 0.86), lit, 2.5),
    shape(oval(0, 0, r * 0.22), deep),
  );
