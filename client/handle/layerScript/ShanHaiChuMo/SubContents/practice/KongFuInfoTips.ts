/*
 * Shows the details of one skill and sends its upgrade. The record comes from the view's data on
 * load, and later from the practice page, which reaches the open view through the static instance.
 * refreshData also stores the skill's id and the two conditions that are checked before an
 * upgrade. After the turn the list and the details are asked for again, and the new record returns
 * by way of the practice page.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { showTip } from '../../notices';
import { type Attributes, ShanHaiViewConstantVals as Views, type SkillRecord } from '../../ShanHaiConstanVals';
import { gainTexts, isShort, showCost, showLines } from './figures';

/** The practice page hears the reply, and opens or refreshes the details. */
export function askForSkill(asker: WebsocketComponent, itemId: number): void {
  asker.sendLoginMsg(CmdCode.SHAN_HAI_XIU_LIAN_GONGFA_DETAIL, buildProto.ShanHaiXiuLianGongFaDetailReq, { itemId });
}

/** One skill: what it adds, and what its next level adds and takes. */
export class KongFuInfoTips extends WebsocketComponent {
  /**
   * The open view, or null. The practice page refreshes this one if it is set and opens a new view
   * if it isn't.
   */
  static instance: KongFuInfoTips | null = null;

  kfIconSprite = bind(Sprite);
  kfnameLabel = bind(Label);
  levelLabel = bind(Label);
  stageLabel = bind(Label);
  promotableNode = bind(Node);
  unpromotableNode = bind(Node);
  currentLevelInfoNode = bind(Node);
  nextLevelInfoNode = bind(Node);
  nextLevelNeedNode = bind(Node);

  private itemId = -1;
  private canUpgrade = false;
  /**
   * True when no shown cost is short, which includes a skill without costs.
   */
  private itemEnough = true;

  override onLoad(): void {
    KongFuInfoTips.instance = this;
    this.refreshData(PopDataLayer.of(this, Views.Practice_KongFuInfo).data);
  }

  override onDestroy(): void {
    // Another view may have taken the place already, so only the view's own entry is cleared.
    if (KongFuInfoTips.instance === this) KongFuInfoTips.instance = null;
  }

  refreshData({ id, level, isMaxLevel, ...skill }: SkillRecord): void {
    const slots = this.nextLevelNeedNode.children;
    // Cut to the number of slots, so that each cost has one to be drawn in. At the highest level
    // there are no costs and every slot is hidden.
    const costs = isMaxLevel ? [] : skill.promoteNeed.slice(0, slots.length);
    this.itemId = id;
    this.canUpgrade = skill.canUpgrade;
    this.itemEnough = !costs.some(isShort);

    void BackpackManager.setSpriteFrameForItemId(this, id, this.kfIconSprite);
    this.kfnameLabel.string = BackpackManager.getPropNameForId(id);
    this.levelLabel.string = `${level}级`;
    // The word for "none" stands both for a skill without a stage requirement and for one at its
    // highest level.
    this.stageLabel.string = (!isMaxLevel && skill.stageNeed) || '无';
    this.promotableNode.active = !isMaxLevel;
    this.unpromotableNode.active = isMaxLevel;
    // With three slots and two costs, the third slot is hidden; it may have been in use for
    // another record.
    slots.forEach((slot, index) => (slot.active = index < costs.length));
    costs.forEach((cost, index) => showCost(this, slots[index], cost));
    this.refreshLevelInfo(this.currentLevelInfoNode, skill.currentLevelInfo);
    if (isMaxLevel) showLines(this.nextLevelInfoNode, ['已满级']);
    else this.refreshLevelInfo(this.nextLevelInfoNode, skill.nextLevelInfo);
  }

  refreshLevelInfo(labels: Node, values: Attributes): void {
    // The values come as attack, defence and health, the order in which the practice page builds
    // them.
    showLines(labels, gainTexts(values));
  }

  onClickPromoteKongFu(): void {
    // The stage is checked before the items, so a player who lacks both is told of the stage
    // first.
    if (!this.canUpgrade) return void showTip('升级失败，境界未达标，请先升级人物等级哦~');
    if (!this.itemEnough) return void showTip('升级失败，积分或经验丹不足!');
    const upgrade = request(
      CmdCode.SHAN_HAI_XIU_LIAN_GONGFA_UPGRADE,
      buildProto.ShanHaiXiuLianGongFaUpgradeResp,
      buildProto.ShanHaiXiuLianGongFaUpgradeReq,
      { itemId: this.itemId },
    );
    void playTurn(this, upgrade, {
      show: reply => open(Views.Practice_KongFuLevelUp, reply),
      // The list comes first, since the details take `canUpgrade` from it.
      refresh: () => {
        this.sendLoginMsg(CmdCode.SHAN_HAI_XIU_LIAN_PAGE);
        askForSkill(this, this.itemId);
      },
    });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
