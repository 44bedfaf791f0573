/** The ten artifacts, and the peaks above the clouds where they are kept. */

import { mix, type Picture, type Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Colour stops for the gilt parts, shared through `gold`.
 */
const GILT = { across: ['#d98a12', '#fff3a0', '#ffc21a', '#c2700a'] };
const [JADE, JADE_EDGE] = [['#c8f7e4', '#3fc59a', '#1d8a6c'], '#0c443e'];
const [NIGHT, VIOLET] = ['#1c1040', '#b07aff'];
/**
 * Any `marks` are passed on after the outline, so they lie on the gilt.
 */
const gold = (outline: string, ...marks: Ink[]) => solid(outline, GILT, GOLD.edge, ...marks);
/**
 * The edge is mixed from the ribbon's own colour, so a caller gives just one colour.
 */
const ribbon = (course: string, colour = '#ff4a4a') => limb(course, colour, mix(colour, '#200010', 0.6), 7);
/**
 * Nine arcs of 20 units, running from x = -90 to x = 90 whatever body they decorate. `y` is the
 * line on which the arcs stand; as in any SVG path, y grows downwards, so the -12 makes them bulge
 * up.
 */
const waves = (y: number, colour: string) => line(`M-90 ${y}${times(9, () => 'q10-12 20 0')}`, colour, 3);

/**
 * The rod is drawn upright and then turned by 32 degrees, so its parts keep simple coordinates.
 * The ribbon stays outside the turned group and comes first, which puts it behind. The caps start
 * at -112 and 66 and are 46 high, so their centres are at -89 and 89, where the gems sit.
 */
const staff = () =>
  ribbon('M-70 20Q-110 60-50 70T20-40T90-30', '#5fe0ff') +
  moved(
    'rotate(32)',
    solid(
      'M-12-100H12V100H-12Z',
      { across: ['#9c1620', '#ff6a50', '#9c1620'] },
      '#4a0810',
      line(
        times(6, i => `M-12 ${i * 22 - 52}l24-12`),
        '#ffd65a',
        3,
      ),
    ),
    ...[-112, 66].map(y => gold(`M-18 ${y}h36v46h-36Z`, line(`M-18 ${y + 8}h36M-18 ${y + 38}h36`, GOLD.edge))),
    gem(0, -89, 7, '#35c8ff') + gem(0, 89, 7, '#35c8ff'),
  );

/**
 * The disc spans y = 10 to 66. Its dark half is bounded by two arcs of radius 14, whose centres at
 * y = 24 and y = 52 carry the dots, dark on gilt and light on dark. The ribbon comes last, to lie
 * over the waist at y = -16.
 */
const gourd = () =>
  moved(
    'rotate(-14)',
    gold('M-12-106H12L16-80H-16Z'),
    solid(
      'M0-86C52-86 52-30 28-16C92 6 84 102 0 102C-84 102-92 6-28-16C-52-30-52-86 0-86Z',
      ['#d8a8ff', '#8a44d8', '#4a1c98'],
      NIGHT,
      waves(84, '#ffd65a'),
    ),
    gold(
      oval(0, 38, 28),
      shape('M0 10a14 14 0 0 1 0 28a14 14 0 0 0 0 28a28 28 0 0 0 0-56Z', NIGHT),
      spots(NIGHT, [0, 24, 4]),
      spots('#fff3a0', [0, 52, 4]),
    ),
    ribbon('M-28-16Q0-6 28-16M28-16Q80-30 92 20M28-16Q70 0 66 40'),
  );

/**
 * The ten studs form two rows of five: stud 7 has x = 2 * 22 - 44 = 0 and, being past the first
 * five, y = 26. The red gem in the middle is drawn after the body, so it stays on top.
 */
const bell = () =>
  limb(oval(0, -86, 18), '#ffc21a', GOLD.edge, 8) +
  gem(0, 92, 14, '#ff3d5e') +
  gold(
    'M0-74C60-74 58 20 70 50L88 80Q44 66 30 84Q0 70-30 84Q-44 66-88 80L-70 50C-58 20-60-74 0-74Z',
    line('M-70-34H70M-80 46H80', '#1d8a6c', 12),
    times(10, i => spots('#a85a08', [(i % 5) * 22 - 44, i < 5 ? -14 : 26, 4])),
  ) +
  gem(0, 6, 15, '#ff3d5e');

/**
 * The seven balls form a heap: the outer ones sit at y = -42, the middle one (i = 3) at -42 - 24 =
 * -66. They are drawn first so that the rim, from y = -36 to -18, hides their lower parts.
 */
const cauldron = () =>
  times(7, i => gold(oval(i * 19 - 57, -42 - 24 * Math.sin((i * Math.PI) / 6), 17))) +
  bothSides(limb('M62-30V-72H88V-30', '#3fc59a', JADE_EDGE, 9), solid('M34 50H62L70 100H48Z', JADE, JADE_EDGE)) +
  solid('M-84-24H84Q92 72 0 72Q-92 72-84-24Z', JADE, JADE_EDGE, waves(52, '#ffd65a')) +
  gold('M-94-36H94V-18H-94Z') +
  gold(oval(0, 16, 24), shape('M-7 9h14v14h-14Z', GOLD.edge));

/**
 * The shell comes first, so the pearl lies in front of it.
 */
const pearl = () =>
  bothSides(solid('M0 96Q96 96 100 20Q104-20 76-30Q92 10 62 26Q40 60 0 56Z', ['#d4faf6', '#2f8ad0'], '#0b3a78')) +
  shape(oval(0, -14, 66), { radial: ['#ffffff', '#9fe8ff', '#2f8ad0'] }, '#0b3a78') +
  line('M-4-14a10 10 0 1 1 14 12a24 24 0 1 1 16-40', '#ffffff', 5) +
  spots('#ffffffdd', [-28, -46, 11]);

/**
 * Drawn with the tip down at y = 116; the turn by -148 degrees brings the tip to about (61, -98),
 * up and to the right. The red glow is wider than the blade and comes first, so it shows around
 * it.
 */
const sword = () =>
  moved(
    'rotate(-148)',
    shape('M0 124Q44 60 30-20Q40 10 48-30Q0-70-48-30Q-40 10-30-20Q-44 60 0 124Z', ['#ff3d5e00', '#ff3d5e99']),
    solid(
      'M-18-44H18L22 20L14 30L20 74L0 116L-20 74L-14 30L-22 20Z',
      { across: ['#2a2044', '#9a8ac8', '#2a2044'] },
      NIGHT,
      line('M0-40V92', '#ff3d5e', 5),
    ),
    limb('M0-56V-100', '#8a1214', NIGHT, 13),
    bothSides(solid('M0-66Q34-66 58-26Q30-44 0-36Z', [VIOLET, '#4a1c98'], NIGHT)),
    eye(0, -52, 12, '#ffd23c', 0),
    gem(0, -106, 10, '#ff3d5e'),
  );

/**
 * Built from the inside out: the flame goes over the dark glass, then the ribs over the flame. The
 * roof and the base come later still and cover the ends of the glass, at y = -44 and y = 50.
 */
const lamp = () =>
  limb(oval(0, -98, 12), VIOLET, NIGHT, 6) +
  solid('M-46-44H46L58 50H-58Z', ['#123a44', '#0a1c30'], NIGHT) +
  shape('M0 40C-50 30-26-4-4-36C0-14 14-16 18-24C40 6 40 36 0 40Z', ['#e8fff4', '#3fffb0']) +
  bothSides(spots(NIGHT, [11, 14, 5]), limb('M46-44L58 50', VIOLET, NIGHT, 6)) +
  solid('M0-88Q24-52 80-62Q66-38 44-38H-44Q-66-38-80-62Q-24-52 0-88Z', [VIOLET, '#4a1c98'], NIGHT) +
  solid('M-68 48H68L40 78H-40Z', [VIOLET, '#4a1c98'], NIGHT) +
  ribbon('M0 82V106', '#3fffb0');

/**
 * The head is drawn around its own origin and placed at (42, -54), over the end of the stem at
 * (36, -30). The gilt knob covers the other end in the same way, so both must follow if the stem
 * moves.
 */
const sceptre = () =>
  ribbon('M-62 74Q-40 100-6 96M-62 74Q-80 84-84 104') +
  limb('M-70 72C-60 0 10 60 36-30', '#5fe0b0', JADE_EDGE, 22) +
  line('M-70 66C-58-2 8 52 32-30', '#ffffff88', 4) +
  at(
    [42, -54],
    solid(
      'M0 42C-30 48-72 20-48-8C-56-44-14-48 0-34C14-48 56-44 48-8C72 20 30 48 0 42Z',
      JADE,
      JADE_EDGE,
      line(oval(0, 2, 30, 24), '#ffd65a', 4),
    ),
    gem(0, 2, 13, '#ff3d5e'),
  ) +
  gold(oval(-70, 72, 17)) +
  gem(-18, 27, 11, '#ffc21a');

/**
 * An outer arc of radius `r` runs the long way round, and an inner one of 0.82 `r` returns,
 * leaving the opening at the upper right. The two ends are about 1.57 `r` apart, so the inner
 * radius must stay above 0.78 `r`; SVG would enlarge a smaller one to fit.
 */
const crescent = (r: number) =>
  `M${r * 0.3} ${-r}A${r} ${r} 0 1 0 ${r} ${r * 0.4}A${r * 0.82} ${r * 0.82} 0 0 1 ${r * 0.3} ${-r}Z`;

/**
 * The twelve rim gems are one gem turned in steps of 30 degrees about the disc's centre. Their
 * distance of 71 is midway between the glass at 62 and the rim at 80. The handle comes before the
 * disc, which hides its upper end.
 */
const mirror = () =>
  bothSides(ribbon('M0 56Q60 60 70 100', '#9fb8ff')) +
  limb('M0 50V104', '#dfe8f4', '#4a5d78', 16) +
  solid(
    oval(0, -22, 80),
    ['#ffffff', '#a3b6cc'],
    '#4a5d78',
    times(12, i => at([0, -22, 1, i * 30], gem(0, 71, 4, '#63c6ff'))),
  ) +
  shape(oval(0, -22, 62), ['#1c2a78', '#5a7ae0'], '#4a5d78') +
  at([-2, -22], gold(crescent(38))) +
  glints([26, -36, 10], [38, -14, 5]);

/**
 * Seven feathers turn about one point at (0, 46), from -51 to 51 degrees in steps of 17, with
 * every second one pink. The crescent comes last and covers the place where feathers and handle
 * meet.
 */
const fan = () =>
  times(7, i =>
    at(
      [0, 46, 1, i * 17 - 51],
      solid(
        'M0 0C-34-60-22-124 0-146C22-124 34-60 0 0Z',
        ['#ffffff', i % 2 ? '#ffb3dc' : '#9fd0ff'],
        '#5a4a98',
        line('M0 0V-126', '#5a4a9866'),
      ),
    ),
  ) +
  limb('M0 50V104', '#ffc21a', GOLD.edge, 11) +
  at([0, 36], gold(crescent(30)), gem(8, -4, 9, '#ff7aa8'));

/** By id, from 1. */
export const ARTIFACTS: Picture[] = [staff, gourd, bell, cauldron, pearl, sword, lamp, sceptre, mirror, fan].map(draw =>
  drawing([240, 240], draw(), glints([-92, -78, 11], [96, 70, 8])),
);

/**
 * The crescent reaches at most 18 from the centre on a canvas of half-width 22, which leaves room
 * for its outline.
 */
export const moon = (): Picture => drawing([44, 44], gold(crescent(18)));

/**
 * `size` scales the stone but neither the canvas nor the glint, so icons of different grades keep
 * the same bounds. At 0.7 the stone, 84 high, comes out about 59 high.
 */
export const stone = (colour: string, size: number): Picture =>
  drawing(
    [96, 96],
    moved(
      `scale(${size})`,
      solid(
        'M0-42L30-18L24 28L0 42L-24 28L-30-18Z',
        [mix(colour, '#fff', 0.7), colour],
        mix(colour, NIGHT, 0.7),
        line('M0-42L12-12L0 42L-12-12ZM-30-18L-12-12H12L30-18', '#ffffff99'),
      ),
    ),
    glints([26, -28, 9]),
  );

/**
 * The outline closes along a flat base 262 wide, and the fill fades to transparent, so no hard
 * lower edge shows. At the scale of 1.2 used in `peaks` a cloud is about 314 wide, more than the
 * step of 230, so neighbours overlap into one bank.
 */
const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape('M-150 30a36 36 0 0 1 30-56a52 52 0 0 1 96-18a42 42 0 0 1 76 14a34 34 0 0 1 60 60Z', [
      '#c8b8ffcc',
      '#6a54c800',
    ]),
  );

