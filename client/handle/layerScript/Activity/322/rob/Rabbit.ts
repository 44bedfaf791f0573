import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { parseJson } from '@game/common/parseJson';
import { Node, Skeleton } from '@game/engine';
import { RabbitCollider, type Shooter } from './RabbitCollider';

/** The rabbit that is being robbed. Its circles ride on the bones of its skeleton. */
export class Rabbit extends ResourceKeepComponent {
  /** JSON: pairs of a bone's name and a radius. */
  boneNames = '[]';

  private context?: Shooter;
  private readonly circles = new Map<Node, Node>();

  private get skeleton(): Skeleton {
    return this.node.component(Skeleton);
  }

  setContext(context: Shooter): void {
    this.context = context;
  }

  override start(): void {
    for (const [name, radius] of parseJson<[string, number][]>(this.boneNames) ?? []) {
      const bone = this.skeleton.findBone(name);
      if (!bone || !this.context) continue;
      const circle = this.node.addChild(new Node('circle'));
      circle.addComponent(RabbitCollider).setData(this.context, radius);
      this.circles.set(circle, bone);
    }
    this.skeleton.setAnimation(0, 'jump');
    this.skeleton.addAnimation(0, 'normal', true);
  }

  override update(): void {
    for (const [circle, bone] of this.circles) circle.position = this.skeleton.bonePosition(bone);
  }
}
