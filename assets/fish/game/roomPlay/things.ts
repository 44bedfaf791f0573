/** What the room plays are paid in. Each fits a prop's icon. */

import type { Picture } from '@game/assets/art';
import { chip, flame, gilded, GILT, piece, RED, written } from '@game/assets/fish/fish/drawings/figures/strokes';
import { sword, tassel } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import { at, drawing, gem, line, oval, shape } from '@game/assets/fish/fish/drawings/pen';

/**
 * Icons share an 84 by 84 canvas with the origin in its middle; later inks cover earlier ones.
 */
const thing = (...inks: string[]): Picture => drawing([84, 84], ...inks);

/** Upright, with the grip at the origin. */
export const charmedBlade = (blade: string): string =>
  sword(blade, '#a24bff') + line('M0-32l-4-8l8-8l-8-8l8-8l-8-8l4-8', RED, 2.4);

/**
 * The blade turns about its grip, which is moved to the lower left, so the tip points to the upper
 * right.
 */
export const demonSword = (): Picture => thing(at([-23, 23, 0.7, 45], charmedBlade('#ffd86a')));

/**
 * The purple plate is smaller than the gilded one beneath it, which leaves a golden rim. The
 * tassel comes first so that the plate hides its top.
 */
export const caveToken = (): Picture =>
  thing(
    at([0, 22, 0.7], tassel(0)),
    gilded('M0-40L28-26L24 24H-24L-28-26Z'),
    piece('M0-32L21-22L18 18H-18L-21-22Z', '#7a3ad0'),
    written('令', 0, -4, 32, '#ffe680'),
  );

/**
 * The glow's last colour ends in alpha 00, so it fades out without an edge.
 */
export const fineFire = (): Picture =>
  thing(shape(oval(0, 6, 38), { radial: ['#ffd21fcc', '#ff8a1c00'] }), flame(0, 18, 1.4), gem(0, 22, 7, '#35c8ff'));

/**
 * The flames are drawn before the chest, so its front and lid cover their feet and they seem to
 * rise from inside.
 */
export const fireChest = (): Picture =>
  thing(
    flame(-16, -8, 0.6, -18) + flame(16, -8, 0.6, 18) + flame(0, -8, 0.82),
    piece('M-32-2H32L28 36H-28Z', RED, line('M-16 0V36M16 0V36', GILT, 5)),
    gilded('M-36-8H36V4H-36Z'),
    chip(oval(0, 10, 8), GILT),
  );