/**
 * `size` sets only the canvas; the shapes are laid out for 1386 by 640 around the centre. The
 * stars are scattered by remainders rather than by chance, so the picture comes out the same each
 * time: star 5 lands at x = 1735 % 1380 - 690 = -335 and y = 655 % 420 - 315 = -80. The clouds
 * come last, to cover the feet of the peaks.
 */
export const peaks = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#120a38', '#33247c', '#7a54b8']),
    glints(
      ...Array.from({ length: 46 }, (_, i): [number, number, number] => [
        ((i * 347) % 1380) - 690,
        ((i * 131) % 420) - 315,
        2 + (i % 4) * 1.6,
      ]),
    ),
    shape(oval(-630, -190, 170), { radial: ['#fff6c455', '#fff6c400'] }),
    shape(oval(-630, -190, 54), ['#fffbe8', '#e8dcff']),
    times(8, i =>
      at(
        [i * 190 - 660, 320],
        shape(
          `M-120 0Q-50-60-30 ${-170 - (i % 3) * 70}Q0 ${-230 - (i % 3) * 70} 26 ${-160 - (i % 3) * 70}Q60-60 130 0Z`,
          ['#2a1c68', '#4a3494'],
        ),
      ),
    ),
    times(7, i => cloud(i * 230 - 660, 280 + (i % 2) * 24, 1.2)),
  );

/** A ring of runes that an artifact floats in. */
export const seal = (): Picture =>
  drawing(
    [420, 420],
    line(oval(0, 0, 204) + oval(0, 0, 168), '#ffe680', 3),
    times(8, i =>
      moved(
        `rotate(${i * 45})`,
        line(`M-20-194h40M-20-186${i % 2 ? 'h16m8 0h16' : 'h40'}M-20-178${i % 3 ? 'h40' : 'h16m8 0h16'}`, '#ffe680', 4),
        line('M0-168L119 119', '#ffe68066'),
      ),
    ),
  );
