/** The lords, generals and sages of the three kingdoms. */

import { at, bothSides, gem, line, oval, shape, spots, times } from '../pen';
import { bun, coronet, eyes, face, headband, pheasantPlumes, plume, SKINS, tresses } from './faces';
import {
  around,
  ball,
  blossom,
  bolt,
  chip,
  type Figure,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
  WOOD,
  written,
  shrunk,
} from './strokes';
import {
  armour,
  cape,
  carpet,
  cloud,
  crag,
  person,
  robe,
  shaft,
  spear,
  steed,
  surf,
  sword,
  tassel,
  throne,
} from './wardrobe';

/**
 * Lies wholly to the left of x -58, to stand behind a figure's shoulder. The gilt line retraces
 * the swallow-tailed free edge, so the two must change together. The writing is set at -102,
 * midway between the pole at -72 and the notch at -132, which leaves room for a single character.
 */
const banner = (colour: string, name: string) =>
  rod('M-58 80L-72-132', WOOD, 4) +
  piece(
    'M-72-126Q-104-136-142-122L-132-94L-140-62Q-104-74-68-62Z',
    colour,
    line('M-142-122L-132-94L-140-62', GILT, 8),
    written(name, -102, -96, 38, '#fff6d8'),
  ) +
  ball(-72, -135, 6, GILT);

/**
 * Drawn at radius 20 and scaled by r over 20, so a radius of 15 gives 0.75. The dark half runs
 * down the right side, bulges left around the lower lobe and returns to the right of the upper
 * one; that is why the light dot belongs at y 10 and the dark one at -10.
 */
export const yinYang = (r: number) =>
  at(
    [0, 0, r / 20],
    chip(oval(0, 0, 20), SNOW),
    shape('M0-20A20 20 0 0 1 0 20A10 10 0 0 1 0 0A10 10 0 0 0 0-20Z', '#2a2448'),
    spots('#2a2448', [0, -10, 3.4]),
    spots('#fff', [0, 10, 3.4]),
  );

/**
 * Seven feathers share one root at y -12 and are 70 long, so the middle one reaches 82 above the
 * origin. The handle and the disc come later to hide the bunched roots.
 */
const featherFan = (colour: string) =>
  at([0, -12], around(7, piece('M0 0C-13-24-12-58 0-70C12-58 13-24 0 0Z', colour, folds('M0-6V-60', colour)), 64)) +
  rod('M0 18V-12', WOOD, 5) +
  at([0, -20], yinYang(10));

/**
 * The long ears are drawn before the face, which covers their inner edges; the right one spans x
 * 44 to 64 and the left is its mirror image. The second sword is the smaller, at 0.85.
 */
export const liuBei = (): Figure =>
  person({
    outfit: robe('#f5c83a', '#2aa85a', RED),
    head: [
      bothSides(piece(oval(54, 14, 10, 21), SKINS.fair)),
      face({ fringe: 'combed', beard: 'pointed' }),
      coronet(GILT, JADE),
    ],
    holds: sword(STEEL, JADE),
    carries: at([0, 0, 0.85, -14], sword('#fff0b8')),
    back: [cape('#2aa85a')],
    mount: steed(SNOW, '#b8c8f0', '#2aa85a'),
  });

/**
 * The cloth behind the neck comes first so that the face lies over it, and the cap follows the
 * face. The red skin is passed to the person and again to the face, and the two have to agree. The
 * blade starts at y -72, just past the shaft's end at -70, and the tassel at -68 dresses the seam.
 */
export const guanYu = (): Figure =>
  person({
    outfit: armour('#e8b030', '#1f9a52'),
    girth: 1.15,
    skin: '#e8604a',
    head: [
      piece('M-40-30C-76-20-62 20-78 44L-44 34Z', '#1f9a52'),
      face({ skin: '#e8604a', jaw: 'square', eyes: 'sly', mouth: 'stern', beard: 'long' }),
      piece(
        'M-52-8C-62-54-30-60-20-60C-26-88 26-88 20-60C30-60 62-54 52-8Q0-40-52-8Z',
        '#1f9a52',
        line('M-54-11Q0-43 54-11', GILT, 7),
      ),
      gem(0, -42, 8, RED),
      ball(0, -62, 7, RED),
    ],
    holds:
      shaft('#1a6a3a', -70) +
      piece(
        'M-6-72V-104L-20-112L-6-120Q-6-150 8-164C44-136 40-94 12-72Z',
        STEEL,
        line('M8-162C42-136 38-94 12-72', '#fff', 8),
        line('M4-82q14-10 4-22t6-28', JADE, 5),
      ) +
      tassel(-68),
    back: [banner('#1f9a52', '关'), cape('#157a44')],
    standsOn: surf('#2fc8b0'),
  });

