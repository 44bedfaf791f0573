/*
 * Shows the wine day: the tickets held, the price and points of a cup, the progress, and the packs
 * on sale. A reply for the day reaches `initView`, which fills the labels and wires a buy button
 * for each pack. Clicks then read the same stored page by slot number, so a click before the first
 * reply does nothing. Making, tasks and award panels come from `NewYearDayPage`.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award, YingDaNianDayPage, YingDaNianLiBao } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Label, List, Node, Skeleton, Sprite } from '@game/engine';
import { chestOf } from '../kit/PackPage';
import { Activity339SubContentIndex } from './Activity339ConstanVals';
import { NewYearDayPage } from './NewYearDayPage';

const Waiter = { WAIT: 'animation1', SERVE: 'animation2' };

/** The day of fetching wine, which a waiter serves. */
export class Activity_339DaJiu extends NewYearDayPage {
  jiuPiao1 = bind(Node);
  jiuPiao2 = bind(Node);
  score = bind(Label);
  curProgress = bind(Label);
  taskList = bind(List);
  giftNode = bind(Node);
  awardPlane = bindAll(ShowAwardPanel);
  xiaoer = bind(Skeleton);

  override subIndex = Activity339SubContentIndex.QuDaJiu;

  protected override get list() {
    return this.taskList;
  }

  override onEnable(): void {
    this.xiaoer.setAnimation(0, Waiter.WAIT, true);
  }

  async clickDaJiuCb(): Promise<void> {
    const make = this.data?.makeList.at(0);
    if (!make) return;
    // Serving is handed over as the show of the turn. Once the turn is over the waiter goes back
    // to his waiting loop, also when no reply came.
    await this.make(make.makeId, () => this.xiaoer.perform(Waiter.SERVE));
    this.xiaoer.setAnimation(0, Waiter.WAIT, true);
  }

  showGiftAward(_event: ClickEvent, slot: string): void {
    const pack = this.data?.liBaoList.at(Number(slot));
    if (pack) this.toggleAwards(this.awardPlane[Number(slot)], pack.liBaoId);
  }

  clickBuyGift(_event: ClickEvent, slot: string): void {
    const pack = this.data?.liBaoList.at(Number(slot));
    // The count is checked here as well as on the button, so a pack bought 3 times out of 3 starts
    // no purchase.
    if (pack && pack.myBuyCount < pack.maxBuyCount) GameUtil.buyTicketPackage(pack.liBaoId, chestOf(Number(slot)));
  }

  protected override initView(data: YingDaNianDayPage): void {
    super.initView(data);
    const [held] = data.myProps;
    if (held) this.showAmount(this.jiuPiao1, held);
    const make = data.makeList.at(0);
    const cost = make?.costItems.at(0);
    if (make && cost) {
      this.showAmount(this.jiuPiao2, cost, 'x');
      this.score.string = `获得${make.rankPoints}积分`;
    }
    // Progress is counted in tenths: 15 of 50 reads 1.5/5.
    this.curProgress.string = `${data.myProcess / 10}/${data.maxProcess / 10}`;
    this.giftNode.children.forEach((slot, index) => {
      const pack = data.liBaoList.at(index);
      // Slots beyond the last pack are hidden, so the server may send fewer packs than the view
      // has places.
      slot.active = pack !== undefined;
      if (pack) this.showPack(slot, pack, index);
    });
  }

  private showAmount(place: Node, award: Award, prefix = ''): void {
    void BackpackManager.setSpriteFrameForItemId(this, award.id, place.get('icon', Sprite), true);
    place.get('value', Label).string = prefix + countTextOf(award);
  }

  private showPack(slot: Node, { liBaoId, myBuyCount, maxBuyCount }: YingDaNianLiBao, index: number): void {
    const buy = slot.get('btn_2', Button);
    const isSoldOut = myBuyCount >= maxBuyCount;
    slot.get('label', Label).string = `(${myBuyCount}/${maxBuyCount})`;
    buy.node.get('btn_2').active = !isSoldOut;
    buy.node.get('btn_ygm').active = isSoldOut;
    // A pack without local data shows the price -1.
    buy.node.get('btn_2/ly/lb', Label).string = `${GameUtil.getGiftPackPropInfo(liBaoId)?.price ?? -1}`;
    // The index travels as text and comes back to `clickBuyGift` as its `slot`.
    GameUtil.setButtonClickEvent<Activity_339DaJiu>(buy, this, 'clickBuyGift', `${index}`);
  }
}
