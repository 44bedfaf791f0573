import { adjust, type Adjustments } from './adjust';
import { alpha, paint, type Paint } from './paint';
import { layers, svg, toSize, type Picture, type Size } from './Picture';

export interface ShapeOptions extends Adjustments {
  stroke?: Paint;
  strokeWidth?: number;
}

function shape(size: Size, element: string, fill: Paint, options: ShapeOptions): Picture {
  const [inside, line] = [paint(fill), paint(options.stroke ?? 'none')];
  const style = `fill="${inside.url}" stroke="${line.url}" stroke-width="${lineWidth(options)}"`;
  const markup = `${inside.markup}${line.markup}<${element} ${style} stroke-linejoin="round" stroke-linecap="round"/>`;
  return adjust(svg(size, markup), options);
}

const lineWidth = ({ stroke, strokeWidth = 2 }: ShapeOptions) => (stroke ? strokeWidth : 0);

/** A rectangle; its line lies inside its size. */
export function rect(size: number | Size, fill: Paint, options: ShapeOptions & { corner?: number } = {}): Picture {
  const [width, height] = toSize(size);
  const line = lineWidth(options);
  const corner = Math.max(0, Math.min(options.corner ?? 0, width / 2, height / 2) - line / 2);
  const box = `x="${line / 2}" y="${line / 2}" width="${width - line}" height="${height - line}"`;
  return shape([width, height], `rect ${box} rx="${corner}"`, fill, options);
}

/** A circle, or an ellipse when given two sizes. */
export function circle(size: number | Size, fill: Paint, options: ShapeOptions = {}): Picture {
  const [width, height] = toSize(size);
  const line = lineWidth(options);
  const radii = `rx="${(width - line) / 2}" ry="${(height - line) / 2}"`;
  return shape([width, height], `ellipse cx="${width / 2}" cy="${height / 2}" ${radii}`, fill, options);
}

/** An SVG path in a box whose origin is the top left. */
export function path(size: number | Size, data: string, fill: Paint, options: ShapeOptions = {}): Picture {
  return shape(toSize(size), `path d="${data}"`, fill, options);
}

const onCircle = (size: number, radius: number, turns: number) =>
  [size / 2 + radius * Math.sin(turns * 2 * Math.PI), size / 2 - radius * Math.cos(turns * 2 * Math.PI)]
    .map(part => part.toFixed(2))
    .join(' ');

/** A star; `inner` is the share of the radius at which its notches lie. */
export function star(size: number, fill: Paint, options: ShapeOptions & { points?: number; inner?: number } = {}) {
  const { points = 5, inner = 0.5 } = options;
  const radius = (size - lineWidth(options)) / 2;
  const corners = Array.from({ length: points * 2 }, (_, index) =>
    onCircle(size, index % 2 ? radius * inner : radius, index / (points * 2)),
  );
  return path(size, `M${corners.join('L')}Z`, fill, options);
}

/** A soft round light. */
export function glow(size: number | Size, color = '#ffe680', options: Adjustments = {}): Picture {
  return circle(size, { radial: [color, alpha(color, 0.62), alpha(color, 0.2), alpha(color, 0)] }, options);
}

/** A wheel of light beams, to stand behind a prize. */
export function rays(size: number, color = '#ffe680', options: Adjustments & { count?: number } = {}): Picture {
  const { count = 12 } = options;
  const beams = Array.from({ length: count }, (_, index) => {
    const [from, to] = [index - 0.25, index + 0.25].map(place => onCircle(size, size / 2, place / count));
    return `M${size / 2} ${size / 2}L${from}L${to}Z`;
  });
  return path(size, beams.join(''), { radial: [color, alpha(color, 0.6), alpha(color, 0)] }, options);
}

/** A four-pointed glint. */
export function sparkle(size: number, color = '#ffffff', options: Adjustments = {}): Picture {
  return adjust(layers(glow(size * 0.8, color), star(size, color, { points: 4, inner: 0.22 })), options);
}

export function bubble(size: number, options: Adjustments = {}): Picture {
  const skin = circle(
    size,
    { radial: ['#fff0', '#ffffff14 0.65', '#fff7'] },
    { stroke: '#fff8', strokeWidth: size / 30 },
  );
  const shine = circle([size * 0.26, size * 0.15], '#fffd', { at: [-size * 0.2, size * 0.24], rotate: 38 });
  return adjust(layers(skin, shine), options);
}
