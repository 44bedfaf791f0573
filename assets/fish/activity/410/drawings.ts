/** A football ground on the sea floor: penguins in red, an octopus in goal, and cards of all who play. */

import {
  adjust,
  alpha,
  canvas,
  clip,
  emblem,
  glow,
  layers,
  lettering,
  mix,
  type Picture,
  rays,
  rect,
  type Size,
} from '@game/assets/art';
import { octopusKing } from '@game/assets/fish/fish/drawings/bosses';
import { crab, greenTurtle, lobster, squid } from '@game/assets/fish/fish/drawings/creatures';
import { footballPenguin } from '@game/assets/fish/fish/drawings/figures/beasts';
import { around } from '@game/assets/fish/fish/drawings/figures/strokes';
import { blueShark, blueWhale, dolphin, goldenShark, seal } from '@game/assets/fish/fish/drawings/hunters';
import {
  at,
  drawing,
  glints,
  GOLD,
  type Ink,
  line,
  moved,
  oval,
  shape,
  skinOf,
  solid,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { puffer } from '@game/assets/fish/fish/drawings/reefFish';

/**
 * Gradient from the far edge of the grass to the near one.
 */
const GRASS = ['#7fe07a', '#37b45c', '#1c8a4c'];
const SEA = ['#1a5fb8', '#2f9be0', '#8fe4f4'];
const CROWD = ['#ff6a6a', '#ffd23c', '#ffffff', '#5ad0ff', '#ff9ad0', '#8ff0a0'];

/** A ball of leather, or of gold. */
function football(r: number, [light, dark]: [light: string, dark: string] = ['#ffffff', '#2a2a4a']): Ink {
  // The ball is drawn once with a radius of 33 and then scaled, so every number below belongs to
  // that size. A radius of 27 gives a scale of about 0.82.
  const scale = r / 33;
  // One five-sided patch serves twice: upright in the middle, and turned over on the rim at the
  // end of each seam. The seam runs from -10 to -24, and the tip of the outer patch reaches in to
  // -22, so the two meet.
  const patch = shape('M0-11L10-3L6 9H-6L-10-3Z', dark);
  return moved(
    `scale(${scale})`,
    solid(
      oval(0, 0, 33),
      [light, mix(light, dark, 0.12), mix(light, dark, 0.35)],
      dark,
      patch,
      around(5, line('M0-10V-24', dark, 2) + at([0, -33], moved('scale(1 -1)', patch))),
    ),
    shape(oval(-11, -15, 10, 6), '#ffffffaa'),
  );
}

/**
 * The radius of 27 leaves 3 units on each side of the box, which gives the outline room.
 */
export const ball = (): Picture => drawing([60, 60], football(27));
/**
 * The same ball in gold, with glints added over it.
 */
export const goldenBall = (): Picture =>
  drawing([96, 96], football(42, ['#fff08a', '#c26a08']), glints([26, -28, 12], [-30, 24, 8]));

/** Rows of fans in the sea's colours. */
function stands(width: number, top: number, rows: number): Ink {
  // The distance between two fans in a row.
  const pitch = 26;
  // Rows are painted from the back to the front. They stand 20 apart and a head is 22 high, so
  // each row slightly covers the one behind it. The rows at the back take more blue: with seven
  // rows the share falls from 0.67 to 0.31.
  return times(rows, row =>
    times(Math.ceil(width / pitch) + 1, i => {
      // Odd rows move by half a step, so heads show between those in front. The extra fan closes
      // the right edge: at a width of 760 there are 31, from -380 to 400.
      const x = i * pitch - width / 2 + (row % 2) * (pitch / 2);
      const colour = CROWD[(i * 5 + row * 3 + (i % 3)) % CROWD.length];
      return (
        shape(oval(x, top + row * 20, 10, 11), mix(colour, '#1a4a90', 0.25 + (rows - row) * 0.06)) +
        spots('#1a2a5a', [x - 3, top - 2 + row * 20, 1.5], [x + 3, top - 2 + row * 20, 1.5])
      );
    }),
  );
}

/**
 * A mast with eight lamps in two rows of four. The mast is drawn first, so the panel hides its
 * upper end.
 */
const floodlight = (x: number, y: number): Ink =>
  at(
    [x, y],
    line('M0 0V130', '#3a5a8a', 8),
    shape('M-44-26H44V26H-44Z', ['#5a7ab0', '#34507e'], '#1c3054', 3),
    times(8, i => spots('#fffbe0', [-30 + (i % 4) * 20, i < 4 ? -11 : 11, 7.5])),
  );

/**
 * Grass with pale stripes that spread towards the viewer. The stripes are wider than the ground at
 * the bottom, so they are cut to the same outline that the grass fills.
 */
function mown(outline: string, width: number, top: number, bottom: number): Ink {
  // Each stripe paints the first half of its eighth and leaves the second half as bare grass.
  const stripes = times(8, i => {
    // Turns a share of the width, from 0 to 1, into a point around the middle. The far edge is
    // narrowed to 0.7 and the near one widened to 1.15: at a width of 760, share 0 gives -266 at
    // the top and -437 at the bottom.
    const edge = (share: number, y: number) => `${((share - 0.5) * width * (y === top ? 0.7 : 1.15)).toFixed(0)} ${y}`;
    return shape(
      `M${edge(i / 8, top)}L${edge((i + 0.5) / 8, top)}L${edge((i + 0.5) / 8, bottom)}L${edge(i / 8, bottom)}Z`,
      '#ffffff1c',
    );
  });
  return shape(outline, GRASS) + within(outline, stripes);
}

/**
 * The origin is the middle of the picture and y grows downwards. Layers go from back to front:
 * sea, beams of light, stand, fans, floodlights, grass, chalk and bubbles. The beams start 240
 * apart, and their slant goes from 90 to -60, so they fan out across the water.
 */
export function stadium(size: Size): Picture {
  const [x, y] = [size[0] / 2, size[1] / 2];
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, SEA),
    times(6, i => shape(`M${-600 + i * 240} ${-y}l60 0l${90 - i * 30} 420h-190Z`, '#ffffff12')),
    shape(`M${-x}-150Q0-220 ${x}-150V60H${-x}Z`, ['#2a6ac0', '#1a4a94'], '#123468', 4),
    stands(size[0], -140, 7),
    floodlight(-600, -220),
    floodlight(600, -220),
    mown(`M${-x} 10Q0-10 ${x} 10V${y}H${-x}Z`, size[0], -10, y),
    line(`M${-x} 60Q0 40 ${x} 60M-560 320L-470 52M560 320L470 52`, '#ffffffcc', 5),
    line(oval(0, 230, 210, 70), '#ffffffcc', 5),
    spots('#ffffff66', [-640, -60, 9], [-610, -110, 5], [640, -40, 8], [610, -250, 6], [-560, -280, 7]),
  );
}

