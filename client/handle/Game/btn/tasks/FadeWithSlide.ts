import { clamp, Component } from '@game/engine';

/** Fades its node as it slides to the right of its place. Faded out, the node takes no touches. */
export class FadeWithSlide extends Component {
  restX = 0;
  /** How far it has slid when it is gone. */
  distance = 100;

  override update(): void {
    const { node } = this;
    node.opacity = 255 * clamp(1 - (node.x - this.restX) / this.distance, 0, 1);
    node.hitTest = node.opacity === 0 ? never : null;
  }
}

const never = () => false;
