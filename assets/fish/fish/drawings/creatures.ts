/** What has legs, arms or a shell. Most are seen from above, so they look right whichever way they head. */

import { alpha, mix, type Picture } from '@game/assets/art';
import {
  at,
  bothFlanks,
  drawing,
  eye,
  fan,
  fierceEye,
  fin,
  gem,
  glints,
  GOLD,
  type Ink,
  isAgape,
  isPosed,
  laugh,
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
  teeth,
  times,
  trunk,
} from './pen';

/** A pincer that opens to the right. */
export const claw = (skin: Skin): Ink =>
  shell('M-14 0C-14-15 8-19 21-5C13-7 7-5 3-1C8 3 13 4 19 3C10 15-14 14-14 0Z', skin);

export function shrimp(skin = skinOf('#ff7a6b', { back: '#f5483c', belly: '#ffe0c8' })): Picture {
  // One ring of the curled tail. From i = 0 to 3 it moves from x = -30 to 0, turns from -42 to -3
  // degrees and grows from 9 to 15.6 in half height. The list holds four heights, so a fifth ring
  // would get no y.
  const segment = (i: number) =>
    at([-30 + i * 10, [10, 2, -3, -5][i], 1, -42 + i * 13], trunk(oval(0, 0, 10, 9 + i * 2.2), skin));
  // The rings run from the tail forwards, each overlapping the one before, and the trunk then
  // covers the last. The smile depends on the pose at the moment this runs, so `posed` has to be
  // given the function and not a finished picture.
  return drawing(
    [108, 82],
    line('M38-10C52-34 10-42-22-32M40-8C60-26 34-40 12-38', skin.belly, 1.8),
    limb(
      times(5, i => `M${26 - i * 10} 8q1 9-6 ${16 - i}`),
      skin.flank,
      skin.edge,
      1.4,
    ),
    fin('M-31 12L-51 16Q-50 24-44 24Q-44 32-35 33Z', skin, fan(-31, 12)),
    times(4, segment),
    trunk('M51-8L39-2C38 14 14 16 5 10C0 2 0-12 6-20C20-23 32-17 38-11Z', skin),
    eye(27, -7, 8),
    isPosed('dazed') && laugh([33, 5, 0.66, -16]),
  );
}

export function jellyfish(): Picture {
  const skin = skinOf('#f59bff', { back: '#a86bff', belly: '#ffffff', edge: '#6a2ab0' });
  // The bell leads to the right and the tentacles trail behind; `bothFlanks` mirrors across the
  // line of travel. The scalloped rear edge must climb from y = 37 back to -37: five scallops of
  // 14.8 make exactly 74. Change their number and their height together.
  return drawing(
    [104, 84],
    bothFlanks(
      line('M6-28C-10-38-22-18-42-30M6-12C-14-22-28-4-50-14', '#c9f6ff', 2.2),
      limb('M8-19C-8-27-16-9-34-19', '#ffb8f0', skin.edge, 4),
    ),
    limb('M8-4C-10-12-22 4-44-3M8 6C-8 0-18 14-36 8', '#ffe0fa', skin.edge, 4.5),
    shell(
      'M8-37C62-42 62 42 8 37' + times(5, () => 'q-12-7.4 0-14.8') + 'Z',
      skin,
      line('M13-38Q20 0 13 38', '#ffffff88', 3),
      spots('#ffffff99', [26, -26, 3.4], [40, 0, 2.6], [24, 27, 2.6]),
    ),
    bothFlanks(eye(30, -11, 6.5)),
  );
}

export function squid(): Picture {
  const skin = skinOf('#ffb3c0', { back: '#f5688f', belly: '#fff', fin: '#ff6f9a', edge: '#7a1844' });
  // The pointed end leads and the arms trail. Each flank has one long arm with a pad at its tip
  // and two short ones in a single path. The head comes before the mantle, which overlaps it.
  return drawing(
    [108, 78],
    bothFlanks(
      limb('M-14-8C-26-14-24-30-44-29', skin.flank, skin.edge, 3) +
        shape(oval(-45, -29, 6.5, 4), skin.fin, skin.edge, 1.6),
      limb('M-14-7C-28-8-32-20-46-16M-14-2C-28 0-36-10-50-4', skin.flank, skin.edge, 4.4),
    ),
    fin('M52 0C42-12 32-28 20-29Q12-20 12 0Q12 20 20 29C32 28 42 12 52 0Z', skin, fan(14, 0)),
    shell(oval(-11, 0, 13, 14), skin),
    shell(
      'M48 0C34-14 14-20-3-16Q-7 0-3 16C14 20 34 14 48 0Z',
      skin,
      spots(skin.fin, [8, -7, 3], [20, 3, 3.2], [8, 8, 2.2], [29, -3, 2], [19, -9, 1.8]),
    ),
    bothFlanks(eye(-12, -10, 7)),
  );
}