/** The team's pitch from above, attacking upwards. */
export function pitch(size: Size): Picture {
  const [x, y] = [size[0] / 2, size[1] / 2];
  // The whole picture as a path, since the field has no margin.
  const field = `M${-x} ${-y}H${x}V${y}H${-x}Z`;
  const chalk = '#ffffffaa';
  // Five pale bands, each a tenth of the height, alternate with bare grass. At a height of 470 a
  // band is 47 high and the next starts 94 further down. The chalk keeps 14 from the edges.
  return drawing(
    size,
    shape(field, ['#49c46c', '#2fa458']),
    times(5, i => shape(`M${-x} ${-y + (i * size[1]) / 5}h${size[0]}v${size[1] / 10}h${-size[0]}Z`, '#ffffff18')),
    line(`M${14 - x} ${14 - y}H${x - 14}V${y - 14}H${14 - x}Z`, chalk, 4),
    line(`M${14 - x} 0H${x - 14}` + oval(0, 0, 62), chalk, 4),
    line(`M-110 ${y - 14}v-76h220v76M-110 ${14 - y}v76h220v-76`, chalk, 4),
  );
}

/** The goal seen from the penalty spot. Its mouth is 450 wide and 160 high, with the middle at (-40, -85). */
export function penaltyGround(size: Size): Picture {
  const [x, y] = [size[0] / 2, size[1] / 2];
  // Draws parallel threads of the net; `course` gives the path for each offset. With 26 threads,
  // 18 apart, the last one is at 450, exactly on the far post.
  const mesh = (step: number, count: number, course: (offset: number) => string) =>
    times(count, i => line(course(i * step), '#ffffff66', 1.6));
  // The order gives the depth: the net lies over the fans and the grass, and the posts over the
  // net. The posts are drawn twice, 13 wide in grey and 9 wide in white, which leaves a grey edge
  // of 2 on each side. The spot at x = -40 lies in line with the middle of the goal.
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, SEA),
    shape(`M${-x}-175H${x}V30H${-x}Z`, ['#2a6ac0', '#1a4a94']),
    stands(size[0], -160, 8),
    mown(`M${-x}-5H${x}V${y}H${-x}Z`, size[0], -5, y),
    shape('M-265-165H185V-5H-265Z', '#0a2a5a66'),
    mesh(18, 26, offset => `M${-265 + offset}-165V-5`),
    mesh(16, 10, offset => `M-265 ${-165 + offset}H185`),
    line('M-265 0V-165H185V0', '#7a8ab0', 13) + line('M-265 0V-165H185V0', '#ffffff', 9),
    line(`M${-x} 0H${x}M-330 0L-390 110H310L250 0`, '#ffffffcc', 4),
    shape(oval(-40, 134, 10, 4), '#ffffffdd'),
  );
}

