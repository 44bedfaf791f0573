/** The strokes of figures: each takes one colour and finds its own shading and outline. As with the pen, y points down. */

import { alpha, mix } from '@game/assets/art';
import { at, GILDING, GOLD, type Ink, limb, line, moved, oval, shape, solid, times } from '../pen';

/** A figure in the four layers that move against each other, each on a square of 300 around the origin. */
export interface Figure {
  /** What flutters behind it: a cape, wings, a tail. */
  back: Ink;
  body: Ink;
  /** Nods about the origin. */
  head: Ink;
  /** Swings about a shoulder a little right of the origin. */
  arm: Ink;
}

export const GILT = '#ffc21a';
export const STEEL = '#d4e2f4';
export const WOOD = '#a8642c';
export const RED = '#ee3440';
export const JADE = '#2fd09a';
export const SNOW = '#f6f6ff';

export const paler = (colour: string, share = 0.4): string => mix(colour, '#fff', share);
export const darker = (colour: string, share = 0.25): string => mix(colour, '#24083c', share);
export const edgeOf = (colour: string): string => (colour === GILT ? GOLD.edge : darker(colour, 0.66));

export const inks = (...all: (Ink | false | undefined)[]): Ink => all.filter(Boolean).join('');

/** A glossy, outlined piece with its markings. */
export function piece(outline: string, colour: string, ...marks: Ink[]): Ink {
  const fill = colour === GILT ? GILDING : [paler(colour, 0.24), colour, darker(colour, 0.16)];
  return solid(outline, fill, edgeOf(colour), ...marks);
}

export const gilded = (outline: string, ...marks: Ink[]): Ink => piece(outline, GILT, ...marks);

/** Too small for a gloss. */
export const chip = (outline: string, colour: string): Ink =>
  shape(outline, [paler(colour, 0.3), colour], edgeOf(colour), 1.6);

export const ball = (x: number, y: number, r: number, colour: string): Ink =>
  chip(oval(x, y, r), colour) + shape(oval(x - r * 0.3, y - r * 0.35, r * 0.3, r * 0.22), '#ffffffaa');

/** A shaft, a limb or a ribbon. */
export const rod = (course: string, colour: string, width = 6): Ink =>
  limb(course, colour, edgeOf(colour), width) + at([-width / 7, -width / 7], line(course, '#ffffff44', width / 3));

/** Folds and strands, in a shade of the colour that they lie on. */
export const folds = (course: string, colour: string, width = 2): Ink =>
  line(course, alpha(edgeOf(colour), 0.35), width);

export const dashed = (pattern: string, ink: Ink): Ink => `<g stroke-dasharray="${pattern}">${ink}</g>`;

/** For a figure that would reach beyond its squares. */
export const shrunk = ({ back, body, head, arm }: Figure, scale: number): Figure => ({
  back: at([0, 0, scale], back),
  body: at([0, 0, scale], body),
  head: at([0, 0, scale], head),
  arm: at([0, 0, scale], arm),
});

export const mirrored = (...all: Ink[]): Ink => moved('scale(-1 1)', ...all);

/** Copies turned about the origin: all the way round, or spread over an arc about the upright. */
export function around(count: number, ink: Ink, arc?: number): Ink {
  const angleOf = (i: number) => (arc ? arc * (i / (count - 1) - 0.5) : (360 * i) / count);
  return times(count, i => moved(`rotate(${angleOf(i)})`, ink));
}

/** The outline of a star or, with many points, of a mane. */
export function spiky(points: number, outer: number, inner: number): string {
  const corner = (i: number) => {
    const [r, angle] = [i % 2 ? inner : outer, (Math.PI * i) / points];
    return `${i ? 'L' : 'M'}${(r * Math.sin(angle)).toFixed(1)} ${(-r * Math.cos(angle)).toFixed(1)}`;
  };
  return `${times(2 * points, corner)}Z`;
}

/** The outline of a round with a scalloped edge. */
export function fluffy(puffs: number, rx: number, ry = rx): string {
  const bend = ((rx + ry) * 1.75) / puffs;
  const point = (i: number) => {
    const angle = (2 * Math.PI * i) / puffs;
    return `${(rx * Math.sin(angle)).toFixed(1)} ${(-ry * Math.cos(angle)).toFixed(1)}`;
  };
  return `M${point(0)}${times(puffs, i => `A${bend} ${bend} 0 0 1 ${point(i + 1)}`)}Z`;
}

export const blossom = (x: number, y: number, r: number, colour: string): Ink =>
  at([x, y], around(5, chip(oval(0, -r * 0.58, r * 0.46), colour)), chip(oval(0, 0, r * 0.28), GILT));

export const flame = (x: number, y: number, scale: number, tilt = 0, colour = '#ff4a1c'): Ink =>
  at(
    [x, y, scale, tilt],
    chip('M0 14C-20 14-22-6-12-20C-10-12-8-10-5-9C-8-22 0-34 8-40C6-26 20-18 18-2C17 8 10 14 0 14Z', colour),
    shape('M0 12C-10 12-11 2-6-4C-2 0 2-6 4-16C12-6 13 12 0 12Z', ['#fff8c0', '#ffd21f']),
  );

export const bolt = (x: number, y: number, scale: number, tilt = 0, colour = '#ffe53a'): Ink =>
  at([x, y, scale, tilt], chip('M10-44L-16 4H-2L-10 44L18-10H3Z', colour));

/** A sign on a flag or a jar. */
export const written = (text: string, x: number, y: number, size: number, colour: string): Ink =>
  `<text x="${x}" y="${y + size * 0.35}" font-family="GameHanzi" font-size="${size}" text-anchor="middle" ` +
  `fill="${colour}" stroke="${colour}" stroke-width="${size / 26}">${text}</text>`;

const [CALM, CAUGHT, HIDDEN] = ['<g class="calm"', '<g class="caught"', ' display="none"'];

/** A feature of the face, and what it turns into when the figure is caught. */
export const moods = (calm: Ink, caught: Ink): Ink => `${CALM}>${calm}</g>${CAUGHT}${HIDDEN}>${caught}</g>`;

export const whenCaught = (head: Ink): Ink => head.replaceAll(CAUGHT + HIDDEN, CAUGHT).replaceAll(CALM, CALM + HIDDEN);
