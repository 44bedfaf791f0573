/*
 * Takes the energy from the server's catch and miss messages, remembers it and derives the bar's
 * fill, its tip and the skill button from it. `userMeSiteDown` has to run before a bar is loaded,
 * since skills count as closed until then. Loading and mounting are separate steps: `loadBar`
 * hands back a loose node, and `mount` makes it the seat's and draws the remembered energy on it.
 */
import { Act445DiyEnum } from '@game/common/data/cannonParts';
import { skillOfKind } from '@game/common/data/cannonSkills';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import {
  buildProto,
  CmdCode,
  type GameServerFishCatchFishResp,
  type GameServerFishCatchSpecialFishDeathResp,
  type GameServerFishNotDeadResp,
} from '@game/common/proto';
import { events, type Node } from '@game/engine';
import { lenderOf } from '../../bullet/looks';
import { CannonSkillData, playPaths } from '../../paoTaiSkill/CannonSkillData';
import { CannonData } from '../CannonData';
import type { SeatBase } from '../SeatBase';
import type { SkillButtonState } from '../seatEvents';
import { stageId } from '../skinPaths';
import type { EnergyRefreshScript } from '../../paoTaiSkill/EnergyRefreshScript';

/**
 * Not 0, which is a valid energy of a player whose skills are open.
 */
const SKILLS_CLOSED = -1;

/** Keeps the own cannon's energy bar and the skill button in step with the server's energy. */
export class SeatEnergy {
  private m_isOpenSkill = false;
  private m_energyValue = 0;
  private m_nEnergyProgress: Node | null = null;
  private _bIsPlayAnimate = false;

  constructor(private readonly seat: SeatBase) {}

  private get bar(): EnergyRefreshScript | null {
    // The node can be destroyed while the field still points to it. The script is found by name
    // because it is imported as a type only.
    const node = this.m_nEnergyProgress;
    return node?.isValid ? node.getComponent<EnergyRefreshScript>('EnergyRefreshScript') : null;
  }

  listen(): void {
    const { seat } = this;
    // The top seat hears nothing, so its skills stay closed and `loadBar` gives it null.
    if (seat.bIsTop) return;
    seat.hear(ConstantVals.GAME_USER_ME_SITE_DOWN, this.userMeSiteDown, this);
    seat.hear(ConstantVals.PAOTAI_ENERGY_REFRESH, this.refreshEnergyProgress, this);
    seat.hear(ConstantVals.PAOTAI_HIDE_SKILL_DESC, this.hidePaoTaiSkillDesc, this);
    seat.hear(ConstantVals.PAOTAI_IS_PLAY_ANIMATE, this.setIsPlayAnimate, this);
    seat.listen(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp, it =>
      this.energyChangeDataRespMsg(it),
    );
    seat.listen(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishDeathResp, it =>
      this.energyChangeDataRespMsg2(it),
    );
    seat.listen(CmdCode.GAMESERVER_FISH_NOT_DEAD, buildProto.GameServerFishNotDeadResp, it =>
      this.energyChangeDataRespMsg3(it),
    );
  }

  /** A custom-built cannon shows the bar of the cannon that lends it its base. */
  createCannonEnergyProgress(kind: number, stage = 1): Promise<Node | null> {
    return this.loadBar(stageId(lenderOf(Act445DiyEnum.PZ, kind, this.seat.chairId), stage));
  }

  /** Null while the player's skills are closed, as they always are on the other seat and inside the boss instance. */
  async loadBar(id: string | number): Promise<Node | null> {
    const path = CannonSkillData.cannonEnery[id];
    return this.m_isOpenSkill && !GameUtil.userInfo.CannonExtra && path ? this.seat.loadPreToNode(path) : null;
  }

  /** Replaces the bar. Without one the skill button hides. */
  mount(bar: Node | null, zIndex: number): void {
    const { seat } = this;
    // The seat may have gone while the bar loaded. Nobody else owns the loose node, so it is
    // destroyed here.
    if (!seat.isValid || seat.bIsTop) return bar?.destroy();
    this.m_nEnergyProgress?.destroy();
    this.m_nEnergyProgress = bar && seat.cannonNode.addChild(bar, zIndex);
    if (bar) this.refreshEnergyProgress();
    else this.showSkillButton(false);
  }

  private userMeSiteDown(): void {
    // A chair without an entry is treated like one with closed skills.
    const energy = GameUtil.globalDataInfo.siteDownRespInfo.get(this.seat.chairId)?.cannonEnergy ?? SKILLS_CLOSED;
    this.m_isOpenSkill = energy !== SKILLS_CLOSED;
    this.m_energyValue = energy;
  }

  private setIsPlayAnimate({ isPlayAnimate }: { isPlayAnimate: boolean }): void {
    // Just noted: the button follows at the next refresh.
    this._bIsPlayAnimate = isPlayAnimate;
  }

  private energyChangeDataRespMsg({ cannonEnergy }: GameServerFishCatchFishResp): void {
    this.refreshEnergyProgress({ energyValue: cannonEnergy });
  }

  private energyChangeDataRespMsg2({ cannonEnergy2 }: GameServerFishCatchSpecialFishDeathResp): void {
    this.refreshEnergyProgress({ energyValue: cannonEnergy2 });
  }

  private energyChangeDataRespMsg3({ cannonEnergy }: GameServerFishNotDeadResp): void {
    this.refreshEnergyProgress({ energyValue: cannonEnergy });
  }

  private refreshEnergyProgress(state?: { energyValue?: number }): void {
    // Called without a value, as by `mount`, it redraws the last known energy. A value of 0 is
    // kept as it is.
    const energy = state?.energyValue ?? this.m_energyValue;
    const { bar } = this;
    const { skillDesc, needEnergy } = GameUtil.getCannonPaoTaiSkill(this.seat.nCannonType);
    // Stored before the checks, so that a bar mounted later starts from the current energy.
    this.m_energyValue = energy;
    // Also keeps the division below from a zero.
    if (!bar || needEnergy === 0) return;
    const isFull = energy >= needEnergy;
    bar.energyPro.progress = Math.min(1, energy / needEnergy);
    bar.maxPar.node.active = isFull;
    bar.tip.string = skillDesc;
    // From half full on, the skill's files are handed over ahead of use. With 200 needed, 100
    // fills half the bar and starts this, 200 shows the button, and 250 still fills it just to 1.
    if (2 * energy >= needEnergy) bar.getReady(this.playPaths);
    this.showSkillButton(isFull && !this._bIsPlayAnimate);
  }

  private get playPaths(): string[] {
    const { nCannonType, chairId } = this.seat;
    const skill = skillOfKind(nCannonType);
    // Cannons without stages use the files of stage 1.
    const stage = CannonData.instance.isCannonHaveStage(nCannonType) ? GameUtil.getCannonStage(chairId) : 1;
    return skill ? playPaths({ ...skill, stage }) : [];
  }

  private hidePaoTaiSkillDesc(): void {
    const { bar } = this;
    if (bar) bar.tipSpr.node.active = false;
  }

  private showSkillButton(isShow: boolean): void {
    const { nCannonType: cannonType, chairId } = this.seat;
    events.emit(ConstantVals.PAOTAI_SHOW_SKILL_BTN, { isShow, cannonType, chairId } satisfies SkillButtonState);
  }
}
