/*
 * Supplies the cannon building and the fire pace that the shared seat leaves open. Loading
 * announces the multiple, which returns as an event and queues a build, and a change of skin
 * queues the same build. Each build puts up the prefab, then the energy bar, then the buff and
 * wing, and only then reports the cannon as ready.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Node, SpriteFrame } from '@game/engine';
import { playOnBarrel } from './assembly/barrel';
import { STANDALONE_MUZZLES } from './assembly/muzzles';
import { mirrorFittings, WholeAssembly } from './assembly/WholeAssembly';
import { DEFAULT_Z_ORDER, FIRST_KIND_WITH_SKILL } from './CannonData';
import { SeatBase } from './SeatBase';
import type { FireSpeedNotice, PanelInfo } from './seatEvents';
import { checkCannonSpecial } from './skinPaths';

/** The plainer seat: its cannon is one prefab without stages, and each skin fires at a pace of its own. */
export class CannonNew extends SeatBase {
  /** A prefab whose cannons all turn about the anchor gives empty tables. */
  muzzles = STANDALONE_MUZZLES;

  /** The same for every kind. */
  private readonly _cannonZorder = DEFAULT_Z_ORDER;
  private readonly whole: WholeAssembly = new WholeAssembly(this);

  fireInterval({ isQuickBullet, ratioTime = 0 }: FireSpeedNotice): number {
    const { normalSpeed, fastSpeed } = GameUtil.getCannonQuickFireSpeed(this.nCannonType);
    // The ratio stretches the pace: 0.5 turns an interval of 200 into 300, and a negative one
    // shortens it.
    return (isQuickBullet ? fastSpeed : normalSpeed) * (1 + ratioTime);
  }

  playFireAnimation(barrel: Node): void {
    playOnBarrel(barrel, skeleton => skeleton.setAnimation(0, this.whole._fireName));
  }

  /**
   * Keeps the fraction that the shared seat would round off.
   */
  override getValueByW(score: number): number {
    return score;
  }

  override vipBadge(level: number): SpriteFrame | undefined {
    return this.vipImage[level];
  }

  /** In the low rooms the multiple drops straight to the lowest of its level. */
  override askForPayableMultiple(score: number): void {
    const { cannonMulti, minCanoon } = this.enterRoomResp;
    const { limitRoomMultiple } = ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE;
    if (minCanoon >= limitRoomMultiple) return super.askForPayableMultiple(score);
    const floor = this.cannonUtils.getFireLimitScore(GameUtil.userInfo.level, minCanoon);
    // Stepping down from the floor through the room's list would wrap to its largest multiple, for ever.
    const allowed = cannonMulti.filter(multiple => multiple === floor);
    // With max, min and current all equal to the floor, the answer is the floor either way: a list
    // of one wraps round to itself, and an empty list goes from min to max.
    this.cannonUtils.sendAddOrReduceMultiple(allowed, false, floor, floor, floor, true);
  }

  onClickCannonSelect(): void {
    this.onClickCannonPanel();
  }

  protected override callSetUserInfo(info: PanelInfo): void {
    super.callSetUserInfo(info);
    // Without a border type the border stays as it was; 1 shows it and other values hide it.
    if (info.iconBorderType !== undefined) this.headBorderSprite[this.side].node.active = info.iconBorderType === 1;
  }

  protected init(): void {
    // Must come before the announcement, whose build sets it to true at the end.
    this._isLoadOver = false;
    this.announceMultiple();
  }

  protected rebuildForSkin(): void {
    void this.build(() => this.rebuild());
  }

  /**
   * The notice isn't needed here, as the seat has already stored its level and multiple.
   */
  protected rebuildForMultiple(): void {
    this.rebuildForSkin();
  }

  private async rebuild(): Promise<void> {
    if (!(await this.createCannonNew(this.nCannonType, this.nCannonLevel))) return;
    await this.createCannonSkillProgress();
    // The seat may have been destroyed while the bar was loading.
    if (!this.isValid) return;
    if (checkCannonSpecial(this.nCannonType, 'ZSXT', 'DHTY')) this.skinBuff.checkSkinBuff();
    this.wing.putOnAgain();
    this._isLoadOver = true;
  }

  private async createCannonNew(kind: number, level: number): Promise<Node | null> {
    // The stage is fixed at 1, and the fittings are mirrored only on a top seat.
    const cannon = await this.whole.put(kind, 1, level, fresh => this.bIsTop && mirrorFittings(fresh, kind));
    if (!cannon) return null;
    this.whole.setCannonIdel(level);
    this.whole.announce(cannon, this._cannonZorder.freeCannon, this.muzzles);
    return cannon;
  }

  private async createCannonSkillProgress(): Promise<void> {
    // Read once before the wait, so the bar and its z-order belong to the same kind even if the
    // skin changes meanwhile.
    const { nCannonType: kind, energy } = this;
    const bar = kind >= FIRST_KIND_WITH_SKILL ? await energy.loadBar(kind) : null;
    energy.mount(bar, checkCannonSpecial(kind, 'HXCS', 'ZSXT', 'DHTY') ? -1 : this._cannonZorder.cannonEnergy);
  }
}
