/** One collision circle, in its fish's own frame before the fish is turned and mirrored. */
export class Circle {
  /** By bullet radius R: (r + R)². Filled by the box that takes the circle. */
  readonly plusBulletRadiusThenSquare: Record<number, number> = {};

  constructor(
    public x: number,
    public y: number,
    readonly r: number,
  ) {}
}
