/** The strokes that all sea creatures are drawn with. The origin is the creature's centre, y points down, the head is on the right. */

import { adjust, type Adjustments, alpha, mix, type Paint, paint, type Picture, type Size } from '@game/assets/art';
import { define } from '@game/assets/art/kit/paint';

/** SVG markup. */
export type Ink = string;

export interface Skin {
  back: string;
  flank: string;
  belly: string;
  fin: string;
  edge: string;
}

export function skinOf(flank: string, rest: Partial<Skin> = {}): Skin {
  const [back, belly, edge] = [mix(flank, '#001040', 0.2), mix(flank, '#fff', 0.75), mix(flank, '#0a0a30', 0.68)];
  return { flank, back, belly, fin: flank, edge, ...rest };
}

export const GOLD = skinOf('#ffcf2e', { back: '#f59a0b', belly: '#fff6c4', fin: '#ff9d1c', edge: '#8a4504' });
/** What gold is filled with; its outline is `GOLD.edge`. */
export const GILDING = ['#fff3a0', '#ffc21a', '#f08c0a'];
export const PUPIL = '#14183a';
const EDGE_WIDTH = 2.2;

/**
 * What a creature is drawn doing. The room lays a little of the other poses on one that is "still", which lacks its
 * paddle. One that is "dazed" has been caught, and laughs about it.
 */
export type Pose = 'whole' | 'still' | 'blinking' | 'biting' | 'paddle' | 'dazed';
let pose: Pose = 'whole';

export function posed<T>(as: Pose, draw: () => T): T {
  const before = pose;
  pose = as;
  try {
    return draw();
  } finally {
    pose = before;
  }
}

export const isPosed = (as: Pose): boolean => pose === as;
/** Whether the jaws are open, to snap or to laugh. */
export const isAgape = (): boolean => pose === 'biting' || pose === 'dazed';

/** The fin or wing on the near side, which beats by itself in the room. */
export function paddle(ink: Ink): Ink {
  if (pose === 'whole' || pose === 'dazed') return ink;
  return pose === 'paddle' ? `<g visibility="visible">${ink}</g>` : '';
}

export const drawing = (size: Size, ...inks: (Ink | false | undefined)[]): Picture => ({
  size,
  svg: `<g stroke-linejoin="round" stroke-linecap="round"${pose === 'paddle' ? ' visibility="hidden"' : ''}>${inks.filter(Boolean).join('')}</g>`,
});

/** A creature at this length from nose to tail. */
export const sized = (sketch: Picture, length: number, how?: Adjustments): Picture =>
  adjust(sketch, { scale: length / sketch.size[0], ...how });

export const times = (count: number, draw: (i: number) => Ink): Ink =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

export const moved = (transform: string, ...inks: (Ink | false | undefined)[]): Ink =>
  `<g transform="${transform}">${inks.filter(Boolean).join('')}</g>`;

/** Where a part stands, how large it is and, in degrees, how far it is turned. */
export type Place = readonly [x: number, y: number, scale?: number, tilt?: number];

export function at([x, y, scale = 1, tilt = 0]: Place, ...inks: (Ink | false | undefined)[]): Ink {
  const steps = [`translate(${x} ${y})`, tilt !== 0 && `rotate(${tilt})`, scale !== 1 && `scale(${scale})`];
  return moved(steps.filter(Boolean).join(' '), ...inks);
}

/** Draws both flanks of a creature that is seen from above. */
export const bothFlanks = (...inks: Ink[]): Ink => inks.join('') + moved('scale(1 -1)', ...inks);
/** Draws the left and the right of a creature that is seen from the front. */
export const bothSides = (...inks: Ink[]): Ink => inks.join('') + moved('scale(-1 1)', ...inks);

/** The outline of an ellipse, as path data. */
export const oval = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

export function shape(outline: string, fill: Paint, edge = 'none', width = EDGE_WIDTH): Ink {
  const { url, markup } = paint(fill);
  return `${markup}<path d="${outline}" fill="${url}" stroke="${edge}" stroke-width="${width}"/>`;
}

export const line = (course: string, colour: string, width = EDGE_WIDTH): Ink => shape(course, 'none', colour, width);

/** A leg or a feeler: a thick line with an edge. */
export const limb = (course: string, colour: string, edge: string, width: number): Ink =>
  line(course, edge, width + 1.6 * EDGE_WIDTH) + line(course, colour, width);

export const spots = (colour: Paint, ...places: [x: number, y: number, r: number][]): Ink =>
  places.map(place => shape(oval(...place), colour)).join('');

export function within(outline: string, ...inks: Ink[]): Ink {
  const { url, markup } = define('clipPath', '', `<path d="${outline}"/>`);
  return `${markup}<g clip-path="${url}">${inks.join('')}</g>`;
}

/** A rounded, glossy part with its markings. */
export function solid(outline: string, fill: Paint, edge: string, ...marks: Ink[]): Ink {
  const light = at([0, 3.4], line(outline, '#ffffff66', 3.4));
  const shade = at([0, -3], line(outline, alpha(edge, 0.16), 7));
  return shape(outline, fill) + within(outline, ...marks, shade, light) + line(outline, edge);
}

/** Dark above and pale below, as fish are. */
export const trunk = (outline: string, { back, flank, belly, edge }: Skin, ...marks: Ink[]): Ink =>
  solid(outline, [back, `${flank} 0.4`, `${mix(flank, belly, 0.35)} 0.68`, belly], edge, ...marks);

/** The same seen from above: lit along the spine. */
export const shell = (outline: string, { back, flank, belly, edge }: Skin, ...marks: Ink[]): Ink =>
  solid(outline, [flank, `${mix(flank, belly, 0.45)} 0.3`, `${flank} 0.6`, back], edge, ...marks);

