/*
 * Shows the rank cards found in the popup's data and starts a purchase from a card's button.
 * initView decides which card lies in which slot and keeps the privileges under the same slot
 * index. It then gives each slot's list its row count, and listCall1 and listCall2 fill the rows
 * from slots 0 and 1. The children of gifts, the cards and the privileges must therefore stay in
 * the same order.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { HonourNobleEnum } from '@game/common/data/nobles';
import type { NoblePrivilege, NobleRankCard, NobleWelfarePageRes } from '@game/common/proto';
import { bind, type ClickEvent, Handler, List, Node } from '@game/engine';
import { HonourNobleConfig } from './HonourNobleConfig';
import { HonourNobleUtil } from './HonourNobleData';
import { rest, setPrivilegeDesc, showAwards } from './nobleNodes';

/** By slot, the rank whose card lies there when it is the only one on sale. */
const SLOT_RANKS = [HonourNobleEnum.QISHI, HonourNobleEnum.ZIJUE];

/** Sells the knight's and the viscount's rank cards. */
export class HonourNobleCard extends WebsocketComponent {
  gifts = bind(Node);

  /** By slot. */
  private privileges: (readonly NoblePrivilege[])[] = [];

  override start(): void {
    this.initView(PopDataLayer.of(this, HonourNobleConfig.SubView.CARD).data);
    whenBought(this, this.clickCloseCb);
  }

  initView({ libaoCard, allPrivilege }: NobleWelfarePageRes): void {
    // Two or more cards are sorted by lv, so the lowest rank takes slot 0. A single card goes to
    // the slot of its own rank: a lone ZIJUE card gives [undefined, card], which hides slot 0 and
    // shows slot 1.
    const cards =
      libaoCard.length > 1
        ? libaoCard.toSorted((a, b) => a.lv - b.lv)
        : SLOT_RANKS.map(rank => libaoCard.find(({ lv }) => lv === rank));
    // An empty slot gets an empty list, so the indexes still match the slots. This has to be set
    // before numItems is, since the row callbacks read from it.
    this.privileges = cards.map(card => (card ? HonourNobleUtil.getPrivilegeInfoByLv(allPrivilege, card.lv) : []));
    this.gifts.active = libaoCard.length > 0;
    this.gifts.children.forEach((slot, index) => {
      const card = cards[index];
      slot.active = card !== undefined;
      if (card) this.initNobleGift(slot, card, this.privileges[index].length);
    });
  }

  initNobleGift(slot: Node, { libaoId }: NobleRankCard, privilegeCount: number): void {
    const pack = GameUtil.getGiftPackPropInfo(libaoId);
    if (!pack) return;
    showAwards(slot.get('awards/awards'), pack.awards);
    slot.get('scrollViewList', List).numItems = privilegeCount;
    // The click handler is found by its method name and receives pack.cid as packId, so a rename
    // of clickBuyGiftCb has to reach this string as well.
    slot.get('buyBtnPlus', BuyBtnPlus).setBtnTitle(String(pack.price)).BtnComponet.onClick =
      Handler.of<HonourNobleCard>(this, 'clickBuyGiftCb', pack.cid);
  }

  clickBuyGiftCb(event: ClickEvent, packId: string): void {
    rest(event);
    GameUtil.buyTicketPackage(packId, SPECIALSHOPICONPATH.xiguaGjGift);
  }

  listCall1(row: Node, index: number): void {
    setPrivilegeDesc(row, this.privileges[0][index], HonourNobleConfig.fontConfig.CARD);
  }

  listCall2(row: Node, index: number): void {
    setPrivilegeDesc(row, this.privileges[1][index], HonourNobleConfig.fontConfig.CARD);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