export function crab(): Picture {
  const skin = skinOf('#ff5a3c', { back: '#d92a20', belly: '#ffd2a0', edge: '#661008' });
  // Each flank's path holds three legs, one per M. The claw is drawn opening to the right, so a
  // turn of 18 degrees is enough to aim it. The shell follows and hides the roots.
  return drawing(
    [104, 96],
    bothFlanks(
      limb('M-4-20L-6-36L-18-44M-14-18L-22-33L-35-37M-22-12L-35-22L-46-21', skin.flank, skin.edge, 4),
      limb('M4-18L14-32L24-30', skin.flank, skin.edge, 6),
      at([31, -27, 0.95, 18], claw(skin)),
    ),
    shell(
      oval(-8, 0, 25, 29),
      skin,
      line('M-20-14Q-10 0-20 14', alpha(skin.edge, 0.35)),
      spots(skin.belly, [-8, -16, 3], [-3, 0, 2.4], [-8, 16, 3]),
    ),
    bothFlanks(eye(16, -9, 7.5)),
  );
}

export function lobster(): Picture {
  const skin = skinOf('#f0383f', { back: '#b01428', belly: '#ffc090', fin: '#ff8a3a', edge: '#560818' });
  // The four tail rings widen from 9.5 to 14 in half height, which is just the half height of the
  // front shell where it begins at x = -9. Altering one of these leaves a step in the outline.
  return drawing(
    [132, 100],
    bothFlanks(
      line('M32-3C62-4 70-14 62-20M30-5C20-40-10-48-36-40', '#ffd9a0', 1.6),
      limb('M8-10L4-24L-4-29M0-10L-6-22L-14-26M-7-9L-15-19L-23-21', skin.flank, skin.edge, 2.4),
      limb('M14-10L22-26L32-28', skin.flank, skin.edge, 6),
      at([40, -28, 1.12, 6], claw(skin)),
    ),
    fin('M-42 0L-56-19Q-65-15-61-7Q-67 0-61 7Q-65 15-56 19Z', skin, fan(-42, 0, 30, 12)),
    times(4, i => shell(oval(-41 + i * 9, 0, 8, 9.5 + i * 1.5), skin)),
    shell(
      'M38 0C30-17 6-19-9-14Q-13 0-9 14C6 19 30 17 38 0Z',
      skin,
      spots(skin.belly, [2, -6, 2], [2, 6, 2], [10, 0, 2.2]),
    ),
    bothFlanks(eye(27, -7, 5.5)),
  );
}

/**
 * Flesh and armour take separate skins, so one outline serves both turtles. The ornament is
 * painted last, over shell and eyes.
 */
export function turtle(skin: Skin, armour: Skin, ornament = ''): Picture {
  // Path data, not finished ink, so it can be joined to the oval's and stroked in one go. The
  // central plate spans x = -30 to 12, and the other strokes run from its corners towards the rim.
  const plates = 'M-30 0L-20-13H2L12 0L2 13H-20ZM-30 0H-48M12 0H32M-20-13L-29-30M2-13L11-32M-20 13L-29 30M2 13L11 32';
  return drawing(
    [136, 124],
    bothFlanks(
      shell('M26-16C34-44 6-60-20-58C-6-48 2-38 4-22Z', skin, spots(skin.back, [14, -38, 3], [4, -48, 2.4])),
      shell('M-30-20C-40-38-56-38-63-31C-54-27-50-18-42-10Z', skin),
    ),
    shape('M-46-5L-62 0L-46 5Z', skin.flank, skin.edge),
    shell('M26-10C40-12 44-17 54-14C70-9 70 9 54 14C44 17 40 12 26 10Z', skin),
    shell(
      oval(-8, 0, 43, 35),
      armour,
      line(plates + oval(-8, 0, 37, 29), alpha(armour.edge, 0.6), 2.4),
      shape('M-25 0L-17-9H-1L7 0L-1 9H-17Z', alpha(armour.belly, 0.55)),
    ),
    bothFlanks(eye(54, -9, 5.5)),
    ornament,
  );
}

