/** Fighting crickets seen from above, head up, in layers that move by themselves. */

import { mix, type Picture, type Size } from '@game/assets/art';
import {
  at,
  bothSides,
  crown,
  drawing,
  eye,
  gem,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  type Skin,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/** The layers lie on each other, so they are of one size. */
const LAYER: Size = [190, 210];

/** By the last part of a skin's name. */
const COLOURS: Record<string, Skin> = {
  hong: skinOf('#e8543c', { back: '#a02414', belly: '#ffb48a', edge: '#4a0c08' }),
  huang: skinOf('#f8c234', { back: '#c07c10', belly: '#fff0a0', edge: '#5a3004' }),
  cheng: skinOf('#f68c34', { back: '#b85010', belly: '#ffd49a', edge: '#5a2404' }),
  zi: skinOf('#8a5cc8', { back: '#54309a', belly: '#d8b8f8', edge: '#24104c' }),
  zih: skinOf('#b04c9c', { back: '#742468', belly: '#f0b0dc', edge: '#380c34' }),
  lan: skinOf('#4c9ce0', { back: '#2460a4', belly: '#b4e0ff', edge: '#0c2850' }),
  lv: skinOf('#6cb84c', { back: '#387c28', belly: '#d0f0a4', edge: '#12380c' }),
  hui: skinOf('#a09484', { back: '#685c50', belly: '#dcd4c4', edge: '#2c2420' }),
};

/**
 * Stands in for a colour that COLOURS doesn't list, and paints the default layers.
 */
const SHADOW = skinOf('#8c7860', { back: '#7c6850', belly: '#a08c74', edge: '#6c5840' });

const TRIM = ['#fff3a0', '#ffc21a', '#f08c0a'];

/** What tells one kind from another, beyond its colours. */
interface Build {
  /** The outline of the right wing case. */
  wing?: string;
  /** Lies under the wing cases, and over them. */
  under?: (skin: Skin) => Ink;
  /**
   * Painted after the head and eyes, so it can cover them as well as the wing cases.
   */
  over?: (skin: Skin) => Ink;
  /**
   * Left out, it means plain. The choice also moves the eyes, since their place is stored with the
   * outline.
   */
  head?: keyof typeof HEADS;
  /**
   * Without a third entry both jaws take the left colour. '7p_huang' gives both: white on the
   * left, red on the right.
   */
  jaws?: readonly [shape: keyof typeof JAWS, left: string, right?: string];
  /** The colour of its feet. */
  claws?: string;
}

/** The outline of a head, and where its eyes are. */
const HEADS = {
  plain: ['M-23-50Q-28-80 0-84Q28-80 23-50Q0-40-23-50Z', 19, -68],
  broad: ['M-33-48Q-42-86 0-92Q42-86 33-48Q0-36-33-48Z', 27, -68],
  domed: ['M-21-50Q-27-62-25-76Q-22-103 0-103Q22-103 25-76Q27-62 21-50Q0-42-21-50Z', 20, -60],
  horned: ['M-23-50L-37-92L-17-78L0-104L17-78L37-92L23-50Q0-40-23-50Z', 18, -63],
} as const;

/** The right one of a pair. */
const JAWS = {
  heavy: 'M4-76Q22-72 34-82Q44-94 34-103Q34-94 26-90Q30-102 18-104Q20-92 4-86Z',
  pincers: 'M5-76Q34-74 36-94Q30-90 28-88Q28-102 12-104Q22-94 18-88Q12-84 5-86Z',
  short: 'M3-80Q20-78 19-92Q12-98 5-94Z',
} as const;

/**
 * The usual wing case. Like the outlines below it is a right half that starts at x 1, and wings()
 * mirrors it; a path that crossed x 0 would overlap its twin.
 */
const WING = 'M1-22Q32-18 32 24Q28 66 5 78Q1 76 1 60Z';
const SQUARE = 'M1-22H28Q36-22 36-12V58Q36 70 24 70H1Z';
/**
 * Its tip is at y 102, close to the layer's lower edge at 105, so there is hardly room for a
 * longer one.
 */
const POINTED = 'M1-22Q30-20 30 12Q26 54 13 102Q4 84 1 60Z';
const LUTE = 'M1-22Q17-21 18-6Q18 8 32 26Q48 56 26 76Q12 84 1 78Z';
/**
 * The broadest of the outlines, used by both of the top grades; their studs sit at fixed points
 * that need this width.
 */
const SHIELD = 'M1-24Q42-26 46 10Q44 52 8 72Q1 70 1 60Z';

/** Thin wings that spread from under the cases. */
const spread =
  (...angles: number[]) =>
  ({ belly, edge }: Skin): Ink =>
    bothSides(
      ...angles.map(angle =>
        moved(
          `translate(8 -8) rotate(${angle})`,
          solid(
            'M0 0Q26 20 20 66Q8 92-4 66Q-10 24 0 0Z',
            [mix(belly, '#ffffff', 0.5), belly],
            edge,
            line('M4 10Q10 40 6 76', edge, 1.4),
          ),
        ),
      ),
    );

/** Rows of reeds, one over the other. */
const cloak = ({ flank, back, belly, edge }: Skin): Ink =>
  times(4, row =>
    times(7 - (row % 2), i => {
      // Even rows hold seven reeds from -33 to 33, odd rows six from -27.5 to 27.5, so reeds of
      // one row hang over the gaps of the next.
      const x = (i - (6 - (row % 2)) / 2) * 11;
      // Rows are painted from the bottom, y 52, up to y -11, which lets an upper row overlap the
      // one below like thatch. The last number grows with the distance from the middle, so the
      // reeds fan out.
      return at(
        [x, 52 - row * 21, 1, -x * 0.5],
        solid('M-8-12H8L5 16L0 27L-5 16Z', [row % 2 ? belly : flank, back], edge),
      );
    }),
  );

/**
 * Placed for the neck plate: it spans y -40 to -10, while the plate ends near -11.
 */
const bell = ({ edge }: Skin): Ink =>
  solid('M-13-16Q-12-40 0-40Q12-40 13-16L17-10H-17Z', ['#ff9a8a', '#e8303c'], edge) + spots('#ffe08a', [0, -7, 4.5]);

const bar = ({ edge }: Skin): Ink =>
  solid('M-46-38H46V-22H-46Z', ['#f0f6ff', '#8494ac'], edge) +
  bothSides(spots('#4a5870', [38, -30, 3.4])) +
  solid('M-9-45H9V-15H-9Z', ['#c8d4e4', '#6a7a94'], edge);

/**
 * Needs no skin, as the flakes stay white on whatever colour lies below. Each triple is x, y and
 * radius.
 */
const snow = (): Ink =>
  spots(
    '#ffffff',
    [-22, 0, 5],
    [14, -6, 4],
    [28, 14, 5.5],
    [-34, 24, 4],
    [-10, 22, 6],
    [12, 38, 4.5],
    [-24, 48, 5],
    [24, 52, 4],
    [0, 58, 4],
  );

const beads = ({ edge }: Skin): Ink =>
  times(9, i => {
    // Half a step keeps the beads off the ends of the arc: they stand at 10, 30 and so on to 170
    // degrees.
    const angle = (Math.PI * (i + 0.5)) / 9;
    // Since y grows downwards, the string sags: the first bead is near (-29.5, -31) and the middle
    // one at (0, -16).
    return solid(oval(-30 * Math.cos(angle), -34 + 18 * Math.sin(angle), 5), ['#e8a860', '#9a5a24'], edge);
  });

/**
 * Returns a painter instead of ink, so that BUILDS can fix the colour while the result still fits
 * the over field.
 */
const sash = (colour: string) => (): Ink =>
  bothSides(line('M7-16Q24 0 25 30Q22 58 8 72', colour, 5), line('M12 4L27 8M12 24L29 26M10 44L26 44', colour, 3));

const chevrons = ({ belly }: Skin): Ink => line('M-24 6L0 20L24 6M-26 26L0 40L26 26M-22 46L0 60L22 46', belly, 4);

/** By skin, after their names: a lute for wings, a bell at the gate, the head of the god of long life. */
const BUILDS: Record<string, Build> = {
  '1p_hong': { jaws: ['heavy', '#ffd23c'], under: spread(-34), wing: SHIELD },
  '2p_huang': { jaws: ['pincers', '#fff0c8'], wing: SHIELD, over: chevrons },
  '3p_cheng': { jaws: ['heavy', '#fff0c8'], head: 'broad' },
  '3p_zi': { jaws: ['heavy', '#8a98b4'], wing: SQUARE },
  '4p_lan': { under: spread(-66, -34), wing: POINTED },
  '4p_lv': { over: cloak },
  '5p_hong': { over: bell, head: 'domed' },
  '5p_lan': { claws: '#f0383c', wing: POINTED, jaws: ['short', '#f0383c'] },
  '5p_lv': { over: bar, wing: SQUARE },
  '5p_zih': { jaws: ['pincers', '#4a5468'], head: 'broad' },
  '6p_hong': { wing: LUTE },
  '6p_huang': { head: 'domed', over: sash('#fff6d0') },
  '6p_lan': { wing: SHIELD, over: snow, jaws: ['short', '#e8f6ff'] },
  '6p_lv': { head: 'domed', over: beads, wing: LUTE },
  '7p_hong': { over: sash('#3ac0e0'), under: spread(-30) },
  '7p_huang': { jaws: ['pincers', '#ffffff', '#f0383c'] },
  '7p_lan': { head: 'horned' },
  '7p_zih': { jaws: ['heavy', '#e0283c'], wing: POINTED },
  '8p_lan': { wing: SQUARE },
  '8p_lv': { head: 'broad', wing: 'M1-22Q24-18 24 16Q21 46 4 56Q1 54 1 44Z' },
  '9p_zi': { wing: POINTED, head: 'horned' },
  '9p_hui': {
    jaws: ['short', '#e8dcc8', '#8a6a4c'],
    // Takes the colour from the skin it is given, so the blotches follow a change in COLOURS.
    over: ({ back }) => spots(back, [-16, 10, 5], [14, 4, 4], [18, 34, 5], [-12, 44, 4], [-20, 28, 3]),
  },
};

/**
 * When claws is left out it equals the back colour, and that equality is the test for skipping the
 * coloured feet. The feet are painted over the ends of the legs, and the thigh comes after them to
 * hide the joints at the body.
 */
const legPairs = ({ flank, back, edge }: Skin, claws: string = back): Ink =>
  bothSides(
    limb('M14-30L44-46L52-74', back, edge, 6),
    limb('M16-8L52-2L70 20', back, edge, 6),
    limb('M62-22L48 44L66 78', back, edge, 7),
    claws === back ? '' : limb('M49-60L53-78M64 10L74 24M58 62L69 82', claws, edge, 8),
    solid('M12 8Q34-34 64-32Q74-26 64-16Q42-10 22 30Z', [mix(flank, '#ffffff', 0.2), flank, back], edge),
    line('M30 2Q44-16 60-22', '#ffffff66', 3),
    line('M54 12l9-2M51 26l9-2M50 40l10-1', edge, 2.4),
  );

/** The wing cases. The better a cricket, the finer they are trimmed. */
function wings({ flank, back, edge }: Skin, quality: number, outline: string): Ink {
  const ribs = line('M6-14Q18 20 6 62M14-10Q28 22 14 54M7 8L22 0M8 26L24 16M7 44L21 36', mix(back, edge, 0.3), 2);
  const half = solid(outline, [mix(flank, '#ffffff', 0.15), flank, back], edge, ribs);
  // Grades 1 to 3 get a rim, the palest for grade 1. It is the same outline shrunk and shifted:
  // the point (32, 24) goes to (3 + 26.88, 4 + 20.16) = (29.88, 24.16), just inside the edge.
  const rim = quality <= 3 ? moved('translate(3 4) scale(0.84)', line(outline, TRIM[quality === 1 ? 0 : 1], 3.6)) : '';
  // The studs don't follow the outline. A wing for grade 1 or 2 has to reach about x 21 between y
  // -3 and 39, or they would hang over its edge.
  const studs =
    quality <= 2 && spots('#fff3a0', [17, 0, 3.2], [18, 12, 3.2], [18, 24, 3.2], [16, 36, 3.2], [13, 48, 3.2]);
  // For grades above 2 studs is false, which is turned into empty ink here before it is mirrored.
  return bothSides(half, rim, studs || '');
}

/**
 * A pair is built by hand because its sides may differ in colour, which mirroring a single jaw
 * couldn't give.
 */
function jawsOf([kind, left, right = left]: NonNullable<Build['jaws']>, edge: string): Ink {
  // One colour yields the whole shading: a lighter tone, the colour itself and a darker one.
  const jaw = (colour: string) =>
    solid(JAWS[kind], [mix(colour, '#ffffff', 0.4), colour, mix(colour, '#20100a', 0.25)], edge);
  // The path is the right jaw; the left one is the same path flipped about x 0.
  return jaw(right) + moved('scale(-1 1)', jaw(left));
}

/**
 * The empty default lets a skin without an entry in BUILDS be drawn with plain head and usual
 * wings. The jaws entry is renamed to pair so that it doesn't hide the exported function jaws.
 */
export function body(
  skin: Skin,
  quality: number,
  { wing = WING, under, over, head = 'plain', jaws: pair }: Build = {},
): Picture {
  const [skull, eyeX, eyeY] = HEADS[head];
  // The arguments are painted in order, from the back: tail, spread wings, abdomen, wing cases,
  // neck plate, jaws, head, eyes. The jaws come before the skull so that it covers their roots.
  // Parts that don't apply arrive as undefined or false. The mark of rank comes last, over any
  // ornament: a crown for 1, a red gem for 2, a blue one for 3.
  return drawing(
    LAYER,
    line('M-8 70L-18 98M8 70L18 98', skin.edge, 5),
    under?.(skin),
    shell(oval(0, 34, 25, 47), { ...skin, flank: skin.belly, back: mix(skin.flank, skin.belly, 0.4) }),
    wings(skin, quality, wing),
    shell('M-26-44Q0-54 26-44Q32-28 26-16Q0-6-26-16Q-32-28-26-44Z', skin),
    line('M-16-38Q0-44 16-38', '#ffffff88', 3.4),
    pair && jawsOf(pair, skin.edge),
    shell(skull, skin),
    shape('M-12-60Q0-74 12-60', 'none', mix(skin.belly, '#ffffff', 0.4), 3),
    eye(-eyeX, eyeY, 8.5),
    eye(eyeX, eyeY, 8.5),
    over?.(skin),
    quality === 1 && crown(0, -74, 0.75),
    quality === 2 && gem(0, -30, 6, '#ff3d5e'),
    quality === 3 && gem(0, -30, 5, '#35c8ff'),
  );
}

/**
 * An undefined claws is passed on as it is, and the default in legPairs then takes effect.
 */
export const legs = (skin: Skin, claws?: string): Picture => drawing(LAYER, legPairs(skin, claws));

/**
 * The same curve is stroked twice, dark and wide, then light and thin, which gives an outlined
 * feeler. The light stroke stops halfway, so the tip stays dark. No skin enters, so one picture
 * serves for crickets of different colours.
 */
export const feelers = (): Picture =>
  drawing(
    LAYER,
    bothSides(line('M9-80Q20-98 50-98Q74-96 84-78', '#3c2410', 3.4), line('M9-80Q20-98 50-98', '#8c6438', 1.4)),
  );

/**
 * A small pair in fixed colours on a layer of its own, apart from the larger jaws that some builds
 * have painted into the body.
 */
export const jaws = (): Picture =>
  drawing(LAYER, bothSides(solid('M3-82Q20-88 15-99Q12-102 3-94Z', ['#fff0c8', '#c87c34'], '#4a2408')));

/** The pictures of one skin, such as "3p_cheng". */
export function skinLayers(name: string, quality: number) {
  // '3p_cheng' splits into '3p' and 'cheng': the second part picks the colours, the full name
  // picks the build. An unknown colour, or a name without an underscore, falls back to SHADOW. The
  // quality isn't read from the name, so a caller must pass the one that fits it.
  const [skin, build] = [COLOURS[name.split('_')[1]] ?? SHADOW, BUILDS[name]];
  // The keys are picture names, and both layers must be made from the same skin and build to match
  // when laid on each other.
  return { [`${name}/body`]: body(skin, quality, build), [`${name}/legs`]: legs(skin, build?.claws) };
}

/**
 * Quality 9 lies above the limits for rim, studs, crown and gems, and no build is given, so this
 * is the plainest cricket there is.
 */
export const shadowLayers = { 'default/body': body(SHADOW, 9), 'default/legs': legs(SHADOW) };

/**
 * The breastplate is shaded with this whole skin; shoulder pieces and helmet have their own fills
 * and borrow just its edge, which ties them together.
 */
const ARMOUR = skinOf('#d8442c', { back: '#8c1c10', belly: '#ffb07c', edge: '#480a06' });
/**
 * For the parts of the general that armour leaves bare: limbs, abdomen and head.
 */
const CHITIN = skinOf('#8a5a34', { back: '#5c3418', belly: '#e8bc84', edge: '#2e1606' });

/**
 * The pole runs from y 30 up to -92 and the cloth flies to the right, so the mirrored copy flies
 * to the left. The cloth is painted second and covers the pole where they meet.
 */
const flag = (colour: string): Ink =>
  limb('M0 30V-92', '#ffe08a', GOLD.edge, 4) +
  solid('M2-92Q30-102 58-88Q44-72 60-56Q32-64 2-52Z', ['#ffe680', colour], '#5a1c08');

/** The general of the crickets stands upright, in the armour of the stage. */
export const general = (): Picture =>
  drawing(
    [300, 420],
    at(
      [0, 0, 0.94],
      bothSides(
        at([44, -36], moved('rotate(16)', flag('#f08c1a'))),
        at([64, -6], moved('rotate(34)', flag('#38a874'))),
      ),
      bothSides(
        limb('M30 90Q96 60 100 118L78 186', CHITIN.flank, CHITIN.edge, 17),
        limb('M78 186Q92 196 108 190', CHITIN.back, CHITIN.edge, 12),
        limb('M46 10Q96 22 92 62', CHITIN.flank, CHITIN.edge, 14),
        limb('M44 40Q76 60 60 90', CHITIN.flank, CHITIN.edge, 12),
      ),
      shell(
        'M-50-20Q-62 90-30 150Q0 176 30 150Q62 90 50-20Z',
        CHITIN,
        times(5, i => line(`M-50 ${44 + i * 22}Q0 ${62 + i * 22} 50 ${44 + i * 22}`, CHITIN.edge, 3)),
      ),
      shell('M-56-22Q0-44 56-22Q62 30 44 70Q0 92-44 70Q-62 30-56-22Z', ARMOUR),
      times(4, row =>
        times(5, i => shape(`M${-40 + i * 17 - (row % 2) * 4} ${-4 + row * 17}q8 14 16 0`, 'none', '#ffe08a', 3)),
      ),
      solid(oval(0, 22, 17), ['#fff3a0', '#ffc21a', '#f08c0a'], GOLD.edge),
      line('M-8 14H8M0 14V30M-9 30H9', GOLD.edge, 3.4),
      bothSides(
        solid(
          'M40-30Q76-42 84-8Q66 8 46 0Z',
          ['#ff8a5c', '#c02c18'],
          ARMOUR.edge,
          line('M48-8Q66-16 78-8', '#ffe08a', 4),
        ),
      ),
      limb('M92 62L96-80', '#c88c4c', CHITIN.edge, 7),
      solid('M96-128Q114-108 106-82H86Q78-108 96-128Z', ['#ffffff', '#a8b8d0'], '#38485c'),
      bothSides(
        line('M16-128Q40-190 106-176', CHITIN.edge, 6),
        line('M16-128Q40-190 106-176', '#c88c4c', 2.4),
        limb('M14-48Q26-34 10-26', '#ffe0a0', CHITIN.edge, 7),
      ),
      shell('M-56-84Q-58-136 0-142Q58-136 56-84Q50-42 0-38Q-50-42-56-84Z', CHITIN),
      spots('#ff8a5c88', [-38, -66, 10], [38, -66, 10]),
      eye(-27, -88, 19),
      eye(27, -88, 19),
      line('M-14-56Q0-46 14-56', CHITIN.edge, 4),
      solid(
        'M-54-104Q-44-152 0-154Q44-152 54-104Q0-126-54-104Z',
        ['#ff8a5c', '#c02c18'],
        ARMOUR.edge,
        line('M-52-106Q0-128 52-106', '#ffe08a', 8),
      ),
      solid('M0-152Q-22-178 4-206Q34-190 12-152Z', ['#ff9a7c', '#d02c1c'], ARMOUR.edge),
      gem(0, -126, 8, '#35c8ff'),
    ),
  );
