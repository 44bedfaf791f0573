/*
 * Shows the priced packs and the free gift, each with its remaining purchases. setData keeps the
 * packs because a click brings only a card number, which buyGift uses to find the pack and its
 * chest picture. Claiming the free gift goes through option instead, and its refresh asks for this
 * page and the main page again, so that the counts and red points follow the server.
 */
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, tell } from '@game/client/util/shorthands';
import { HonourNobleEnum, NobleOpt } from '@game/common/data/nobles';
import { CmdCode, type NobleFreeLibao, type NobleLibao, type NobleLibaoPageRes } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { option } from './HonourNobleConfig';
import { rest, showAwards, showRank, timesLeftText } from './nobleNodes';

/** By card. */
const CHESTS = [SPECIALSHOPICONPATH.xiguaCjGift, SPECIALSHOPICONPATH.xiguaZjGift, SPECIALSHOPICONPATH.xiguaGjGift];

/** The noble packs, and the day's free one. */
export class NobleGift extends ActivitySubContentBaseComponent<NobleLibaoPageRes> {
  gifts = bindAll(Node);
  nobleTitleSps = bindAll(SpriteFrame);
  freeGift = bind(Node);

  private packs: readonly NobleLibao[] = [];

  setData(page: NobleLibaoPageRes): void {
    this.packs = page.libao;
    this.initView(page);
    if (page.freeLibao) this.initFreeGift(page.freeLibao);
  }

  initView({ lv, add, libao }: NobleLibaoPageRes): void {
    const head = this.node.get('nobleDesc');
    showRank(this, head.get('lv'), lv);
    head.get('tips').active = lv === HonourNobleEnum.CIVILIAN;
    head.get('layout').active = lv !== HonourNobleEnum.CIVILIAN;
    // The pictures begin at rank 1, so lv 2 takes index 1. An lv of 0 gives index -1, which finds
    // nothing and falls back to the first picture, as does a rank past the end.
    head.get('layout/lv', Sprite).spriteFrame = this.nobleTitleSps[lv - 1] ?? this.nobleTitleSps[0];
    head.get('layout/ratio', Label).string = `${add}%`;
    this.gifts.forEach((card, index) => {
      const entry = libao.at(index);
      // There may be fewer packs than cards, and an id may have no pack info; in both cases the
      // card is hidden. Awards and price come from the pack info, the extras and the remaining
      // count from the server's entry.
      const pack = entry && GameUtil.getGiftPackPropInfo(entry.id);
      card.active = Boolean(pack);
      if (pack) showCard(card, { ...entry, awards: pack.awards }, pack.price);
    });
  }

  initFreeGift(gift: NobleFreeLibao): void {
    showCard(this.freeGift, gift, 0);
  }

  buyGift(event: ClickEvent, card: string): void {
    rest(event);
    // A card of "1" picks packs[1] and CHESTS[1], so both lists have to follow the order of the
    // cards.
    const index = Number(card);
    const { id, remain } = this.packs[index];
    if (remain > 0) GameUtil.buyTicketPackage(id, CHESTS[index]);
    else tell('今日剩余购买次数不足');
  }

  buyFreeGift(): void {
    void playTurn(this, option(NobleOpt.FREE_GIFT), { refresh: () => this.refresh() });
  }

  private refresh(): void {
    ask(CmdCode.NOBLE_LIBAO_PAGE_NEW, CmdCode.NOBLE_MAIN_PAGE);
  }
}

/**
 * Serves priced and free cards alike; the free gift simply passes a price of 0. With no extra
 * awards their node is hidden, and with remain at 0 the button can't be used.
 */
function showCard(card: Node, { awards, extra, remain }: NobleFreeLibao, price: number): void {
  card.get('exSend').active = extra.length > 0;
  showAwards(card.get('exSend'), extra);
  showAwards(card.get('awards'), awards);
  card.get('times', Label).string = timesLeftText(remain);
  card
    .get('price', BuyBtnPlus)
    .setBtnTitle(String(price))
    .setBtnInteractable(remain > 0, true);
}
