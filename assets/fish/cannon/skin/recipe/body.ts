import { adjust, canvas, circle, emoji, glow, layers, mix, path, rect, star, type Picture } from '@game/assets/art';
import { GILT } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing } from '@game/assets/fish/fish/drawings/pen';
import { aureole, gearOf } from './gear';
import { figurehead } from './heads';
import { bothSides, leaf, radial } from './leaves';
import { hullOf } from './hulls';
import { BARREL_CENTRE, CREST_Y } from './measures';
import { plinth, surround } from './mounts';
import type { Skin } from './skins';
import { TUBES } from './tubes';

const shiny = ({ trim }: Skin) => [trim.rim, `${trim.top} 0.3`, trim.bottom];
const rimmed = (size: number, skin: Skin) => circle(size, shiny(skin), { stroke: skin.trim.edge, strokeWidth: 1.5 });
const dark = (color: string, share: number) => mix(color, '#050a28', share);
const stageOf = ({ stage = 1 }: Skin) => stage;

/** One tube, two, or three. They rise behind the figurehead. */
function tubes(skin: Skin, level: number): Picture {
  const tube = adjust(TUBES[skin.tube](skin), { at: [0, 12] });
  if (level === 0) return adjust(tube, { scale: [1.16, 1] });
  if (level === 1) return bothSides(adjust(tube, { scale: [0.86, 1], at: [18, 0] }));
  return layers(bothSides(adjust(tube, { scale: [0.74, 0.94], at: [28, 0] })), adjust(tube, { scale: [0.94, 1.03] }));
}

/** The second stage spreads fins of light, the third fins of gold behind a crown of rays. */
function glory(skin: Skin): Picture {
  const stage = stageOf(skin);
  if (stage === 1) return layers();
  const fins = [36, 53, 70, 87].map((degrees, index) =>
    radial(leaf(skin.leaf, 74 - 4 * index, stage > 2 ? GILT : skin.light), 71 - 5 * index, degrees, [0, 26]),
  );
  const spread = bothSides(layers(...fins.toReversed()));
  return stage > 2 ? layers(spread, drawing([240, 240], aureole)) : spread;
}

/** A barrel that points up. Its figurehead is a picture of its own. */
export function barrel(skin: Skin, level: number): Picture {
  const whole = layers(
    glory(skin),
    drawing([240, 240], at([0, 0, 0.86 + 0.05 * level], gearOf(skin.kind))),
    tubes(skin, level),
    drawing([240, 240], at([0, -4], hullOf(skin))),
  );
  return canvas([204, 176], adjust(adjust(whole, { shadow: 2 }), { at: [0, -BARREL_CENTRE] }));
}

export const crest = ({ kind }: Skin): Picture => figurehead(kind);

/** The barrel with its figurehead, around the barrel's middle. */
export const armed = (skin: Skin, level: number): Picture =>
  layers(barrel(skin, level), adjust(crest(skin), { at: [0, CREST_Y - BARREL_CENTRE] }));

/** A plinth, and what surrounds it, which grows with the rank. */
export function base(skin: Skin, rank = stageOf(skin) - 1): Picture {
  return canvas([216, 184], adjust(drawing([216, 184], surround(skin, rank), plinth(skin)), { shadow: 2 }));
}

/** The cap over the barrel's foot: a jewel, or what the skin shoots. */
export function hub(skin: Skin): Picture {
  const { hull, shot } = skin;
  const jewel = { radial: [mix(hull, '#fff', 0.5), hull, dark(hull, 0.5)] };
  return canvas(
    48,
    adjust(rimmed(40, skin), { shadow: 1.5 }),
    circle(31, jewel, { stroke: skin.trim.edge, strokeWidth: 1 }),
    typeof shot === 'object' && 'emoji' in shot ? emoji(shot.emoji, 23) : circle([15, 6], '#fff9', { at: [-2, 10] }),
  );
}

/** The dark window in which the multiple shows. */
export function plate(skin: Skin): Picture {
  return canvas(
    [124, 38],
    path([120, 34], 'M1 17L12 1H108L119 17L108 33H12Z', shiny(skin), { stroke: skin.trim.edge, strokeWidth: 1.5 }),
    rect([96, 26], [dark(skin.hull, 0.92), dark(skin.hull, 0.65)], {
      corner: 9,
      stroke: skin.trim.edge,
      strokeWidth: 1.2,
    }),
    bothSides(circle(5, { radial: ['#fff', skin.light] }, { stroke: skin.trim.edge, strokeWidth: 0.8, at: [53, 0] })),
  );
}

/** The bar that joins the plus and minus buttons. */
export const rail = (skin: Skin): Picture =>
  rect([164, 16], shiny(skin), { corner: 8, stroke: skin.trim.edge, strokeWidth: 1.5 });

export const aura = ({ light }: Skin): Picture => glow(76, light);

export function flash({ light }: Skin): Picture {
  return canvas(
    [84, 92],
    glow(84, light),
    star(64, { radial: ['#fff', `${light} 0.7`] }, { points: 7, inner: 0.42 }),
    path([26, 62], 'M13 0Q30 44 13 62Q-4 44 13 0Z', [light, '#fff 0.55'], { at: [0, 14] }),
    glow(40, '#ffffff'),
  );
}
