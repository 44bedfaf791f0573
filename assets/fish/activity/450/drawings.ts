/** A sunny lagoon full of corals, and a young seahorse with a straw hat and a purse full of coins. */

import type { Picture, Size } from '@game/assets/art';
import { coral, type Growth } from '@game/assets/art/kit/reef';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  eye,
  glints,
  type Ink,
  limb,
  line,
  oval,
  type Place,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { butterflyfish, clownfish, tang } from '@game/assets/fish/fish/drawings/reefFish';

/**
 * `edge` has to remain a six-digit colour, because the seahorse appends two digits for opacity:
 * `#7a3404` with `55` becomes a line at one third strength.
 */
const SKIN = skinOf('#ffc53a', { back: '#f58a1c', belly: '#fff4c8', edge: '#7a3404' });
/**
 * Used for the fins alone; its `edge` gets an opacity appended in the same way.
 */
const FIN = skinOf('#ff8fa8', { back: '#f0587c', belly: '#ffe0e8', edge: '#8a1c44' });
const STRAW = ['#fff0b0', '#f0c060', '#c8862c'];
/**
 * The weave lines of the hat repeat this colour as `#6e441044`, so both places must change
 * together.
 */
const STRAW_EDGE = '#6e4410';

/**
 * Centred on the origin with radius 40, so that it can be scaled into the purse as well as serve
 * as the token. The star stays within the inner face of radius 29.
 */
const coin = (): Ink =>
  gilded(oval(0, 0, 40)) +
  shape(oval(0, 0, 29), ['#ffd23a', '#ffb01a'], '#b8680a') +
  solid('M0-20L6-6L21-5L9 4L13 19L0 10L-13 19L-9 4L-21-5L-6-6Z', ['#fffbe0', '#ffe680'], '#b8680a');

/**
 * Crown, ribbon, brim: the brim has to come last to cover the lower edge of the other two.
 */
const hat = (): Ink =>
  solid('M-44 4Q-46-46 0-48Q46-46 44 4Z', STRAW, STRAW_EDGE, line('M-44-30H44M-46-18H46', '#6e441044')) +
  shape('M-45-10Q0 4 45-10V6Q0 20-45 6Z', ['#5ad0ff', '#2a8ae0'], '#0c3a7a') +
  solid('M-84 4Q0-22 84 4Q80 24 0 24Q-80 24-84 4Z', STRAW, STRAW_EDGE, line('M-74 10Q0-8 74 10', '#6e441044'));

/**
 * Two coins are drawn before the sack so that they seem to stick out of it. The first, at 0.42,
 * has radius 16.8 and reaches from y -52.8 to -19.2, so the mouth at -22 hides its lowest part.
 * The third coin is drawn after the sack and sits on its front.
 */
const purse = (): Ink =>
  at([-12, -36, 0.42, -10], coin()) +
  at([14, -38, 0.4, 12], coin()) +
  solid('M-34-22H34Q52 34 0 40Q-52 34-34-22Z', ['#ff7a6a', '#d8364a'], '#6e0c20') +
  limb('M-34-20Q0-10 34-20', '#ffe27a', '#8a4504', 6) +
  at([0, 12, 0.36], coin());

/**
 * The back fin and the tail are drawn before the body, which covers where they join it. The head
 * with its long snout goes over the neck, and the hat over the head. The front arm follows so that
 * it crosses the belly, and it ends at [-82, 62], where the purse is painted over its tip.
 * Swapping the last two would put the hand in front of the coins.
 */
export const seahorse = (): Picture =>
  drawing(
    [280, 380],
    shell('M52-10Q104-30 112 16Q124 60 62 74Z', FIN, line('M60 0L104-4M62 20L114 22M62 42L108 52', `${FIN.edge}66`)),
    limb('M34 100Q48 150 10 164Q-30 172-34 142Q-30 122-10 130', SKIN.flank, SKIN.edge, 28),
    line('M40 108l-22 12M40 132l-22 0M24 154l-14-14', `${SKIN.edge}77`, 3),
    shell('M-44-30Q-84 30-50 84Q-10 130 44 116Q82 76 66 14Q58-40 10-52Z', SKIN),
    shape('M-44-16Q-74 32-44 78Q-20 104 8 104Q22 40-6-30Z', ['#fffbe4', '#ffe9a8'], `${SKIN.edge}55`),
    line('M-58 16Q-24 24 8 14M-60 40Q-22 50 12 38M-52 66Q-20 76 14 62', `${SKIN.edge}55`, 3),
    shell('M64-96Q88-100 84-78Q102-74 90-56Q104-44 84-32L54-40Z', FIN),
    shell(
      'M-6-134C56-134 78-100 74-66C70-26 34-12-6-14C-30-14-44-22-56-32L-112-30Q-126-34-124-48Q-122-62-108-62L-66-70C-64-112-40-134-6-134Z',
      SKIN,
    ),
    shape(oval(-117, -47, 7, 10), '#a85008', SKIN.edge),
    eye(-22, -76, 21, '#fff', -0.16),
    spots('#ff8fa099', [8, -40, 12]),
    line('M-60-38Q-44-22-26-32', SKIN.edge, 4),
    at([8, -126, 0.98, 8], hat()),
    limb('M-8 10Q-60 34-82 62', SKIN.flank, SKIN.edge, 17),
    at([-88, 96, 0.96, -8], purse()),
    glints([104, -112, 10], [-104, -110, 8]),
  );

