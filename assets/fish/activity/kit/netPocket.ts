import type { Picture } from '@game/assets/art';
import { drawing, line, oval, shape, within } from '@game/assets/fish/fish/drawings/pen';
import { range } from '@game/common/range';

/** The bulge that a ball makes in a net of that mesh. It hides the straight threads that are painted below it. */
export function netPocket(mesh: number, radius: number): Picture {
  /** The nearer a thread is to the ball, the further it is drawn in. */
  const drawnIn = (x: number, y: number): string => {
    const share = 1 - 0.62 * Math.exp((-4 * (x * x + y * y)) / (radius * radius));
    return `${(x * share).toFixed(1)} ${(y * share).toFixed(1)}`;
  };
  const along = range(-6, 6).map(step => (step * radius) / 6);
  const threads = range(-3, 3).flatMap(thread => [
    `M${along.map(way => drawnIn(thread * mesh, way)).join('L')}`,
    `M${along.map(way => drawnIn(way, thread * mesh)).join('L')}`,
  ]);
  return drawing(
    [2 * radius, 2 * radius],
    shape(oval(0, 0, radius), { radial: ['#081640e0', '#0a1a4a90 0.55', '#0a1a4a00'] }),
    within(oval(0, 0, radius - 4), line(threads.join(''), '#ffffffb0', 1.8)),
  );
}
