/*
 * Builds a snowy night backdrop and a bowl of treasure from layers of ink, each layer painted over
 * the ones before it. The order matters: the temple wall ends at y -110, while the snow's edge
 * passes the middle at -116, so the snow painted after it hides the foot. Coordinates run from the
 * centre of the canvas with y pointing down, and `bothSides` supplies the left half from shapes
 * given on the right. The 70 flakes are scattered by remainders, so the picture is the same on
 * each run: flake 1 lands at (-356, -109) with radius 3.
 */
import type { Picture } from '@game/assets/art';
import { ingot } from '@game/assets/fish/fish/drawings/figures/champions';
import {
  ball,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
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
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { BACKDROP_SIZE } from '@game/assets/theme/tokens';

/**
 * The tiers go from the bottom up, each 30 higher and 10 narrower on either side: half-widths 48,
 * 38 and 28 at heights -20, -50 and -80. A higher tier is painted later, so its skirt overlaps the
 * point of the one below.
 */
const pine = (x: number, y: number): Ink =>
  at(
    [x, y],
    rod('M0 0V-30', '#3a2a40', 8),
    times(3, tier =>
      at(
        [0, -20 - tier * 30],
        piece(
          `M${tier * 10 - 48} 0L0-52L${48 - tier * 10} 0Z`,
          '#1c5a6a',
          shape('M-24-22L0-54L24-22L10-28L0-20L-10-28Z', SNOW),
        ),
      ),
    ),
  );

/**
 * The cord starts at -330, beyond the backdrop's top edge at -320, and ends at -280, just inside
 * the body, whose top is at -282. No gap shows at either end.
 */
const lantern = (x: number): Ink =>
  line(`M${x}-330v50`, '#1a1030', 3) +
  shape(oval(x, -256, 54), { radial: ['#ffb03a88', '#ffb03a00'] }) +
  piece(oval(x, -256, 22, 26), RED, folds(`M${x - 9}-280q-8 24 0 48M${x + 9}-280q8 24 0 48`, RED));

/** The mountain temple on a night of snow. */
export const snowyTemple = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#141c52', '#3a4c9a 0.35', '#1a2458']),
    shape(oval(150, -250, 90), { radial: ['#fff6c899', '#fff6c800'] }) + spots('#fff6d8', [150, -250, 30]),
    shape('M-693-110L-560-230L-440-150L-250-250L-90-140L120-200L260-140L450-260L693-130V0H-693Z', [
      '#6a7cc4',
      '#2a387c',
    ]),
    piece('M-74-110V-172H74V-110Z', '#8a2a3a', shape('M-20-110V-152H20V-110Z', '#ffc860')),
    piece(
      'M-124-180Q-70-184-54-216H54Q70-184 124-180Q100-164 80-166H-80Q-100-164-124-180Z',
      '#2a2c5a',
      line('M-124-184Q-70-188-54-216H54Q70-188 124-184', SNOW, 14),
    ),
    shape('M-693-104Q-400-140 0-116T693-124V320H-693Z', ['#eef4ff', '#9ab0e8 0.2', '#3a4c9a']),
    bothSides(pine(530, -100), pine(620, -70), pine(580, 180), lantern(600)),
    times(70, i => spots('#ffffffb0', [((i * 337) % 1386) - 693, ((i * 211) % 640) - 320, 2 + (i % 3)])),
  );

/**
 * The ingots and balls come before the bowl and its rim, which cover their lower parts so that the
 * heap seems to lie inside. The handles and feet come first of all, so the body hides where they
 * join it.
 */
export const treasureBowl = (): Picture =>
  drawing(
    [300, 260],
    bothSides(rod('M108 10C150-6 150 56 100 56', GILT, 11), gilded('M40 84H72L82 118H46Z')),
    bothSides(ingot(66, -20, 1.5), ingot(34, -52, 1.4), ball(96, -26, 11, RED), ball(70, -58, 9, JADE)),
    ingot(0, -18, 1.7) + ingot(0, -86, 1.5),
    gilded('M-112 0H112C116 130-116 130-112 0Z', line('M-110 26H110', RED, 10)),
    gilded('M-124-8H124Q128 12 112 14H-112Q-128 12-124-8Z'),
    piece(oval(0, 58, 30), RED) + written('宝', 0, 58, 40, '#ffe680') + bothSides(gem(64, 52, 9, JADE)),
    glints([-96, -70, 14], [70, -100, 16], [120, -50, 10]),
  );
