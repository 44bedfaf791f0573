/*
 * Draws the map from a single page reply: the leader of the ranking, the event's period, the
 * merchant's next arrival and the red dots. The click handlers open the other views over it. The
 * listener stays for as long as the map does, so a page that another view asks for also ends up in
 * initView and refreshes the map underneath.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { GameUtil } from '@game/client/util/GameUtil';
import { converCutDownToMAndS } from '@game/client/util/math/time';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type DaTanXianPageResp } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite } from '@game/engine';
import { Activity345ConstanVals as Views } from './Activity345ConstanVals';

const TYPE = 345;

/** The expedition's sea map. Its islands open views over it, which ask for its page whenever they change something. */
export class Activity345Main extends WebsocketComponent {
  p_time = bind(Label);
  p_nextMeachantTLb = bind(Label);
  p_rankHeadSp = bind(Sprite);
  p_rankNameLb = bind(Label);
  /** Merchant, goods, rank, monster, supply, exchange. */
  p_redPoinAry = bindAll(Node);

  /**
   * The last page, kept for the rule text that onClickRule needs later.
   */
  private _data?: DaTanXianPageResp;

  override onLoad(): void {
    // Registered before the request goes out, so that the reply finds its handler.
    this.listen(CmdCode.DA_TAN_XIAN_PAGE, buildProto.DaTanXianPageResp, this.initView);
    this.askPage();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  onClickExchange(): void {
    open(Views.Exchange);
  }

  onClickMerchant(): void {
    open(Views.MERCHANT);
  }

  onClickRank(): void {
    open(Views.RANK);
  }

  onClickGift(): void {
    open(Views.GIFT);
  }

  onClickSupply(): void {
    open(Views.SUPPLY);
  }

  onClickSeaMonster(): void {
    open(Views.seaMonster);
  }

  onClickRule(): void {
    // The rules come with the page, so a click before the first reply opens the view with an empty
    // text.
    open(ViewConstantVals.RULE1, { str: this._data?.playRule ?? '' });
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.DA_TAN_XIAN_PAGE);
  }

  private initView(page: DaTanXianPageResp): void {
    const { rank1Nickname, rank1Avatar, actTime, heiShiLeftSeconds, rpList } = page;
    this._data = page;
    this.p_rankNameLb.string = rank1Nickname;
    GameUtil.newLoadHead(this, this.p_rankHeadSp, rank1Avatar);
    this.p_time.string = actTime;
    // With no seconds left there is no arrival to announce, and the label disappears.
    this.p_nextMeachantTLb.node.active = heiShiLeftSeconds > 0;
    if (heiShiLeftSeconds > 0)
      countDown(this, {
        from: heiShiLeftSeconds,
        to: 1,
        show: left => (this.p_nextMeachantTLb.string = `（下次来临时间:${converCutDownToMAndS(left)}）`),
        // Asks for a new page when the wait is over. Its heiShiLeftSeconds then decides whether
        // the label counts again or hides.
        onEnd: () => this.askPage(),
      });
    // Flags and dots match by position, and flags without a dot are cut off. For [0, 0, 1] the
    // third dot lights up and the first two go out.
    rpList.slice(0, this.p_redPoinAry.length).forEach((flag, index) => (this.p_redPoinAry[index].active = flag > 0));
    // Looks at the whole list, so a flag that has no dot of its own still lights the activity's
    // icon.
    lightActivityIcon(TYPE, rpList.some(Boolean));
  }
}
