import { clamp, Component } from '@game/engine';

/** As steep as an animal may lean without falling on its back. */
const STEEPEST = 38;

/** For an animal whose parent runs up in any direction: it faces left or right and leans into the climb. */
export class Upright extends Component {
  override update(): void {
    const heading = this.node.parent?.angle ?? 0;
    const turned = (((heading % 360) + 540) % 360) - 180;
    const side = turned > 0 ? -1 : 1;
    this.node.scaleX = side * Math.abs(this.node.scaleX);
    this.node.angle = side * clamp(90 - Math.abs(turned), -STEEPEST, STEEPEST) - heading;
  }
}