export const greenTurtle = (): Picture =>
  turtle(skinOf('#a5e85f', { back: '#58b83c' }), skinOf('#22b07a', { back: '#0f7a58', belly: '#d8ff9a' }));

/**
 * Only flank and back differ from GOLD in the armour; the other shades stay shared. The big gem
 * sits at -9, the middle of the central plate, and stays outside `bothFlanks`, which would paint
 * it twice. The three small ones become six.
 */
export const goldenTurtle = (): Picture =>
  turtle(
    GOLD,
    { ...GOLD, flank: '#ffb81c', back: '#e07806' },
    gem(-9, 0, 9, '#ff3d5e') +
      bothFlanks(gem(-9, -21, 4.5, '#22d08a'), gem(17, -12, 3.6, '#35c8ff'), gem(-34, -12, 3.6, '#35c8ff')) +
      glints([4, -28, 7], [-32, 20, 5]),
  );

/** On the prowl, its jaws agape. */
export function crocodile(): Picture {
  // A near leg. The marks go on inside the trunk, while the two toe strokes are added after it.
  const leg = (...marks: Ink[]) =>
    trunk(
      'M-17-10C-18-24 18-26 18-6C18 10 12 16 14 26L30 28Q34 36 24 38H-8Q-14 30-8 20C-10 10-16 4-17-10Z',
      GOLD,
      ...marks,
    ) + line('M8 38v-5M17 38v-5', GOLD.edge, 1.8);
  const far = { ...GOLD, flank: '#f0a41c', back: '#d87a0a', belly: '#ffd878' };
  // A far leg is one flat fill in a duller gold, so it recedes behind the shaded near ones.
  const farLeg = shape('M-15-8H16C18 10 12 16 14 26L30 28Q34 36 24 38H-8Q-14 30-8 20Z', far.flank, GOLD.edge);
  // Along the back and the tail, the tallest over the shoulders.
  const crest = times(13, i => {
    // Spikes step back from x = 62 to -130. Their size peaks at 11 for i = 3 and shrinks by 0.75
    // per step either way, to 4.25 at the last.
    const [x, r] = [62 - i * 16, 11 - Math.abs(i - 3) * 0.75];
    // Level at -25 up to i = 3, then sinking ever faster along the tail, to about 8 at i = 12. The
    // `Math.max` is needed: a negative number raised to 1.6 is NaN and would break the path.
    const y = -25 + Math.max(0, i - 3) ** 1.6 * 0.98;
    return shape(
      `M${x + r} ${y + 5}L${x - r * 0.5} ${y - r}L${x - r} ${y + 6}Z`,
      [GOLD.fin, '#f0501c'],
      GOLD.edge,
      1.8,
    );
  });
  // Far legs, crest, throat and lower jaw come before the body, which hides their joints; upper
  // teeth and near legs follow. `isAgape()` is asked twice, for a deeper throat and for the turned
  // jaw, and the two belong together. The lower teeth share the jaw's `at`, so they swing with it.
  return drawing(
    [304, 148],
    at([60, 28, 1, -24], farLeg) + at([-28, 26, 1, 26], farLeg),
    crest,
    shape('M76 4L138-6L140 22L78 30Z', ['#a01838', '#5c0f20'], GOLD.edge) + shape(oval(100, 20, 24, 7), '#ff7a8a'),
    isAgape() && shape('M70 4L140-6L138 34L70 38Z', ['#a01838', '#5c0f20']),
    at(
      isAgape() ? [8, -13, 1, 9] : [0, 0],
      trunk('M66 20C92 26 122 22 146 12C150 24 144 34 130 36C104 42 84 44 62 40Z', GOLD),
      teeth(88, 25, 6, 8.4, -10, -1.5),
    ),
    trunk(
      'M150-18C146-32 130-28 118-26C108-28 104-44 88-44C74-44 70-32 60-30C26-38-22-30-54-10C-84 6-112 14-150-14C-146 20-110 38-72 34C-30 44 26 48 72 36C80 28 76 14 82 8C104 8 130 4 146-4Q152-8 150-18Z',
      GOLD,
      shape('M-150 26C-70 20-20 28 20 26C50 26 66 20 84 12V60H-150Z', GOLD.belly),
      line(
        times(11, i => `M${62 - i * 16} ${22 + Math.abs(i - 4)}q-5 12-2 24`),
        alpha(GOLD.edge, 0.3),
        2,
      ),
      spots(
        '#e8860a88',
        [30, -16, 6],
        [8, -8, 5],
        [-14, -14, 6],
        [-36, 0, 5],
        [44, 0, 5],
        [-60, 10, 4],
        [-84, 16, 4],
        [18, 8, 4],
      ),
    ),
    teeth(90, 7, 7, 7.6, 10, -1.5),
    at([36, 28, 1.12, -14], leg(gem(1, -4, 5, '#ff3d5e'))) + at([-46, 26, 1.12, 18], leg(gem(1, -4, 5, '#22d08a'))),
    shape(oval(88, -32, 13, 12), [GOLD.belly, GOLD.flank], GOLD.edge) + fierceEye(90, -31, 9, GOLD.edge, '#fff8c8'),
    spots(GOLD.edge, [140, -20, 3]) + spots('#ff7a5a77', [76, -8, 7]),
    glints([112, -18, 8], [-118, 10, 8], [16, -24, 7]),
  );
}

