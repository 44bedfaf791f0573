/*
 * Offers one of two purchases, tickets or cards, according to the type of the offer it is opened
 * with. The edit box holds the chosen count, and the slider or the step buttons and the price line
 * are kept in step with it. Tickets are bought in a turn whose answer decides whether the view
 * closes, while a card purchase is sent and the view closes at once.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, EditBox, events, Label, Node, Slider } from '@game/engine';

/** `price` is what one costs, in the server's beans, and `leftToday` says what the day's limit still allows. */
export type ExchangeOffer = { price: number; leftToday: string } & (
  | { type: 'bulletGo'; cnt: number }
  | { type: 'duobao'; max: number }
);

const WRONG_TICKETS = '您输入的数量有误,请重新选择或输入!';
const WRONG_CARDS = '请输入正确的金额';

/** NaN for anything but digits. */
const countIn = ({ string }: EditBox) => (/^\d+$/.test(string) ? Number(string) : NaN);

/** Buys with beans what a ring is drawn for: tickets by a slider, or treasure cards by steps. */
export class ExchangeFrameScript extends WebsocketComponent {
  bulletGoNode = bind(Node);
  progressBarBG = bind(Slider);
  cntEditLab = bind(EditBox);
  duobaoNode = bind(Node);
  duobaoEdit = bind(EditBox);
  reduceBtn = bind(Button);
  addBtn = bind(Button);
  priceLab = bind(Label);
  leftLab = bind(Label);
  sure = bind(Button);

  /**
   * The most tickets that can be bought, not the number chosen. It stays 0 for a card offer.
   */
  private _cnt = 0;
  private _duobaoMax = 0;

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.BULLETEGOGOGOEXCHANGELAYER);
  }

  override start(): void {
    const offer = this.view.data;
    this.leftLab.string = offer.leftToday;
    this.bulletGoNode.active = offer.type === 'bulletGo';
    this.duobaoNode.active = offer.type === 'duobao';
    if (offer.type === 'bulletGo') this._cnt = offer.cnt;
    else this._duobaoMax = offer.max;
    // The limits have to be set by now, because both methods fit the count to them.
    if (offer.type === 'bulletGo') this.showTickets(1);
    else this.showCards(1);
  }

  onSlide({ progress }: Slider): void {
    // Rounds to whole tickets: half way along a limit of 7 gives 4. The left end gives 0, which
    // buyTickets refuses.
    this.cntEditLab.string = `${Math.round(progress * this._cnt)}`;
    this.showPrice(this.cntEditLab);
  }

  onTicketsTyped(): void {
    this.showPrice(this.cntEditLab);
    // An empty box is a number not yet typed, so there is no message and the slider stays where it
    // is.
    if (this.cntEditLab.string === '') return;
    const count = countIn(this.cntEditLab);
    this.progressBarBG.progress = Math.min(1, (count || 0) / this._cnt);
    // Written as a negation because comparisons with NaN are false, so text that isn't a number is
    // reported as well. For 15 of at most 10 the slider stands at its end and the message appears.
    if (!(count <= this._cnt)) tell(WRONG_TICKETS);
  }

  /**
   * Only the end of typing is checked with a message. Unreadable text or 0 counts as 1 before the
   * step is applied, and showCards brings the result into range: 4 with 'add' becomes 5.
   */
  onCardsChanged(_source: unknown, how: 'end' | 'add' | 'reduce'): void {
    const count = countIn(this.duobaoEdit);
    if (how === 'end' && !(count >= 1 && count <= this._duobaoMax)) {
      tell(WRONG_CARDS);
      GameUtil.dropPress(this.sure);
    }
    this.showCards((count || 1) + { end: 0, add: 1, reduce: -1 }[how]);
  }

  onClickMax(): void {
    if (this.bulletGoNode.active) this.showTickets(this._cnt);
    else this.showCards(this._duobaoMax);
  }

  async onClickSure(): Promise<void> {
    if (this.bulletGoNode.active) return this.buyTickets(countIn(this.cntEditLab));
    const exchangeCount = countIn(this.duobaoEdit);
    // A wrong number goes the same way as at the end of typing. The message appears, the box is
    // corrected and nothing is sent.
    if (!(exchangeCount >= 1 && exchangeCount <= this._duobaoMax)) return this.onCardsChanged(null, 'end');
    this.sendLoginMsg(CmdCode.DUO_BAO_EXCHANGE, buildProto.DuoBaoExchangeReq, { exchangeCount });
    this.onClickClose();
  }

  onClickClose(): void {
    // Hands the ticket limit back as the view's result, whatever count was chosen.
    this.view.close(this._cnt);
  }

  private async buyTickets(count: number): Promise<void> {
    if (!(count >= 1 && count <= this._cnt)) return tell(WRONG_TICKETS);
    // The price of the whole purchase against the beans held: 3 tickets at 2000 count as 6000.
    const cost = {
      id: ConstantVals.PROPDATA_LUCKYSCORE,
      count: count * this.view.data.price,
      held: GameUtil.userInfo.serverScore,
    };
    const bought = await playTurn(
      this,
      request(CmdCode.BULLET_GO2_EXCHANGE, buildProto.BulletGo2ExchangeResp, buildProto.BulletGo2ExchangeReq, {
        count,
      }),
      { cost, refresh: () => this.sendLoginMsg(CmdCode.BULLET_GO2_PAGE) },
    );
    // After a failure the view stays open with the count that was chosen.
    if (!bought) return;
    // Makes an open treasure view ask for its page again.
    events.emit(ConstantVals.DRAGON_REQ_MAININFO);
    this.onClickClose();
  }

  private showTickets(count: number): void {
    this.cntEditLab.string = `${count}`;
    // The lower bound of 1 avoids dividing by 0 when no ticket can be bought.
    this.progressBarBG.progress = count / Math.max(1, this._cnt);
    this.showPrice(this.cntEditLab);
  }

  private showCards(wanted: number): void {
    // With a limit of 20, a wish for 25 becomes 20 and one for 0 becomes 1. The lower bound is
    // applied last, so the box never shows less than 1.
    const count = Math.max(1, Math.min(wanted, this._duobaoMax));
    this.duobaoEdit.string = `${count}`;
    this.addBtn.interactable = count < this._duobaoMax;
    this.reduceBtn.interactable = count > 1;
    this.showPrice(this.duobaoEdit);
  }

  private showPrice(chosen: EditBox): void {
    const { price } = this.view.data;
    // Text that isn't a number gives a total of 0 instead of NaN.
    this.priceLab.string = `每张${amountText(price)}幸运豆，共${amountText(price * (countIn(chosen) || 0))}`;
  }
}
