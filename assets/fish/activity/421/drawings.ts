/** Halls of earth and jade below the ground, and the six guards of its realms. */

import type { Picture, Size } from '@game/assets/art';
import { eyes, face, helmet, mouth, plume } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  darker,
  type Figure,
  flame,
  folds,
  gilded,
  GILT,
  inks,
  mirrored,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  shrunk,
  spiky,
  STEEL,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  armour,
  bareChest,
  cape,
  cloud,
  halo,
  leafPoint,
  person,
  shaft,
  spear,
  sword,
  wings,
} from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  solid,
  spots,
  teeth,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The darker shades for hair, bun and cracks are computed from this one, so a change here
 * recolours the whole soldier.
 */
const CLAY = '#c8784a';
const HIDE = '#8a5a48';
/**
 * Belly, tail and navel take their lighter and darker shades from this.
 */
const GHOST = '#6ad08a';
const EMBER = '#b8402c';
/**
 * Shared by the boar's tusks and the ox's horns.
 */
const BONE = '#fff2d8';

/** Heaven: a general of the clouds, who finds everybody too low for him. */
const cloudGeneral = (): Figure =>
  person({
    outfit: armour('#f4f0ff', '#4ab0f0'),
    head: [
      face({ eyes: 'proud', iris: '#2a8ae0', mouth: 'stern', hair: '#e8e0ff' }),
      helmet(SNOW, GILT, '#35c8ff'),
      plume('#4ab0f0'),
    ],
    holds: spear(GILT, leafPoint('#bfe9ff'), '#4ab0f0'),
    back: [halo('#ffe680'), wings('#fff0b8')],
    standsOn: cloud(),
  });

/** Men: a guard of burnt clay, cracked, with a coin for each eye. */
function claySoldier(): Figure {
  // The square hole runs from x - 4 to x + 4 and from 2 to 10, so it is centred on the disc at
  // height 6. The coins follow the face in the head's list and therefore cover its eyes.
  const coin = (x: number) => gilded(oval(x, 6, 13)) + shape(`M${x - 4} 2h8v8h-8Z`, '#5a2a10');
  return person({
    outfit: armour(CLAY, '#8a4a2c', '#e0a878'),
    skin: CLAY,
    head: [
      ball(14, -56, 17, darker(CLAY, 0.2)),
      face({ skin: CLAY, jaw: 'square', hair: darker(CLAY, 0.3), fringe: 'combed', beard: 'whiskers', mouth: 'stern' }),
      coin(-18) + coin(24),
      line('M-40-20l12 10l-6 12l14 12M30-34l-8 12l10 8', darker(CLAY, 0.6), 2.6),
    ],
    holds: sword('#b8c8a0', '#2fd09a'),
    carries: gilded(oval(0, 0, 34)) + shape('M-9-9H9V9H-9Z', '#5a2a10'),
    girth: 1.1,
  });
}

/** Titans: three faces, six arms, and a grudge in each hand. */
function asura(): Figure {
  // One colour for body, front face and all the arms; the side faces use a darker shade of it.
  const skin = '#f0605a';
  // Draws a right arm, to be mirrored for the left. The thing in its hand is turned by 20 - tilt
  // within an arm already turned by tilt, so it ends up at 20 whatever the arm does: 66 - 46 for
  // the raised arm, -10 + 30 for the lowered one. The fist is drawn last, so it closes over the
  // handle.
  const arm = (tilt: number, thing: Ink) =>
    at(
      [26, 2, 1, tilt],
      rod('M0 0Q30 8 62-8', skin, 18),
      rod('M44 0L50-2', GILT, 18),
      at([70, -10, 0.72, 20 - tilt], thing),
      ball(66, -8, 9, skin),
    );
  // Drawn for the right side only and doubled by bothSides. It precedes the front face in the
  // head's list, so that face overlaps the inner halves of both.
  const sideFace = at(
    [46, 2, 0.72, 12],
    face({ skin: darker(skin, 0.15), eyes: 'fierce', mouth: 'fangs', hair: '#3a1840' }),
  );
  // The four extra arms belong to the back, after the cape so that they lie over it and behind the
  // body. The remaining pair is the person's own, with the two swords in holds and carries.
  return person({
    outfit: bareChest(skin, '#3a2a78', GILT),
    skin,
    head: [
      bothSides(sideFace),
      flame(0, -62, 1.5, 0),
      face({ skin, eyes: 'fierce', mouth: 'fangs', hair: '#3a1840', fringe: 'wild', marks: gem(0, -24, 6, GILT) }),
    ],
    holds: sword('#ffd0c0'),
    carries: sword(STEEL),
    back: [
      cape('#3a2a78'),
      arm(-46, sword(STEEL)),
      mirrored(arm(-46, flame(0, -20, 1.2))),
      arm(30, gilded(oval(0, 0, 26))),
      mirrored(arm(30, sword('#ffd0c0'))),
    ],
  });
}

