/*
 * Runs a mall of three tabs whose lists come from the server on demand. Choosing a tab empties the
 * lists and asks for that tab's goods; the reply goes through showPage(), which turns the entries
 * into wares, keeps them by tab, list and index, and builds a card for each. A buy button carries
 * its place as text, and onClickBuy() uses it to find the ware again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ask, closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type MallGiftEntry, type TicketMall2PageResp } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Handler, Label, log, Node, Prefab } from '@game/engine';
import { aboutCoupons } from '../coupons/goods';
import { VipDailyGiftViewConstantVals } from '../vipDailyGift/VipDailyGiftViewConstantVals';
import { ChargeRecords } from './ChargeRecords';
import { beanWare, couponWare, giftWare, type Ware } from './mallGoods';

/**
 * The values are indexes into LIST_COMMANDS, the tab pages and both sets of card templates, so all
 * of these must keep the same order.
 */
enum MallTab {
  LUCKEY_BEAN,
  GIFT,
  COUPON,
}

const LIST_COMMANDS = [CmdCode.TICKET_MALL2_SCORE, CmdCode.TICKET_MALL2_LIBAO, CmdCode.TICKET_MALL2_TICKET];
const FIRST_TABS: Record<string, MallTab> = { [MALLVIEWNAME.Prop]: MallTab.GIFT, [MALLVIEWNAME.Gift]: MallTab.COUPON };
/** The special list, then the normal one. */
const LAYOUTS = ['view/content/spLayout', 'view/content/normalLayout'];
const TITLE_COLOURS = { chosen: '#793619', other: '#2061A4' };

/** What the player was sent for stands at the top of its list. */
function wantedFirst(lists: (readonly MallGiftEntry[])[], wanted?: number): MallGiftEntry[][] {
  const isWanted = ({ propId }: MallGiftEntry) => propId === wanted;
  // A prop that isn't on sale is only logged; the lists then show in the server's order.
  if (wanted !== undefined && !lists.flat().some(isWanted))
    log.error(`A button has sent the player to the mall for prop ${wanted}, which it doesn't sell`);
  // The sort is stable and works on a copy, so only the wanted entries move: props 5, 8, 9 with 8
  // wanted become 8, 5, 9.
  return lists.map(gifts => gifts.toSorted((a, b) => Number(isWanted(b)) - Number(isWanted(a))));
}

/** Sells beans, gift packs and coupons. */
export class NewMall extends WebsocketComponent {
  tagList = bind(TagList);
  views = bind(Node);
  ticketLab = bind(Label);
  scoreLab = bind(Label);
  vip = bind(Node);
  records = bind(ChargeRecords);
  /** The templates, by tab. */
  specialCards = bindAll(Prefab);
  normalCards = bindAll(Prefab);

  private tab = MallTab.LUCKEY_BEAN;
  /** By tab, list and place. */
  private readonly wares: Ware[][][] = [];

  override onLoad(): void {
    const { type, jumpPropId } = PopDataLayer.of(this, ViewConstantVals.MALL).data ?? {};
    // The listeners are set before anything is asked for, so even a quick reply finds them in
    // place.
    this.listen(CmdCode.TICKET_MALL2_PAGE, buildProto.TicketMall2PageResp, this.showHeader);
    this.listen(CmdCode.TICKET_MALL2_SCORE, buildProto.TicketMall2ScorePage, page =>
      this.showPage(MallTab.LUCKEY_BEAN, [page.specialList, page.scoreList], beanWare),
    );
    this.listen(CmdCode.TICKET_MALL2_LIBAO, buildProto.TicketMall2LiBaoPage, page =>
      this.showPage(MallTab.GIFT, wantedFirst([page.specialList, page.liBaoList], jumpPropId), giftWare),
    );
    this.listen(CmdCode.TICKET_MALL2_TICKET, buildProto.TicketMall2TicketPage, page =>
      this.showPage(MallTab.COUPON, [page.specialList, page.ticketList], couponWare),
    );

    this.views.children[MallTab.COUPON].get('view/content/use', Label).string = aboutCoupons();
    // A type without an entry in FIRST_TABS, or no type at all, starts on the beans.
    this.tagList.setTagSelectEvent((_tag, tab) => this.selectTab(tab), FIRST_TABS[`${type}`] ?? MallTab.LUCKEY_BEAN);
    ask(CmdCode.TICKET_MALL2_PAGE);
  }

  /** `place` is the list, the index in it and the pack's id, joined by slashes. */
  onClickBuy(_event: ClickEvent, place: string): void {
    // Only the first two parts are used: "1/4/1002" is the fifth ware of the normal list, and the
    // id is dropped.
    const [list, index] = place.split('/').map(Number);
    this.wares[this.tab][list][index].buy();
  }

  onClickVip(): void {
    open(VipDailyGiftViewConstantVals.MAIN);
  }

  onClickRecord(): void {
    this.records.show();
  }

  onClickBack(): void {
    closeViews(ViewConstantVals.MALL);
  }

  private selectTab(tab: MallTab): void {
    this.tagList.getTagNodes().forEach((tag, index) => {
      tag.get('icon/title').color = index === tab ? TITLE_COLOURS.chosen : TITLE_COLOURS.other;
    });
    this.views.children.forEach((page, index) => {
      page.active = index === tab;
      // The hidden pages are emptied as well, so a tab never opens with cards from an earlier
      // visit while its new list is on the way.
      for (const layout of LAYOUTS) page.get(layout).destroyAllChildren();
    });
    this.tab = tab;
    ask(LIST_COMMANDS[tab]);
  }

  private showHeader({ totalTicket, totalScore, userVip, nextVipNeedPay }: TicketMall2PageResp): void {
    this.ticketLab.string = MathUtil.addComma(totalTicket);
    this.scoreLab.string = MathUtil.addComma(totalScore * PropmultManager.MultRate);
    this.vip.get('level', Label).string = `${userVip}`;
    this.vip.get('lv', Label).string = `LV ${userVip}`;
    this.vip.get('tips/value', Label).string = ` ${nextVipNeedPay} `;
    // A positive amount shows what the next level needs and 0 shows the note for the top level; a
    // negative one would show neither.
    this.vip.get('tips').active = nextVipNeedPay > 0;
    this.vip.get('maxTips').active = nextVipNeedPay === 0;
  }

  private showPage<Entry>(tab: MallTab, lists: (readonly Entry[])[], wareOf: (entry: Entry) => Ware): void {
    // The tab comes from the listener, not from `this.tab`, so a reply that arrives after the
    // player has moved on still fills its own page. The mapping keeps the order of the entries, on
    // which the places in the buttons rest.
    this.wares[tab] = lists.map(entries => entries.map(wareOf));
    this.wares[tab].forEach((wares, list) => {
      const isSpecial = list === 0;
      const layout = this.views.children[tab].get(LAYOUTS[list]);
      // A second reply for the same tab would otherwise add its cards below the first ones.
      layout.destroyAllChildren();
      wares.forEach((ware, index) => {
        const card = layout.addChild((isSpecial ? this.specialCards : this.normalCards)[tab].instantiate());
        // Replaces whatever handlers the template brought, so one tap buys once. The list and
        // index match the wares stored just above.
        card.get('buyBtn', Button).clickEvents = [
          Handler.of<NewMall>(this, 'onClickBuy', `${list}/${index}/${ware.chargeId}`),
        ];
        ware.fill(this, card, { isSpecial, index });
      });
    });
  }
}