/**
 * The whole finished figure is scaled to 0.94, so the measures inside are those before scaling.
 * The wavy blade is drawn from its own base at y 0 up to -58 and left to spear to set on the pole,
 * unlike blades added to a plain shaft, whose paths carry their full height.
 */
export const zhangFei = (): Figure =>
  shrunk(
    person({
      isLunging: true,
      outfit: armour('#4a4a72', '#d8302a', STEEL),
      girth: 1.4,
      skin: SKINS.dark,
      head: [
        bun(0, -66, 15),
        face({ skin: SKINS.dark, jaw: 'plump', fringe: 'wild', eyes: 'fierce', mouth: 'fangs', beard: 'bristly' }),
        at([0, -8], headband(RED)),
        ball(0, -39, 8, GILT),
      ],
      holds: spear(
        '#3a3050',
        piece('M-5 0C-20-12 6-20-8-32C-12-40-4-46-6-58L3-48L12-56C6-42 16-36 8-26C20-14 2-10 5 0Z', STEEL),
      ),
      back: [banner('#3a3a66', '张'), cape('#8a1c24')],
      standsOn: crag('#7a6a68', '#c8a060'),
    }),
    0.94,
  );

/**
 * The beads form two curtains of four strings. For i 0 to 3, x runs from -58 to -32.2; from i 4
 * the start becomes -2, giving 32.4 to 58.2, which leaves the middle free. Each string has four
 * beads, 8 apart from y -72 to -48, red and jade by turns. The board is painted after them and
 * covers their tops.
 */
export const caoCao = (): Figure =>
  person({
    outfit: robe('#2a3a9a', GILT, RED, bothSides(line('M18 60q16-6 14 8t-12 12q14 8 22-2', GILT, 2.6))),
    girth: 1.15,
    head: [
      face({ jaw: 'square', fringe: 'combed', eyes: 'keen', iris: '#b03030', mouth: 'smirk', beard: 'pointed' }),
      piece('M-24-42L-20-76H20L24-42Q0-36-24-42Z', '#2a2448', line('M-26-45Q0-39 26-45', GILT, 6)),
      gem(0, -58, 6, RED),
      times(8, i => times(4, j => ball((i < 4 ? -58 : -2) + i * 8.6, -72 + j * 8, 3, j % 2 ? JADE : RED))),
      piece('M-64-76L-52-90H54L66-76Z', '#2a2448', line('M-66-77H68', GILT, 5)),
    ],
    holds: sword('#bfe6ff', '#3a6af5'),
    carries: at([0, -18], gilded('M-20-18Q0-10 22-22L12 0Q10 10 0 10Q-12 10-12 0Z')),
    throne: throne('#2a3a9a', RED),
  });

/**
 * The feathers on one side stand at 38, 55, 72, 89 and 106 degrees, and the mirror makes ten. Each
 * is drawn pointing up and tilts outwards as the angle grows, so the last hangs a little below
 * level. The colours alternate with i.
 */
export const simaYi = (): Figure =>
  person({
    outfit: robe('#4a2a7a', '#c8b8f0', '#22c8c0'),
    head: [
      tresses('#6a6488'),
      face({
        skin: '#f5e0dc',
        hair: '#6a6488',
        fringe: 'parted',
        eyes: 'sly',
        iris: '#b040f0',
        mouth: 'smirk',
        beard: 'whiskers',
      }),
      piece(
        'M-32-36L-40-84L-14-72L0-98L14-72L40-84L32-36Q0-46-32-36Z',
        '#32205a',
        line('M-34-39Q0-49 34-39M0-92V-48', '#c8b8f0', 4),
      ),
      gem(0, -60, 7, '#22e8d8'),
    ],
    holds: featherFan('#4a4070'),
    carries: flame(-4, -26, 1.1, 0, '#a040f5'),
    back: [
      bothSides(
        at(
          [0, 20],
          times(5, i =>
            at(
              [20, 0, 1, 38 + i * 17],
              piece('M0 0C-16-40-14-90 0-116C14-90 16-40 0 0Z', i % 2 ? '#3a2a66' : '#5a3a9a'),
            ),
          ),
        ),
      ),
    ],
    standsOn: cloud('#8a68c8'),
  });

