/** What an event's frame can be made of: the `stuff` of its look. Each takes the colours that the event has anyway. */

import { adjust, mix, type Picture, sliced, type Tone } from '@game/assets/art';
import { ball, dashed, gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  GOLD,
  type Ink,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/** The room around a frame, for its shadow and for what sticks out. */
const MARGIN = 20;
/** What must keep its shape lies this near to a corner. The rest is stretched. */
const CORNER = 76;
/** From a frame's middle to its edges. */
const HALF = 100;
const SIDE = 2 * (HALF + MARGIN);
/** How much of it the paper leaves in sight. */
const BORDER = 14;

function frame(...inks: Ink[]): Picture {
  const { svg } = adjust(drawing([SIDE, SIDE], ...inks), { shadow: 6 });
  return sliced({ size: [SIDE, SIDE], svg }, MARGIN + CORNER);
}

const mirrored = (x: number, y: number, inks: Ink[]): Ink =>
  moved(`scale(${x} ${y}) translate(${-HALF} ${-HALF})`, ...inks);

/** These are drawn for the corner at the top left, which is the origin. */
const atTop = (...inks: Ink[]): Ink => mirrored(1, 1, inks) + mirrored(-1, 1, inks);
const atBottom = (...inks: Ink[]): Ink => mirrored(1, -1, inks) + mirrored(-1, -1, inks);
const atCorners = (...inks: Ink[]): Ink => atTop(...inks) + atBottom(...inks);

/** Drawn for the left edge, which runs through the origin. */
const onEdges = (...inks: Ink[]): Ink => times(4, i => moved(`rotate(${i * 90}) translate(${-HALF} 0)`, ...inks));

const square = (inset: number, corner: number): string => {
  const half = HALF - inset;
  const straight = 2 * (half - corner);
  const turn = (x: number, y: number) => `a${corner} ${corner} 0 0 1 ${x * corner} ${y * corner}`;
  return `M${corner - half} ${-half}h${straight}${turn(1, 1)}v${straight}${turn(-1, 1)}h${-straight}${turn(-1, -1)}v${-straight}${turn(1, -1)}Z`;
};

const face = ({ top, bottom, edge }: Tone, corner: number): Ink => shape(square(2, corner), [top, bottom], edge);

/** Four poles that a cord binds where they cross. `marks` are those of a pole's upper half. */
const poles = (colour: string, cord: string, marks: Ink) => (tone: Tone) => {
  const edge = mix(colour, '#1a0a00', 0.65);
  const wood = { across: [colour, `${mix(colour, '#fff', 0.55)} 0.35`, colour, mix(colour, '#1a0a00', 0.3)] };
  const pole = at(
    [BORDER / 2, 0],
    shape('M-8-113Q0-118 8-113V113Q0 118-8 113Z', wood, edge, 1.8),
    marks,
    moved('scale(1 -1)', marks),
  );
  const turns = 'M-5 13L13-5M-2 17L17-2M1 21L21 1';
  return frame(
    face(tone, 4),
    onEdges(pole),
    atCorners(line(turns, mix(cord, '#200', 0.55), 6), line(turns, cord, 3.2)),
  );
};

export const bamboo = poles(
  '#a9cc5c',
  '#f0563e',
  line('M-8-64Q0-60 8-64', '#4f7424', 3) + line('M-7-60.5Q0-56.5 7-60.5', '#f4ffc8', 1.6),
);

export const timber = poles(
  '#c08048',
  '#f8e6bc',
  line('M-3-108V-40M3-96V-48', '#6a3c1866', 1.4) + line(oval(-1, -66, 2.2, 5), '#6a3c18aa', 1.3),
);

/** Planed boards under golden brackets. */
export function wood(tone: Tone): Picture {
  const board = solid(
    `M0 ${-HALF}L${BORDER + 2} ${BORDER + 2 - HALF}V${HALF - BORDER - 2}L0 ${HALF}Z`,
    { across: ['#e0a86c', '#b06e38'] },
    '#4a260e',
    line('M5-120V120M10.5-120V120', '#8a522866', 1.2),
  );
  const bracket = gilded('M-4 4Q-4-4 4-4H46Q54 6 44 17H24Q17 17 17 24V44Q6 54-4 46Z');
  return frame(
    face(tone, 4),
    onEdges(board),
    atCorners(bracket, spots(GOLD.edge, [6.5, 6.5, 3], [38, 6.5, 2.4], [6.5, 38, 2.4])),
  );
}

/** Clear ice with snow on its upper edge, and icicles. */
export function ice({ top, bottom }: Tone): Picture {
  const [deep, clear] = ['#5aa4e4', '#dff6ff'];
  const snow =
    'M-12 8Q-16-8 4-9Q14-17 32-11Q48-15 62-8H100V4H70Q64 12 56 5Q48 5 44 12Q36 18 30 8Q22 8 18 26Q10 34 6 22Q-6 24-12 8Z';
  const icicles = 'M6 6L11-17L18 6ZM18 6L23-10L29 6ZM30 6L36-15L43 6Z';
  return frame(
    atBottom(shape(icicles, ['#ffffff', '#9fdcff'], deep, 1.4)),
    shape(square(0, 18), { across: [clear, mix(clear, deep, 0.4), clear] }, deep),
    shape(square(BORDER - 3, 10), [top, bottom], '#ffffffcc', 2.5),
    atCorners(line('M3 34L12 46M3 52L12 64M34 3L46 12', '#ffffffdd', 2.6)),
    atTop(shape(snow, ['#ffffff', '#ffffff 0.45', '#cfe6fb'], mix(deep, '#fff', 0.25), 1.6)),
    shape(`M-40 ${-HALF - 8}H40V${4 - HALF}H-40Z`, ['#ffffff', '#ffffff 0.45', '#e4f2fd']),
  );
}

/** Silk between two rollers with golden knobs. */
export function scroll({ top, bottom, rim, edge }: Tone): Picture {
  const roller = shape(
    `M${-HALF - 6} 0H${HALF + 6}V${BORDER}H${-HALF - 6}Z`,
    ['#c8744a', '#f0b080 0.3', '#a04e2c 0.7', '#6a2c18'],
    '#441a0c',
    1.8,
  );
  const knob = gilded('M-5-1Q-17-4-15 7Q-17 18-5 15Z') + ball(-14, 7, 4, '#ffc21a');
  return frame(
    shape(`M${-HALF} ${-HALF}H${HALF}V${HALF}H${-HALF}Z`, [top, bottom], edge),
    line(square(5, 2), rim, 1.6),
    at([0, -HALF], roller),
    at([0, HALF - BORDER], roller),
    atCorners(knob, gilded('M8-1.5H14V15.5H8Z')),
  );
}

/** Sailcloth that cords hold at its corners. */
export function sailcloth({ top, bottom, edge }: Tone): Picture {
  const cloth = mix(top, '#fffaec', 0.9);
  const cord = 'M16 16L-9-9M22 14L2-10M14 22L-10 2';
  return frame(
    shape(square(0, 16), [cloth, mix(cloth, '#c89a5a', 0.4)], mix(edge, '#8a5a30', 0.4)),
    shape(square(BORDER - 3, 10), [top, bottom], edge, 1.6),
    atCorners(
      dashed('7 6', line('M30 6.5H72M6.5 30V72', mix(edge, cloth, 0.3), 2.2)),
      shape(oval(13, 13, 10), { radial: ['#fff3a0', '#f0a020'] }, GOLD.edge),
      shape(oval(13, 13, 4.5), edge),
      line(cord, '#6a3c18', 5.4),
      line(cord, '#f6deb0', 3),
    ),
  );
}

/** Lacquer with clouds of gold at its corners. */
export function lacquer({ top, bottom, rim, edge }: Tone): Picture {
  const cloud =
    'M-5 60Q-9 50-3 42Q-10 30-4 20Q-12-12 20-4Q30-10 42-3Q50-9 60-5Q64 4 52 10Q44 16 36 11Q30 17 22 14Q14 14 14 22Q17 30 11 36Q16 44 10 52Q4 64-5 60Z';
  const swirls = 'M5 24Q2 5 20 5Q12 8 14 14M30 5Q38-1 44 5Q42 9 38 6M5 30Q-1 38 5 44Q9 42 6 38';
  return frame(
    solid(square(0, 20), [top, bottom], edge),
    line(square(4, 17), rim, 2),
    atCorners(gilded(cloud), line(swirls, GOLD.edge, 1.8)),
  );
}
