/*
 * Runs one missile launcher from its ready clip to its removal. `onLoad` places it by seat and
 * subscribes it to the missile events; an order then plays the fire or cancel clip, and the fire
 * clip calls `down` and `playBom` on the way. A single missile leaves after its clip, while a
 * chain keeps the launcher up to drop pooled bombs until the chain's end is announced. `missileId`
 * and `chairId` must be set before the node is added, since `onLoad` reads both.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { open } from '@game/client/util/shorthands';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { SKILL_IDS } from '@game/common/ids';
import { Animation, bind, DESIGN, events, Node, type Point, Prefab, random, Sprite, WORLD_CENTRE } from '@game/engine';
import type { ForChair } from '../cannon/seatEvents';
import type { Fish } from '../fish/Fish';
import { ownChair } from '../skill/skillPushes';
import type { MissileAward } from '../skill/views';
import { MissileBomView } from './MissileBomView';

const MISSILE_PICTURE = '/fish/skill/bom/reday/dantoufashe/res/missile_daodan';

/**
 * The number that ends the picture's path. The last two missiles share picture 5.
 */
export const _missileSpAry: Readonly<Record<number, number>> = {
  [SKILL_IDS.SKILL_BRASSMISSILE]: 1,
  [SKILL_IDS.SKILL_SILVERMISSILE]: 2,
  [SKILL_IDS.SKILL_GOLDMISSILE]: 3,
  [SKILL_IDS.SKILL_PLATINUMMISSILE]: 4,
  [SKILL_IDS.SKILL_NUCLEARMISSILE]: 5,
  [SKILL_IDS.SKILL_ROSEFINCHMISSILE]: 5,
};

const CLIP = { ready: 0, cancel: 1, fire: 2 };
const FROM_EDGE = 50;

const anywhere = (): Point => ({ x: random.between(50, 1101), y: random.between(100, 501) });

/** The launcher of one missile. It fires or is called off, and goes; during its seat's chain it stays for the bombs. */
export class MissileCannonView extends ResourceKeepComponent {
  p_animNode = bind(Animation);
  p_bomSpriet = bind(Sprite);
  /** The same missile on its way down. */
  fallingSprite = bind(Sprite);
  p_bomNode = bind(Node);
  p_bomAnim = bind(Animation);
  p_bomPre = bind(Prefab);

  missileId = 0;
  chairId = -1;
  /** Runs at the explosion. */
  call?: () => void;
  otherCallBack?: () => void;

  private takesOrders = true;
  /** Where the target is, for as long as it is the same fish. */
  private findTarget?: () => Point | undefined;
  private isFalling = false;
  /**
   * The chain is on: the launcher outlasts its fire clip, and a missile without a target falls at
   * random.
   */
  private _startCotinue = false;
  /**
   * A chain bomb has fallen here, so `leave` shows no single award.
   */
  private _isUseContinueFire = false;
  private _normalAward?: MissileAward;
  private _continueBomPool?: MyNodePool;

  override onLoad(): void {
    const isOwn = this.chairId === ownChair();
    // The player's own launcher stands 50 from the bottom edge, the other seat's 50 from the top
    // and turned round.
    this.node.setPosition(WORLD_CENTRE.x, isOwn ? FROM_EDGE : DESIGN.height - FROM_EDGE);
    this.node.angle = isOwn ? 0 : -180;
    events.on(ConstantVals.SKILL_MISSILE_FIRE_PLAYANIM, this.fireAt, this);
    events.on(ConstantVals.SKILL_MISSILE_CANCLE_PLAYANIM, this.cancel, this);
    events.on(ConstantVals.CONTINUEMISSILE_NOTIFY_TIME_START, this.notifyMissilecontinueMissileStart, this);
    events.on(ConstantVals.CONTINUEMISSILE_NOTIFY_FIRE, this.notifyContinueMissileFire, this);
    events.on(ConstantVals.CONTINUEMISSILE_NOTIFY_TIME_OVER, chairId => chairId === this.chairId && this.leave(), this);
    // The event names no chair, so any launcher keeps the award; `leave` shows it for the player's
    // own chair alone.
    events.on(ConstantVals.CONTINUEMISSILE_NOTIFY_SHOW_NORMALAWARD, award => (this._normalAward = award), this);
    events.on(ConstantVals.CONTINUEMISSILE_NOTIFY_OTHER_STANDUP, () => isOwn || this.leave(), this);
    for (const sprite of [this.p_bomSpriet, this.fallingSprite]) {
      void this.loadSpriteFrame(MISSILE_PICTURE + _missileSpAry[this.missileId], sprite);
    }
    this._continueBomPool = new MyNodePool({ prefab: this.p_bomPre, maxSize: 5 });
    // Some missiles fire by themselves after the ready clip, the rest wait for an order. An order
    // during the ready clip switches clips, and this callback is dropped.
    void this.play(CLIP.ready, () => GameUtil.getIsUnclearMissile(this.missileId) && this.fireMissile());
  }

