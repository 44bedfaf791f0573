import { type Easing, lerp, type Pair } from '@game/engine';

const SAMPLES = 200;

/** A Bézier curve of any number of control points. */
export class bezier_curve {
  constructor(private readonly controls: readonly Pair[]) {}

  pointAt(t: number): Pair {
    let points = this.controls;
    while (points.length > 1) {
      const before = points;
      points = before.slice(1).map(([x, y], index) => [lerp(before[index][0], x, t), lerp(before[index][1], y, t)]);
    }
    return points[0];
  }

  /**
   * Reads the curve as speed (y, whatever its sign) over time (x). Gives the way that this covers, and the mean speed
   * as a share of the top speed.
   */
  asMotion(): { easing: Easing; meanSpeed: number } {
    const points = Array.from({ length: SAMPLES + 1 }, (_, index) => this.pointAt(index / SAMPLES));
    const [[start], [end]] = [points[0], points[SAMPLES]];
    const speeds = Array.from({ length: SAMPLES }, (_, index) => {
      const time = lerp(start, end, (index + 0.5) / SAMPLES);
      return Math.abs(points.find(([x]) => x >= time)?.[1] ?? 0);
    });
    let total = 0;
    const covered = [0, ...speeds.map(speed => (total += speed))];
    if (total === 0) return { easing: t => t, meanSpeed: 1 };
    const easing = (t: number) => {
      const index = Math.min(SAMPLES - 1, Math.floor(t * SAMPLES));
      return lerp(covered[index], covered[index + 1], t * SAMPLES - index) / total;
    };
    return { easing, meanSpeed: total / SAMPLES / Math.max(...speeds) };
  }
}
