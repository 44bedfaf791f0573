/*
 * Keeps the practice page's values in one binding object, whose watchers redraw what depends on
 * them. initView copies a page into it, while the pill offer comes by a message of its own and
 * sets only isCanBuyExp. The main button leads to a level-up or a breakthrough, both of which end
 * in celebrate. A click on a skill sends a question, and showSkill passes the answer to the
 * details view.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open, tell } from '@game/client/util/shorthands';
import {
  type Award,
  buildProto,
  CmdCode,
  type ShanHaiGongFa,
  type ShanHaiXiuLianGangFaDetailResp,
  type ShanHaiXiuLianPageResp,
  type ShanHaiXiuLianUpgradeResp,
} from '@game/common/proto';
import {
  Animation,
  bind,
  type ClickEvent,
  events,
  Label,
  Node,
  Prefab,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { describeProp, showRule, showTip } from '../../notices';
import {
  ShanHaiNotifyEvent,
  ShanHaiRedPoints,
  ShanHaiSubContentIndex,
  ShanHaiSubMsgMap,
  ShanHaiViewConstantVals as Views,
  type SkillRecord,
} from '../../ShanHaiConstanVals';
import { ShanHaiSubContent } from '../../ShanHaiSubContent';
import { isShort, showAwards, showCost } from './figures';
import { askForSkill, KongFuInfoTips } from './KongFuInfoTips';

/** Each is shown by the page's label of its name. */
const LABELS = ['level', 'stage', 'attack', 'defence', 'hp', 'energy'] as const;
/**
 * Takes the place of a cost that the page doesn't carry. Its itemId of 0 makes refreshLevelUp hide
 * the cost slot.
 */
const NO_COST = { itemId: 0, ownedCount: 0, costCount: 0 };

/**
 * A reply can hold no raise, or one that leaves the level as it was. From 4 to 5 counts as risen,
 * from 4 to 4 doesn't.
 */
const hasRisen = (raise: ShanHaiXiuLianUpgradeResp | null): raise is ShanHaiXiuLianUpgradeResp =>
  raise !== null && raise.afterLevel !== raise.beforeLevel;

function celebrate(raise: ShanHaiXiuLianUpgradeResp | null): void {
  if (!hasRisen(raise)) return;
  const showLevel = () => open(Views.Practice_LevelUp, raise);
  // The new level waits for the awards, beneath which its few seconds would pass unseen.
  if (raise.rewards.length > 0) GameUtil.showAward(raise.rewards, true, { overCallBack: showLevel });
  else showLevel();
}

