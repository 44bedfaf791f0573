/*
 * Adapts the shared exchange page to activity 428. Offers arrive in the page's order, and that
 * order decides both where they are drawn and how they are bought. The offers in the first places
 * open a panel where one prop is chosen, and the others are traded at once. Both ways end in
 * `trade`, which pays from the amount that the latest page reports.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type JxbhExchangePageResp } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Label, Node, Sprite } from '@game/engine';
import { ExchangePage } from '../kit/ExchangePage';
import type { Offer } from '../kit/rows/OfferRow';
import { Activity428Config } from './Act428Data';

const CAN_EXCHANGE = 1;
/**
 * By place: offer 0 takes the first name, offer 1 the second, and later offers get none from here.
 */
const CHOICES = ['任选炮台', '任选翅膀'];

/** The shop for what the forge yields. Of its first offers, the cannons and the wings, the player chooses one. */
export class Activity428Exchange extends ExchangePage<JxbhExchangePageResp> {
  p_myUseProp = bind(Node);
  p_cannonAndWingNodeAry = bindAll(Node);
  p_rightTopNode = bindAll(Node);
  p_rightBottomNode = bindAll(Node);
  p_selectNode = bind(Node);

  protected page = { cmdCode: CmdCode.JXBH_EXCHANGE_PAGE, resp: buildProto.JxbhExchangePageResp };
  protected override afterClose = [CmdCode.JXBH_MAIN_PAGE];

  protected get purse() {
    return this.p_myUseProp;
  }

  /** `choice` names an offer and the prop that is chosen from it. */
  onSelectClick({ target }: ClickEvent, choice: string): void {
    GameUtil.unMadClick(target);
    // Splits what offerChoice has joined: "3:120" is offer 3 and prop 120.
    const [offerId, propId] = choice.split(':').map(Number);
    // Looked up again by id in the current rows, so an id that is no longer there trades nothing.
    const offer = this.rows.find(({ id }) => id === offerId);
    if (offer) void this.trade(offer, propId);
  }

  onSelectClose(): void {
    this.p_selectNode.active = false;
  }

  onClickMore(): void {
    open(Activity428Config.ViewConfig.LOTTERY);
    this.onClose();
  }

  protected override placesOfRows() {
    // The order has to match that of the offers, since `exchange` compares an offer's index with
    // the length of the first group.
    return [...this.p_cannonAndWingNodeAry, ...this.p_rightTopNode, ...this.p_rightBottomNode];
  }

  protected rowsOf({ item, items }: JxbhExchangePageResp): Offer[] {
    // The server's cost is a bare number; it is joined with the page's one currency to make a
    // price. A status other than 1 counts as sold out.
    return items.map(({ cost, status, ...offer }, place) => ({
      ...offer,
      name: CHOICES[place],
      cost: { id: item?.id ?? 0, count: cost },
      isSoldOut: status !== CAN_EXCHANGE,
    }));
  }

  protected heldOf({ item }: JxbhExchangePageResp) {
    return item ?? { id: 0, count: 0 };
  }

  protected limitText({ bought, limit }: Offer) {
    return `限购:${bought}/${limit}`;
  }

  /**
   * `itemId` is set only for an offer with a choice; for the others it stays undefined.
   */
  protected exchangeOf({ id }: Offer, itemId?: number) {
    const offer = { id, itemId };
    return request(CmdCode.JXBH_EXCHANGE_REQ, buildProto.JxbhCommonAwardResp, buildProto.JxbhExchangeReq, offer);
  }

  protected override exchange(offer: Offer, held: number): void {
    const place = this.rows.indexOf(offer);
    if (place >= this.p_cannonAndWingNodeAry.length) void this.trade(offer);
    else if (held < offer.cost.count) GameUtil.propInsufficientTips(offer.cost.id);
    else this.offerChoice(offer, place);
  }

  private async trade(offer: Offer, itemId?: number): Promise<void> {
    const held = this.data ? this.heldOf(this.data).count : 0;
    // The panel closes only after a turn that went through; otherwise it stays open with its
    // choices. For an offer without a choice, closing changes nothing.
    if (await this.play(this.exchangeOf(offer, itemId), { cost: { ...offer.cost, held } })) this.onSelectClose();
  }

  private offerChoice({ id, awards }: Offer, place: number): void {
    this.p_selectNode.active = true;
    // The first place shows one title and any other place the second, so exactly one is visible.
    this.p_selectNode.get('zu/title_zx').active = place === 0;
    this.p_selectNode.get('zu/title_cbzx').active = place !== 0;
    this.p_selectNode.get('ly').children.forEach((cell, index) => {
      const award = awards.at(index);
      // The panel is shared by the offers, so cells are switched both ways: with three awards in
      // five cells, the last two are hidden.
      cell.active = award !== undefined;
      if (!award) return;
      cell.get('title', Label).string = BackpackManager.getPropNameForId(award.id);
      void BackpackManager.setSpriteFrameForItemId(this, award.id, cell.get('icon', Sprite));
      GameUtil.setButtonClickEvent<Activity428Exchange>(
        cell.get('btn', Button),
        this,
        'onSelectClick',
        `${id}:${award.id}`,
      );
    });
  }
}
