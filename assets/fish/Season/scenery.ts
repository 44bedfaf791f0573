/** What lands of old are drawn with. Everything stands on its lower edge. */

import { alpha, mix } from '@game/assets/art';
import { ball, chip, rod, SNOW } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, type Ink, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';

const GATE = '#3a1c14';
const SHADE = '#2a2040';

/**
 * The oval's centre is moved right by 0.14 of the width, so the shadow falls to one side: a width
 * of 22 puts it about 3 to the right. Both sizes are radii.
 */
export const shadow = (width: number, height: number): Ink =>
  shape(oval(width * 0.14, 0, width, height), alpha(SHADE, 0.28));

/** With upturned eaves. */
export const roof = (width: number, height: number, colour: string): Ink =>
  chip(
    `M${-width} ${-height * 0.2}Q${-width * 0.62} ${-height * 0.25} ${-width * 0.46} ${-height}H${width * 0.46}` +
      `Q${width * 0.62} ${-height * 0.25} ${width} ${-height * 0.2}Q${width * 0.7} ${height * 0.12} 0 ${height * 0.1}` +
      `Q${-width * 0.7} ${height * 0.12} ${-width} ${-height * 0.2}Z`,
    colour,
  ) + line(`M${-width * 0.42} ${-height}H${width * 0.42}`, mix(colour, '#fff', 0.6), 3);

/**
 * The width is half the opening, while the height is that of the straight sides. The arch rises
 * above them by 0.35 of the height, since a curve reaches halfway to its control point: a height
 * of 6 gives a crown at 8.1.
 */
export const gate = (width: number, height: number): Ink =>
  shape(`M${-width} 0V${-height}Q0 ${-height * 1.7} ${width} ${-height}V0Z`, ['#1c0c10', GATE], '#6a4028', 1.6);

export const wall = (width: number, height: number, colour: string): Ink =>
  chip(`M${-width} 0V${-height}${times(Math.round(width / 5), i => `h5v${i % 2 ? -4 : 4}`)}H${width}V0Z`, colour) +
  line(`M${-width + 3} ${-height * 0.45}H${width - 3}`, '#6a3c2033', 2);

/**
 * The point given is the foot of the pole, which rises 20, and the cloth flies to the right of it.
 */
export const pennant = (x: number, y: number, colour: string): Ink =>
  at([x, y], line('M0 0V-20', '#5a3018', 2.4), chip('M1-20Q9-23 17-18L12-14L17-8Q8-12 1-9Z', colour));

/** A row of sharp mountains along a line, snowy or lit at their tops. */
export const peaks = (y: number, shift: number, colours: readonly string[], top: string, scale = 1): Ink =>
  times(9, i => {
    // A fixed formula instead of chance, so the same shift draws the same range each time. With no
    // shift, the second peak gets 74 + 53 = 127 and the third 74 + 46 = 120. A whole shift of zero
    // or more keeps heights from 74 to 133 before scaling.
    const height = (74 + ((i * 53 + shift) % 60)) * scale;
    // Ends in a bare `L`, so whatever follows must begin with a point. The mountain and its cap
    // share this top and therefore coincide there.
    const ridge = `L-12 ${-height}Q0 ${-height - 8} 12 ${-height}L`;
    // Peaks are 300 wide but only 180 apart, so neighbours overlap and leave no gap at the foot.
    // The cap starts at 0.66 of the height, where the slope is about 58 from the middle, hence its
    // corners at 58.
    return at(
      [-720 + i * 180 + shift, y],
      shape(`M-150 0${ridge}150 0Z`, colours),
      shape(
        `M-58 ${-height * 0.66}${ridge}58 ${-height * 0.66}L30 ${-height * 0.56}L8 ${-height * 0.72}L-14 ${-height * 0.5}L-34 ${-height * 0.68}Z`,
        top,
      ),
    );
  });

export const leafy = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    shadow(11, 3),
    rod('M0 0V-10', '#7a4a2c', 3),
    ball(-6, -15, 7, colour),
    ball(6, -14, 7, colour),
    ball(0, -21, 9, colour),
  );

/**
 * The pennant goes before the cloth, whose tip at -26 hides the foot of the pole at -22.
 */
export const tent = (x: number, y: number, scale: number, cloth = '#fff6e4', trim = '#e8963a'): Ink =>
  at(
    [x, y, scale],
    shadow(21, 4),
    pennant(0, -22, trim),
    chip('M-19 0L-15-10Q-4-16 0-26Q4-16 15-10L19 0Z', cloth),
    chip('M-5 0L0-15L5 0Z', '#5a3020') + line('M-15-10Q0-5 15-10', trim, 3),
  );

/**
 * The roof comes last, its eaves covering the top edge of the walls.
 */
export const hut = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shadow(22, 4),
    chip('M-15 0V-14H15V0Z', '#f2dcae') + chip('M-4 0V-10H4V0Z', '#8a4e28'),
    chip('M-22-11Q-12-28-8-29H8Q12-28 22-11Q0-7-22-11Z', '#dba14a') + line('M-8-27H8', SNOW, 2),
  );

/** Storeys of a tower, each smaller than the one below. */
export const pagoda = (x: number, y: number, scale: number, storeys: number, tiles: string, plaster = '#ffeccc'): Ink =>
  at(
    [x, y, scale],
    shadow(24, 4),
    times(storeys, i =>
      at([0, -i * 19, 1 - i * 0.15], chip('M-14 0V-14H14V0Z', plaster), gate(4, 6), at([0, -12], roof(25, 12, tiles))),
    ),
    ball(0, -storeys * 19 + 4, 3, '#ffc21a'),
  );