export function kicker(): Picture {
  // The figure comes in two parts. The head goes last, so it lies over the body.
  const { body, head } = footballPenguin();
  return drawing([190, 270], body, head);
}

export const keeper = (): Picture => adjust(octopusKing(), { scale: 0.42 });

/** The way from the ball to the aim. It points up from its lower end. */
export const arrow = (): Picture =>
  drawing([60, 170], solid('M-9 80V-30H-26L0-80L26-30H9V80Q0 72-9 80Z', ['#fff3a0', '#ffc21a', '#f0780a'], GOLD.edge));

/** Who plays where: the creature, its size on the card and its number. */
const PLAYERS: Readonly<Record<string, [draw: () => Picture, shirt: number]>> = {
  mj: [octopusKing, 1],
  zhw: [greenTurtle, 3],
  zzw: [blueWhale, 4],
  yzw: [crab, 5],
  yhw: [lobster, 2],
  zzc: [seal, 8],
  zc: [dolphin, 10],
  yzc: [puffer, 6],
  zbf: [squid, 11],
  zf: [goldenShark, 9],
  ybf: [blueShark, 7],
};

/**
 * Scales a picture to fit a square without changing its proportions; the longer side decides. A
 * picture of 200 by 100 in a square of 92 gets the scale 0.46 and becomes 92 by 46. Smaller
 * pictures are enlarged.
 */
const fitted = (picture: Picture, side: number): Picture =>
  adjust(picture, { scale: Math.min(side / picture.size[0], side / picture.size[1]) });

/**
 * Creature, ball and shirt number on a canvas of one size, so that all players sit alike on their
 * cards.
 */
function player([draw, shirt]: (typeof PLAYERS)[string]): Picture {
  return canvas(
    [110, 104],
    adjust(fitted(draw(), 92), { at: [0, 8] }),
    adjust(drawing([44, 44], football(19)), { at: [-32, -32] }),
    lettering(String(shirt), 34, { fill: '#ffffff', edge: '#1c3054', at: [36, -32] }),
  );
}

/**
 * Drawn once, when the module loads, so PLAYERS and the helpers' constants must stand above this
 * line. The keys stay those of PLAYERS and become the file names.
 */
export const players = Object.fromEntries(Object.entries(PLAYERS).map(([name, row]) => [name, player(row)]));

/**
 * The colours that every part of a card takes from its grade, so one entry in GRADES restyles them
 * all.
 */
interface Grade {
  /**
   * Gradient of the rim, also used for the letters of the grade mark.
   */
  frame: string[];
  /**
   * Dark outline of rim and letters. Made half transparent, it is also the band behind the name.
   */
  edge: string;
  ground: string[];
  /**
   * Colour of the rays and the glow, and the lower end of the gradient in names.
   */
  light: string;
}

