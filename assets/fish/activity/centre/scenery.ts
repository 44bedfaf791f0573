/** Where the posters of the activity centre play: each scene stands on its origin, in the poster's own colour. */

import { mix } from '@game/assets/art';
import { coral } from '@game/assets/art/kit/reef';
import { fluffy, gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  glints,
  type Ink,
  limb,
  line,
  oval,
  type Place,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Fixed, so windows and lamps keep the same glow whatever the poster's colour. The harbour appends
 * alpha digits to it, as in `${LIT}00`, which works only with a six-digit hex value.
 */
const LIT = '#ffe27a';

/** The shades of a colour in which things are drawn that stand behind a hero. */
function shadesOf(colour: string) {
  // Scenes append alpha digits to `light` and `edge` as well, so `mix` has to give six-digit hex
  // colours here.
  const [light, mid, edge] = [mix(colour, '#fff', 0.62), mix(colour, '#fff', 0.2), mix(colour, '#14043a', 0.5)];
  // Closes over the three shades, so every outline a scene draws with it gets the same fill and
  // edge.
  const part = (outline: string, ...marks: Ink[]): Ink => solid(outline, [light, mid], edge, ...marks);
  return { light, mid, edge, part };
}
type Shades = ReturnType<typeof shadesOf>;

/**
 * Draws once per place and hands over the index, by which a scene can vary its copies. Later
 * places are painted over earlier ones. The join with an empty string matters, since the pieces
 * are SVG text.
 */
const each = (places: readonly Place[], draw: (i: number) => Ink): Ink =>
  places.map((place, i) => at(place, draw(i))).join('');

/**
 * `y` is the sill, and up is negative: with -20 the sides rise to -36 and the arch of radius 8
 * reaches -44.
 */
const window = (y: number, edge: string): Ink => shape(`M-8 ${y}v-16a8 8 0 0 1 16 0v16Z`, LIT, edge);

const palace = ({ part, edge }: Shades): Ink => {
  // Everything hangs on the height. For 150 the wall ends at -150, the window's sill is at -96,
  // the dome's tip at -224 and the golden ball at -230.
  const tower = (height: number) =>
    part(`M-24 0V${-height}H24V0Z`, window(-height + 54, edge)) +
    part(
      `M-26 ${-height}Q-44 ${-height - 36} 0 ${-height - 74}Q44 ${-height - 36} 26 ${-height}Z`,
      line(`M0 ${-height - 74}V${-height}`, '#ffffff55', 7),
    ) +
    gilded(oval(0, -height - 80, 7));
  // The battlements repeat a step 44 wide 16 times, so the wall runs from -360 to -360 + 704 =
  // 344. The tall towers follow the low ones and overlap them.
  return (
    part(`M-360 0V-50${times(16, () => 'h22v-12h22v12')}V0Z`) +
    each(
      [
        [50, 0],
        [334, 0],
        [-318, 0, 0.9],
      ],
      () => tower(150),
    ) +
    each(
      [
        [104, 0, 0.9],
        [284, 0, 0.9],
      ],
      () => tower(220),
    )
  );
};

const harbour = ({ part, light, edge }: Shades): Ink => {
  const boat = () =>
    limb('M0-10V-112', light, edge, 4) +
    part('M6-108Q62-60 52-22H6Z') +
    part('M-6-92Q-44-52-40-22H-6Z') +
    part('M-56-14H58Q50 14 30 16H-30Q-50 14-56-14Z', line('M-60-4H60', LIT, 5));
  // Multiplying by 137 and wrapping at 700 scatters the ripples without chance, so the picture is
  // the same each time: 1 gives x -213, 5 gives 335 and 6 gives -228. The remainder by 4 spreads
  // them over rows at y -18, -6, 6 and 18.
  return (
    shape('M-366-30H366V90H-366Z', [`${light}aa`, `${light}22`]) +
    times(18, i => line(`M${((i * 137) % 700) - 350} ${(i % 4) * 12 - 18}q10-6 20 0t20 0`, '#ffffff88', 3)) +
    each(
      [
        [66, 4, 1.1],
        [-310, -4, 0.8],
      ],
      boat,
    ) +
    at(
      [326, 4],
      part('M-24 0L-16-170H16L24 0Z', line('M-30-40H30M-30-96H30', edge, 16)),
      part('M-14-170V-198H14V-170Z', spots(LIT, [0, -184, 14])),
      part('M-24-196L0-226L24-196Z'),
      shape('M-14-190L-230-240V-140Z', { across: [`${LIT}00`, `${LIT}88`] }),
    )
  );
};

const fair = ({ part, light, edge }: Shades): Ink => {
  // The stripes are 23 wide and start at -58, -12 and 34, within walls that reach from -70 to 70.
  const tent = () =>
    part(
      'M-70 0V-74H70V0Z',
      times(3, i => shape(`M${i * 46 - 58} 0v-74h23v74Z`, `${edge}44`)),
    ) +
    part(
      'M-84-70Q-30-100 0-150Q30-100 84-70Q42-56 0-70Q-42-56-84-70Z',
      shape('M0-150Q-10-96-28-64H28Q10-96 0-150Z', '#ffffff66'),
    ) +
    limb('M0-150V-176', light, edge, 3) +
    shape('M2-176L30-167L2-157Z', LIT, edge);
  // Each of the eight arms is drawn upright and turned about the hub at y -110 by a further 45
  // degrees. The rim and hub come last to cover the arms' ends.
  const wheel = () =>
    limb('M-40 0L0-110L40 0', light, edge, 7) +
    times(8, i => at([0, -110, 1, i * 45], line('M0 0V-82', light, 4), spots(i % 2 ? LIT : '#ffffff', [0, -86, 12]))) +
    line(oval(0, -110, 84), light, 6) +
    spots(LIT, [0, -110, 13]);
  // The wheel goes first so that the tents stand in front of it.
  return (
    at([84, 0], wheel()) +
    each(
      [
        [310, 6, 1.1],
        [-300, 0, 0.8],
        [20, 6, 0.6],
      ],
      tent,
    )
  );
};

const town = ({ part, light, edge }: Shades): Ink => {
  const house = () =>
    part('M-52 0V-80H52V0Z', at([-24, 0], window(-20, edge)), at([24, 0], window(-20, edge))) +
    part('M-80-72Q-50-84-34-116H34Q50-84 80-72Q0-90-80-72Z');
  // The halo is painted first and fades to transparent, so it stays behind the lantern.
  const lantern = () =>
    spots({ radial: [`${LIT}99`, `${LIT}00`] }, [0, 22, 36]) +
    line('M0 0V8', edge, 2) +
    solid(oval(0, 22, 15, 13), [LIT, '#ff8a3c'], edge);
  // The second group sets smaller houses on the roofs of those at x 70 and 340, so they must
  // follow and share their x. The lanterns' places follow the cord's curve by hand; bend the cord
  // and they need new ones.
  return (
    each(
      [
        [70, 0, 1.1],
        [340, 0, 1.2],
        [-310, 0, 1],
        [210, -6, 0.9],
      ],
      house,
    ) +
    each(
      [
        [70, -100, 0.72],
        [340, -110, 0.8],
      ],
      house,
    ) +
    line('M-20-300Q170-232 366-300', light, 3) +
    each(
      [
        [40, -279],
        [110, -267],
        [290, -274],
        [344, -290],
      ],
      lantern,
    )
  );
};

const hoard = ({ part, edge }: Shades): Ink => {
  const coin = (x: number, y: number): Ink => gilded(oval(x, y, 17, 12), line(oval(x, y, 10, 6.5), '#b8700c', 2));
  // Rows are laid from the bottom up, each one coin shorter and centred: 5 rows hold 6, 5, 4, 3
  // and 2 coins. Odd rows shift by 4 so that the stack looks less regular.
  const heap = (rows: number): Ink =>
    times(rows, row => times(rows - row + 1, i => coin((i - (rows - row) / 2) * 29 + (row % 2) * 4, 10 - row * 13)));
  const niche = () =>
    part(
      'M-64 0V-140Q-64-204 0-204Q64-204 64-140V0Z',
      shape('M-42 0V-138Q-42-180 0-180Q42-180 42-138V0Z', `${edge}77`, edge),
    );
  // The list of heights runs parallel to the five places; a new place needs a height too, or its
  // heap has no number of rows.
  return (
    each(
      [
        [70, 0],
        [340, 0],
        [-320, 0],
      ],
      niche,
    ) +
    each(
      [
        [40, 8],
        [334, 8, 1.2],
        [-316, 8],
        [130, 16, 0.8],
        [250, 18, 0.7],
      ],
      i => heap([5, 6, 4, 4, 4][i]),
    ) +
    glints([60, -80, 9], [320, -96, 11], [140, -50, 7])
  );
};

const meadow = ({ part, light, edge }: Shades): Ink => {
  const tree = () =>
    limb('M0 0V-70M0-40L22-64', mix(edge, '#c8803c', 0.5), edge, 10) +
    at([0, -112], part(fluffy(9, 58, 52), spots('#ffffff55', [-18, -18, 13], [14, -4, 8])));
  // Five petals, 72 degrees apart, with the centre painted over their inner ends. Odd indexes are
  // white, even ones pink.
  const flower = (i: number) =>
    times(5, k => at([0, 0, 1, k * 72], shape(oval(0, -8, 5, 8), i % 2 ? '#ffffff' : '#ffb4d4', edge, 1.2))) +
    spots(LIT, [0, 0, 5]);
  // The fence is one path stroked twice, 10 wide and then 6, which leaves an outline of 2 on
  // either side; both copies must stay equal. Its 19 posts stand 40 apart from -360 to 360, in
  // front of the trees and behind the flowers.
  return (
    each(
      [
        [52, 0, 1.2],
        [334, 0, 1.4],
        [-322, 0, 1.1],
        [112, 4, 0.8],
      ],
      tree,
    ) +
    line(`M-366-16H366M-366-34H366${times(19, i => `M${i * 40 - 360} 4v-50`)}`, edge, 10) +
    line(`M-366-16H366M-366-34H366${times(19, i => `M${i * 40 - 360} 4v-50`)}`, light, 6) +
    each(
      [
        [20, 14],
        [150, 18, 0.8],
        [270, 14],
        [350, 20, 0.9],
        [-330, 16],
        [90, 22, 0.7],
      ],
      flower,
    )
  );
};

const heaven = ({ part }: Shades): Ink => {
  const cloud = () =>
    part('M-76 20Q-98 0-70-12Q-70-40-40-34Q-24-60 6-46Q34-56 44-28Q78-30 76-6Q98 6 74 20Q0 32-76 20Z');
  return (
    at([330, -262], shape('M0-40A42 42 0 1 0 34 22A34 34 0 1 1 0-40Z', ['#fffbe0', LIT])) +
    glints([40, -250, 11], [120, -290, 8], [300, -170, 9], [-20, -300, 7], [60, -170, 8]) +
    each(
      [
        [40, -90, 0.7],
        [350, -110, 0.8],
        [90, 0, 1.2],
        [300, 6, 1.3],
        [-310, 0, 1.1],
        [200, 14, 1],
      ],
      cloud,
    )
  );
};

const reef = ({ part, mid }: Shades): Ink => {
  // Half the side is taken off so that growths of any size share a foot at y 12: side 150 is
  // centred at -63, side 90 at -33. Mixing in `mid` ties the coral to the poster's colour.
  const growth = (kind: Parameters<typeof coral>[0], side: number, colour: string, x: number) =>
    at([x, 12 - side / 2], coral(kind, side, mix(colour, mid, 0.25)).svg);
  // Rocks first, so the corals grow in front of them.
  return (
    part('M-30 20Q-10-70 40-96Q80-150 116-84Q150-40 152 20Z') +
    part('M270 20Q270-90 320-130Q350-170 372-120V20Z') +
    part('M-372 20V-90Q-330-120-306-60Q-280-20-270 20Z') +
    growth('staghorn', 150, '#ff8a5a', 36) +
    growth('seaFan', 150, '#c47af0', 326) +
    growth('sponge', 100, '#ffc23a', 106) +
    growth('anemone', 90, '#ff8fc8', 262) +
    growth('staghorn', 130, '#ff7aa8', -322)
  );
};

/**
 * The keys are the names that `sceneIn` accepts; a scene added here extends `SceneName` by itself.
 */
const SCENES = { palace, harbour, fair, town, hoard, meadow, heaven, reef };
export type SceneName = keyof typeof SCENES;

export const sceneIn = (name: SceneName, colour: string): Ink => SCENES[name](shadesOf(colour));
