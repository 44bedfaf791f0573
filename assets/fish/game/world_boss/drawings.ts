/*
 * Draws the reward chests and the weather of the world boss fight with the fish pen, where y
 * points down. Shapes are painted in the order given, so what lies behind comes first.
 */
import type { Picture } from '@game/assets/art';
import { around, chip, fluffy, folds, gilded, GILT, piece } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, gem, glints, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';

const ICE = '#a8ecff';
/**
 * The bolt and two forks in one path. The forks start at -16, -4 and 12, -70, which are bends of
 * the bolt, so they stay joined only while those points agree.
 */
const JAG = 'M4-150L-20-86L12-70L-16-4L16 10L-8 70L10 84L0 150M-16-4L-44 30L-34 58M12-70L42-40L36-14';

export function chest(colour: string, isOpen: boolean): Picture {
  // Lid and body both take their bands from here, at 20 to either side, so the gold runs on from
  // one to the other.
  const bands = (from: number, to: number) => line(`M-20 ${from}V${to}M20 ${from}V${to}`, GILT, 7);
  // The raised lid is taller and shows a dark oval at its rim for the inside; the closed one is a
  // low dome.
  const lid = isOpen
    ? piece('M-30-2L-34-32Q0-42 34-32L30-2Z', colour, bands(-44, 0)) + shape(oval(0, -1, 30, 7), '#140a2c')
    : piece('M-33 0V-10Q-33-28-14-28H14Q33-28 33-10V0Z', colour, bands(-30, 0));
  // An open chest has an empty string for its lock, which adds nothing to the drawing.
  const lock = isOpen ? '' : gilded('M-8-7H8V6Q0 15-8 6Z') + gem(0, 1, 4, '#ff3d5e') + glints([-22, -20, 7]);
  return drawing([80, 84], lid, piece('M-32 0H32L29 28H-29Z', colour, bands(0, 30)), gilded('M-34-3H34V4H-34Z'), lock);
}

export const thundercloud = (): Picture =>
  drawing(
    [300, 140],
    at(
      [0, 3, 0.9],
      at([-78, 12], piece(fluffy(8, 58, 36), '#3a3670')),
      at([80, 12], piece(fluffy(8, 56, 34), '#3a3670')),
      at([0, -4], piece(fluffy(11, 88, 52), '#504a94')),
    ),
  );

/**
 * The same path three times, ever narrower: a faint violet halo, a yellow bolt and a white core.
 */
export const lightning = (): Picture =>
  drawing([110, 320], line(JAG, '#9a6bff44', 20), line(JAG, '#ffe53a', 8), line(JAG, '#fff', 3.4));

/**
 * The foot is at 84 whatever the height, and the tilt turns the crystal about it, so they all grow
 * from one ground. A height of 170 puts the tip at 84 - 170 = -86.
 */
const shard = (x: number, height: number, tilt: number) =>
  at(
    [x, 84, 1, tilt],
    chip(`M-22 0L-26 ${-height * 0.7}L0 ${-height}L24 ${-height * 0.66}L20 0Z`, ICE),
    folds(`M0 ${-height}L4 0`, ICE),
  );

/** Crystals that have grown around a cannon. */
export const iceberg = (): Picture =>
  drawing(
    [320, 190],
    at(
      [0, -8, 0.98],
      `<g opacity="0.6">${shard(0, 170, 0)}${shard(-34, 138, -12)}${shard(36, 146, 13)}</g>`,
      times(2, side => shard(side ? 72 : -72, 104, side ? 30 : -30) + shard(side ? 96 : -96, 62, side ? 52 : -52)),
      glints([-40, -30, 13], [52, -10, 10], [4, -66, 11]),
    ),
  );

export const snowflake = (): Picture => drawing([40, 40], around(6, line('M0 0V-17M-5-14L0-9L5-14', '#fff', 2.4)));

/**
 * One curved arm is repeated seven times around the centre, and its colour runs out to clear.
 */
export const maelstrom = (): Picture =>
  drawing(
    [300, 300],
    around(7, shape('M0-24C52-46 112-16 128 68C98 8 52-18 0-10Z', { across: ['#8ff0ff', '#8ff0ff00'] })),
  );

/** A row of breakers along the foot of the screen. */
export const breakers = (): Picture => {
  // Each crest moves 74 and then 26 to the right, and 30 up and down again. Eight of them cover
  // exactly 800, from -400 to 400, and end level.
  const crests = `M-400 0${times(8, () => 'c26 0 40-36 74-30c-18 8-8 30 26 30')}`;
  // The water closes the path along the bottom, but the foam strokes the open crests, so no white
  // line runs down the sides.
  return drawing([800, 80], shape(`${crests}V40H-400Z`, ['#4ad8ffbb', '#1238a0cc']), line(crests, '#e8fcff', 3));
};