/** The hunter's level, stage and skills. */
export class ShanHaiPractice extends ShanHaiSubContent<ShanHaiXiuLianPageResp> {
  kongfuScrollList = bind(Node);
  kongFuPrefab = bind(Prefab);
  levelUpSf = bind(SpriteFrame);
  breakSf = bind(SpriteFrame);
  levelUpSprite = bind(Sprite);
  breakAnimationNode = bind(Node);
  nextLevelAwardLayout = bind(Node);
  expBar = bind(ProgressBar);
  expLabel = bind(Label);
  costSlot = bind(Node);
  /** Points to the pills' sale while none is held. */
  buyExpNode = bind(Node);
  override subIndex = ShanHaiSubContentIndex.Practice;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.Practice];

  private readonly pageData = new TwoWayBindingData({
    level: 0,
    stage: '',
    attack: 0,
    defence: 0,
    hp: 0,
    energy: 0,
    isMaxLevel: false,
    exp: { need: 0, have: 0 },
    needBreak: false,
    expItem: NO_COST,
    breakItem: NO_COST,
    kongfuList: [] as ShanHaiGongFa[],
    nextLevelAward: [] as Award[],
    rule: '',
    isCanBuyExp: false,
  });

  /**
   * A breakthrough and a level-up take different items. The slot, its description and the red
   * point all ask here, so they speak of the same one.
   */
  private get costItem() {
    const { needBreak, breakItem, expItem } = this.pageData.data;
    return needBreak ? breakItem : expItem;
  }

  override onLoad(): void {
    const { pageData } = this;
    const offer = CmdCode.SHAN_HAI_XIU_LIAN_BUY_EXP_PELLET_PAGE;
    this.listen(CmdCode.SHAN_HAI_XIU_LIAN_GONGFA_DETAIL, buildProto.ShanHaiXiuLianGangFaDetailResp, this.showSkill);
    this.listen(offer, buildProto.ShanHaiXiuLianBuyExpPelletPageInfoResp, ({ hasBuyCount, totalBuyCount }) => {
      // With 2 of 3 pills bought the offer is still open; with 3 of 3 it is closed.
      pageData.data.isCanBuyExp = hasBuyCount < totalBuyCount;
    });
    for (const key of LABELS) pageData.watch(key, value => (this.node.get(key, Label).string = `${value}`), this);
    // These fields are drawn by one method, since the button, the bar, the cost and the sale
    // depend on several of them together.
    pageData.watchGroup(['exp', 'needBreak', 'expItem', 'breakItem', 'isCanBuyExp'], () => this.refreshLevelUp(), this);
    pageData.watch('kongfuList', skills => this.showSkills(skills.length), this);
    pageData.watch('nextLevelAward', awards => showAwards(this.nextLevelAwardLayout, awards, getNumStrToInteger), this);
    // The page's own message doesn't set isCanBuyExp, so the offer has to be asked for separately.
    this.sendLoginMsg(offer);
  }

  renderEvent(cell: Node, index: number): void {
    const { itemId, level, maxLevel, canUpgrade, isNew } = this.pageData.data.kongfuList[index];
    void BackpackManager.setSpriteFrameForItemId(this, itemId, cell.get('icon', Sprite));
    cell.get('name', Label).string = BackpackManager.getPropNameForId(itemId);
    cell.get('level', Label).string = level === maxLevel ? '满级' : `${level}级`;
    cell.get('promotable').active = canUpgrade;
    // isNew is a number, and 0 hides the mark.
    cell.get('isNewIcon').active = Boolean(isNew);
  }

  onClickSkill({ target }: ClickEvent): void {
    // A cell stands at the same position as its skill in the list, because showSkills fills the
    // cells by index. Reordering the children would ask for the wrong skill.
    askForSkill(this, this.pageData.data.kongfuList[this.kongfuScrollList.children.indexOf(target)].itemId);
  }

  onClickLevelUp(): void {
    const { isMaxLevel, needBreak } = this.pageData.data;
    if (isMaxLevel) return;
    // While a breakthrough is due, the same button does that and no pills are used.
    if (needBreak) this.breakThrough();
    else void this.levelUp();
  }

  onClickBuyExp(): void {
    open(Views.BuyExp);
  }

  onClickCloseBuyExp(): void {
    // Lasts only until the next refreshLevelUp, which decides on the node again.
    this.buyExpNode.active = false;
  }

  onClickBuyExpIcon(): void {
    describeProp(this, ConstantVals.PROPDATA_SHANHAIEXP);
  }

  onClickPropItemDetail(): void {
    describeProp(this, this.costItem.itemId);
  }

  onClickRule(): void {
    showRule(this.pageData.data.rule);
  }

  protected initView(page: ShanHaiXiuLianPageResp): void {
    // isMaxLevel is set ahead of exp and the costs: refreshLevelUp reads it, but no watcher
    // follows it. A cost missing from the page becomes NO_COST, so costItem always has an item to
    // return.
    Object.assign(this.pageData.data, {
      isMaxLevel: page.level === page.maxLevel,
      level: page.level,
      stage: page.name,
      attack: page.attack,
      defence: page.defense,
      hp: page.health,
      energy: page.strength,
      nextLevelAward: page.nextLevelReward,
      exp: { have: page.currentExp, need: page.needExp },
      needBreak: page.needBreak,
      expItem: page.levelUpCostProps ?? NO_COST,
      breakItem: page.breakCostProps ?? NO_COST,
      kongfuList: page.gongfas,
      rule: page.rules,
    });
  }

  private refreshLevelUp(): void {
    const { exp, needBreak, isMaxLevel, isCanBuyExp } = this.pageData.data;
    const cost = this.costItem;
    // With 30 of 120 the bar stands at 0.25. A need of 0 is raised to 1, since 0 / 0 would be NaN,
    // and the highest level shows a full bar whatever the numbers.
    this.expBar.progress = isMaxLevel ? 1 : exp.have / Math.max(1, exp.need);
    this.expLabel.string = isMaxLevel ? '已满级' : `${exp.have}/${exp.need}`;
    this.levelUpSprite.spriteFrame = needBreak ? this.breakSf : this.levelUpSf;
    this.levelUpSprite.grey = isMaxLevel;
    // Hidden at the highest level and when there is no cost item.
    this.costSlot.active = !isMaxLevel && cost.itemId !== 0;
    if (this.costSlot.active) showCost(this, this.costSlot, cost, false);
    // No breakthrough is due here, so the cost is the pill. The hint needs an open offer, a level
    // still to gain and not one pill held.
    this.buyExpNode.active = isCanBuyExp && !isMaxLevel && !needBreak && cost.ownedCount === 0;
    // Marks the button only when there is a level to gain and the present cost can be paid.
    RedPointManager.setNodeVisibleByKey(ShanHaiRedPoints.Practice_LevelUp, !isMaxLevel && !isShort(cost));
  }

  private showSkills(count: number): void {
    ensureChildren(this.kongfuScrollList, count, this.kongFuPrefab, (cell, index) => this.renderEvent(cell, index));
    // The notice for an empty list is switched both ways, so it goes away again with the first
    // skill.
    this.node.get('noSkills').active = count === 0;
  }

  private showSkill(detail: ShanHaiXiuLianGangFaDetailResp): void {
    const { kongfuList } = this.pageData.data;
    const entry = kongfuList.find(skill => skill.itemId === detail.itemId);
    // Details of a skill that isn't in the list are reported and dropped, because canUpgrade is
    // taken from the list's entry.
    if (!entry) return tell('功法ID错误!');
    // Seeing the details ends the skill's time as a new one.
    entry.isNew = 0;
    // The entry was changed in place, which doesn't pass through the binding. Assigning the list
    // again does, and it is the watcher of kongfuList that redraws the cells.
    this.pageData.data.kongfuList = kongfuList;
    // The gains are put in the order attack, defence, health for both levels, and the details view
    // relies on that order.
    const record: SkillRecord = {
      id: detail.itemId,
      level: detail.level,
      canUpgrade: entry.canUpgrade,
      isMaxLevel: detail.level === detail.maxLevel,
      promoteNeed: detail.costItems,
      currentLevelInfo: [detail.attack, detail.defense, detail.health],
      nextLevelInfo: [detail.nextLevelAttack, detail.nextLevelDefense, detail.nextLevelHealth],
      stageNeed: detail.nextLevelLimitStateName,
    };
    // A view that is already open takes the new record, so an upgrade doesn't put a second one on
    // top of it.
    if (KongFuInfoTips.instance) KongFuInfoTips.instance.refreshData(record);
    else open(Views.Practice_KongFuInfo, record);
  }

  private async levelUp(): Promise<void> {
    const { expItem, isCanBuyExp } = this.pageData.data;
    // The test is for no pills at all, not for fewer than costCount. One pill is enough to send
    // the request, and if the level stays the same, celebrate shows nothing.
    if (expItem.ownedCount !== 0) {
      const raise = request(CmdCode.SHAN_HAI_XIU_LIAN_UPGRADE, buildProto.ShanHaiXiuLianUpgradeResp);
      await this.play(raise, { present: (_, result) => celebrate(result) });
    } else if (isCanBuyExp) {
      // Awaited, so that the sale opens after the tip. The page may be closed by then, hence the
      // check that follows.
      await showTip('升级失败，经验丹不足，少侠今日还可使用绿钻购买经验丹。');
      if (this.isValid) this.onClickBuyExp();
    } else {
      await showTip('升级失败，经验丹不足，少侠可以在祈福礼包中购买哦~');
    }
  }

  private breakThrough(): void {
    // Unlike a level-up, this needs the whole cost. The caller has made sure that needBreak is
    // set, so costItem is the breakthrough's item.
    if (isShort(this.costItem)) return void showTip('突破失败，突破石不足，少侠可以在祈福礼包中购买哦~');
    void this.play(request(CmdCode.SHAN_HAI_XIU_LIAN_BREAKTHROUGH, buildProto.ShanHaiXiuLianBreakthroughResp), {
      show: ({ breakthroughResp }) => {
        // Without a new level there is no animation, and the turn goes on to present.
        if (!hasRisen(breakthroughResp)) return;
        this.setBreaking(true);
        // Returned so that the turn can wait for the end of the animation before the level is
        // announced.
        return this.breakAnimationNode.component(Animation).perform(0);
      },
      present: (_, { breakthroughResp }) => {
        // Also reached when no animation was played. If the page has been closed its node is left
        // alone, but the new level is still announced.
        if (this.isValid) this.setBreaking(false);
        celebrate(breakthroughResp);
      },
    });
  }

  /**
   * The node and the mask are switched together, so a start must be followed by an end or the mask
   * would stay open.
   */
  private setBreaking(isBreaking: boolean): void {
    this.breakAnimationNode.active = isBreaking;
    events.emit(isBreaking ? ShanHaiNotifyEvent.ShanHaiMaskOpen : ShanHaiNotifyEvent.ShanHaiMaskClose);
  }
}
