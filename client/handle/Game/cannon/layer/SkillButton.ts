import { GameUtil } from '@game/client/util/GameUtil';
import { Button, type Component, type Node } from '@game/engine';
import { CannonSkillData } from '../../paoTaiSkill/CannonSkillData';
import { CannonData } from '../CannonData';
import type { CannonLayer } from '../CannonLayer';
import type { SkillButtonState } from '../seatEvents';

type CannonSkillBtnScript = Component & { nCannonType: number };

/** The button of the own skin's skill, which shows while the energy is full. */
export class SkillButton {
  private node: Node | null = null;
  private m_nLastCannonType = 1;

  constructor(private readonly layer: CannonLayer) {}

  addCannonSkillBtn(kind: number): void {
    this.node?.destroy();
    this.node = this.layer.cannonSkillBtn?.instantiate() ?? null;
    if (!this.node) return;
    this.node.active = false;
    this.layer.OtherRootNode.addChild(this.node);
    void this.refreshCannonSkillBtnSpr(this.node, kind);
  }

  show({ isShow, cannonType, chairId }: SkillButtonState): void {
    const { node } = this;
    if (!node || (chairId !== undefined && !GameUtil.isMyChair(chairId))) return;
    const isNew = isShow && !(node.active && cannonType === this.m_nLastCannonType);
    node.active = isShow;
    if (!isNew) return;
    this.m_nLastCannonType = cannonType;
    void this.refreshCannonSkillBtnSpr(node, cannonType);
  }

  private async refreshCannonSkillBtnSpr(node: Node, kind: number): Promise<void> {
    const script = node.getComponent<CannonSkillBtnScript>('CannonSkillBtnScript');
    if (script) script.nCannonType = kind;
    const { cannonSkillSpr } = CannonSkillData;
    const stage = this.layer.getCannonStageForChairId(GameUtil.userInfo.chairId);
    const path = cannonSkillSpr[CannonData.instance.lookOf(kind, stage)] ?? cannonSkillSpr[kind];
    if (!path) return void (node.active = false);

    node.opacity = 0;
    const frame = await this.layer.loadSpriteFrame(path);
    const button = node.getComponent(Button);
    if (button) button.normalSprite = button.pressedSprite = button.hoverSprite = button.disabledSprite = frame;
    node.opacity = 255;
  }
}
