/*
 * Shows a list of spending goals with their awards and claims them one at a time. The page asks
 * for its home data on load; showHome turns the answer into the goal rows of GoalPage, and a claim
 * asks for the same data again. The command codes and the opening words are fields, so that a
 * subclass can reuse the whole flow for another count.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PureUtils } from '@game/client/util/PureUtils';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type TkCostHomeResp } from '@game/common/proto';
import { bind, Label, type Node, RichText } from '@game/engine';
import { taskStateOf } from '@game/common/data/claims';
import { GoalPage } from '../centre/GoalPage';

const WORDS = ['#2D75BF', 20] as const;
const NUMBERS = ['#FE3333', 21] as const;

/** Awards for the coupons that were spent today. */
export class Activity_316 extends GoalPage {
  ruleLabel = bind(Label);
  tipsLabel = bind(Label);

  /**
   * The wide type is needed here: without it the field would take the literal type of this one
   * code, and Activity_320 could not override it with another.
   */
  protected readonly home: number = CmdCode.TICKET_COST_HOME;
  protected readonly award: number = CmdCode.TICKET_COST_AWARD;
  protected readonly firstWords: string = '当日消耗';

  override onLoad(): void {
    super.onLoad();
    // The listener is in place before the request goes out, so the answer finds it.
    this.listen(this.home, buildProto.TkCostHomeResp, this.showHome);
    this.sendLoginMsg(this.home);
  }

  /**
   * Writes the count uncapped before the goal: 80 spent towards 50 reads as 80, then 50.
   */
  protected showProgress(row: Node, { has, need }: { has: number; need: number }): void {
    row.get('label', RichText).string = PureUtils.getRichTextByArray([
      [this.firstWords, ...WORDS],
      [[has, need].map(count => getNumStrKeepPointTwo(count)).join('/'), ...NUMBERS],
      ['点券', ...WORDS],
    ]);
  }

  protected claim(tickets: number): Promise<unknown> {
    // The goal is named to the server by its tickets value, the field that showHome shows as the
    // need.
    const claim = request(this.award, buildProto.TkCostAwardResp, buildProto.TkCostAwardReq, { tickets });
    return playTurn(this, claim, {
      present(awards, { totalScore }) {
        GameUtil.GetReward(awards);
        BackpackManager.refreshHallAllScore(totalScore);
      },
      refresh: () => this.sendLoginMsg(this.home),
    });
  }

  protected goOn(): void {
    GameUtil.openMall();
    closeViews(ViewConstantVals.ACTIVITY);
  }

  private showHome({ playRule, actTime, tips, itemList }: TkCostHomeResp): void {
    this.ruleLabel.string = playRule;
    this.tipsLabel.string = tips;
    this.showGoals(
      actTime,
      itemList.map(({ doneCount, tickets, awards, status }) => ({
        has: doneCount,
        need: tickets,
        awards,
        state: taskStateOf(status),
      })),
    );
  }
}
