/*
 * Asks for a number of tickets and sends them to one member. The members list sets `giveMinCount`
 * and calls `resetTipsInfo` to name the receiver and open the panel, then again after a gift with
 * the new limit. The reply to a gift is not used here; the list has its own listener for it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { buildProto, CmdCode, type LabourUnionIncomeMember } from '@game/common/proto';
import { bind, type ClickEvent, EditBox, Label, Node } from '@game/engine';

/** The members list's panel that asks how many tickets one of them shall get. */
export class ClubIncomeGiveTips extends WebsocketComponent {
  p_editBox = bind(EditBox);
  p_tipsLb = bind(Label);

  giveMinCount = 1;
  /**
   * What the receiver may still get. The list also compares it with newly loaded pages to notice a
   * gift whose answer was lost.
   */
  leftGiveCount = 0;
  memUserId = 0;
  private stepped = 0;

  resetTipsInfo({ memUserId, maxGiveCount }: LabourUnionIncomeMember): void {
    this.memUserId = memUserId;
    this.leftGiveCount = maxGiveCount;
    this.p_tipsLb.string = ` 该玩家本周还可打赏${maxGiveCount}贡献券`;
    this.p_editBox.placeholder = `打赏额度必须是${this.giveMinCount}的整数倍`;
    this.node.active = true;
  }

  onClickAdd({ target }: ClickEvent): void {
    this.step(target, 1);
  }

  onClickReduce({ target }: ClickEvent): void {
    this.step(target, -1);
  }

  onExchangeClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const giveCount = parseInt(this.p_editBox.string, 10);
    // An empty box parses to NaN. The comparison below is false for NaN and would let it through,
    // so it has to be caught first.
    if (Number.isNaN(giveCount)) return briefTip('请输入数量');
    // The limit itself may be given: with 20 left, 20 is sent and 21 is turned down without asking
    // the server.
    if (giveCount > this.leftGiveCount) return tell('可用贡献券不足 该玩家本周可打赏数量已达上限');
    const [reply, body] = [buildProto.LabourUnionIncomeGiveResp, buildProto.LabourUnionIncomeGiveReq];
    void this.askLoginData(CmdCode.LABOUR_UNION_INCOME_GIVE, reply, body, { memUserId: this.memUserId, giveCount });
  }

  onClickClose(): void {
    this.node.active = false;
  }

  private step(button: Node, by: number): void {
    GameUtil.unMadClick(button);
    // Stepping down stops at 0, so two presses down from 1 leave 0.
    this.stepped = Math.max(0, this.stepped + by);
    this.p_editBox.string = `${this.stepped}`;
  }
}