/** On the bow of a fire ship. */
export const zhouYu = (): Figure =>
  person({
    outfit: armour(STEEL, '#e8382a'),
    head: [
      tresses('#6a3020'),
      face({ hair: '#6a3020', fringe: 'swept', eyes: 'keen', iris: '#e07a1a' }),
      plume(SNOW),
      coronet(STEEL, RED),
    ],
    holds: flame(0, -70, 1.7) + sword('#ffe0b0'),
    back: [
      rod('M-84 90V-122', WOOD, 5),
      piece(
        'M-84-114L-132-100Q-146-40-136 22L-84 30Z',
        '#e8382a',
        folds('M-84-84L-140-72M-84-8L-142-8', RED, 3),
        written('吴', -112, -42, 34, '#fff6d8'),
      ),
    ],
    rides:
      flame(-92, 80, 1.1, -24) +
      flame(96, 78, 1, 8) +
      piece(
        'M-122 74Q-96 94-60 92H60Q100 92 128 66C122 112 90 134 50 134H-60C-100 134-118 108-122 74Z',
        WOOD,
        line('M-122 78Q-96 98-60 96H60Q100 96 128 70', GILT, 7),
        folds('M-110 114H110', WOOD),
      ) +
      times(4, i => gem(-54 + i * 36, 114, 8, RED)),
  });

/**
 * The ring of signs is read from the bits of i. Each of eight places turns by 45 degrees and holds
 * three bars at 88, 96 and 104 from the centre, between the circles of 80 and 112. A set bit j
 * gives a broken bar, 9, a gap of 10 and 9; a clear one gives a whole bar of 28, equally wide. For
 * i 5, at 225 degrees, the inner and outer bars are broken and the middle one is whole. Counting
 * from 0 to 7 yields every pattern once.
 */
export const zhugeLiang = (): Figure =>
  person({
    outfit: robe(SNOW, '#2a8ac8', '#2a4a8a'),
    head: [
      tresses(),
      face({ fringe: 'parted', eyes: 'keen', iris: '#2a8ac8', beard: 'pointed' }),
      piece(
        'M-36-32C-52-96 52-96 36-32Q0-44-36-32Z',
        '#3a9ad8',
        folds('M-22-36Q-30-66-18-80M-8-40V-82M8-40V-82M22-36Q30-66 18-80', '#3a9ad8', 3),
        line('M-38-34Q0-46 38-34', SNOW, 8),
      ),
      gem(0, -42, 6, JADE),
    ],
    holds: featherFan(SNOW),
    carries: at(
      [0, -6, 1, -20],
      piece('M-9-30H9V22H-9Z', '#e0b868', folds('M-3-30V22M3-30V22', WOOD), line('M-10-14H10', RED, 4)),
    ),
    back: [
      at(
        [0, -26],
        shape(oval(0, 0, 112), '#7fe6ff33', '#bff4ff', 3),
        line(oval(0, 0, 80), '#bff4ff', 2),
        times(8, i =>
          at(
            [0, 0, 1, i * 45],
            times(3, j => line((i >> j) & 1 ? `M-14 ${-88 - j * 8}h9m10 0h9` : `M-14 ${-88 - j * 8}h28`, '#fff3a0', 4)),
          ),
        ),
      ),
    ],
    standsOn: cloud('#d8f4ff'),
  });

/**
 * x and y give the middle of the slip, as the paper runs 10 to either side of the origin and 22 up
 * and down, so tilt turns it about its own centre.
 */
const charm = (x: number, y: number, tilt: number) =>
  at([x, y, 1, tilt], chip('M-10-22H10V22H-10Z', '#ffe860'), line('M-5-15H5M0-15V-6M-5-5L5 0L-5 6L5 11L0 17', RED, 2));

/**
 * The ribbons are drawn before the headband, which covers the ends where they begin at the temple.
 * The staff's crook curls about the orb at 4 -114, so curve and orb have to move together.
 */
