/*
 * Opens the purchase of cards and puts the yes-or-no questions of the treasure view. All questions
 * share one panel: ask shows the fitting frame and returns a promise, which onClickAnswer settles.
 * The treasure view keeps the purchases left and the price up to date from the server's replies,
 * and the checks here rely on them.
 */
import { amountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { bind, Component, Node, RichText } from '@game/engine';

const MOST_CARDS_AT_ONCE = 999;

/** Sells treasure cards for beans, and asks before the player spends or loses something. */
export class ExchangeNode extends Component {
  exchangeNode = bind(Node);
  tipFrameGoOn = bind(Node);
  tipFrameRecharge = bind(Node);
  tipFrameExit = bind(Node);
  exchangeRich = bind(RichText);
  tip_vip = bind(Node);

  /** The purchases that are left today, below 0 if there are none for this player, and the beans for a card. */
  _leftExchanges = 0;
  _exchangeCost = 0;

  /**
   * Settles the promise of the question asked last.
   */
  private answer?: (isAgreed: boolean) => void;

  private get purchasesLeft(): string {
    return `今日还可购买${this._leftExchanges}次`;
  }

  onClickCards(): void {
    // Has to come before the check for purchases, which would treat a negative number like 0 and
    // only show its message.
    if (this._leftExchanges < 0) return GameUtil.openTopUp();
    if (!this.hasPurchases()) return;
    const price = this._exchangeCost;
    // With 25000 beans at 2000 each, 12 cards can be bought. Beans for 1500 cards still give 999.
    const max = Math.min(MOST_CARDS_AT_ONCE, Math.floor(GameUtil.userInfo.serverScore / price));
    if (max <= 0) return GameUtil.offerBeans(price, () => tell('幸运豆数量不足,请补充后再来!'));
    const leftToday = `${this.purchasesLeft}，每次最多${MOST_CARDS_AT_ONCE}张`;
    open(ViewConstantVals.BULLETEGOGOGOEXCHANGELAYER, { type: 'duobao', max, price, leftToday });
  }

  onClickBeans(): void {
    GameUtil.openMallFor(PropId.SCORE);
  }

  onClickTip(): void {
    this.tip_vip.active = !this.tip_vip.active;
  }

  onClickAnswer(_event: unknown, answer: 'sure' | 'close'): void {
    this.exchangeNode.active = false;
    // Any answer but 'sure' counts as a no.
    this.answer?.(answer === 'sure');
  }

  agreesToLeave(freeDraws: number): Promise<boolean> {
    return this.ask(this.tipFrameExit, `您还有${freeDraws}次免费抽奖次数,退出将清零!\n是否继续退出? `);
  }

  /** Whether the player pays for missing cards. The server asks for less than 0 beans if he lacks them. */
  async agreesToPay(beans: number): Promise<boolean> {
    // A function rather than a value, because the beans may change while the question is open and
    // are compared again after the answer.
    const isShort = () => GameUtil.userInfo.serverScore < beans;
    // A reply of -500 means that 500 beans are needed and the player lacks them, so he is offered
    // beans instead of being asked.
    if (beans < 0 || isShort()) return this.refuseFor(Math.abs(beans));
    const amount = amountText(beans);
    const question =
      '<color=#dce0ff>您当前夺宝卡数量不足</c>\n<color=#dce0ff>是否消耗</c>' +
      `<color=#ffd608><size=24> ${amount} </size></color><color=#dce0ff>幸运豆补足?</c> ` +
      `\n<color=#99cbff><size=18>${this.purchasesLeft}</size></c>`;
    if (!(await this.ask(this.tipFrameGoOn, question))) return false;
    return isShort() ? this.refuseFor(beans) : this.hasPurchases();
  }

  private hasPurchases(): boolean {
    if (this._leftExchanges <= 0) tell('您今日购买次数已耗尽，请提升VIP后再来！');
    return this._leftExchanges > 0;
  }

  /**
   * Answers no at once. The offer runs on by itself, and the draw isn't resumed after it.
   */
  private refuseFor(beans: number): false {
    GameUtil.offerBeans(beans, () => void this.offerRecharge());
    return false;
  }

  private async offerRecharge(): Promise<void> {
    if (await this.ask(this.tipFrameRecharge, '您的幸运豆不足,请充值 ')) this.onClickBeans();
  }

  private ask(frame: Node, text: string): Promise<boolean> {
    // Hides the frames of the other questions, since an earlier one may still be active.
    for (const each of [this.tipFrameGoOn, this.tipFrameRecharge, this.tipFrameExit]) each.active = each === frame;
    this.exchangeRich.string = text;
    this.exchangeNode.active = true;
    return new Promise(resolve => (this.answer = resolve));
  }
}
