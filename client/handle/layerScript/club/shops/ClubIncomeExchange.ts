/*
 * Lets the player set how many of a gift he wants and sends the exchange. The income view fills in
 * `myTicket`, `price` and `giftId` before it shows the panel. `count` holds the number: the
 * buttons and the end of typing go through `setCount`, which keeps it at 0 or more and shows it on
 * the label, while typing itself writes to `count` directly.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, Component, EditBox, Label } from '@game/engine';

/** How far a press goes: by one, or to the end. */
export const Step = { one: '1', end: '0' } as const;

/** The income view's panel that asks how many of a gift are wanted. */
export class ClubIncomeExchange extends Component {
  p_editBox = bind(EditBox);
  /** Shows the count over the entry, except while the player types. */
  exChangeNode = bind(Label);

  myTicket = 0;
  price = 0;
  giftId = 0;
  private count = 0;

  onClickAdd(_: unknown, step: string): void {
    // A press to the end takes as many as the tickets can pay for: 250 tickets at a price of 60
    // give 4. Single steps may go beyond that, and `onExchangeClick` makes the check.
    this.setCount(step === Step.one ? this.count + 1 : Math.floor(this.myTicket / this.price));
  }

  onClickReduce(_: unknown, step: string): void {
    this.setCount(step === Step.one ? this.count - 1 : 0);
  }

  onEditDidBegan(): void {
    this.exChangeNode.node.active = false;
  }

  editBoxCallBack({ string }: EditBox): void {
    // Only stores the number, since `setCount` would empty the box while the player is still
    // typing. Text that starts with no number parses to NaN and counts as 0.
    this.count = parseInt(string, 10) || 0;
  }

  onEditDidEnd(): void {
    this.setCount(this.count);
  }

  onExchangeClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.p_editBox.blur();
    if (this.count === 0) return void ResourceLoadUtil.openTipsSml('请输入数量', { time: 1, isShielding: false });
    const exchange = request(
      CmdCode.LABOUR_UNION_INCOME_EXCHANGE,
      buildProto.LabourUnionIncomeExchangeResp,
      buildProto.LabourUnionIncomeExchangeReq,
      { gid: this.giftId, exCount: this.count },
    );
    // Spending the last ticket is allowed: 4 pieces at 60 pass with 240 tickets, 5 do not.
    if (this.count * this.price > this.myTicket) tell('剩余可用贡献券不足~');
    else void playTurn(this, exchange, { refresh: () => ask(CmdCode.LABOUR_UNION_INCOME_PAGE) });
  }

  onClickClose(): void {
    this.node.active = false;
  }

  private setCount(count: number): void {
    // A typed -3 becomes 0 here when typing ends, and so does a step down from 0.
    this.count = Math.max(0, count);
    this.exChangeNode.string = `${this.count}`;
    this.exChangeNode.node.active = true;
    // The placeholder is emptied along with the text, so that nothing shows beneath the label.
    this.p_editBox.string = this.p_editBox.placeholder = '';
  }
}
