/*
 * Shows the wings on offer with their price in points, and exchanges one at a click. The page's
 * reply fills the offers by position, and a click uses the same position to find its item again.
 * An offer with nothing remaining is greyed and answers with a hint instead of a request.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { loadCannon } from '@game/client/handle/Game/cannon/loadCannon';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode, type MyShopExchangePageRes } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity433Config, Activity433SubMsgMap, Activity433ViewEnum, hint, option } from './Activity433Data';

/** Two wings for the points of the draws. */
export class Activity433Exchange extends EventPage<MyShopExchangePageRes> {
  p_useLb = bind(Label);
  p_nodeAry = bindAll(Node);
  p_wingNodeAry = bindAll(loadCannon);

  /**
   * The entry pairs the command with the reply type that initView receives.
   */
  protected page = Activity433SubMsgMap[Activity433ViewEnum.EXCHANGE];
  protected override afterTurn = [CmdCode.MY_SHOP_EXCHANGE_PAGE, CmdCode.MY_SHOP_MAIN_PAGE];

  onLeftClick(): void {
    this.exchange(0);
  }

  onRightClick(): void {
    this.exchange(1);
  }

  /**
   * Items beyond the offers laid out on the page are dropped by the slice, so index is valid in
   * p_nodeAry. The wings must be laid out in the same order. The first child of an offer has to
   * carry the Sprite that is greyed.
   */
  protected initView({ items }: MyShopExchangePageRes): void {
    if (items[0]) this.p_useLb.string = String(items[0].cost?.myCount);
    items.slice(0, this.p_nodeAry.length).forEach(({ cost, remain, limit, cannonWingId }, index) => {
      const isSoldOut = remain < 1;
      const offer = this.p_nodeAry[index];
      const label = offer.get('count', Label);
      label.string = isSoldOut ? '已购买' : `${countTextOf(cost)}积分可获得`;
      label.grey = isSoldOut;
      GameUtil.setButtonGray(offer.children[0].component(Sprite), isSoldOut);
      offer.get('tip/lb', Label).string = `仅限${limit}次`;
      this.p_wingNodeAry[index].loadWing(GameUtil.subWingId(cannonWingId));
    });
  }

  /**
   * Without data, or with fewer items than buttons, the click does nothing.
   */
  private exchange(index: number): void {
    const offer = this.data?.items[index];
    if (!offer) return;
    if (offer.remain < 1) hint(this.node, '兑换次数已用完');
    else void this.play(option(Activity433Config.OPT.EXCHANGE, offer.id));
  }
}