/** Beasts: a boar in a barrel of a body. */
function boar(): Figure {
  // Used twice: mirrored into the body, where it moves with the trunk, and again as the figure's
  // arm part together with the axe. The fighter's clips turn only that part.
  const arm = rod('M44 18Q76 40 90 20', HIDE, 28) + piece(oval(96, 14, 17, 15), '#4a3038');
  // Listed before the bristles and the skull, which cover its root.
  const ear = piece('M30-40L74-74L66-22Z', HIDE, shape('M42-42L66-62L60-30Z', '#ff9a9a'));
  // Goes on after the skull but before the snout, so the snout hides where it starts.
  const tusk = piece('M26 34Q56 34 54 0Q40 16 24 18Z', BONE);
  // The six bristles step down the back as i grows: the first stands at -8, -34 turned by -60, the
  // last at -53, 66 turned by -90. In the body the legs come before the barrel and the belt after
  // it, so the barrel hides the tops of the legs. The head's parts are drawn around their own
  // centre and then moved up by 40.
  return {
    back: times(6, i => at([-8 - i * 9, -34 + i * 20, 1, -60 - i * 6], piece('M-12 0L0-46L12 0Z', '#4a3038'))),
    body: inks(
      bothSides(rod('M24 72L34 96', HIDE, 30), piece('M16 96H54L58 112H14Z', '#4a3038')),
      piece('M-58 0H58Q84 60 50 92H-50Q-84 60-58 0Z', HIDE, shape(oval(0, 62, 42, 44), '#e0b098')),
      piece('M-66 62Q0 84 66 62L62 84Q0 104-62 84Z', RED, line('M-64 66Q0 88 64 66', GILT, 5)),
      gilded(oval(0, 82, 15)),
      mirrored(arm),
    ),
    head: at(
      [0, -40],
      bothSides(ear),
      piece(spiky(11, 66, 54), '#4a3038'),
      piece(oval(0, 0, 58, 50), HIDE),
      at([0, -14], eyes({ eyes: 'fierce', iris: '#ffb020', brows: '#2a1820' }, 25)),
      bothSides(tusk),
      piece(oval(0, 18, 30, 21), '#f0a890', spots('#5a2030', [-11, 18, 6], [11, 18, 6])),
      gilded(oval(0, 42, 10)) + spots('#5a2030', [0, 41, 5]),
    ),
    arm:
      arm +
      at(
        [98, 12, 1, 10],
        shaft('#7a4a24', -50, 40),
        piece('M-26-104H26L34-44H-34Z', STEEL, around(6, chip('M-6-26L0-42L6-26Z', STEEL))),
      ),
  };
}

