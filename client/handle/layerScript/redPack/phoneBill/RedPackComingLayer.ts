/*
 * Shows the player's phone money and the cards on offer, and exchanges the one for the other. The
 * page comes from the opener or the server, and each new state passes through
 * `reciveRedPacKComingPage`, which keeps it in `resp` and redraws. A purchase runs from `buyClick`
 * over a confirmation to `sendGet`, and `goToRoom` tells the outcome. If the money falls short,
 * `goToRoom` is called at once and no exchange is requested.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { isCovered, playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ACTIVITYNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { NAMES_BY_CODE } from '@game/common/data/rooms';
import { buildProto, CmdCode, type RedPackComingPageResp, type RedPackExchangeResp } from '@game/common/proto';
import { bind, bindAll, Label, Node, RichText, Sprite } from '@game/engine';

const REFUSED = 1;

/** Hundredths of a yuan, as the player reads them. */
const getConversion = (money: number) => (money / 100).toFixed(2);

/** Exchanges the phone money that fish drop for phone cards. */
export class RedPackComingLayer extends WebsocketComponent {
  moneyLab = bind(Label);
  tipsRich = bind(RichText);
  timeLab = bind(Label);
  /** Each holds an "icon", a "name" and a "price". */
  cards = bindAll(Node);
  helpTip = bind(Node);

  private resp?: RedPackComingPageResp;

  override onLoad(): void {
    const { RED_PACK_COMING_PAGE } = CmdCode;
    const resp = PopDataLayer.of(this, ViewConstantVals.REDPACKCOMING).data?.resp;
    this.listen(RED_PACK_COMING_PAGE, buildProto.RedPackComingPageResp, this.reciveRedPacKComingPage);
    if (resp) this.reciveRedPacKComingPage(resp);
    else void this.askLoginData(RED_PACK_COMING_PAGE, buildProto.RedPackComingPageResp);
  }

  override start(): void {
    GameUtil.sendNewRedPointReq(ACTIVITYNAME.REDPACKCOMING);
  }

  buyClick(_event: unknown, index: string): void {
    const card = this.resp?.canExchangeProps[Number(index)];
    // Before the page has come, or for a place without a card, a press does nothing.
    if (!card) return;
    void ResourceLoadUtil.openTips({
      str: `确认是否兑换${getConversion(card.price)}元话费卡？`,
      okCall: () => {
        // The money is read when OK is pressed, not when the question opens, so a page that
        // arrived in between counts.
        const money = { id: GameUtil.globalDataInfo.luckComponentPropId.simMoney, held: this.resp?.money ?? 0 };
        if (isCovered({ ...money, count: card.price })) void this.sendGet(card.itemId);
        else this.goToRoom(REFUSED, `您当前可兑换话费不足${this.roomName ? '，是否前往获取？' : ''}`);
      },
    });
  }

  ruleClick(): void {
    open(ViewConstantVals.REDPACKCOMINGRULE, { resp: this.resp });
  }

  helpClick(): void {
    this.helpTip.active = !this.helpTip.active;
  }

  tipClick(): void {
    this.helpTip.active = false;
  }

  closeClick(): void {
    closeViews(ViewConstantVals.REDPACKCOMING);
  }

  /** Where more money is to be had. After the event there is no such room. */
  private get roomName(): string | undefined {
    // An unknown code gives undefined. The message then drops its question, and OK leads nowhere.
    return NAMES_BY_CODE.get(this.resp?.recommendRoomType ?? 0);
  }

  private reciveRedPacKComingPage(resp: RedPackComingPageResp): void {
    this.resp = resp;
    this.setAwardInfo(resp);
  }

  private setAwardInfo({ money, tips, timeStr, canExchangeProps }: RedPackComingPageResp): void {
    // 688 reads as 6.88; after a card priced at 500 is bought, 188 reads as 1.88.
    this.moneyLab.string = getConversion(money);
    this.tipsRich.string = GameUtil.onGetRichText(tips);
    this.timeLab.string = timeStr;
    this.cards.forEach((slot, index) => {
      const card = canExchangeProps.at(index);
      // Slots beyond the offered cards are hidden, and they show again if a later page fills them.
      slot.active = card !== undefined;
      if (!card) return;
      slot.get('name', Label).string = BackpackManager.getPropNameForId(card.itemId);
      slot.get('price', Label).string = `${getConversion(card.price)}元`;
      void BackpackManager.setSpriteFrameForItemId(this, card.itemId, slot.get('icon', Sprite));
    });
  }

  private async sendGet(itemId: number): Promise<void> {
    const exchange = request(
      CmdCode.RED_PACK_COMING_EXCHANGE,
      buildProto.RedPackExchangeResp,
      buildProto.RedPackExchangeReq,
      { itemId },
    );
    await playTurn(this, exchange, {
      present: (_, result) => this.reciveRedPackComingExchange(result),
      // Without an answer it is unknown whether the exchange took place, so the page is asked for
      // again. An answer has already brought the new amount.
      refresh: wasAnswered => wasAnswered || this.sendLoginMsg(CmdCode.RED_PACK_COMING_PAGE),
    });
  }

  private reciveRedPackComingExchange({ money, exchangeResult, exchangeResultMsg }: RedPackExchangeResp): void {
    // The answer carries only the new amount, so the rest of the page is kept. If the view has
    // gone meanwhile, the redraw is skipped but the result is still told.
    if (this.resp && this.isValid) this.reciveRedPacKComingPage({ ...this.resp, money });
    this.goToRoom(exchangeResult, exchangeResultMsg);
  }

  /** Tells the result. After a refusal, its OK leads to the recommended room. */
  private goToRoom(result: number, str: string): void {
    // Read before the dialog opens, so OK leads to the room that was recommended then, even if a
    // new page comes meanwhile.
    const { roomName } = this;
    const okCall = () => {
      if (result !== REFUSED || !roomName) return;
      // A player who already sits in that room only needs the view out of the way.
      if (GameUtil.sitsIn(roomName)) this.closeClick();
      else GameUtil.goToGameRoomByName(roomName);
    };
    void ResourceLoadUtil.openTips({ str, okCall });
  }
}
