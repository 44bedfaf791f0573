/*
 * Connects the touches, cannon, bullets and nets of a rob. A touch reaches the cannon through aim;
 * the cannon calls addBullet, which takes a bullet from the pool, starts it and tells the server.
 * A collider that finds a bullet within reach calls bulletHitRabbit, which swaps it for a net and
 * reports the hit. onLoad has to make both pools before any of this runs, and ceaseFire ends it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MathUtil } from '@game/client/util/MathUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { CmdCode } from '@game/common/proto';
import { Animation, bind, events, Node, type Point, Prefab, type TouchEvent } from '@game/engine';
import { RabbitEvent } from '../RabbitConfig';
import { Rabbit } from './Rabbit';
import { RabbitBullet } from './RabbitBullet';
import { RabbitCannon } from './RabbitCannon';
import type { Shooter } from './RabbitCollider';

/** Lower touches don't aim. */
const _CANNONTOUCHPOSYMIM = 40;

/** Takes the touches of a rob, and keeps its bullets and nets. */
export class RabbitCannonBulletLayer extends WebsocketComponent implements Shooter {
  rabbit = bind(Rabbit);
  bulletLayer = bind(Node);
  cannon = bind(RabbitCannon);
  bulletPrefab = bind(Prefab);
  netPrefab = bind(Prefab);

  private bulletPool!: MyNodePool;
  private netPool!: MyNodePool;
  private hasCeased = false;

  get bullets(): RabbitBullet[] {
    // The layer holds nets as well, so children without a RabbitBullet are dropped.
    return this.bulletLayer.children.flatMap(node => (node.isValid && node.getComponent(RabbitBullet)) || []);
  }

  override onLoad(): void {
    // A net puts itself back into the pool when its animation has played out.
    const initFunc = (net: Node) => net.component(Animation).setCompleteListener(() => this.netPool.put(net));
    this.bulletPool = new MyNodePool({ prefab: this.bulletPrefab, initSize: 5, maxSize: 20 });
    this.netPool = new MyNodePool({ prefab: this.netPrefab, initSize: 3, maxSize: 10, initFunc });
    this.rabbit.setContext(this);
    this.cannon.setContext(this);
    this.node.takesOneFinger = true;
    for (const touch of ['touchStart', 'touchMove'] as const) this.node.on(touch, this.aim, this);
    for (const end of ['touchEnd', 'touchCancel'] as const) this.node.on(end, () => this.cannon.stopFireEvent(), this);
  }

  override onDestroy(): void {
    this.bulletPool.destroy();
    this.netPool.destroy();
  }

  addBullet(lastStart: Point, aim: Point): void {
    const bullet = this.bulletLayer.addChild(this.bulletPool.get()).component(RabbitBullet);
    const radian = MathUtil.getCannoHdAngl(ConstantVals.CANNON_BASEPOS, aim) % (2 * Math.PI);
    bullet.setData({ bulletId: MathUtil.getNewBulletId(), radian, lastStart });
    bullet.run();
    MusicManger.playEffectById(Effect.FAPAO);
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_FIRE);
  }

  bulletHitRabbit(bullet: Node): void {
    const net = this.bulletLayer.addChild(this.netPool.get());
    // Both are children of the bullet layer, so the local position fits as it is; it is read
    // before the bullet goes back to the pool.
    net.position = bullet.position;
    net.component(Animation).play();
    this.bulletPool.put(bullet);
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_CATCHED);
    events.emit(RabbitEvent.RabbitBomCoin, 0);
  }

  /** After the end nothing is fired and nothing hits. */
  ceaseFire(): void {
    // stopFireEvent alone would last until the next touch, so the flag makes aim ignore touches
    // from here on.
    this.hasCeased = true;
    this.cannon.stopFireEvent();
    // The getter builds a new array, so putting nodes back doesn't disturb the loop.
    for (const { node } of this.bullets) this.bulletPool.put(node);
  }

  private aim({ point }: TouchEvent): void {
    if (point.y >= _CANNONTOUCHPOSYMIM && !this.hasCeased) this.cannon.continuousFire(point);
  }
}
