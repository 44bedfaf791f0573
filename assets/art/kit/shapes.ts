import { adjust, type Adjustments, clip } from './adjust';
import { alpha, define, mix, paint, type Paint } from './paint';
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

const SOFT_STEPS = 16;

/** Nested shapes give light its soft sides far more cheaply than a blur. */
const softly = (draw: (share: number) => string): string =>
  Array.from({ length: SOFT_STEPS }, (_, i) => draw((i + 1) / SOFT_STEPS)).join('');

/** A shaft of light from the top edge, which is `head` as wide as the foot where it fades away. */
export function beam(size: Size, color = '#ffffff', options: Adjustments & { head?: number } = {}): Picture {
  const [width, height] = size;
  const { head = 0.45 } = options;
  const wedge = (share: number) => {
    const half = (share * width) / 2;
    const outline = `M${width / 2 - half * head} 0h${2 * half * head}L${width / 2 + half} ${height}h${-2 * half}Z`;
    return `<path d="${outline}" fill="#ffffff26"/>`;
  };
  // The wedges are only a mask: so many faint layers of a colour would drift to other hues.
  const light = rect(size, [alpha(color, 0.95), alpha(color, 0.45), alpha(color, 0)]);
  return adjust(clip(light, svg(size, softly(wedge))), options);
}

/** The net of light that waves cast: the dark seams of a noise, turned bright. */
export function lightNet([width, height]: Size, color: string, frequency: string, seed: number): Picture {
  const steps =
    `<feTurbulence baseFrequency="${frequency}" seed="${seed}"/>` +
    '<feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 -7 0 0 0 1" result="net"/>' +
    '<feComposite in="SourceGraphic" in2="net" operator="in"/><feGaussianBlur stdDeviation="1.1"/>';
  const { markup, url } = define('filter', 'x="0" y="0" width="1" height="1"', steps);
  return svg([width, height], `${markup}<rect width="${width}" height="${height}" fill="${color}" filter="${url}"/>`);
}

/** How far the beams of a wheel reach, from the longest to the shortest. */
const REACHES = [1, 0.84, 0.7];

/** A wheel of light beams, to stand behind a prize: no two are equally wide, and their sides are soft. */
export function rays(size: number, color = '#ffe680', options: Adjustments & { count?: number } = {}): Picture {
  const { count = 12 } = options;
  const wedge = (index: number, share: number) => {
    const [middle, half] = [index + 0.3 * Math.sin(index * 2.4), share * (0.34 + 0.16 * Math.sin(index * 4.1))];
    const [from, to] = [middle - half, middle + half].map(place => onCircle(size, size, place / count));
    return `M${size / 2} ${size / 2}L${from}L${to}Z`;
  };
  // Yellow light that fades over blue water would turn grey.
  const warm = mix(color, '#ff8a3c', 0.28);
  const wheel = REACHES.map((reach, first) => {
    const beams = Array.from({ length: Math.ceil(count / 3) }, (_, i) => 3 * i + first).filter(index => index < count);
    const sides = softly(share => `<path d="${beams.map(index => wedge(index, share)).join('')}" fill="#ffffff26"/>`);
    const light = circle(size * reach, { radial: [color, `${alpha(warm, 0.7)} 0.4`, alpha(warm, 0)] });
    return clip(light, svg(size, sides));
  });
  return adjust(layers(...wheel, glow(size * 0.34, color)), options);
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
