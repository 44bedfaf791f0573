/*
 * Runs the mall layout in which three lists share one scrolling row and the prop shop has pages of
 * its own. Choosing a tab records its command, switches the visible area and asks the server for
 * the list; the answer comes back through the listeners set up in `onLoad` and rebuilds the row or
 * the pages. `wants` compares each answer with the recorded command, so the tab chosen last
 * decides what is shown. Opening data can name a first tab and a pack to scroll to, and that
 * target is used up by the first list it applies to. Each refill ends by announcing that the page
 * is loaded.
 */
import { liftOwnFireBan } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals, MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews, isOn } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  BEAN_LISTS,
  type BeanOffer,
  type ChargeList,
  PROP_LISTS,
  type Recommended,
} from '@game/common/data/chargeList';
import { parseJson } from '@game/common/parseJson';
import { buildProto, CmdCode, type PropShopItem } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, Layout, Node, PageView, Prefab, ScrollView } from '@game/engine';
import { ChargeRecords } from '../ChargeRecords';
import type { MallEntry } from '../views';
import { MallLuckyBeanItemScript } from './MallLuckyBeanItemScript';
import { MallPropItemScript } from './MallPropItemScript';
import { MallPropPageScript } from './MallPropPageScript';

const PROPS_PER_PAGE = 4;
/** The pointing finger has faded when the row has moved this far. */
const FINGER_REACH = 55;

/** The mall's other layout: recommended goods, beans, a prop shop in pages, and coupons. */
export class MallLayerScript extends WebsocketComponent {
  recommendBtn = bind(Button);
  scoreBtn = bind(Button);
  propBtn = bind(Button);
  giftBtn = bind(Button);
  handGetBtn = bind(Button);
  scoreLab = bind(Label);
  finger = bind(Node);
  recommendScro = bind(ScrollView);
  recommendLay = bind(Layout);
  propPage = bind(PageView);
  records = bind(ChargeRecords);
  luckyBeanItem = bind(Prefab);
  mallPropItem = bind(Prefab);
  mallPropPage = bind(Prefab);

  /** The chosen tab's. The lists share a row. */
  private command = CmdCode.RECOMMEND_PRO_LIST;
  /** Where to scroll to, once. */
  private jump: Pick<MallEntry, 'jumpGift' | 'jumpPropId'> = {};

  /**
   * The listeners and the jump target are in place before the first tab is chosen, because that
   * choice already sends a request whose answer needs both.
   */
  override onLoad(): void {
    // An answer that parses to nothing is treated as an empty page: the row is cleared and the
    // finger stays hidden.
    this.listen(CmdCode.RECOMMEND_PRO_LIST, buildProto.LoginServerChargeListResp, ({ data }) =>
      this.showRecommended(parseJson<Recommended>(data) ?? {}),
    );
    this.listen(CmdCode.LOGIN_SERVER_GET_CHARGE_LIST, buildProto.LoginServerChargeListResp, ({ data }) =>
      this.showBeans(parseJson<ChargeList<BeanOffer>>(data)?.data ?? []),
    );
    this.listen(CmdCode.PROP_SHOP_LIST, buildProto.LoginServerPropShopList, ({ items }) => this.showProps(items));
    this.listen(CmdCode.TICKET_MALL_TICKET_LIST, buildProto.TicketMallTicketShopResp, ({ ticketList }) =>
      this.refillRow(() => ticketList.forEach(pack => this.addItem().showCoupons(pack))),
    );
    events.on(ConstantVals.UPDATEUSERINFO, this.showScore, this);
    this.recommendScro.node.on('scrolling', this.fadeFinger, this);
    GameUtil.globalDataInfo.isQzoneOneMoney = false;

    // Without opening data the recommended tab comes first and nothing is scrolled to.
    const {
      type = MALLVIEWNAME.Recommon,
      jumpGift,
      jumpPropId,
    } = PopDataLayer.of(this, ViewConstantVals.MALL).data ?? {};
    this.jump = { jumpGift, jumpPropId };
    this.giftBtn.node.active = GameUtil.getTicketIsOpen();
    this.propBtn.node.active = isOn(ConstantVals.feature_room_buy_item_tab);
    this.handGetBtn.node.active = isOn(ConstantVals.feature_hand_money);
    this.onClickTab(null, `${type}`);
    this.showScore();
  }