  override update(): void {
    // The missile follows its fish as it falls. Once the fish is gone, it keeps to the last point.
    const target = this.isFalling && this.findTarget?.();
    if (target) this.p_bomNode.position = this.node.fromParent(target);
  }

  override onDestroy(): void {
    this.otherCallBack?.();
    const { chairId } = this;
    // Both bans on the cannon are lifted here, so the seat can shoot again however the launcher
    // came to go.
    for (const name of [ConstantVals.BANFIRENAME.missile, ConstantVals.BANFIRENAME.continueFire]) {
      events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN, { status: false, name, chairId });
    }
    this._continueBomPool?.destroy();
  }

  /** The fire clip's first call: the missile comes down. */
  down(): void {
    this.isFalling = true;
    // The fish comes first, then a random point during a chain, then the centre of the world.
    const point = this.findTarget?.() ?? (this._startCotinue ? anywhere() : WORLD_CENTRE);
    this.p_bomNode.position = this.node.fromParent(point);
  }

  /** Its second: the missile explodes. */
  playBom(): void {
    const { call } = this;
    // Cleared before it runs, so the explosion's callback cannot run twice.
    this.call = undefined;
    this.isFalling = false;
    call?.();
    MusicManger.playEffectById(Effect.BOMB1);
    this.p_bomAnim.node.active = true;
    this.p_bomAnim.play();
  }

  notifyMissilecontinueMissileStart(chairId: number): void {
    if (chairId === this.chairId) this._startCotinue = true;
  }

  notifyContinueMissileFire(chairId: number, _total: number, _bombId: number, score: number): void {
    const pool = this._continueBomPool;
    if (chairId !== this.chairId || !pool) return;
    this._isUseContinueFire = true;
    const point = anywhere();
    const blast = this.node.addChild(pool.get()).component(MissileBomView);
    blast.p_bomSp.spriteFrame = this.p_bomSpriet.spriteFrame;
    // The pool goes with the launcher, so a bomb that ends later is not put back.
    blast.callBack = () => this.isValid && pool.put(blast.node);
    // Turns the point into the launcher's own space. At scale 1, a point 200 above the player's
    // own launcher becomes (0, 200), and so does one 200 below the other seat's, which is turned
    // by 180 degrees. `startAnim` gets the point unconverted.
    blast.node.position = this.node.fromParent(point);
    void blast.startAnim(score, point, chairId);
  }

  fireAt({ fish, call, chairId }: ForChair & { fish: Fish; call?: () => void }): void {
    if (!this.takeOrder(chairId)) return;
    // The id is taken at the time of the order; `isStill` compares against it later, so the
    // missile does not chase a different fish.
    const { fishId } = fish;
    this.findTarget = () => (fish.isStill(fishId) ? fish.getPostion() : undefined);
    this.call = call;
    this.fireMissile();
  }

  private fireMissile(): void {
    // The chain flag is read when the clip ends, so a chain that starts during the clip still
    // keeps the launcher.
    void this.play(CLIP.fire, () => this._startCotinue || this.leave());
  }

  cancel({ chairId }: ForChair): void {
    if (this.takeOrder(chairId)) void this.play(CLIP.cancel, () => this.leave());
  }

  /** A launcher takes one order, to fire or to cancel. */
  private takeOrder(chairId: number): boolean {
    if (chairId !== this.chairId || !this.takesOrders) return false;
    this.takesOrders = false;
    return true;
  }

  /** Not in `onDestroy`: a launcher that goes with the room shows nothing in the hall. */
  private leave(): void {
    // An award that arrives after the launcher has gone is opened by `MissileLayer` instead.
    const award = this.chairId === ownChair() && !this._isUseContinueFire && this._normalAward;
    if (award) open(ViewConstantVals.MISSILEANIMAWARDVIEW, award);
    this.node.destroy();
  }

  /** `then` is dropped when another clip takes over. */
  private async play(clip: number, then: () => unknown): Promise<void> {
    const animation = this.p_animNode;
    await animation.perform(clip);
    // A launcher destroyed during the clip does nothing more, and neither does a clip that was
    // replaced, such as ready by cancel.
    if (this.isValid && animation.currentClip === animation.clips[clip]) then();
  }
}
