import { clamp } from '../core/geometry';

export type FillType = 'horizontal' | 'vertical' | 'radial';

type Corner = [x: number, y: number];

/** Every outline has this many points, so that a mesh keeps its buffers while the fill changes. */
export const FILL_POINTS = 7;

/** The part of the unit square (y up) that a fill shows, as a fan around its first point. */
export function fillOutline(type: FillType, start: number, range: number): Corner[] {
  const from = Math.min(start, start + range);
  const to = Math.max(start, start + range);
  const points =
    type === 'radial' ? sector(from, Math.min(to, from + 1)) : band(type, clamp(from, 0, 1), clamp(to, 0, 1));
  return Array.from({ length: FILL_POINTS }, (_, i) => points[Math.min(i, points.length - 1)]);
}

function band(type: FillType, from: number, to: number): Corner[] {
  const corner = (along: number, across: number): Corner => (type === 'horizontal' ? [along, across] : [across, along]);
  return [corner(from, 0), corner(to, 0), corner(to, 1), corner(from, 1)];
}

/** The angles are in turns, counter-clockwise from three o'clock. */
function sector(from: number, to: number): Corner[] {
  const firstCorner = (Math.floor(from * 4 - 0.5) + 1.5) / 4;
  const corners = [0, 1, 2, 3].map(i => firstCorner + i / 4).filter(turn => turn < to);
  return [[0.5, 0.5], ...[from, ...corners, to].map(onEdge)];
}

function onEdge(turn: number): Corner {
  const x = Math.cos(turn * 2 * Math.PI);
  const y = Math.sin(turn * 2 * Math.PI);
  const reach = 2 * Math.max(Math.abs(x), Math.abs(y));
  return [0.5 + x / reach, 0.5 + y / reach];
}
