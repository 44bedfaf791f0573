import { ConstantVals } from '@game/client/util/ConstantVals';
import { bindOptional, Node } from '@game/engine';
import { playOnBarrel } from './assembly/barrel';
import { PartsAssembly } from './assembly/PartsAssembly';
import { CannonChengHao } from './CannonChengHao';
import { followPowerfulRuns } from './seat/powerfulRuns';
import { playScoreGain } from './seat/scoreGain';
import { followTitles, sendQueryChengJiuChengHao } from './seat/titles';
import { SeatBase } from './SeatBase';
import type { CannonChange, FireSpeedNotice, MultipleNotice } from './seatEvents';
import { checkCannonSpecial } from './skinPaths';

/** The seat whose cannon is a stack of parts. It also has a title, powerful runs and the season's speed. */
export class Cannon extends SeatBase {
  /** These stand in until the first assembly ends. */
  p_defaultCannonBase = bindOptional(Node);
  p_defaultcannonMultipleBg = bindOptional(Node);
  p_defaultcannon = bindOptional(Node);
  p_defaultcannonMultipleNumber = bindOptional(Node);
  p_chenghaoNode = bindOptional(CannonChengHao);
  /** Hidden inside the private boss instance. */
  cannonMultNumBtn = bindOptional(Node);
  cannonNewMultNumBtn = bindOptional(Node);

  private readonly parts: PartsAssembly = new PartsAssembly(this);
  private _yueMiaoFireSpeed = 0;

  /** Extra shots, as a share of the usual number. */
  get yueMiaoFireSpeed(): number {
    return this._yueMiaoFireSpeed;
  }

  set yueMiaoFireSpeed(share: number) {
    this._yueMiaoFireSpeed = share;
    this.trigger.callChangeFireSpeed({});
  }

  override onLoad(): void {
    followPowerfulRuns(this);
    followTitles(this);
    this.hear(ConstantVals.CALL_CANNON_ALLDESTORY, () => this.node.destroy());
    this.hear(ConstantVals.CALL_SET_CANNON_FIRE_BAN_RESET, () => this.trigger.resetCannonFireBanState());
    if (!this.bIsTop) {
      this.hearChairFirst(ConstantVals.CANNON_EXTRA_HIDE_MULT_BTN, (isShown = false) => this.hideCannonMult(isShown));
      this.hear(ConstantVals.NOTIFYPLAYCANNONSCOREANIM, (chairId: number, id: number) => {
        if (chairId === this.chairId) playScoreGain(this, id);
      });
    }
    this.skinBuff.onNoPopUp = () => sendQueryChengJiuChengHao(this, 0);
    super.onLoad();
  }

  fireInterval({ isQuickBullet }: FireSpeedNotice): number {
    return 1000 / (ConstantVals.CANNONONESECONDBULLETCOUNT * (1 + this._yueMiaoFireSpeed + (isQuickBullet ? 1 : 0)));
  }

  playFireAnimation(barrel: Node): void {
    playOnBarrel(barrel, skeleton => skeleton.setAnimation(0, 'animation'));
  }

  override popsUpBuff(buffId: number): boolean {
    return super.popsUpBuff(buffId) && !checkCannonSpecial(this.nCannonType, 'HSZR', 'TSLJ');
  }

  /** Shows or hides all that changes the multiple. */
  hideCannonMult(isShown: boolean): void {
    const ofWholeCannon = ['lBtn', 'rBtn'].map(name => this.node.find(`cannonNode/cannon/${name}`));
    for (const button of [this.cannonMultNumBtn, this.cannonNewMultNumBtn, ...ofWholeCannon]) {
      if (button?.isValid) button.active = isShown;
    }
  }

  changeCannon(): Promise<unknown> {
    return this.build(() => this.parts.assemble());
  }

  protected init(): void {
    this.parts.initDefaultCannon();
    void this.changeCannon().then(() => this.isValid && this.announceMultiple());
  }

  protected rebuildForSkin(_change: CannonChange): void {
    void this.changeCannon();
  }

  protected rebuildForMultiple(_notice: MultipleNotice): void {
    void this.build(() => this.parts.swapBarrel());
  }
}
