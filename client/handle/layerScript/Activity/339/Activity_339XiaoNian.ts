/*
 * Serves six different days with one class, which tells them apart by `place`, the page's index in
 * the hub. `initView` spreads a reply over materials, costs, progress and packs, using parallel
 * arrays in which one slot number ties label, picture and button together. A click checks the
 * stored page for what is missing, then either shows a tip or calls the inherited `make`, with the
 * day's animations as its show. The reply's food is worked out by `foodOf`, again by day.
 */
import { awardCountText } from '@game/client/util/amountText';
import { shownCount } from '@game/client/handle/layerScript/Activity/awardText';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { YingDaNianAwardResp, YingDaNianDayPage } from '@game/common/proto';
import { Animation, bind, bindAll, type ClickEvent, Label, RichText, Sprite } from '@game/engine';
import {
  Activity339SubBgMap,
  Activity339SubContentIndex as Page,
  Activity339ViewConstanVals as Config,
} from './Activity339ConstanVals';
import { foodItem, NewYearDayPage } from './NewYearDayPage';

/**
 * The award type of the offering made from the three sweets. As `foodItem` gives nothing for type
 * 0, it adds no food to the awards.
 */
const OFFERING = 0;
/**
 * Counts from 1 like the other award types, so it picks the second food of its day, 鸡.
 */
const CHICKEN = 2;
const CLICK_GUARD_SECONDS = 0.1;

/** On these each thing that can be made has a cost of its own; on the others one make takes several materials. */
const SINGLE_COSTS = [Page.XiaoNian, Page.SaoFangZi];
/**
 * Their progress is counted in tenths of a 斤.
 */
const WEIGHED = [Page.MoDouFu, Page.QuMaiRou];

const { xinnianqitianlibao1, xinnianqitianlibao2 } = SPECIALSHOPICONPATH;

/** Which of the page's animations play, one after the other. */
function showsOf(page: Page, awardType: number): number[] {
  if (page === Page.XiaoNian) return awardType === OFFERING ? [0, 1] : [];
  // Award types count from 1 and animations from 0: type 2 plays animation 1.
  if (page === Page.SaoFangZi) return [awardType - 1];
  return page === Page.QuMaiRou ? [] : [0];
}

/** The first six of the new-year days. Which one it is follows from its place in the hub. */
export class Activity_339XiaoNian extends NewYearDayPage {
  p_myPropLbAry = bindAll(Label);
  p_myPropSpAry = bindAll(Sprite);
  p_blessRich = bindAll(RichText);
  p_getScoreLb = bindAll(Label);
  p_costLb = bindAll(Label);
  p_costSp = bindAll(Sprite);
  p_myProcess = bind(Label);
  p_giftProgressLb = bindAll(Label);
  p_giftBtn = bindAll(BuyBtn);
  p_tipsNodeAry = bindAll(ShowAwardPanel);
  p_bg = bind(Sprite);
  p_animAry = bindAll(Animation);

  override onLoad(): void {
    super.onLoad();
    // The background is chosen once, so `subIndex` has to be set before the page loads.
    void this.loadSpriteFrame(Activity339SubBgMap[this.place], this.p_bg);
  }

  override onDisable(): void {
    // Closing the page in the middle of a show would otherwise leave its animation visible at the
    // next opening.
    for (const { node } of this.p_animAry) node.active = false;
  }

  onClickMake(_event: ClickEvent, slot: string): void {
    if (!this.data || this.getAutoBanClick({ banClickInterval: CLICK_GUARD_SECONDS })) return;
    const { myProps, makeList } = this.data;
    const { makeId, costItems } = makeList[Number(slot)];
    // Missing means listed among the player's materials with too small a count: 3 held against a
    // cost of 5 stops the make and names that material.
    const missing = costItems.find(cost => myProps.some(({ id, count }) => id === cost.id && count < cost.count));
    if (missing) GameUtil.propInsufficientTips(missing.id);
    else void this.make(makeId, () => this.playShows(makeId));
  }

  onClickJs(): void {
    if (!this.data) return;
    // The first blessing that falls short is named in the tip, so with 101 and 103 both lacking
    // only 麻糖 is mentioned.
    const missing = this.data.blessList.find(({ nowCount, needCount }) => nowCount < needCount);
    if (missing) void ResourceLoadUtil.openTips({ str: `${Config.virtualPropName[missing.blessId]}数量不足` });
    else void this.make(OFFERING, () => this.playShows(OFFERING));
  }