/** Hungry ghosts: all belly, hardly a neck, and never enough. */
function hungryGhost(): Figure {
  // The four claws fan out from the end of the arm at -40, -14, 12 and 38. As with the boar, the
  // shape serves both the fixed left arm and the moving right one.
  const arm =
    rod('M34 14Q70 50 92 12', GHOST, 11) + times(4, i => at([92, 10, 1, -40 + i * 26], piece('M-4 0L0-24L4 0Z', SNOW)));
  // The order of the parts hides the joins: the ragged tail lies under the belly, the loincloth
  // over it, and the bowl over the mirrored hand that holds it. In the head, mouth and teeth come
  // first and the tongue last, so it hangs over the lip.
  return {
    back: bothSides(flame(94, 30, 1.1, 10, '#38c8a0'), flame(78, -70, 0.8, 0, '#38c8a0')),
    body: inks(
      piece('M-34 78Q-70 120-30 132Q-10 118 4 138Q24 116 44 132Q64 110 34 78Z', darker(GHOST, 0.2)),
      piece(
        oval(0, 50, 66, 54),
        GHOST,
        shape(oval(4, 58, 42, 34), paler(GHOST, 0.5)),
        folds('M-30 20Q-48 50-34 78M34 20Q50 50 36 78', GHOST, 3),
      ),
      spots(darker(GHOST, 0.4), [4, 66, 4.5]),
      rod('M0 4V-16', GHOST, 14),
      piece('M-62 74Q0 100 62 74L54 104L34 92L18 110L0 94L-18 110L-36 92L-54 104Z', '#7a5a3a'),
      mirrored(arm) +
        at([-92, 8, 1, -8], piece('M-26-14H26Q22 16 0 16Q-22 16-26-14Z', '#b8a080', line('M-26-12H26', SNOW, 4))),
    ),
    head: at(
      [0, -52],
      at([0, -44, 0.9], piece('M-10 6Q-24-30 4-50Q-4-24 14-12Q24 0 10 8Z', '#2a6a5a')),
      piece('M-52-6C-58-52 58-52 52-6C52 34 28 46 0 46C-28 46-52 34-52-6Z', GHOST),
      at([2, -6], eyes({ eyes: 'bright', iris: '#ffd000', brows: '#1a4a3a' }, 22)),
      shape('M-30 16Q0 24 32 14Q26 44 0 42Q-26 42-30 16Z', '#4a1030', '#1a4a3a', 2.4) + teeth(-24, 19, 6, 8, 10),
      shape('M-4 34Q10 60 24 40Q22 30 8 28Z', '#ff7a9a', '#8a2040', 2),
    ),
    arm,
  };
}

/** Hell: its lord has the head of an ox, and a fork for the guests. */
function hellOx(): Figure {
  // The root, at x 26 to 34, lies inside the outline of the skull, which is drawn later and covers
  // it.
  const horn = piece('M34-34C84-28 98-70 78-104C74-76 52-66 26-56Z', BONE, folds('M50-52L62-34M66-62L82-50', BONE, 4));
  // The steel is added after the shaft, so the head of the fork covers the wood where they meet.
  const fork =
    shaft('#3a2030', -70) + piece('M-30-112L-22-78H-6V-126L0-138L6-126V-78H22L30-112L36-66Q0-46-36-66Z', STEEL);
  // The person supplies everything but the head, which is passed empty and then set after the
  // spread. The order matters: with the spread last, the empty head would replace the ox's. On the
  // ground, the flames come before the dark oval, which hides their feet.
  return {
    ...person({
      outfit: bareChest(EMBER, '#3a2030', GILT),
      skin: EMBER,
      girth: 1.22,
      head: [],
      holds: fork,
      back: [bothSides(flame(74, 0, 2, 24), flame(104, 60, 1.4, 30)), cape('#3a2030')],
      standsOn:
        bothSides(flame(52, 112, 1.1), flame(84, 118, 0.8)) +
        piece(oval(0, 116, 100, 15), '#3a2030', spots('#ff8a2c', [-50, 116, 8], [20, 120, 10], [64, 114, 6])),
    }),
    head: at(
      [0, -46],
      bothSides(horn, piece('M44-14L86-18L62 8Z', EMBER)),
      piece('M-50-20C-52-64 52-64 50-20L36 28Q0 64-36 28Z', EMBER, shape(oval(0, 30, 34, 28), '#f0a070')),
      flame(0, -48, 0.9),
      at([0, -16], eyes({ eyes: 'fierce', iris: '#ffe000', brows: '#2a1018' }, 23)),
      spots('#3a1018', [-13, 22, 5], [13, 22, 5]),
      line('M-12 28Q0 50 12 28', GILT, 5),
      at([0, 38], mouth('fangs')),
    ),
  };
}

