import { FishDescription } from '@game/client/handle/Game/fish/FishDescription';
import { BulletCollisionType, FishCollisionType } from '@game/client/handle/Game/fish/collision/CollisionData';
import { Fish } from '@game/client/handle/Game/fish/Fish';
import { Fish104 } from '@game/client/handle/Game/fishKinds/bosses/emperors';
import { NetScript } from '@game/client/handle/Game/bullet/NetScript';
import { Liveliness } from '@game/client/handle/Game/fish/looks/Liveliness';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Struck } from '@game/client/util/Components/animation/Struck';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { ReflectUtil } from '@game/client/util/ReflectUtil';
import type { Node, Point, Prefab } from '@game/engine';

export const _maxBullet = 30;
const _speed = 1000;
const BOX = { width: 630, height: 450 };
/** The emperor fills the box, and his circles are as large as he is in the room. */
const EMPEROR_SCALE = 0.8;
/** Above the middle of the box, so that the boss doesn't sit on the cannon. */
const BOSS_RISE = 28;

interface Layers {
  /** All three lie on the box, with their origins at its lower left. */
  bullets: Node;
  boss: Node;
  nets: Node;
}

/** A box in which bullets bounce until they touch the boss that stands in its middle. */
export class ShootingRange {
  private readonly bullets: MyNodePool;
  private readonly nets: MyNodePool;

  constructor(
    private readonly owner: ResourceKeepComponent,
    private readonly layers: Layers,
    prefabs: { bullet: Prefab; net: Prefab },
  ) {
    this.bullets = new MyNodePool({ prefab: prefabs.bullet, maxSize: _maxBullet });
    this.nets = new MyNodePool({ prefab: prefabs.net, maxSize: _maxBullet });
  }

  get isFull(): boolean {
    return this.layers.bullets.children.length >= _maxBullet;
  }

  /** Until it has come, bullets fly through its place. */
  async placeBoss(kind: number): Promise<void> {
    const { owner, layers } = this;
    const node = await FishDescription.getOneFishToMoveForPath(owner, 0, null, 0, 0, kind, 0);
    if (!node) return;
    if (!owner.isValid) return node.destroy();
    const emperor = node.getComponent(Fish104);
    if (emperor) {
      emperor.playAnim = false;
      node.scale = EMPEROR_SCALE;
    }
    node.setPosition(layers.boss.width / 2, layers.boss.height / 2 + BOSS_RISE);
    layers.boss.addChild(node);
    await owner.wait(0);
    // In the room the emperor is veiled, and safe from plain bullets.
    node.opacity = 255;
    node.component(Fish).setCollision(FishCollisionType.Default);
  }

  shoot(from: Point, angle: number): void {
    const bullet = this.layers.bullets.addChild(this.bullets.get());
    bullet.position = from;
    const mover = bullet.component(ReflectUtil);
    mover.startReflect(angle, _speed, BOX);
    mover.setAngle();
  }

  /** Catches the bullets that touch the boss in nets, and tells how many. */
  checkHitTest(): number {
    const boss = this.layers.boss.children.at(0)?.component(Fish);
    if (!boss) return 0;
    const touching = this.layers.bullets.children.filter(({ position }) =>
      boss.hitTest(position, ConstantVals.BulletRadius[0], BulletCollisionType.Default),
    );
    for (const bullet of touching) {
      this.addNet(bullet.position);
      this.bullets.put(bullet);
    }
    if (touching.length > 0) this.hurt(boss);
    return touching.length;
  }

  destroy(): void {
    this.bullets.destroy();
    this.nets.destroy();
  }

  private hurt({ node }: Fish): void {
    const struck = node.getComponentInParents(Struck);
    // The whole screen would never rest under fire.
    struck?.take(struck.node);
    node.getComponentInChildren(Liveliness)?.blink();
  }

  private addNet(point: Point): void {
    const net = this.layers.nets.addChild(this.nets.get());
    net.position = point;
    net.component(NetScript).init(() => this.nets.put(net));
  }
}
