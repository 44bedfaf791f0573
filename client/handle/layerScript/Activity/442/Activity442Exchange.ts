/*
 * Runs the exchange page of activity 442, where a currency buys goods and what is left of it can
 * be turned in. A click on a row or on a featured button leads to chooseQuantity, which opens the
 * quantity dialog; the dialog answers with the EXCHANGESELECT event, and buy makes the request.
 * Turning in goes through a dialog too, but there the consent comes back as a callback. Both
 * requests are handed to the inherited play, and the page is drawn from its data in initView and
 * showRow.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type XlzlGood, type XlzlShopPage, type XlzlStock } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity442Config, Activity442SubMsgMap, Activity442ViewEnum, bonusText } from './Activity442Data';
import { presentWithBonuses } from './presentWithBonuses';

const { TIPS, EXCHANGESELECT, RECLAAIMTIPS } = Activity442Config.SubView;

/**
 * A stock with goods left can still be closed by state 0, so both are asked.
 */
const isOnSale = ({ state, left }: XlzlStock) => state !== 0 && left > 0;

/** Two featured goods beside a list of stocked ones, all bought in a quantity that the player picks. */
export class Activity442Exchange extends ListPage<XlzlShopPage, XlzlStock> {
  p_useAwardComponent = bind(AwardIconComponent);
  /** The featured goods: their cells, each beside a label "ext", their prices and their buttons. */
  p_rightAwardComponent = bindAll(AwardIconComponent);
  /**
   * Shares its indexes with p_rightAwardComponent and p_rightBtnAry: one index must mean the same
   * featured good in all three, since refreshRighInfo uses it for each of them.
   */
  p_btnCostAwardComponet = bindAll(AwardIconComponent);
  p_rightBtnAry = bindAll(Node);

  protected page = Activity442SubMsgMap[Activity442ViewEnum.EXCHANGE];
  protected override afterTurn = [CmdCode.XLZL_SHOP_PAGE, CmdCode.XLZL_MAIN_PAGE];
  protected override present = presentWithBonuses;

  /** All players buy from one stock. */
  override get showsOthers(): boolean {
    return true;
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.XLZL_REFRESH_SHOP_PAGE, null, () => this.refresh());
    events.on(Activity442Config.EXCHANGESELECT, this.buy, this);
  }

  listOnClick(event: ClickEvent): void {
    const stock = this.rowAt(event);
    if (stock.info && isOnSale(stock)) this.chooseQuantity(stock.info, stock.left);
  }

  onExchange(): void {
    this.chooseFeatured(0);
  }

  onExchange1(): void {
    this.chooseFeatured(1);
  }

  reclaimClick(): void {
    const { have, recycle } = this.data ?? {};
    if (!have || !recycle) return;
    if (have.count < 1)
      return open(TIPS, { str: `${BackpackManager.getPropNameForId(have.id)}数量不足!`, cancel: false });
    // The amount is fixed when the dialog opens: the request and the figures shown rest on the
    // same have.count, so the player agrees to just what is asked for.
    const reclaim = request(CmdCode.XLZL_SHOP_RECYCLE, buildProto.CmGetAwardsResp, buildProto.CmOneIntParamReq, {
      param: have.count,
    });
    // With 50 held, a recycle.count of 2 and a MultRate of 10, the dialog shows 50 given and 2 *
    // 50 * 10 = 1000 received.
    open(RECLAAIMTIPS, {
      price: have.count,
      priceId: have.id,
      count: recycle.count * have.count * PropmultManager.MultRate,
      countId: recycle.id,
      okCall: () => void this.play(reclaim),
    });
  }

  protected rowsOf({ itema }: XlzlShopPage) {
    return itema;
  }

  protected override initView(data: XlzlShopPage): void {
    super.initView(data);
    // Goods beyond the bound buttons are dropped, as they have no cell to be drawn in.
    data.itemp.slice(0, this.p_rightBtnAry.length).forEach((good, index) => this.refreshRighInfo(good, index));
    this.p_useAwardComponent.setIcon(data.have?.id, data.have?.count);
  }

  protected showRow(node: Node, stock: XlzlStock): void {
    const { awards = [], cost } = stock.info ?? {};
    const bonus = bonusText(awards[0]);
    node.get('time', Label).string = stock.time;
    node.get('lastLb', Label).string = `${stock.left}/${stock.total}`;
    node.get('needCount', AwardIconComponent).setIcon(cost?.id, cost?.count);
    // One of the two faces shows: mrzl with 0 left, otherwise qg. A stock with goods left but
    // state 0 keeps qg, greyed.
    node.get('btn/qg').active = stock.left > 0;
    node.get('btn/mrzl').active = stock.left < 1;
    GameUtil.setButtonAllChilderGray(node.get('btn'), !isOnSale(stock));
    // The label and the icons exclude each other: if the first award is a bonus, the icons get an
    // empty list, and otherwise the label is emptied.
    node.get('award/ext', Label).string = bonus;
    GameUtil.setAwardIconComponent(node.get('award/taskRewardItem').children, bonus ? [] : awards);
  }

  private refreshRighInfo({ awards, bought, limit, cost }: XlzlGood, index: number): void {
    const cell = this.p_rightAwardComponent[index];
    const bonus = bonusText(awards[0]);
    if (!bonus) cell.setIconCustomCount(awards[0]?.id, '');
    cell.AwardName = `${bought}/${limit}`;
    // Set both ways, so that a cell which showed a bonus gets its icon back when a later refresh
    // brings a prop.
    cell.AwardIcon.node.active = !bonus;
    const ext = cell.node.parent?.get('ext', Label);
    if (ext) ext.string = bonus;
    if (cost) this.p_btnCostAwardComponet[index].setIconNoLimit(cost);
    GameUtil.setButtonAllChilderGray(this.p_rightBtnAry[index], bought >= limit);
  }

  private chooseFeatured(index: number): void {
    const good = this.data?.itemp[index];
    if (!good) return;
    // A limit of 5 with 2 bought leaves 3 to choose from; at 5 bought there is just the tip.
    if (good.bought >= good.limit) GameUtil.propInsufficientSmallTips('已达到兑换上限');
    else this.chooseQuantity(good, good.limit - good.bought);
  }

  private chooseQuantity({ id, cost }: XlzlGood, lfetCount: number): void {
    // What is held is compared with the price without a look at cost.id, so goods have to be
    // priced in the currency of data.have. Without that entry the player counts as having 0.
    const myHave = this.data?.have?.count ?? 0;
    if (!cost) return;
    if (myHave < cost.count) GameUtil.propInsufficientSmallTips(cost.id);
    else open(EXCHANGESELECT, { id, lfetCount, myHave, oneCost: cost.count, costId: cost.id });
  }

  private buy(id: number, count: number): void {
    void this.play(
      request(CmdCode.XLZL_SHOP_BUY, buildProto.CmGetAwardsResp, buildProto.XlzlShopBuyReq, { id, count }),
    );
  }
}