/** It smiles over the pearl on its tongue, and snaps shut when it is hit. */
export function clam(): Picture {
  const skin = skinOf('#d98cff', { back: '#9a55f0', belly: '#ffe6fa', edge: '#4a1a8a' });
  // x is the middle of the brow, which spans 8 to each side.
  const brow = (x: number) => line(`M${x - 8}-36q8-6 16 0`, skin.edge, 3);
  // The pearl lies on the tongue, and the lower shell comes after both. When agape, that shell is
  // first stretched by 1.44 and then lifted by 28: its corners go from y = 16 to about -5 and its
  // middle rim from 36 to 24, over the foot of the pearl, while its base stays near 64.
  return drawing(
    [144, 136],
    shape('M-56 4C-50 40 50 40 56 4C40-14-40-14-56 4Z', ['#5c0f4a', '#b8286a'], skin.edge),
    trunk(
      'M-60 12C-74-6-72-22-58-30Q-60-54-38-52Q-30-69-13-61Q0-72 13-61Q30-69 38-52Q60-54 58-30C72-22 74-6 60 12Q30-8 0-8T-60 12Z',
      skin,
      line(fan(0, 40, 120, 30), alpha(skin.edge, 0.26), 2.4),
      line('M-60 12Q-30-8 0-8T60 12', '#ffd6f4', 10),
    ),
    eye(-19, -26, 11) + eye(21, -26, 11) + brow(-20) + brow(22),
    spots('#ff6aa888', [-37, -14, 6.5], [39, -14, 6.5]),
    shape('M-44 22C-30 6 30 6 44 22C40 36-40 36-44 22Z', ['#ff7ab0', '#ffb8d6'], '#8a1a5a', 1.8),
    solid(
      oval(0, 12, 16),
      ['#ffffff', '#fff4fb 0.5', '#b8dcff'],
      mix(skin.edge, '#fff', 0.4),
      spots('#fff', [-5, 6, 5]),
    ),
    moved(
      isAgape() ? 'translate(0 -28) scale(1 1.44)' : '',
      solid(
        'M-65 16Q-54 34-42 27Q-30 39-15 31Q0 41 15 31Q30 39 42 27Q54 34 65 16C68 42 46 62 0 64C-46 62-68 42-65 16Z',
        [skin.flank, skin.back],
        skin.edge,
        line('M-50 36L-30 60M-24 38L-14 62M0 40V64M24 38L14 62M50 36L30 60', alpha(skin.edge, 0.3), 2.4),
        line('M-65 16Q-54 34-42 27Q-30 39-15 31Q0 41 15 31Q30 39 42 27Q54 34 65 16', '#ffd23c', 7),
      ),
    ),
    glints([-46, -40, 7], [14, 2, 6]),
  );
}
