/*
 * Keeps one skill button for the own seat and swaps its picture when the skin changes.
 * addCannonSkillBtn replaces the button and leaves it hidden; show then switches it on and off and
 * reloads the picture only when needed. Until a button exists, show does nothing.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Button } from '@game/engine';
import { CannonSkillData } from '../../paoTaiSkill/CannonSkillData';
import { CannonData } from '../CannonData';
import type { CannonLayer } from '../CannonLayer';
import type { SkillButtonState } from '../seatEvents';
import type { CannonSkillBtnScript } from '../../paoTaiSkill/CannonSkillBtnScript';

/** The button of the own skin's skill, which shows while the energy is full. */
export class SkillButton {
  private m_pSkillBtnCannon: CannonSkillBtnScript | null = null;
  private m_nLastCannonType = 1;

  constructor(private readonly layer: CannonLayer) {}

  addCannonSkillBtn(kind: number): void {
    this.m_pSkillBtnCannon?.node.destroy();
    const script = this.layer.cannonSkillBtn?.instantiate().getComponent<CannonSkillBtnScript>('CannonSkillBtnScript');
    this.m_pSkillBtnCannon = script ?? null;
    if (!script) return;
    script.node.active = false;
    void this.refreshCannonSkillBtnSpr(script, kind);
    this.layer.OtherRootNode.addChild(script.node);
  }

  show({ isShow, cannonType, chairId }: SkillButtonState): void {
    const script = this.m_pSkillBtnCannon;
    // A state without a chairId is taken as meant for the own seat.
    if (!script || (chairId !== undefined && !GameUtil.isMyChair(chairId))) return;
    // New means hidden until now or shown for another skin. Visible for 7 and asked for 7 again,
    // it keeps its picture; asked for 8, it loads one.
    const isNew = isShow && !(script.node.active && cannonType === this.m_nLastCannonType);
    script.node.active = isShow;
    if (!isNew) return;
    this.m_nLastCannonType = cannonType;
    void this.refreshCannonSkillBtnSpr(script, cannonType);
  }

  private async refreshCannonSkillBtnSpr(script: CannonSkillBtnScript, kind: number): Promise<void> {
    const { node } = script;
    script.nCannonType = kind;
    const { cannonSkillSpr } = CannonSkillData;
    const stage = this.layer.getCannonStageForChairId(GameUtil.userInfo.chairId);
    // The picture for this stage comes first, then the one for the skin as such. With neither, the
    // button is hidden again, even if show has just switched it on.
    const path = cannonSkillSpr[CannonData.instance.lookOf(kind, stage)] ?? cannonSkillSpr[kind];
    if (!path) return void (node.active = false);

    // Transparent while loading, so that the former skin's picture isn't seen.
    node.opacity = 0;
    const frame = await this.layer.loadSpriteFrame(path);
    const button = node.getComponent(Button);
    if (button) button.normalSprite = button.pressedSprite = button.hoverSprite = button.disabledSprite = frame;
    node.opacity = 255;
  }
}
