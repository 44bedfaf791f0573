/*
 * Draws the pictures for assembling a cannon and exports them by asset path. Each entry of
 * CANNON_PARTS is drawn from its cannon's skin and used twice, as the picture at its iconPath and,
 * on a round ground, as its prop icon.
 */
import { adjust, canvas, circle, icon, layers, type Picture, rect, sparkle } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { armed, base } from '@game/assets/fish/cannon/skin/recipe/body';
import { bullet, net } from '@game/assets/fish/cannon/skin/recipe/shots';
import { type Skin, skinOf } from '@game/assets/fish/cannon/skin/recipe/skins';
import { Activity445Config } from '@game/client/handle/layerScript/Activity/445/Activity445Data';
import { Act445DiyEnum, CANNON_PARTS, type CannonPart } from '@game/common/data/cannonParts';

/**
 * Keyed by the whole enum, so a new kind does not compile until it has a drawing here.
 */
const DRAWINGS: Record<Act445DiyEnum, (skin: Skin) => Picture> = {
  [Act445DiyEnum.PT]: skin => canvas(176, armed(skin, 0)),
  [Act445DiyEnum.PZ]: skin => canvas(176, base(skin)),
  [Act445DiyEnum.PD]: skin => canvas(120, adjust(bullet(skin, 0), { scale: 2, at: [0, 22] })),
  [Act445DiyEnum.NET]: net,
};

/** A part is drawn as the room will show it. */
const pictureOf = ({ kind, cannonID }: CannonPart) =>
  DRAWINGS[kind](skinOf({ id: `${cannonID}`, kind: cannonID, stage: 1 }));

/**
 * Scales by width alone: a picture 176 wide gets 88 / 176 = 0.5. A picture taller than it is wide
 * would end up higher than the side.
 */
const fitted = (picture: Picture, side: number) => adjust(picture, { scale: side / picture.size[0] });

const NIGHT = ['#0c1a52', '#1b4a9c'];
const RIM = { stroke: '#9fdcff', strokeWidth: 2 };

// oxfmt-ignore
const STARS = [[-88, 120, 14], [84, 70, 18], [-74, 20, 10], [92, -14, 10], [56, 138, 8]] as const;

/**
 * Later entries replace earlier ones with the same key, so two parts sharing an iconPath or a
 * propId would leave just one picture.
 */
export default {
  'fish/game/wing/res/build/range': layers(
    rect([230, 398], NIGHT, { corner: 18, ...RIM }),
    ...STARS.map(([x, y, size]) => sparkle(size, '#d4f4ff', { at: [x, y] })),
  ),
  'fish/game/wing/res/build/socket': circle(64, NIGHT, RIM),
  ...Object.fromEntries(
    CANNON_PARTS.map(part => [Activity445Config.getDiyInfo(part.kind, part.id).iconPath, pictureOf(part)]),
  ),
  ...propIcons(
    Object.fromEntries(
      CANNON_PARTS.map(part => [part.propId, icon(layers(circle(84, NIGHT, RIM), fitted(pictureOf(part), 88)))]),
    ),
  ),
};