export const zhangJiao = (): Figure =>
  person({
    outfit: robe('#f0b81c', '#5a3a20', '#5a3a20', at([0, 72], yinYang(15))),
    skin: SKINS.warm,
    head: [
      tresses('#b8b8c8'),
      face({
        skin: SKINS.warm,
        hair: '#b8b8c8',
        fringe: 'wild',
        eyes: 'fierce',
        iris: '#f0c000',
        mouth: 'laugh',
        beard: 'pointed',
      }),
      rod('M-46-28C-70-40-76-14-100-24M-46-26C-62-14-66 4-90 4', '#ffd21f', 8),
      at([0, -6], headband('#ffd21f')),
      at([0, -37], yinYang(10)),
    ],
    holds:
      rod('M0 78C8 30-8-20 0-86C-28-100-16-134 8-132C34-128 30-98 12-98', '#7a4a24', 7) + ball(4, -114, 12, '#7fe6ff'),
    carries: charm(-4, -26, -8),
    back: [
      bolt(-108, -74, 1.2, -14),
      bolt(126, 44, 0.8, 14),
      charm(-124, 10, -24),
      charm(-106, 62, 14),
      charm(-70, -120, -18),
    ],
    standsOn: cloud('#7a7a9a'),
  });

/**
 * One crescent is written and mirrored to give the halberd two. Its horns lie at y -132 and -68,
 * so its middle is -100, and the crossbars at -108 and -92 sit evenly about that height to tie it
 * to the shaft. The plumes come before the face, the crown after it.
 */
export const luBu = (): Figure =>
  person({
    outfit: armour('#b82838', '#3a2a5a'),
    skin: SKINS.warm,
    head: [
      pheasantPlumes('#ff5a3c'),
      face({ skin: SKINS.warm, fringe: 'swept', eyes: 'fierce', iris: '#d02020', mouth: 'smirk' }),
      gilded('M-36-32L-42-62L-20-50L0-78L20-50L42-62L36-32Q0-44-36-32Z'),
      gem(0, -52, 7, RED),
    ],
    holds:
      shaft('#8a1c24') +
      piece('M0-100L-8-124L0-160L8-124Z', STEEL) +
      bothSides(rod('M0-108H16M0-92H16', GILT, 3), piece('M28-132C6-120 6-80 28-68C20-88 20-112 28-132Z', STEEL)) +
      tassel(-80),
    back: [cape('#e82a3a')],
    mount: steed('#d8482a', '#ffb02a', '#3a2a5a'),
  });

/**
 * The bone is painted before the meat, which hides its upper end, and the dark red oval goes on
 * last, across the goblet's open rim, to show the drink. The pale oval on the robe is mostly
 * transparent, so it rounds the belly without hiding the cloth.
 */
export const dongZhuo = (): Figure =>
  person({
    outfit: robe('#7a2a5a', GILT, GILT, shape(oval(0, 34, 26, 30), '#ffffff22')),
    girth: 1.75,
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, jaw: 'plump', fringe: 'combed', eyes: 'sly', mouth: 'grin', beard: 'bristly' }),
      piece(
        'M-40-30L-48-74Q0-96 48-74L40-30Q0-44-40-30Z',
        '#2a2448',
        line('M-42-33Q0-47 42-33M-22-84L-18-40M22-84L18-40', GILT, 5),
      ),
      gem(0, -62, 10, RED),
    ],
    holds:
      rod('M0 12V-22', '#fff6e0', 7) +
      piece('M0-14C-30-30-26-76 4-76C34-74 30-28 0-14Z', '#d8742a', folds('M-10-56l16-6M-8-42l20-8', WOOD, 3)),
    carries: at(
      [0, -20],
      gilded('M-20-24H20Q20 2 4 6V14H12V20H-12V14H-4V6Q-20 2-20-24Z'),
      shape(oval(0, -24, 19, 5), '#b01848', '#8a4504', 2),
    ),
    throne: throne('#c8202c'),
    standsOn: carpet('#e8a020'),
  });

/** The princess with the bow, who grew up among swords. */
export const sunShangxiang = (): Figure =>
  shrunk(
    person({
      isLunging: true,
      outfit: armour('#f0483c', '#ffd8a0'),
      head: [
        bothSides(bun(38, -48, 17)),
        tresses(),
        face({ fringe: 'swept', eyes: 'lashes', iris: '#c8452a', mouth: 'smirk' }),
        headband('#ffc21a'),
        bothSides(tassel(-44)),
      ],
      holds:
        rod('M-6-96Q44-84 40-6Q44 56-6 74', RED, 7) +
        line('M-6-96V74', '#fff', 2) +
        rod('M-30-10H62', '#f0d8a0', 3) +
        chip('M60-17L80-10L60-3Z', STEEL),
      back: [cape('#e8325a')],
      standsOn: surf('#ff9a6a'),
    }),
    0.94,
  );