/** The colours of SSR, S, A, B and universal cards. */
export const GRADES: Readonly<Record<'ssr' | 's' | 'a' | 'b' | 'universal', Grade>> = {
  ssr: { frame: ['#fff3a0', '#ff7ad0', '#7a5aff'], edge: '#5a1a7a', ground: ['#ff5a8a', '#7a1a8a'], light: '#ffe27a' },
  s: { frame: ['#fff3a0', '#ffb81c', '#e0740a'], edge: '#7a3a04', ground: ['#ffd84a', '#d8641a'], light: '#fffbd0' },
  a: { frame: ['#f0d0ff', '#b46af0', '#6a2ac0'], edge: '#3a1070', ground: ['#c88aff', '#6a38c8'], light: '#f4e0ff' },
  b: { frame: ['#d8ffc0', '#5ac86a', '#1c8a4c'], edge: '#0c4a28', ground: ['#8ae88a', '#2a9a6a'], light: '#f0ffe0' },
  universal: {
    frame: ['#d0f8ff', '#4ab8f0', '#1a68c0'],
    edge: '#0c2c6a',
    ground: ['#8ae4ff', '#2a78d0'],
    light: '#ffffff',
  },
};

/**
 * The inner field of a card. Rays and glow are made larger than the card, 141 and 91 by 75 for a
 * field of 76 by 94, so the result is cut to the rounded rectangle.
 */
const ground = ([width, height]: Size, { ground: fill, light }: Grade): Picture =>
  clip(
    layers(
      rect([width, height], fill, { corner: 12 }),
      rays(height * 1.5, light, { opacity: 0.35 }),
      glow([width * 1.2, height * 0.8], light, { opacity: 0.55 }),
    ),
    rect([width, height], '#fff', { corner: 12 }),
  );

/**
 * Two strokes make the frame: a dark one, 2.5 wider, and over it the coloured gradient on a
 * slightly smaller rectangle. The dark one shows as an edge. Nothing is filled, so whatever lies
 * beneath stays visible.
 */
const rim = (size: Size, { frame, edge }: Grade, strokeWidth: number): Picture =>
  layers(
    rect(size, 'none', { corner: 16, stroke: edge, strokeWidth: strokeWidth + 2.5 }),
    rect([size[0] - 2.5, size[1] - 2.5], 'none', { corner: 15, stroke: frame, strokeWidth }),
  );

/**
 * The same numbers as `LARGE_CARD` in `parts/cards.tsx`, which sizes the node. Change both
 * together, or the picture is stretched.
 */
export const LARGE_CARD: Size = [150, 206];
/** A whole card, with a dark band for the name. */
export function largeCard(grade: Grade): Picture {
  const [width, height] = LARGE_CARD;
  return layers(
    adjust(ground([width - 8, height - 8], grade), { shadow: 4 }),
    // Behind the player. As an award the card has none, and must not look empty.
    adjust(ball(), { scale: 1.25, opacity: 0.3, at: [0, 18] }),
    rect([width - 20, 42], alpha(grade.edge, 0.75), { corner: 9, at: [0, -72] }),
    rim(LARGE_CARD, grade, 8),
  );
}

/**
 * The golden ball sits where `largeCard` puts the pale one and hides it: its radius is about 40
 * against 34.
 */
export const universalCard = (): Picture =>
  layers(largeCard(GRADES.universal), adjust(goldenBall(), { scale: 0.95, at: [0, 18] }));

/**
 * Also kept in `parts/cards.tsx`, and must stay equal to it.
 */
export const SMALL_CARD: Size = [84, 102];
/**
 * The field without a frame. A small card is split in two pictures because the player's icon lies
 * between them.
 */
export const smallGround = (grade: Grade): Picture => ground([76, 94], grade);
/**
 * The upper half of a small card: the name band and the rim, open in the middle so the icon shows
 * through.
 */
export const smallBox = (grade: Grade): Picture =>
  layers(rect([74, 24], alpha(grade.edge, 0.72), { corner: 7, at: [0, -34] }), rim(SMALL_CARD, grade, 5));

/**
 * Unlike `smallBox`, this brings its own ground, ball and name, so it is a whole card in one
 * picture.
 */
export const universalBox = (): Picture =>
  layers(
    ground([76, 94], GRADES.universal),
    adjust(goldenBall(), { scale: 0.56, at: [0, 12] }),
    smallBox(GRADES.universal),
    lettering('万能', 18, { fill: '#ffffff', edge: '#0c2c6a', at: [0, -34] }),
  );