  override start(): void {
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.MALL.name, this);
  }

  override onDestroy(): void {
    liftOwnFireBan();
  }

  /**
   * Drops a late answer for a tab the player has already left. Without this, a slow bean list
   * could replace the coupons in the row they share.
   */
  override wants(cmd: number): boolean {
    return cmd === this.command && super.wants(cmd);
  }

  /** `type` is a `MALLVIEWNAME`. */
  onClickTab(_event: ClickEvent | null, type: string): void {
    const recommended = { button: this.recommendBtn, cmd: CmdCode.RECOMMEND_PRO_LIST };
    // Types without a button of their own lead to the recommended tab, and so does the coupon tab
    // while coupons are closed. A type that is not listed selects nothing.
    const tabs: Record<string, typeof recommended | undefined> = {
      [MALLVIEWNAME.Recommon]: recommended,
      [MALLVIEWNAME.Score]: { button: this.scoreBtn, cmd: CmdCode.LOGIN_SERVER_GET_CHARGE_LIST },
      [MALLVIEWNAME.Prop]: { button: this.propBtn, cmd: CmdCode.PROP_SHOP_LIST },
      [MALLVIEWNAME.Vip]: recommended,
      [MALLVIEWNAME.Gift]: GameUtil.getTicketIsOpen()
        ? { button: this.giftBtn, cmd: CmdCode.TICKET_MALL_TICKET_LIST }
        : recommended,
    };
    const tab = tabs[type];
    if (tab) this.selectTab(tab.button, tab.cmd);
  }

  onClickHandGet(): void {
    MySdk.ins.replenishment();
  }

  onClickHistory(): void {
    this.records.show();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.MALL);
  }

  private selectTab(chosen: Button, cmd: number): void {
    // Set before the request goes out, since `wants` judges the answer by it.
    this.command = cmd;
    // Hidden on every change of tab; `showRecommended` alone brings it back.
    this.finger.active = false;
    this.propPage.node.active = chosen === this.propBtn;
    this.recommendScro.node.active = chosen !== this.propBtn;
    // The chosen tab's button is disabled, so tapping it again cannot repeat the request.
    for (const button of [this.recommendBtn, this.scoreBtn, this.propBtn, this.giftBtn])
      button.interactable = button !== chosen;
    // These two lists are asked for by command alone, while the others also need the channel and
    // the version.
    if (chosen === this.propBtn || chosen === this.giftBtn) return ask(cmd);
    this.sendLoginMsg(cmd, buildProto.LoginServerChargeListReq, {
      channel: `${ConstantVals.channelId}`,
      version: ConstantVals.version,
    });
  }

  private showScore(): void {
    this.scoreLab.string = `${GameUtil.userInfo.lUserScore}`;
  }

  private fadeFinger(): void {
    // Full opacity at rest, falling evenly with the distance in either direction: at 22 it is 255
    // × (1 − 22/55) = 153, and from 55 onwards it is 0.
    this.finger.opacity = 255 * Math.max(0, 1 - Math.abs(this.recommendScro.offset.x) / FINGER_REACH);
  }

  private addItem(): MallLuckyBeanItemScript {
    return this.recommendLay.node.addChild(this.luckyBeanItem.instantiate()).component(MallLuckyBeanItemScript);
  }

  /**
   * Clears the old items first, because the three lists use the same row, and goes back to the
   * left end so that a scroll position from the last list does not carry over.
   */
  private refillRow(fill: () => void): void {
    this.recommendLay.node.destroyAllChildren();
    fill();
    this.recommendScro.scrollToLeft();
    announcePage();
  }

  private showRecommended(page: Recommended): void {
    this.refillRow(() => {
      if (page.recommendType === 1) this.addItem().showBeans(page.recommendItem).showAsNew();
      if (page.recommendType === 2) this.addItem().showProp(page.recommendItem).showAsNew();
      // Each key reads `list:mark`, and the row follows the order of the keys. A key that is in
      // neither table of lists adds nothing, and a list missing from the page counts as empty.
      for (const [key, mark] of (page.keyArrary ?? []).map(text => text.split(':'))) {
        const beans = BEAN_LISTS.filter(list => list === key).flatMap(list => page[list] ?? []);
        const props = PROP_LISTS.filter(list => list === key).flatMap(list => page[list] ?? []);
        for (const offer of beans) this.addItem().showBeans(offer).showMark(mark);
        for (const offer of props) this.addItem().showProp(offer).showMark(mark);
      }
    });
    this.finger.active = Boolean(page.recommendType);
    // The refill has moved the row back to the start, so the opacity must be worked out again.
    this.fadeFinger();
  }

  private showBeans(offers: BeanOffer[]): void {
    const { jumpGift } = this.jump;
    // Taken once: coming back to this tab later leaves the row at its beginning.
    this.jump.jumpGift = undefined;
    this.refillRow(() => offers.forEach(offer => this.addItem().showBeans(offer)));
    // The price is turned into text before comparing, so a number in `jumpGift` finds no match.
    const index = offers.findIndex(({ rechargemoney }) => `${rechargemoney}` === jumpGift);
    // Not found is -1, and the first pack at 0 is already in view.
    if (index <= 0) return;
    const [first, wanted] = [0, index].map(place => this.recommendLay.node.children[place]);
    // The items were only just added, so the layout has to place them before their positions are
    // read below.
    this.recommendLay.updateLayout();
    // The distance from the first item, not the item's own x, brings it to the place where the
    // first one stood.
    this.recommendScro.scrollToOffset({ x: wanted.x - first.x });
  }

  private showProps(items: readonly PropShopItem[]): void {
    this.propPage.removeAllPages();
    // Nine items make pages of 4, 4 and 1; an empty list leaves no pages.
    for (let first = 0; first < items.length; first += PROPS_PER_PAGE) {
      const page = this.mallPropPage.instantiate();
      const { layout } = page.component(MallPropPageScript);
      this.propPage.addPage(page);
      for (const item of items.slice(first, first + PROPS_PER_PAGE))
        layout.addChild(this.mallPropItem.instantiate()).component(MallPropItemScript).show(item);
    }
    // When several packs hold the wanted prop, the last of them wins. An index of 6 gives floor(6
    // / 4) = 1, the second page.
    const index = items.findLastIndex(({ propId }) => propId === this.jump.jumpPropId);
    if (index >= 0) this.propPage.scrollToPage(Math.floor(index / PROPS_PER_PAGE));
    // Cleared whether or not a pack was found, so a later visit to the tab does not jump.
    this.jump.jumpPropId = undefined;
    announcePage();
  }
}

function announcePage(): void {
  events.emit(`${ConstantVals.LOAD_PAGE_DONE}${ViewConstantVals.MALL.name}`);
}