/** The lord of four generations of ministers, grey and vain, on his high seat. */
export const yuanShao = (): Figure =>
  person({
    outfit: robe('#c8901c', '#5a2a7a', JADE, at([0, 22], blossom(0, 0, 12, '#fff0b8'))),
    girth: 1.2,
    skin: SKINS.warm,
    head: [
      piece('M-52-6C-66 20-58 44-44 52L-30 30Z', '#9a94a8') + piece('M52-6C66 20 58 44 44 52L30 30Z', '#9a94a8'),
      face({
        skin: SKINS.warm,
        jaw: 'domed',
        hair: '#9a94a8',
        eyes: 'proud',
        iris: '#6a3aa0',
        mouth: 'stern',
        beard: 'long',
        marks: folds('M-14-38Q0-42 14-38M-18-30Q0-34 18-30', SKINS.warm),
      }),
      piece(
        'M-54-26C-56-62-30-78-22-96Q0-112 22-96C30-78 56-62 54-26Q0-50-54-26Z',
        '#5a2a7a',
        line('M-54-28Q0-52 54-28', GILT, 8),
        line('M0-104V-46', GILT, 6),
      ),
      bothSides(piece('M50-44C78-52 96-44 100-30C84-26 66-28 52-32Z', '#5a2a7a', line('M54-36Q78-40 98-32', GILT, 3))),
      gem(0, -52, 9, RED),
    ],
    holds: shaft(GILT, -70, 60) + at([0, -84], gilded(spiky(8, 22, 13)), gem(0, 0, 9, '#8a4ae0')),
    carries: ball(0, -2, 14, JADE),
    throne: throne('#5a2a7a', RED),
  });

/** A mandarin duck who fences with a pair of swords. */
export function duckFencer(): Figure {
  // The second colour serves as skin and also paints the side feathers, the lower face and the
  // raised wings; the third paints both tuft and cap. Changing them here keeps those parts in
  // step.
  const [breast, sail, crest] = ['#8a3ac0', '#ff9a2c', '#1fa878'];
  // The head is stacked by hand without face: side feathers and tuft, then the white skull that
  // covers their roots, the cap, the eyes and last the bill. The bill spans x -27 to 33, centred
  // on 3, and the nostrils at -3 and 9 are set about that line.
  return person({
    outfit: armour('#3a8ae0', breast, GILT),
    isLunging: true,
    skin: sail,
    head: [
      bothSides(
        piece(
          'M30 8C60 0 82 14 90 38C72 34 66 42 70 56C50 50 36 40 26 30Z',
          sail,
          folds('M40 18Q62 20 80 34M38 28Q54 34 64 48', sail),
        ),
      ),
      piece(
        'M-46-20C-84-40-104-24-112 2C-92-6-90 4-98 18C-70 20-52 14-36 4Z',
        crest,
        folds('M-50-14Q-80-20-102-4M-48-4Q-72 2-90 12', crest),
      ),
      piece(
        'M-50 0C-56-66 56-66 50 0C52 34 28 46 0 46C-28 46-52 34-50 0Z',
        SNOW,
        shape('M-56 18Q0 46 56 18V60H-56Z', sail),
      ),
      piece(
        'M-52-14C-50-76 26-82 52-30C40-40 20-44 4-28C-14-44-40-34-52-14Z',
        crest,
        line('M-44-34Q-20-62 22-54', '#7af0b8', 5),
      ),
      at([2, 2, 1.05], eyes({ eyes: 'keen', iris: '#c83a8a', brows: '#14503a' }, 24)),
      piece(
        'M-12 12C-6 4 12 4 18 12C20 22 32 24 33 32C32 44-26 44-27 32C-26 24-14 22-12 12Z',
        '#f0482e',
        line('M-26 33Q3 44 32 33', '#8a1c14', 2.4),
        spots('#8a1c14', [-3, 15, 1.8], [9, 15, 1.8]),
      ),
    ],
    holds: sword('#bfe8ff', '#2a8ad8'),
    carries: at([0, 0, 0.9, -30], sword('#ffd8e4', '#ff4a7a')),
    back: [
      bothSides(
        at(
          [30, 20, 1, 44],
          piece('M0 0C-34-24-30-84 8-112C22-76 30-30 0 0Z', sail, folds('M2-6Q-12-50 8-100M6-10Q14-50 10-90', sail)),
        ),
      ),
    ],
    standsOn: surf(),
  });
}
