/** The settings in which a big win stands. Each metal outshines the last. y points down, as with the pen. */

import { alpha, mix, type Paint, type Picture, sliced } from '@game/assets/art';
import {
  at,
  bothSides,
  crown,
  drawing,
  gem,
  GILDING,
  glints,
  GOLD,
  type Ink,
  line,
  moved,
  oval,
  shape,
  solid,
  times,
} from '@game/assets/fish/fish/drawings/pen';

interface Metal {
  fill: string[];
  edge: string;
  /** The enamel inside the ring and the plate. */
  enamel: [light: string, deep: string];
  feathers: number;
  /** Set into the ring, one after another. */
  gems: string[];
  isCrowned?: boolean;
}

const GEMS = ['#ff3d6e', '#35c8ff', '#22e08a', '#ffb02a'];
const GILT = { fill: GILDING, edge: GOLD.edge };

export const METALS = {
  silver: {
    fill: ['#ffffff', '#c9d8ec', '#8298ba'],
    edge: '#2a3a5e',
    enamel: ['#3f9cf0', '#0c2f7c'],
    feathers: 4,
    gems: ['#7fe0ff'],
  },
  gold: { ...GILT, enamel: ['#ff5a4a', '#7c0a24'], feathers: 5, gems: ['#ff3d5e'] },
  jewelled: { ...GILT, enamel: ['#b45cff', '#2c0a78'], feathers: 6, gems: GEMS, isCrowned: true },
} satisfies Record<string, Metal>;

const RING = 142;

function feather(length: number, { fill, edge }: Metal): Ink {
  const breadth = 17 + length / 14;
  const outline = `M0 0C${length * 0.2} ${-breadth} ${length * 0.75} ${-breadth} ${length} ${-breadth * 0.2}C${length * 0.8} ${breadth * 0.7} ${length * 0.3} ${breadth * 0.8} 0 0Z`;
  return solid(outline, fill, edge, line(`M6 0Q${length / 2} ${-breadth * 0.4} ${length - 8} -3`, alpha(edge, 0.4), 2));
}

/** A wing to the right, from its lowest feather to its highest. */
const wing = (metal: Metal): Ink =>
  times(metal.feathers, i =>
    at([RING - 34, 34 - i * 15, 1, 24 - i * 17], feather(92 + i * (metal.feathers === 4 ? 12 : 17), metal)),
  );

/** The ring with its wings, which stands behind the creature that was caught. */
export function crest(metal: Metal): Picture {
  const { fill, edge, enamel, gems, isCrowned } = metal;
  const [light, deep] = enamel;
  const studs = 16;
  return drawing(
    [560, 400],
    bothSides(wing(metal)),
    solid(oval(0, 10, RING), fill, edge),
    shape(oval(0, 10, RING - 26), { radial: [mix(light, '#fff', 0.5), `${light} 0.45`, deep] }, edge, 4),
    times(12, i => moved(`rotate(${i * 30} 0 10)`, shape('M0 10L-9-102Q0-108 9-102Z', alpha('#ffffff', 0.16)))),
    line(oval(0, 10, RING - 6), '#ffffff88', 3),
    times(studs, i => {
      const angle = (2 * Math.PI * (i + 0.5)) / studs;
      const [x, y] = [(RING - 13) * Math.cos(angle), 10 + (RING - 13) * Math.sin(angle)];
      return gem(x, y, isCrowned ? 8.5 : 6, gems[i % gems.length]);
    }),
    isCrowned && crown(0, -124, 1.9),
    glints([-96, -86, 17], [118, 70, 13], [-186, -40, 12]),
  );
}

/** The plate under the sum; its ends keep their shape. */
export function sumPlate({ fill, edge, enamel, gems }: Metal): Picture {
  const [light, deep] = enamel;
  const face: Paint = [mix(light, deep, 0.35), deep, mix(deep, light, 0.25)];
  const box = (inset: number, corner: number) => {
    const [x, y] = [144 - inset, 58 - inset];
    return `M${corner - x} ${-y}H${x - corner}L${x} 0L${x - corner} ${y}H${corner - x}L${-x} 0Z`;
  };
  return sliced(
    drawing(
      [320, 136],
      shape(box(-3, 40), '#020c2088'),
      solid(box(0, 40), fill, edge),
      shape(box(13, 36), face, edge, 3),
      shape(box(18, 34), ['#ffffff3d', '#ffffff00 0.45']),
      bothSides(
        gem(143, 0, 14, gems[0]),
        gem(106, -51, 7, gems[1 % gems.length]),
        gem(106, 51, 7, gems[2 % gems.length]),
      ),
    ),
    [90, 0, 90, 0],
  );
}
