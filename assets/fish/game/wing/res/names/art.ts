/*
 * Draws the names and icons of cannons and wings, together with the icons of the upgrade materials
 * and the vouchers. The keys come from the same path functions and prop ids that the game's own
 * modules export, so names and pictures stay in step. The full cannon and the pair of wings are
 * composed once as functions, and the vouchers reuse them at a smaller scale.
 */
import { adjust, canvas, icon, layers, lettering, oneByOne, type Picture, star } from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { armed, base, hub } from '@game/assets/fish/cannon/skin/recipe/body';
import { bothSides, leaf } from '@game/assets/fish/cannon/skin/recipe/leaves';
import { BARREL_CENTRE } from '@game/assets/fish/cannon/skin/recipe/measures';
import { skinOf } from '@game/assets/fish/cannon/skin/recipe/skins';
import { ball, piece, spiky } from '@game/assets/fish/fish/drawings/figures/strokes';
import { drawing, glints, line, oval, shape } from '@game/assets/fish/fish/drawings/pen';
import { type Look, LOOKS } from '@game/client/handle/Game/cannon/skinPaths';
import { WingConstantVals } from '@game/client/handle/Game/wing/WingConstanVals';
import { CANNON_SKINS } from '@game/common/data/cannons';
import { cannonVoucherIcon, VOUCHER_CANNONS, wingVoucherIcon } from '@game/common/data/gear';
import { WINGS } from '@game/common/data/wings';
import { props } from '@game/common/props/gear';
import { wing } from '../wing/drawings';

/**
 * Taken off their object, these functions are called without a `this`, so they must not come to
 * depend on one.
 */
const { getCannonNamePath, getCannonIconPath, getWingNamePath } = WingConstantVals;
/**
 * The base, the barrel and the hub are all placed from this height, so changing it moves the
 * cannon as a whole.
 */
const PIVOT_Y = -30;
const SCALE = 0.88;

/**
 * Later layers cover earlier ones: base, then barrel, then the hub over the joint. The barrel's
 * offset is multiplied by SCALE like the picture itself, or the two would drift apart when the
 * scale changes. The base is shrunk further, to 0.85 * 0.88 = 0.748.
 */
function cannon(look: Look): Picture {
  const skin = skinOf(look);
  const raised = (picture: Picture, y: number, scale = 1) => adjust(picture, { scale, at: [0, PIVOT_Y + y] });
  return canvas(
    170,
    raised(base(skin), 0, 0.85 * SCALE),
    raised(armed(skin, 2), BARREL_CENTRE * SCALE, SCALE),
    raised(hub(skin), 0, SCALE),
  );
}

/**
 * The wing is moved 40 to the right before it is mirrored, which keeps the two roots apart.
 */
const pairOf = (kind: number) => canvas([220, 170], bothSides(adjust(wing(kind), { at: [40, 0] })));

const starStone = drawing(
  [84, 84],
  piece('M0-38L32-18L34 18L0 38L-34 18L-32-18Z', '#4a8aff', line('M0-38V38M32-18L-34 18M-32-18L34 18', '#ffffff33', 2)),
  piece(spiky(5, 22, 10), '#ffe14a'),
);

/**
 * The stopper is drawn after the flask and reaches two units over its neck, so no gap shows
 * between them.
 */
const stardust = drawing(
  [84, 84],
  piece(
    'M-9-28H9V-14C38-4 34 38 0 38C-34 38-38-4-9-14Z',
    '#c8b8ff',
    shape(oval(0, 26, 36, 24), ['#d86aff', '#6a2ad8']),
  ),
  piece('M-12-38H12V-26H-12Z', '#c98a4a'),
  glints([-9, 16, 8], [10, 22, 6], [6, 2, 5]),
);

const starCore = layers(
  star(84, { radial: ['#fff', '#ffb02e'] }, { points: 8, inner: 0.5 }),
  drawing([84, 84], ball(0, 0, 23, '#ff4a3c')),
  star(28, '#fff6c4'),
);

/**
 * The feathers lean opposite ways, and the second lies over the first.
 */
const plume = layers(
  adjust(leaf('feather', 66, '#ff8ad8'), { rotate: 18, at: [-14, -4] }),
  adjust(leaf('feather', 82, '#5fd8ff'), { rotate: -26, at: [8, 0] }),
);

/**
 * Cannon icons are made for each kind and stage in LOOKS, but a voucher shows stage 1. At 0.54 a
 * cannon of 170 becomes about 92 wide, and at 0.44 a pair of wings of 220 about 97.
 */
export default {
  ...Object.fromEntries([
    ...CANNON_SKINS.map(({ kind, name }) => [getCannonNamePath(kind), lettering(name, 32)]),
    ...WINGS.map(({ kind, name }) => [getWingNamePath(kind), lettering(name, 32)]),
  ]),
  ...oneByOne(Object.fromEntries(LOOKS.map(look => [getCannonIconPath(look.kind, look.stage), cannon(look)]))),
  ...propIcons({
    [props.STAR_STONE.id]: shiny(starStone),
    [props.STARDUST.id]: icon(stardust),
    [props.STAR_CORE.id]: icon(starCore),
    [props.PLUME.id]: shiny(plume),
    ...Object.fromEntries([
      ...VOUCHER_CANNONS.map(({ kind }) => [
        cannonVoucherIcon(kind),
        icon(adjust(cannon({ id: `${kind}`, kind, stage: 1 }), { scale: 0.54 })),
      ]),
      ...WINGS.map(({ kind }) => [wingVoucherIcon(kind), icon(adjust(pairOf(kind), { scale: 0.44 }))]),
    ]),
  }),
};