  onGiftClick(_event: ClickEvent, slot: string): void {
    const pack = this.data?.liBaoList.at(Number(slot));
    if (pack) this.toggleAwards(this.p_tipsNodeAry[Number(slot)], pack.liBaoId);
  }

  protected override initView(data: YingDaNianDayPage): void {
    super.initView(data);
    this.showMaterials(data);
    this.showCosts(data);
    this.showProgress(data);
    this.showPacks(data);
  }

  protected override foodOf(reply: YingDaNianAwardResp) {
    if (this.place === Page.XiaoNian) return foodItem(reply.dayId, reply.awardType, '1');
    if (this.place !== Page.ZhuoZhiJi) return super.foodOf(reply);
    // Here the value decides whether there is a chicken at all: 1 or more shows one, 0 shows no
    // food.
    return reply.awardValue >= 1 ? foodItem(reply.dayId, CHICKEN, '1') : [];
  }

  private get place(): Page {
    return this.subIndex ?? Page.XiaoNian;
  }

  private async playShows(awardType: number): Promise<void> {
    for (const index of showsOf(this.place, awardType)) {
      const animation = this.p_animAry[index];
      animation.node.active = true;
      // Awaited, so two animations play in turn and never together, and each is visible only while
      // it runs.
      await animation.perform();
      animation.node.active = false;
    }
  }

  private showMaterials({ myProps, blessList }: YingDaNianDayPage): void {
    this.p_myPropLbAry.forEach((label, slot) => {
      const material = myProps.at(slot);
      // The label's parent holds the whole slot, so hiding it removes an unused place altogether.
      label.node.parent!.active = material !== undefined;
      if (!material) return;
      label.string = GameUtil.formatNumberThousands(shownCount(material));
      void BackpackManager.setSpriteFrameForItemId(this, material.id, this.p_myPropSpAry[slot]);
    });
    // Cut to the number of labels, since a longer list would reach past the last one.
    blessList.slice(0, this.p_blessRich.length).forEach(({ nowCount, needCount }, slot) => {
      this.p_blessRich[slot].string = `<color=#FFE190>（<color=#FF4200>${nowCount}</color>/${needCount}）</c>`;
    });
  }

  private showCosts({ makeList }: YingDaNianDayPage): void {
    // Gives one cost per slot. Three makes with a cost each fill three slots, and slot and make
    // agree. One make with three costs fills three slots too, but only slot 0 finds a make below,
    // so the points are written once.
    const costs = SINGLE_COSTS.includes(this.place)
      ? makeList.map(({ costItems }) => costItems[0])
      : makeList.flatMap(({ costItems }) => costItems);
    this.p_getScoreLb.forEach((points, slot) => {
      const cost = costs.at(slot);
      points.node.active = cost !== undefined;
      this.p_costLb[slot].node.parent!.parent!.active = cost !== undefined;
      if (!cost) return;
      const make = makeList.at(slot);
      if (make) points.string = `获得${make.rankPoints}积分`;
      this.p_costLb[slot].string = `x${awardCountText(cost.id, cost.count)}`;
      void BackpackManager.setSpriteFrameForItemId(this, cost.id, this.p_costSp[slot]);
    });
  }

  private showProgress({ myProcess, maxProcess }: YingDaNianDayPage): void {
    // With 25 of 100, a weighed day reads 2.5/10斤 and the others 25/100.
    this.p_myProcess.string = WEIGHED.includes(this.place)
      ? `${myProcess / 10}/${maxProcess / 10}斤`
      : `${myProcess}/${maxProcess}`;
  }

  private showPacks({ liBaoList }: YingDaNianDayPage): void {
    liBaoList.slice(0, this.p_giftBtn.length).forEach(({ liBaoId, myBuyCount, maxBuyCount }, slot) => {
      this.p_giftProgressLb[slot].string = `（${myBuyCount}/${maxBuyCount}）`;
      // Relies on the order of the button's children in the prefab: first `ygm`, then `btn`.
      const [ygm, btn] = this.p_giftBtn[slot].node.children;
      this.p_giftBtn[slot].setData({
        dj: liBaoId,
        currentBuyCnt: myBuyCount,
        maxBuyCnt: maxBuyCount,
        btn,
        ygm,
        img: slot === 0 ? xinnianqitianlibao1 : xinnianqitianlibao2,
      });
    });
  }
}
