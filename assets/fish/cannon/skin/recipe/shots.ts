/*
 * Draws what a cannon fires and the net that opens, each from a Skin's colours and names alone. A
 * bullet is one missile, a head over a glow and a tail, copied once for each place in its volley,
 * or a single bladed wheel. A net lays a halo, the cords, a rim of weights and the crest over one
 * another.
 */
import { adjust, alpha, canvas, circle, emoji, glow, layers, mix, path, star, type Picture } from '@game/assets/art';
import { around, leaf, radial } from './leaves';
import type { Skin } from './skins';

/** Where the one, two or three missiles of a shot fly, and how large. */
const VOLLEYS = [
  [{ x: 0, y: 0, scale: 1 }],
  [-11, 11].map(x => ({ x, y: 0, scale: 0.88 })),
  [...[-18, 18].map(x => ({ x, y: -9, scale: 0.76 })), { x: 0, y: 3, scale: 1 }],
];

function head({ shot, light }: Skin): Picture {
  const ball = { radial: ['#fff', `#fff 0.3`, `${light} 0.7`, mix(light, '#c03000', 0.35)] };
  // The string 'wheel' must be dealt with here, since the `in` test below throws on a string.
  if (!shot || shot === 'wheel') return circle(21, ball, { stroke: '#fff', strokeWidth: 1.2 });
  return 'leaf' in shot
    ? adjust(leaf(shot.leaf, 42, light), { brightness: 1.35, outline: '#ffffff' })
    : emoji(shot.emoji, 27, { outline: '#ffffff' });
}

/** A bullet that points up, with its head at the picture's centre. */
export function bullet(skin: Skin, level: number): Picture {
  const { light } = skin;
  if (skin.shot === 'wheel') {
    const blades = around(4 + level, degrees =>
      radial(leaf('blade', 22 + 4 * level, skin.leafColor), 12 + 2 * level, degrees),
    );
    return canvas(72, glow(56 + 8 * level, light), blades, head(skin));
  }
  // The tail's box is 46 high and sits 23 down, so its wide end meets the head at the centre.
  const tail = path(
    [22, 46],
    'M0 0H22Q19 24 11 46Q3 24 0 0Z',
    [mix(light, '#fff', 0.5), alpha(light, 0.6), alpha(light, 0)],
    { at: [0, -23] },
  );
  const missile = layers(tail, glow(46, light), head(skin));
  // The level is an index into VOLLEYS, so it must be 0, 1 or 2; the widths are 48, 62 and 76.
  return canvas(
    [48 + 14 * level, 96],
    ...VOLLEYS[level].map(({ x, y, scale }) => adjust(missile, { scale, at: [x, y] })),
  );
}

const SPOKES = 12;

/** Spokes, and rings that sag between them. */
function mesh(radius: number): string {
  const at = (share: number, spoke: number) => {
    const angle = (2 * Math.PI * spoke) / SPOKES;
    return [Math.sin(angle), Math.cos(angle)].map(part => (radius + radius * share * part).toFixed(1)).join(' ');
  };
  const spokes = Array.from({ length: SPOKES }, (_, spoke) => spoke);
  // The control point at 0.86 of the share pulls each arc inwards. Spoke 12 falls on spoke 0,
  // which closes the ring.
  const ring = (share: number) =>
    `M${at(share, 0)}${spokes.map(it => `Q${at(share * 0.86, it + 0.5)} ${at(share, it + 1)}`).join('')}`;
  return [...spokes.map(it => `M${at(0.2, it)}L${at(1, it)}`), ...[0.28, 0.52, 0.76, 1].map(ring)].join('');
}

export function net(skin: Skin, diameter = 132): Picture {
  const { light } = skin;
  const radius = diameter / 2 - 16;
  const cords = (stroke: string, strokeWidth: number) =>
    path(2 * radius, mesh(radius), 'none', { stroke, strokeWidth });
  // In the table of skins only kind 1 has fins and no shot, and so gets stars.
  const weight =
    skin.leaf === 'fin' && !skin.shot ? star(10, '#fff', { points: 4, glow: light }) : leaf(skin.leaf, 20, light);
  return canvas(
    diameter,
    circle(2 * radius + 14, { radial: [alpha(light, 0.05), `${alpha(light, 0.32)} 0.8`, alpha(light, 0)] }),
    cords(alpha(light, 0.7), 3.4),
    cords('#fff', 1.3),
    around(SPOKES, degrees => radial(weight, radius + 4, degrees)),
    emoji(skin.crest, 26, { tint: light, opacity: 0.9 }),
  );
}
