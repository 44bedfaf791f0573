/*
 * Mounts a dragon's head on the barrel, keeps it there through changes of the barrel, and gives
 * the barrel back at the end. For the own player a timer claims where the fire lands; for the
 * other, head and ball wait for a first turn of his cannon, through the promise in aimed. update()
 * repairs the head and moves stage 2's ball, while the length of the show is kept by the clock.
 * Stage 3 needs no head and claims the whole sea.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { angleToHd, getCirclePoint } from '@game/client/util/math/geometry';
import { events, type Node, type Point } from '@game/engine';
import type { ForChair } from '../../cannon/seatEvents';
import { layers } from '../../layers';
import { chairOf } from '../../skill/skillPushes';
import { SKILL_FOLDER } from '../CannonSkillData';
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { beats, perform, skeletonsOf, within } from './SkillShow';

const _longtouAnimList = {
  chuxian: '1appear',
  daiji: '2idle',
  kaishipenhuo: '3appear',
  penhuo: '4idle',
  jieshupenhuo: '5disappear',
};
const _bodyR = 200;
const _endSchedule = 5.5;
const PARTING_SECONDS = 0.5;
const FIRE_REACH = 250;
const BALL_SPEED = 140;

/** A dragon's head in the barrel's place, whose fire the player steers; at stage 3, the whole dragon. */
export class PlayCannonSkillScript116 extends PlayCannonSkillStageScript {
  protected _skillId = 116;

  /**
   * A child of the barrel, so it is destroyed along with it. Null until the first mounting, which
   * keeps update() idle.
   */
  private _longtou: Node | null = null;
  /**
   * Set only in stage 2, once its picture has loaded.
   */
  private _fireBall: Node | null = null;
  private isSteered = false;
  /**
   * Already resolved for the own player; for the other, replaced by firstCatch() before anything
   * waits for it.
   */
  private aimed = Promise.resolve();

  /**
   * Looked up anew at each use, because the node can be replaced during the show.
   */
  private get barrel(): Node | null {
    const node = layers.cannons()?.getCannonInfo(chairOf(this._isMe))?.node;
    return node?.isValid ? node : null;
  }

  private get _firePosition(): Point {
    // Before the player steers, the claims go to this fixed point.
    if (!this.isSteered) return { x: 568, y: 100 };
    return getCirclePoint(ConstantVals.CANNON_BASEPOS, FIRE_REACH, angleToHd(this.barrel?.angle ?? 0));
  }

  override update(dt: number): void {
    if (!this._longtou) return;
    const { barrel, _fireBall: ball } = this;
    // With the cannon gone there is nothing to mount the head on, so the skill ends early.
    if (!barrel) return this.endSkill();
    // A change of the multiple builds a new barrel.
    if (!this._longtou.isValid) this.playPenHuo(this.mountHead(barrel));
    if (!ball) return;
    ball.angle = barrel.angle - 90;
    // The ball follows the barrel's present angle from wherever it is, so a turn bends its way: at
    // 140 a second, a frame of 0.05 seconds moves it 7 units.
    ball.position = getCirclePoint(ball.position, BALL_SPEED * dt, angleToHd(barrel.angle));
  }

  protected async play1StageAnimation(): Promise<void> {
    const { barrel } = this;
    if (!barrel) return;
    // Must precede appear() and the first await, since both appear() and play2StageAnimation read
    // the promise.
    if (!this._isMe) this.aimed = this.firstCatch();
    void this.appear(this.mountHead(barrel));
    // Registered as soon as the barrel is hidden, so that it comes back however the show ends.
    this.whenDestroyed(() => {
      this._longtou?.destroy();
      this.hideBarrel(false);
    });
    if (this._isMe) {
      events.on(ConstantVals.CONTINUOUSFIRE, this.notifyContinuousfire, this);
      // Only the own player's show claims here, ten times a second.
      this.schedule(this.hittestSchedule, 0.1);
    }
    events.emit(ConstantVals.PAOTAI_SHOW_SHIELD_NODE, { isShow: false });
    // Doesn't wait for appear(): even if the other player never turns, the show is over after 5.5
    // and 0.5 seconds.
    await this.wait(_endSchedule);
    await this.tingzhiPenHuo();
  }

  protected play2StageAnimation(): Promise<void> {
    // 20 units inside the own player's bottom edge or the other's top edge: a height of 640 gives
    // -300 or 300.
    const at = { x: 0, y: (ConstantVals.SCREENHEIGHT / 2 - 20) * (this._isMe ? -1 : 1) };
    // Called before aimed is read below, because it runs up to its first await at once and puts
    // the right promise there.
    const show = this.play1StageAnimation();
    const ball = () => this.spawn(`${SKILL_FOLDER}yunhainulong/yhnl2`, { at });
    void this.aimed.then(ball).then(it => (this._fireBall = it));
    this.coins(beats(0, 1, 5), () => within(500, 220));
    return show;
  }

  protected override async play3StageAnimation(): Promise<void> {
    const dragon = await this.stagePicture('yunhainulong/yhnl3');
    this.coins(beats(2, 0.5, 6), () => within(500, 220));
    this.claimWholeSea();
    await perform(dragon);
  }

  /**
   * The server doesn't tell where the other player steers his fire, only what it burns. The barrel turns to that, and
   * until then the dragon keeps its mouth shut.
   */
  private firstCatch(): Promise<void> {
    return new Promise(resolve => {
      // Turns of the own cannon are passed over. Later turns of the other one change nothing, as a
      // promise resolves once.
      const onTurn = ({ chairId }: ForChair) => chairId === chairOf(false) && resolve();
      events.on(ConstantVals.CALL_CANNON_ROTATION, onTurn, this);
    });
  }

  private notifyContinuousfire(): void {
    this.isSteered = true;
  }

  private hittestSchedule(): void {
    this.claim(this._skillId, this._firePosition, _bodyR);
  }

  /** By the clock, since the head may go with its barrel before its clip ends. */
  private tingzhiPenHuo(): Promise<void> {
    if (this._longtou?.isValid) void perform(this._longtou, _longtouAnimList.jieshupenhuo);
    return this.wait(PARTING_SECONDS);
  }

  private mountHead(barrel: Node): Node {
    this.hideBarrel(true);
    return (this._longtou = this.place({ x: 125, y: 0 }, this.SkillPre, barrel));
  }

  private async appear(head: Node): Promise<void> {
    // Entrance, idle, opening of the mouth, then the fire loop. The idle loop fills the time until
    // aimed resolves, which for the own player is at once.
    await perform(head, _longtouAnimList.chuxian);
    skeletonsOf(head)[0].setAnimation(0, _longtouAnimList.daiji, true);
    await this.aimed;
    await perform(head, _longtouAnimList.kaishipenhuo);
    this.playPenHuo(head);
  }

  private playPenHuo(head: Node): void {
    skeletonsOf(head)[0].setAnimation(0, _longtouAnimList.penhuo, true);
  }

  private hideBarrel(isHidden: boolean): void {
    events.emit(ConstantVals.PAOTAI_SKILL_YHNL_HIDECANNON, chairOf(this._isMe), isHidden);
  }
}
