/** New Year's Eve in a snowed-in village: lanterns under the eaves, fireworks above, and a string of firecrackers. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  glints,
  type Ink,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Gradient shared by the lanterns, the firecrackers and the chest, so a change here recolours them
 * together.
 */
const RED = ['#ff8a5c', '#e23a2a', '#a01424'];
const RED_EDGE = '#5a0a14';

/**
 * Inks are joined with +, and later ones lie over earlier ones: the string and the glow come
 * first, then the body, then the gilded caps over its ends.
 */
const lantern = (): Ink =>
  line('M0-34V-20M0 20V40', '#ffc21a', 3) +
  shape(oval(0, 0, 46, 42), { radial: ['#ffb04aaa', '#ff7a1c00'] }) +
  solid(oval(0, 0, 24, 20), RED, RED_EDGE, line('M-10-20Q-16 0-10 20M10-20Q16 0 10 20', '#ffd27a', 2.4)) +
  gilded('M-10-24H10V-17H-10ZM-10 17H10V24H-10Z');

/**
 * The colour must be a six-digit hex value, because two alpha digits are appended to it for the
 * glow. The 14 rays stand 360 / 14, about 25.7 degrees, apart, and the white sparks sit half a
 * step between them. With a reach of 50, a ray runs from 15 to 50 and its sparks lie at 36.
 */
const firework = (x: number, y: number, reach: number, colour: string): Ink =>
  at(
    [x, y],
    shape(oval(0, 0, reach * 1.3), { radial: [`${colour}66`, `${colour}00`] }),
    times(14, i => moved(`rotate(${(i * 360) / 14})`, line(`M0${-reach * 0.3}V${-reach}`, colour, 3.4))),
    times(14, i => moved(`rotate(${((i + 0.5) * 360) / 14})`, spots('#fff', [0, -reach * 0.72, 3]))),
  );

/**
 * The roof follows the walls so that it covers their top edge, and the snow follows the roof. The
 * windows run from -66 to -38 and from 38 to 66. The lanterns come last, so they hang in front of
 * the windows.
 */
const house = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape('M-84 0H84V84H-84Z', ['#6a3a5a', '#3c2048'], '#20103a'),
    shape('M-26 22H26V84H-26Z', ['#ffe08a', '#ff9a2c'], '#20103a', 3),
    line('M0 22V84M-26 52H26', '#8a3a1a', 3),
    times(2, i => shape(`M${-66 + i * 104} 26H${-38 + i * 104}V54H${-66 + i * 104}Z`, '#ffc85a', '#20103a', 3)),
    shape('M-124 6Q-92 0-70-52H70Q92 0 124 6Q60 16 0 14Q-60 16-124 6Z', ['#5a4a9a', '#2c2060'], '#1a1040'),
    shape('M-124 2Q-92-6-72-56Q0-74 72-56Q92-6 124 2Q104 0 92-8Q60-20 30-14Q0-26-34-14Q-70-20-94-6Q-110 4-124 2Z', [
      '#ffffff',
      '#c8d4ff',
    ]),
    at([-58, 44], moved('scale(0.7)', lantern())) + at([58, 44], moved('scale(0.7)', lantern())),
  );

/** Drawn for the width of a backdrop. */
export function newYearsEve([width, height]: Size): Picture {
  // Scatters the snow without randomness, so each drawing comes out the same. The result stays
  // within -693 to 692; flakes 0, 1 and 2 land at -693, -296 and 101. As 397 and 1386 share no
  // factor, no two of the 80 flakes get the same x.
  const across = (i: number) => ((i * 397) % 1386) - 693;
  // The square keeps the heights from rising in even steps: flakes 0, 1 and 4 land at -320, -259
  // and 16.
  const down = (i: number) => ((i * i * 61) % 640) - 320;
  // The order runs from back to front: sky, fireworks, hills, houses, snowy ground, flakes. The
  // size sets just the picture's bounds; the scenery keeps its fixed span of 1400 by 640.
  return drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', ['#140c3c', '#3a2280 0.55', '#a0489a']),
    firework(-560, -190, 74, '#ffb04a'),
    firework(-250, -250, 50, '#7fe0ff'),
    firework(60, -210, 66, '#ff7aa8'),
    firework(590, -150, 84, '#ffe070'),
    shape('M-700 120L-520-30L-380 70L-200-60L0 90L190-40L360 70L540-50L700 90V320H-700Z', ['#5a4ab0', '#3a2c80']),
    house(-590, 130, 1.05),
    house(-330, 110, 0.72),
    house(600, 130, 1.05),
    shape('M-700 214Q-400 160-80 204T700 190V320H-700Z', ['#ffffff', '#b8c0f4']),
    times(80, i => spots('#ffffffbb', [across(i), down(i), 1.5 + (i % 3)])),
  );
}

/** The emblem of the event. */
export const firecrackers = (): Picture =>
  drawing(
    [96, 112],
    line('M0-50Q-6-20 2 10T0 44', '#ffc21a', 3.4),
    times(8, i =>
      at(
        [i % 2 ? 18 : -18, -34 + i * 9, 1, i % 2 ? 62 : -62],
        solid('M-8-17H8V17H-8Z', RED, RED_EDGE, line('M-8-11H8M-8 11H8', '#ffd27a', 3)),
      ),
    ),
    glints([30, -40, 9], [-32, 36, 7]),
  );

/**
 * The gilded band from -10 to 4 comes after body and lid to cover their seam at -6, and the clasp
 * goes on top of it.
 */
export const chest = (): Picture =>
  drawing(
    [132, 116],
    solid('M-56-6H56V46Q56 54 48 54H-48Q-56 54-56 46Z', RED, RED_EDGE, line('M-36-6V54M36-6V54', '#ffc21a', 9)),
    solid('M-60-6Q-60-50-20-50H20Q60-50 60-6Z', RED, RED_EDGE, line('M-38-46V-6M38-46V-6', '#ffc21a', 9)),
    gilded('M-60-10H60V4H-60Z'),
    gilded(oval(0, 2, 15), line('M-6-2L0 8L6-2M0-6V8', RED_EDGE, 3)),
  );
