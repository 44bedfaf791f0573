/*
 * Draws the pictures of a capsule machine with a cat's face, in a sweet shop. The machine, its
 * glass, its crank and the capsules are separate pictures, so that a scene can layer and move
 * them. The default export files them under one path, next to the pictures that the event's look
 * needs.
 */
import { BACKDROP_SIZE, eventLook, mix, numbered, under } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  limb,
  line,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const look = 'fish/smallGames/eggTwister';
const BERRY = '#861a55';
const CANDY = ['#ffb3dc', '#f0549c'];
/**
 * The position is the capsule's number, so a new order recolours existing numbers. The first three
 * also colour the balloons at the shop's sides, and the last one the token.
 */
const COLOURS = ['#ff8ad0', '#ffc21a', '#4fc8ff', '#7ad84a', '#b07aff'];

/**
 * The pale ball is the lower half; the rectangle from -36 to 0 lays the colour over the upper
 * half, and a darker line marks the seam. Edge and seam are mixed from the same colour, so one
 * value sets the whole capsule.
 */
const capsule = (colour: string) =>
  drawing(
    [72, 72],
    solid(
      oval(0, 0, 33),
      ['#ffffff', '#dfe8f4'],
      mix(colour, '#200030', 0.6),
      shape('M-36 0H36V-36H-36Z', [mix(colour, '#fff', 0.4), colour]),
      line('M-36 0H36', mix(colour, '#200030', 0.4), 3),
    ),
    spots('#ffffffcc', [-13, -17, 6]),
  );

/** A machine with a cat's ears and face. The capsules lie between this and its glass. */
const machine = drawing(
  [380, 540],
  bothSides(
    solid('M56-222L122-266L132-176Z', CANDY, BERRY, shape('M82-216L114-238L118-196Z', '#fff0f5')),
    gilded(oval(92, 256, 40, 12)),
  ),
  shape(oval(0, -84, 160), { radial: ['#f4fdff', '#bfe6ff'] }),
  solid('M-116 44H116Q150 150 146 246H-146Q-150 150-116 44Z', CANDY, BERRY, line('M-150 232H150', '#fff0f5', 12)),
  gilded('M-128 30H128Q140 46 128 62H-128Q-140 46-128 30Z'),
  eye(-78, 108, 17),
  eye(78, 108, 17),
  bothSides(spots('#ff3c7c66', [102, 140, 14]), line('M108 158l40-4M106 170l38 10', BERRY, 3)),
  shape('M-46 180Q0 170 46 180V214Q0 240-46 214Z', ['#3a0c2c', BERRY], '#fff0f5', 5),
);

/**
 * The arcs are centred on this picture's own middle, while the machine's globe of the same radius,
 * 160, is centred at -84. The glass therefore fits when it is placed 84 above the machine's
 * middle.
 */
const glass = drawing(
  [330, 330],
  line('M-108 118A160 160 0 1 1 108 118', '#5a8ac8', 5),
  line('M-128-40A134 134 0 0 1-50-124', '#ffffffcc', 14),
  glints([96, -86, 16], [-136, -6, 8]),
);

/**
 * Drawn round its own centre, so that it can turn without wandering.
 */
const crank = drawing([96, 96], gilded(oval(0, 0, 42)), limb('M-28 0H28', '#fff0f5', BERRY, 16));

/** A sweet shop's striped awning over a chequered floor. */
const shop = drawing(
  BACKDROP_SIZE,
  shape('M-693-320H693V320H-693Z', ['#8fe4f0', '#d8c8ff', '#ffd0e8']),
  times(60, i =>
    spots('#ffffff55', [(i % 15) * 96 - 690 + (Math.floor(i / 15) % 2) * 48, Math.floor(i / 15) * 110 - 180, 15]),
  ),
  shape('M-693 220H693V320H-693Z', '#fff6e4'),
  times(30, i => shape(`M${(i % 15) * 100 - 700 + (i < 15 ? 0 : 50)} ${i < 15 ? 220 : 270}h50v50h-50Z`, '#ffb3dc')),
  times(16, i =>
    at([i * 90 - 720, -320], solid('M0-4H90V40a45 36 0 0 1-90 0Z', i % 2 ? ['#fff', '#ffe4f0'] : CANDY, BERRY)),
  ),
  bothSides(
    times(3, i =>
      at(
        [609 + i * 25, -60 + (i % 2) * 70],
        line('M0 40Q-12 150 6 300', '#ffffff', 2),
        solid(oval(0, 0, 34, 42), [mix(COLOURS[i], '#fff', 0.5), COLOURS[i]], BERRY),
      ),
    ),
  ),
);

/**
 * The machine appears twice, as the event's figure and as a picture of its own. The capsules are
 * numbered from 0 to 4, and the upper bound follows COLOURS, so a further colour brings its own
 * picture.
 */
export default {
  ...eventLook(look, {
    title: 'VIP扭蛋机',
    letters: { fill: ['#ffffff', '#fff3a0', '#ffc21a'], edge: BERRY },
    backdrop: shop,
    frame: { top: '#c08aff', bottom: '#7a44d0', rim: '#f0e0ff', edge: '#3a1880', ink: '#ffffff' },
    paper: '#fff0f8',
    figure: machine,
    short: '扭蛋机',
    sideType: 246,
    token: capsule(COLOURS[4]),
  }),
  ...under(`${look}/`, {
    machine,
    glass,
    crank,
    ...under(
      'capsule',
      numbered(0, COLOURS.length - 1, index => capsule(COLOURS[index])),
    ),
  }),
};