/**
 * An empty place. The dashes are set on a group around the outline alone, so the plus sign outside
 * that group stays unbroken.
 */
export const emptyBox = (): Picture =>
  layers(
    rect([80, 98], '#0c3a2a66', { corner: 14 }),
    drawing(
      SMALL_CARD,
      `<g stroke-dasharray="11 8">${line('M-24-46H24Q37-46 37-33V33Q37 46 24 46H-24Q-37 46-37 33V-33Q-37-46-24-46Z', '#ffffffcc', 3.4)}</g>`,
      line('M-13 0H13M0-13V13', '#ffffffdd', 7),
    ),
  );

/** Lies on a card that is chosen. */
export const chosenMark = (colour: string): Picture =>
  layers(
    rect(SMALL_CARD, alpha(colour, 0.45), { corner: 16, stroke: '#fffbe0', strokeWidth: 4 }),
    emblem('check-mark', 46, { fill: '#ffffff', edge: '#1c6a2c' }),
  );

/**
 * The letters of a grade, filled with the same gradient as the rim of its cards.
 */
export const qualityMark = (text: string, { frame, edge }: Grade): Picture =>
  lettering(text, 34, { fill: frame, edge, outline: '#ffffff' });

/**
 * The canvas has a fixed size, so short and long names are shown at the same scale.
 */
export const nameImage = (text: string, { light, edge }: Grade): Picture =>
  canvas([110, 36], lettering(text, 30, { fill: ['#ffffff', light], edge }));

/**
 * The paper with its badge is turned in one call and the written lines in another. The two angles
 * belong together: a change to one needs the matching change to the other.
 */
const scout = (paper: string[], edge: string, badge: Picture): Picture =>
  layers(
    adjust(
      layers(rect([78, 58], paper, { corner: 9, stroke: edge, strokeWidth: 3 }), adjust(badge, { at: [-16, 2] })),
      {
        rotate: 10,
      },
    ),
    drawing([90, 80], moved('rotate(-10)', line('M10-8H28M10 2H28M10 12H22', edge, 4))),
  );

const whistle = (colour: string, edge: string): Picture => emblem('whistle', 36, { fill: colour, edge });
export const scoutCard = (): Picture => scout(['#e8fff0', '#7ad89a'], '#14613a', whistle('#ffffff', '#14613a'));
export const goldScoutCard = (): Picture => scout(['#fff8c0', '#ffb81c'], '#8a4504', whistle('#ff5a4a', '#7a1a0c'));

/**
 * An envelope whose flap is a single line. The seal covers the tip of the flap, and the ball lies
 * on the seal.
 */
export const challengeLetter = (): Picture =>
  drawing(
    [90, 76],
    solid('M-36-22H36V26H-36Z', ['#fffaf0', '#f0d8a8'], '#7a4a1c'),
    line('M-36-22L0 8L36-22', '#b07a3c', 3),
    solid(oval(0, 10, 13), ['#ff7a6a', '#c8202a'], '#6a0c14'),
    at([0, 10], football(7)),
  );

/** A trunk of cards, and its lid. */
const CHESTS = { lv: skinOf('#3fc878', { edge: '#0c4a28' }), zi: skinOf('#a45af0', { edge: '#3a1070' }) };
/**
 * The bands stand at -50 and 50, as on the lid, so they run on from one picture to the other.
 */
export function chest(name: keyof typeof CHESTS): Picture {
  const { back, flank, belly, edge } = CHESTS[name];
  return drawing(
    [190, 110],
    solid('M-86-44H86L78 46Q0 54-78 46Z', [flank, back], edge, line('M-50-44V50M50-44V50', '#ffc21a', 12)),
    solid(oval(0, -18, 24), [belly, flank], edge),
    at([0, -18], football(17)),
  );
}
/**
 * The lid is 184 wide at its base and the trunk 172 at its top, so it juts out by 6 on each side
 * when both are centred.
 */
export function lid(name: keyof typeof CHESTS): Picture {
  const { back, flank, belly, edge } = CHESTS[name];
  return drawing(
    [200, 76],
    solid(
      'M-92 30Q-92-32-50-32H50Q92-32 92 30Z',
      [belly, `${flank} 0.4`, back],
      edge,
      line('M-50-34V32M50-34V32', '#ffc21a', 12),
    ),
  );
}
