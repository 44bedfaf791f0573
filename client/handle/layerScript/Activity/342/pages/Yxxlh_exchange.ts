/*
 * Fills a pop-up with the price of the prize it was opened with, and sends the exchange as an
 * operation on the rank tab. Everything shown comes from the view's data, which stays as it was on
 * opening. Rank pages that arrive meanwhile are only compared with that data, to tell whether the
 * pop-up is out of date.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type XiLeHuiRankPage } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { YXXLHSubContentIndex } from '../Activity_342_data';
import { Operation, operation, playOnTab } from '../operations';

/** Shows what a prize costs, and exchanges it. */
export class Yxxlh_exchange extends WebsocketComponent {
  award = bind(AwardIconComponent);
  /** The points, the props, and a third part that no prize uses. */
  exLayout = bind(Node);
  timesLeft = bind(Label);

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.ACTIVITY_342_EXCHANGE);
  }

  override onLoad(): void {
    this.listen(CmdCode.XI_LE_HUI_RANK, buildProto.XiLeHuiRankPage, this.closeOnceTraded);
  }

  override start(): void {
    // Only the first cost is shown here and sent by clickBtnCb, so a prize has to come with at
    // least one.
    const { propId, costs, leftExCount } = this.view.data;
    const { rankPoint, props } = costs[0];
    this.timesLeft.string = `剩余${leftExCount}次`;
    const [points, goods, unused] = this.exLayout.children;
    points.active = rankPoint > 0;
    points.get('price', Label).string = `${rankPoint}积分`;
    goods.active = props.length > 0;
    // With no props the group is already hidden, and the optional reads keep the empty list from
    // throwing.
    goods.get('award', AwardIconComponent).setIcon(props.at(0)?.id, props.at(0)?.count);
    unused.active = false;
    this.award.setIconCustomCount(propId, BackpackManager.getPropNameForId(propId));
  }

  async clickBtnCb(): Promise<void> {
    const { propId, costs } = this.view.data;
    const exchange = operation(Operation.EXCHANGE, propId, costs[0].rankPoint);
    // A falsy result leaves the pop-up open, so the player can press again.
    if (await playOnTab(this, YXXLHSubContentIndex.RANK, exchange)) this.view.close();
  }

  clickCloseCb(): void {
    this.view.close();
  }

  /** Also when the reply was lost. The page comes again whenever a rival has moved on its boards, too. */
  private closeOnceTraded({ exList }: XiLeHuiRankPage): void {
    const { propId, leftExCount } = this.view.data;
    // Opened with 3 left, a page that still says 3 keeps the pop-up, while one that says 2, or
    // lacks the prize, closes it.
    if (!exList.some(prize => prize.propId === propId && prize.leftExCount === leftExCount)) this.clickCloseCb();
  }
}
