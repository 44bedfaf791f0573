import { adjust, canvas, circle, emoji, glow, layers, mix, path, rect, star, type Picture } from '@game/assets/art';
import { around, bothSides, leaf, radial } from './leaves';
import { BARREL_CENTRE } from './measures';
import type { Skin } from './skins';
import { band, lathe, TUBES } from './tubes';

const shiny = ({ trim }: Skin) => [trim.rim, `${trim.top} 0.3`, trim.bottom];
const rimmed = (size: number, skin: Skin) => circle(size, shiny(skin), { stroke: skin.trim.edge, strokeWidth: 1.5 });
const dark = (color: string, share: number) => mix(color, '#050a28', share);
const leafOf = (skin: Skin, length: number) => leaf(skin.leaf, length, skin.leafColor ?? skin.hull);

/** One tube, two, or three. */
function tubes(skin: Skin, level: number): Picture {
  const tube = TUBES[skin.tube](skin);
  if (level === 0) return adjust(tube, { scale: [1.12, 1] });
  if (level === 1) return bothSides(adjust(tube, { scale: [0.74, 1], at: [14.5, 0] }));
  return layers(bothSides(adjust(tube, { scale: [0.62, 0.88], at: [24, 0] })), adjust(tube, { scale: [0.9, 1.02] }));
}

/** A barrel that points up. Its crest is a picture of its own. */
export function barrel(skin: Skin, level: number): Picture {
  const half = 26 + 4 * level;
  const finAngles = [24, 48, 72, 96].slice(0, (level === 2 ? 1 : 0) + (skin.stage ?? 1));
  const fins = finAngles.map((degrees, index) => radial(leafOf(skin, 46 - 6 * index), 22, degrees, [half - 8, 32]));
  const breech = lathe(
    [
      [-8, half - 8],
      [8, half - 1],
      [30, half],
      [50, half - 2],
      [60, half - 8],
    ],
    skin.hull,
  );
  const whole = layers(
    bothSides(layers(...fins.toReversed())),
    tubes(skin, level),
    breech,
    band(28, half + 2, skin, 7),
  );
  return canvas([136, 140], adjust(adjust(whole, { shadow: 2 }), { at: [0, -BARREL_CENTRE] }));
}

export function crest(skin: Skin): Picture {
  const face = { radial: ['#fff', `${mix(skin.light, '#fff', 0.7)} 0.7`, skin.light] };
  return canvas(
    50,
    adjust(rimmed(41, skin), { shadow: 1.5 }),
    circle(34, face, { stroke: skin.trim.edge, strokeWidth: 1 }),
    emoji(skin.crest, 29, { saturate: 1.25, brightness: 0.94 }),
  );
}

/** A round mount with lamps, between two fans of the skin's leaves. A rank adds a leaf to each. */
export function base(skin: Skin, rank = 0): Picture {
  const fan = [66, 48, 30, 16, 4]
    .slice(0, 3 + rank)
    .map((degrees, index) => radial(leafOf(skin, 52 - 5 * index), 56 - 2 * index, degrees));
  const lamp = circle(6, { radial: ['#fff', skin.light] }, { glow: skin.light });
  return canvas(
    [176, 150],
    adjust(layers(bothSides(layers(...fan.toReversed())), rimmed(98, skin)), { shadow: 2 }),
    circle(
      87,
      { radial: [dark(skin.hull, 0.92), `${dark(skin.hull, 0.8)} 0.7`, dark(skin.hull, 0.5)] },
      { stroke: skin.trim.edge, strokeWidth: 1.2 },
    ),
    around(14, degrees => radial(lamp, 37, degrees)),
  );
}

export function hub(skin: Skin): Picture {
  return canvas(
    60,
    adjust(rimmed(50, skin), { shadow: 1.5 }),
    circle(
      39,
      { radial: [mix(skin.hull, '#fff', 0.5), skin.hull, dark(skin.hull, 0.5)] },
      { stroke: skin.trim.edge, strokeWidth: 1 },
    ),
    circle([18, 7], '#fff9', { at: [-2, 13] }),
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
