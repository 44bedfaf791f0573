import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { lerp, type Pair, type Point } from '@game/engine';

/** A ray to the right crosses the outline an odd number of times. */
function isInside({ x, y }: Point, corners: readonly Pair[]): boolean {
  const crossed = corners.filter(([x1, y1], index) => {
    const [x2, y2] = corners[(index + 1) % corners.length];
    return y1 > y !== y2 > y && x < lerp(x1, x2, (y - y1) / (y2 - y1));
  });
  return crossed.length % 2 === 1;
}

/** Lets its node take only the touches inside a polygon. */
export class PolygonButton extends ResourceKeepComponent {
  /** The corners, from the node's centre. Without any, the node's usual test decides. */
  points: readonly Pair[] = [];

  override onLoad(): void {
    const { node } = this;
    if (this.points.length === 0) return;
    node.hitTest = worldPoint => {
      const { x, y } = node.fromWorld(worldPoint);
      const box = node.localBox;
      return isInside({ x: x - box.x - box.width / 2, y: y - box.y - box.height / 2 }, this.points);
    };
  }
}
