import { Component, distance, type Node } from '@game/engine';
import type { RabbitBullet } from './RabbitBullet';

export interface Shooter {
  readonly bullets: readonly RabbitBullet[];
  bulletHitRabbit(bullet: Node, circle: Node): void;
}

/** One of the circles in which the rabbit can be hit. */
export class RabbitCollider extends Component {
  private context?: Shooter;
  private radius = 0;

  setData(context: Shooter, radius: number): void {
    this.context = context;
    this.radius = radius;
  }

  /** A bullet that has hit is out of play at once, so no other circle meets it. */
  override update(): void {
    const centre = this.node.worldPosition;
    for (const { node, radius } of this.context?.bullets ?? [])
      if (distance(centre, node.worldPosition) <= this.radius + radius) this.onCollisionEnter(node);
  }

  onCollisionEnter(bullet: Node): void {
    this.context?.bulletHitRabbit(bullet, this.node);
  }
}
