import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showIn } from '@game/client/res/showIn';
import { BASIC_CANNON } from '@game/common/data/cannons';
import { act, Animation, bind, Node, Skeleton, Sprite } from '@game/engine';
import { WingUtil } from '../wing/WingUtil';
import { CannonData } from './CannonData';

const NONE = -1;
const SHOWN_LEVEL = 2;
const IDLE = 'cIdle';
const FLIGHT = act.moveBy(0.05, { x: 0, y: 80 });

/** Shows a cannon skin outside the room, if wanted with a wing and firing once a second. */
export class loadCannon extends ResourceKeepComponent {
  /** Its node is named after the cannon that it holds, as the net's holder is after the net. */
  p_cannonIcon = bind(Sprite);
  p_bulletSp = bind(Sprite);
  p_netNode = bind(Node);
  p_wingNode = bind(Node);

  cannonID = NONE;
  wingID = NONE;
  /** Fires from the start; later, whether it does. */
  isFire = false;
  isShowWing = false;
  isBigWing = false;

  private _cannonAnim: Skeleton | null = null;
  private _netAnim: Animation | null = null;
  private readonly _initBulletY = 15;
  private isTicking = false;

  override start(): void {
    if (this.cannonID === NONE) return;
    void this.loadCannon(this.cannonID);
    if (this.isFire) this.startFire();
    if (this.isShowWing && this.wingID !== NONE) this.loadWing();
  }

  async loadCannon(kind: number, stage = 1, withBulletAndNet = true): Promise<void> {
    if (withBulletAndNet) {
      this.setCannonButtle(kind, stage);
      void this.setCannonNet(kind, stage);
    }
    const id = CannonData.instance.lookOf(kind, stage);
    const cannon = await this.replaceIn(this.p_cannonIcon.node, id, CannonData.instance.cannonPaoIcon[id]);
    if (!cannon) return;
    this._cannonAnim = cannon.find('pao/cannon')?.getComponent(Skeleton) ?? null;
    if (this._cannonAnim?.hasAnimation(IDLE)) this._cannonAnim.setAnimation(0, IDLE, true);
  }

  setCannonButtle(kind: number, stage = 1): void {
    const data = CannonData.instance;
    const path = data.bullet[`${data.lookOf(kind, stage)}_${SHOWN_LEVEL}`];
    if (path) void this.loadSpriteFrame(path, this.p_bulletSp);
  }

  async setCannonNet(kind: number, stage = 1): Promise<void> {
    const data = CannonData.instance;
    const id = kind === BASIC_CANNON ? `${kind}_${SHOWN_LEVEL}` : data.lookOf(kind, stage);
    const net = await this.replaceIn(this.p_netNode, id, data.cannonNet[id]);
    if (!net) return;
    net.setPosition(0, 0);
    net.active = false;
    this._netAnim = net.getComponent(Animation);
  }

  loadWing(wingId = this.wingID): void {
    this.p_wingNode.active = true;
    void WingUtil.getNewShowWingNodeInMall(this, wingId, this.p_wingNode, this, this.isBigWing);
  }

  startFire(): void {
    if (!this.isTicking) this.schedule(this.shoot, 1);
    this.isFire = this.isTicking = true;
  }

  stopFire(): void {
    this.unschedule(this.shoot);
    this.isFire = this.isTicking = false;
  }

  /** Null when the holder shows that id already, and for an id without a prefab. */
  private async replaceIn(holder: Node, id: string, path?: string): Promise<Node | null> {
    const piece = path ? await showIn(this, holder, path) : null;
    if (piece) holder.name = id;
    return piece;
  }

  private async shoot(): Promise<void> {
    const { _cannonAnim: cannon } = this;
    if (!cannon?.isValid || !this._netAnim) return;
    const bullet = this.p_bulletSp.node;
    cannon.setAnimation(0, cannon.animation);
    bullet.y = this._initBulletY;
    bullet.active = this.p_netNode.active = true;
    await bullet.perform(FLIGHT);
    bullet.active = false;
    // Another skin may have been chosen during the flight, and the old one's net has gone.
    const net = this._netAnim;
    net.node.active = true;
    await net.perform();
    net.node.active = false;
  }
}
