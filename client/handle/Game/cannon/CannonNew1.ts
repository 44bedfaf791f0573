import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { act, events, log, type Node } from '@game/engine';
import { playOnBarrel } from './assembly/barrel';
import { setCustomBuildCannonPart } from './assembly/customBuild';
import { EXTENDED_MUZZLES } from './assembly/muzzles';
import { mirrorFittings, WholeAssembly } from './assembly/WholeAssembly';
import { Cannon } from './Cannon';
import { CannonData } from './CannonData';
import { SeatHeadBorder } from './seat/SeatHeadBorder';
import type { CannonChange, MultipleNotice } from './seatEvents';

const RECOIL = act.sequence(act.moveBy(0.08, { x: -16, y: 0 }), act.moveBy(0.08, { x: 16, y: 0 }));
const SUPER_DOUBLE_ACTIVITY = 425;

/** The room's seat: its cannon is one prefab, which may have stages or be custom-built, and its head has a border. */
export class CannonNew1 extends Cannon {
  /** A prefab whose cannons all turn about the anchor gives empty tables. */
  muzzles = EXTENDED_MUZZLES;

  protected readonly whole: WholeAssembly = new WholeAssembly(this);
  private readonly headBorder: SeatHeadBorder = new SeatHeadBorder(this);
  protected _isCannonExtra = false;
  protected dontFireCannon = false;
  protected needCustomAct = false;

  /** The seat is built inside the boss instance, which tells it its cannon. */
  set CannonExtraState(isInside: boolean) {
    this._isCannonExtra = isInside;
  }

  override playFireAnimation(barrel: Node): void {
    playOnBarrel(barrel, skeleton => {
      if (this.needCustomAct) skeleton.node.run(RECOIL);
      else if (!this.dontFireCannon) skeleton.setAnimation(0, this.whole._fireName);
    });
  }

  override reduceClick(): void {
    this.mentionSuperDouble();
    GameUtil.globalDataInfo.FirstClickReduceMult = true;
    super.reduceClick();
  }

  onClickHeadBorder(): void {
    void this.headBorder.toggleBox();
  }

  /** Until the multiple has been lowered once, this tells why it looks so high. */
  protected mentionSuperDouble(): void {
    const { MultRate } = PropmultManager;
    const isDoubled = GameUtil.getActIsOpen(SUPER_DOUBLE_ACTIVITY) && MultRate !== 1;
    if (GameUtil.globalDataInfo.FirstClickReduceMult || !isDoubled) return;
    const pos1 = { x: ConstantVals.SCREENWIDTH / 2, y: 380 };
    void ResourceLoadUtil.openTipsSml(`超级加倍活动中~所有金币放大${MultRate}倍`, { time: 2, pos1 });
  }

  protected override init(): void {
    this._isLoadOver = false;
    if (!this._isCannonExtra) this.announceMultiple();
    this.createBorderBoxBtn();
  }

  protected createBorderBoxBtn(): void {
    this.headBorder.createBorderBoxBtn();
  }

  protected override rebuildForSkin({ cannonStage }: CannonChange): void {
    // The skin list holds the screen until the new cannon stands.
    void this.rebuildAt(cannonStage).then(() => ResourceLoadUtil.closeLoadLayer());
  }

  protected override rebuildForMultiple({ cannonStage }: MultipleNotice): void {
    void this.rebuildAt(cannonStage);
  }

  /** Null when the prefab can't be loaded; the old cannon then stays. */
  protected async createCannonNew(wanted: number, stage: number, level = 2): Promise<Node | null> {
    const data = CannonData.instance;
    const cannon = await this.whole.put(wanted, stage, level, fresh => this.bIsTop && mirrorFittings(fresh, wanted));
    if (!cannon) return null;
    const kind = this.shot._fireCannonType;
    this.dress(cannon);
    this.dontFireCannon = Boolean(data.stageCannonFireAnimConfig[data.lookOf(kind, stage)]);
    this.needCustomAct = data.getCannonNeedCutomActByID(kind);
    if (!this.dontFireCannon) this.whole.setCannonIdel(level);
    this.whole.announce(cannon, data.getCannonZoder(kind).freeCannon, this.muzzles);
    return cannon;
  }

  /** Gives a cannon that has been put up its custom-built base, and fits its buttons to the room. */
  protected dress(cannon: Node): void {
    void setCustomBuildCannonPart(this, this.shot._fireCannonType, cannon.child('dizuo'));
    if (!this.bIsTop && GameUtil.userInfo.CannonExtra) this.hideCannonMult(false);
  }

  /** Adds the energy bar, the skin's buff and the wing. */
  protected async equip(): Promise<void> {
    await this.createCannonSkillProgress();
    if (!this.isValid) return;
    this.skinBuff.checkSkinBuff();
    this.wing.putOnAgain();
  }

  private rebuildAt(stage?: number): Promise<unknown> {
    this.nCannonStage = stage;
    this.enterRoomResp.cannonStage = this.nCannonStage;
    return this.build(() => this.rebuild());
  }

  private async rebuild(): Promise<void> {
    const cannon = await this.createCannonNew(this.nCannonType, this.nCannonStage, this.nCannonLevel);
    // A seat that is left while its cannon loads gets none, which is no failure.
    if (!this.isValid) return;
    if (!cannon) return log.warn('changeCannonMultiple cannon FAILED');
    await this.equip();
    if (!this.isValid) return;
    this._isLoadOver = true;
    events.emit(ConstantVals.NOTIFY_CREATECANNONSUCESS, this.nCannonType, this.chairId);
  }

  protected async createCannonSkillProgress(): Promise<void> {
    const { nCannonType: kind, energy } = this;
    const data = CannonData.instance;
    const bar = data.isCannonHaveSkill(kind) ? await energy.createCannonEnergyProgress(kind, this.nCannonStage) : null;
    energy.mount(bar, data.getCannonZoder(kind).cannonEnergy);
  }
}