/** By dungeon. */
export const GUARDS = [cloudGeneral(), claySoldier(), shrunk(asura(), 0.88), boar(), hungryGhost(), hellOx()];

/** What pays for an attack: a tablet of earth with a sprout of jade. */
export const seal = (): Picture =>
  drawing(
    [90, 96],
    at(
      [0, 7, 0.9],
      piece('M-30-18L0-40L30-18V38H-30Z', '#d8924a', line('M-22-12L0-30L22-12V30H-22Z', GILT, 4)),
      written('土', 0, 10, 34, '#5a2408'),
      gilded(oval(0, -30, 6)),
      chip('M0-38C-20-38-20-54-16-56C-4-56 0-48 0-38C0-48 6-56 18-56C20-48 14-38 0-38Z', '#4ad08a'),
    ),
  );

/**
 * Colours shared by the pieces of the halls; DEEP is also the outline of the pillars and the
 * floor.
 */
const [ROCK, DEEP, AMBER] = ['#4a3228', '#1c1418', '#ffb84a'];

/**
 * The point given is not the middle: the pillar reaches 262 above it and 150 below, times the
 * scale. In the hub, 40 with a scale of 1.1 puts the foot at 205, just above the floor's edge at
 * 210. In the arena the foot falls at 160, and the floor, drawn later from about 70 down, hides
 * it.
 */
const pillar = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    solid(
      'M-34-250H34V130H-34Z',
      { across: ['#8a6248', '#5c3e30', '#3a2620'] },
      DEEP,
      line('M-16-250V130M14-250V130', '#2a1a16', 3),
    ),
    solid(
      'M-48-262H48V-226H-48ZM-48 116H48V150H-48Z',
      ['#a8784c', '#6a4632'],
      DEEP,
      line('M-48-244H48M-48 133H48', '#5ad0a0', 4),
    ),
    line('M-34-90Q0-70 34-90M-34-60Q0-40 34-60', '#5ad0a0', 4),
  );

/**
 * The halo of light is drawn first, under chain and shade. The chain runs from 60 to 22 above the
 * given point and stops where the shade begins.
 */
const lamp = (x: number, y: number): Ink =>
  spots({ radial: ['#ffe9a0aa', '#ffb84a00'] }, [x, y, 76]) +
  line(`M${x} ${y - 60}V${y - 22}`, '#2a1a16', 3) +
  solid(
    `M${x - 18} ${y - 22}H${x + 18}L${x + 24} ${y + 14}Q${x} ${y + 30} ${x - 24} ${y + 14}Z`,
    ['#fff0b0', AMBER, '#d8641c'],
    '#4a1c08',
  );