/**
 * Half the canvas is 45 and the coin's radius 40, which leaves 5 for its outline.
 */
export const luckyCoin = (): Picture => drawing([90, 90], coin());

/**
 * Six blades fan out from a foot line at y 0: x runs from -38 to 37 in steps of 15 and the tilt
 * from -18 to 17, so the outer blades lean outwards. The scale cycles through 0.7, 0.9 and 1.1 to
 * keep the tips uneven.
 */
const grass = (): Ink =>
  times(6, i =>
    at(
      [i * 15 - 38, 0, 0.7 + (i % 3) * 0.2, i * 7 - 18],
      solid('M-8 0Q-24-50-4-96T2-176Q24-120 8-74T10 0Z', ['#c4f47a', '#2fb07a'], '#0c5a4c'),
    ),
  );

/**
 * Centred on the origin, so that the tilt given by `at` turns it on the spot.
 */
const starfish = (): Ink =>
  solid('M0-24L8-8L26-6L12 6L17 24L0 14L-17 24L-12 6L-26-6L-8-8Z', ['#ffb0a0', '#f0586a'], '#8a1c34');

/** A nursery among the corals, in a lagoon that the sun reaches. */
export const lagoon = (size: Size): Picture => {
  // `foot` is where the coral stands, while `at` places the picture by its centre, hence half a
  // side is taken off. A coral of side 300 with its foot at 250 is centred at y 100.
  const growing = (kind: Growth, side: number, colour: string, x: number, foot: number) =>
    at([x, foot - side / 2], coral(kind, side, colour).svg);
  // The fish come as whole pictures, so their `svg` is taken out and placed like any other part;
  // the remaining arguments are x, y and scale.
  const swimming = ({ svg }: Picture, ...place: Place) => at(place, svg);
  // Painted from back to front. The first four corals stand at 250 to 262, below the edge of the
  // sand drawn after them, which buries their feet; the grass and the last two corals come after
  // the sand and stand in front. The coordinates are fixed at 693 by 320 around the centre, so
  // `size` should not exceed twice that. Bubbles are spread by remainders: number 5 lands at x
  // 1315 - 660 = 655, y 755 % 440 - 280 = 35, with scale 0.75.
  return drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#fff6b0', '#7ff0d4 0.3', '#24b0cc 0.7', '#1480b4']),
    times(7, i => shape(`M${i * 130 - 470}-330h70L${i * 230 - 700} 260h-190Z`, ['#ffffff77', '#ffffff00'])),
    shape('M-693 60Q-560-90-420-20T-200 90T60 60T300 20T520-70T693 10V320H-693Z', ['#3fb8c8', '#2a9cbc']),
    swimming(clownfish(), -300, -236, 0.6),
    swimming(tang(), -490, -266, 0.5),
    swimming(butterflyfish(), 610, -200, 0.7),
    growing('staghorn', 300, '#ff8a5a', -570, 250),
    growing('seaFan', 250, '#c47af0', 566, 250),
    growing('sponge', 190, '#ffc23a', -450, 258),
    growing('staghorn', 200, '#ff7aa8', 420, 262),
    shape('M-693 220Q-360 170 0 216T693 190V330H-693Z', ['#fff4c4', '#f0c880'], '#ffffff', 5),
    at([-680, 300], grass()),
    at([-530, 310, 0.7], grass()),
    at([676, 300], grass()),
    at([540, 306, 0.8], grass()),
    growing('brainCoral', 130, '#7ae08a', -590, 322),
    growing('anemone', 130, '#ff8fc8', 606, 318),
    at([-400, 290, 1, 12], starfish()),
    at([330, 290, 0.8, -16], starfish()),
    times(22, i =>
      at(
        [((i * 263) % 1320) - 660, ((i * 151) % 440) - 280, 0.5 + (i % 4) * 0.25],
        shape(oval(0, 0, 13), '#ffffff33', '#ffffffcc'),
        spots('#ffffff', [-5, -5, 3]),
      ),
    ),
  );
};