export function fin(outline: string, skin: Skin, rays = ''): Ink {
  const membrane = shape(outline, { across: [mix(skin.fin, '#fff', 0.4), skin.fin] });
  return membrane + (rays && within(outline, line(rays, alpha(skin.edge, 0.28), 1.5))) + line(outline, skin.edge);
}

/** Lines that spread from a point, for the rays of a fin. */
export const fan = (x: number, y: number, length = 90, count = 22): string =>
  times(count, i => {
    const angle = (2 * Math.PI * i) / count;
    return `M${x} ${y}l${(length * Math.cos(angle)).toFixed(1)} ${(length * Math.sin(angle)).toFixed(1)}`;
  });

/** Rows of scales over a box around the origin. */
export function scales(left: number, right: number, height: number, size: number, colour: string): Ink {
  const row = (x: number, shift: number) =>
    `M${x} ${shift - height / 2}` + times(Math.ceil(height / size), () => `q${-size * 0.75} ${size / 2} 0 ${size}`);
  const columns = Math.floor((right - left) / (size * 0.7));
  return line(
    times(columns, i => row(right - i * size * 0.7, (i % 2) * size * 0.5)),
    colour,
    size / 8,
  );
}

/** Two turns inwards, from a radius of 1. */
const SPIRAL = Array.from({ length: 25 }, (_, i) => {
  const [angle, r] = [(i * Math.PI) / 6, 1 - i / 26];
  return `${i ? 'L' : 'M'}${(r * Math.cos(angle)).toFixed(2)} ${(r * Math.sin(angle)).toFixed(2)}`;
}).join('');

/** An eye that sees stars. */
export const dizzyEye = (x: number, y: number, r: number, white = '#ffffff'): Ink =>
  shape(oval(x, y, r), white, PUPIL, Math.min(1.8, r / 5)) + at([x, y, r * 0.74], line(SPIRAL, PUPIL, 0.2));

/** A laugh from ear to ear, over whatever mouth a creature has. Its upper lip runs from left to right. */
export const laugh = (place: Place): Ink =>
  at(
    place,
    shape('M-10-3Q0 1 10-3C11 13-9 14-10-3Z', '#7a1028', '#4a0818', 1.6),
    within(
      'M-10-3Q0 1 10-3C11 13-9 14-10-3Z',
      spots('#ff7a8a', [1, 10, 6.5]),
      line('M-11-2.4Q0 1.6 11-2.4', '#fff', 3),
    ),
  );

export function eye(x: number, y: number, r: number, white = '#ffffff', glance = 0.18): Ink {
  if (pose === 'blinking')
    return line(`M${x - r} ${y - r * 0.1}q${r} ${r * 0.9} ${2 * r} 0`, PUPIL, Math.max(1.8, r / 3));
  if (pose === 'dazed') return dizzyEye(x, y, r * 1.12, white);
  const pupil = x + r * glance;
  return (
    shape(oval(x, y, r), white, PUPIL, Math.min(1.8, r / 5)) +
    spots(PUPIL, [pupil, y, r * 0.6]) +
    spots('#fff', [pupil + r * 0.2, y - r * 0.26, r * 0.24])
  );
}

export const fierceEye = (x: number, y: number, r: number, brow: string, white?: string): Ink =>
  eye(x, y, r, white) + line(`M${x - r * 1.25} ${y - r * 1.25}L${x + r * 1.3} ${y - r * 0.45}`, brow, r * 0.55);

/** A row of teeth from a point; a negative length points them up. */
export const teeth = (x: number, y: number, count: number, step: number, length: number, slope = 0): Ink =>
  shape(
    `M${x} ${y}` + times(count, () => `l${step / 2} ${length}l${step / 2} ${slope - length}`) + 'Z',
    '#fff',
    '#5a2030',
    0.9,
  );

export const gem = (x: number, y: number, r: number, colour: string): Ink =>
  shape(oval(x, y, r), [mix(colour, '#fff', 0.45), colour, mix(colour, '#000', 0.3)], GOLD.edge, r / 5) +
  spots('#ffffffcc', [x - r * 0.3, y - r * 0.35, r * 0.28]);

/** A scallop's shell with its hinge below. */
export const scallop = (fill: Paint, edge: string, ribs: string): Ink =>
  solid(
    'M0 36Q-12 36-14 26C-46 14-46-22-30-30C-26-42-10-44 0-38C10-44 26-42 30-30C46-22 46 14 14 26Q12 36 0 36Z',
    fill,
    edge,
    line('M0 28V-34M-7 26L-20-32M7 26L20-32M-11 22L-36-12M11 22L36-12', ribs, 2.6),
  );

/** A crown that stands on the given point. */
export const crown = (x: number, y: number, scale: number, tilt = 0): Ink =>
  at(
    [x, y, scale, tilt],
    solid('M-17 0L-23-24L-10-14L0-31L10-14L23-24L17 0Q0 5-17 0Z', GILDING, GOLD.edge),
    gem(-23, -25, 3.4, '#35c8ff') +
      gem(23, -25, 3.4, '#35c8ff') +
      gem(0, -32, 4, '#ff3d5e') +
      gem(0, -8, 4.6, '#ff3d5e'),
  );

export const glints = (...places: [x: number, y: number, r: number][]): Ink =>
  places
    .map(([x, y, r]) =>
      shape(`M${x} ${y - r}q0 ${r} ${r} ${r}q${-r} 0 ${-r} ${r}q0 ${-r} ${-r} ${-r}q${r} 0 ${r} ${-r}Z`, '#fff'),
    )
    .join('');