/** The wall behind everything, with the six spokes of the wheel of rebirth. */
const cave = ([width, height]: Size, wheelX: number): Ink => {
  // Half sizes, because a drawing has its origin in the middle: the wall runs from -x to x.
  const [x, y] = [width / 2, height / 2];
  // The six spokes run from 62 to 186, the radii of the two inner rings, and the 24 dots sit at
  // 200, midway between the rings of 186 and 214. The stalactites get their uneven look from
  // remainders of i, so each build draws the same ones: i = 1 hangs 60 + 37 = 97 down, i = 2 only
  // 60 + 74 % 70 = 64. Twelve of them at a step of 124 reach about 1410 from the left edge, so a
  // wider backdrop needs more.
  return inks(
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#2a1c24', '#5a3a2c 0.5', '#3a241c']),
    spots({ radial: ['#ffc86a88', '#ffc86a00'] }, [wheelX, -40, 420]),
    at(
      [wheelX, -50],
      line(oval(0, 0, 214) + oval(0, 0, 186) + oval(0, 0, 62), '#c8904a66', 8),
      around(6, line('M0-62V-186', '#c8904a66', 8)),
      around(24, spots('#ffd87a55', [0, -200, 5])),
    ),
    times(12, i =>
      shape(
        `M${-x + i * 124 - 30} ${-y}l${26 + (i % 3) * 12} ${60 + ((i * 37) % 70)}l${40 - (i % 2) * 14} ${-60 - ((i * 37) % 70)}Z`,
        [DEEP, ROCK],
      ),
    ),
  );
};

/**
 * The given height holds at both sides; the edge bulges in the middle by half of the 26, so 210
 * gives 197 there. The joints are 170 apart at the bottom and 105 at the top, which makes the
 * floor recede. It must be drawn after the pillars to cover their feet.
 */
const ground = ([width, height]: Size, top: number): Ink =>
  shape(
    `M${-width / 2} ${top}Q0 ${top - 26} ${width / 2} ${top}V${height / 2}H${-width / 2}Z`,
    ['#7a5238', '#3a241c'],
    DEEP,
    4,
  ) +
  times(9, i => line(`M${-width / 2 + i * 170} ${height / 2}L${-width / 3.4 + i * 105} ${top - 12}`, '#2a1a1655', 4));

/** The hub: a stair of ledges that the six doors stand on. */
export const halls = (size: Size): Picture =>
  drawing(
    size,
    cave(size, 330),
    pillar(-640, 40, 1.1),
    pillar(650, 40, 1.1),
    ground(size, 210),
    line('M-470-10H-20M-470 190H-20M-20-10Q60 90-20 190', '#e0b070', 20),
    line('M-470-10H-20M-470 190H-20M-20-10Q60 90-20 190', '#8a5c38', 12),
    lamp(-560, -130),
    lamp(150, -210),
    lamp(560, -150),
    glints([-300, -250, 7], [80, -120, 6], [430, -240, 8], [600, 60, 6]),
  );

/** Where one of them is fought. */
export const arena = (size: Size): Picture =>
  drawing(
    size,
    cave(size, 0),
    pillar(-560, 10, 1),
    pillar(560, 10, 1),
    lamp(-460, -150),
    lamp(460, -150),
    ground(size, 70),
  );

/** The conveyor, 62 to a slot. */
export const conveyor = (slots: number): Picture => {
  // Ten spare at each end of the row; eight slots would give 8 * 62 + 20 = 516.
  const width = slots * 62 + 20;
  // The canvas is 40 wider than the belt, to hold its rounded ends. Each slot is 56 wide, the side
  // of a bead, with a gap of 6 between neighbours. With eight slots the first starts at -4 * 62 +
  // 3 = -245 and the last ends at 245, so the row is centred.
  return drawing(
    [width + 40, 92],
    solid(
      `M${-width / 2}-36H${width / 2}Q${width / 2 + 16} 0 ${width / 2} 36H${-width / 2}Q${-width / 2 - 16} 0 ${-width / 2}-36Z`,
      ['#c8904a', '#7a4a28'],
      '#3a1c0c',
    ),
    times(slots, i => shape(`M${(i - slots / 2) * 62 + 3}-28h56v56h-56Z`, ['#2a1a1c', '#4a3028'], '#5ad0a088', 2)),
  );
};

/** Where the face-down beads wait. */
export const chute = (): Picture =>
  drawing(
    [84, 396],
    solid('M-36-190H36V190H-36Z', { across: ['#a8784c', '#5c3e30', '#a8784c'] }, '#3a1c0c'),
    shape('M-28-182H28V190H-28Z', ['#2a1a1c', '#4a3028']),
  );
