/*
 * Shows the exchange of activity 426 on top of the shared task page. TaskPage takes the rows and
 * the claim request from here, while the exchange button sends its own turn through the same
 * `play`. Each page that arrives also refreshes the currency held, the price and the button.
 */
import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { Option } from '@game/common/data/activity426';
import { buildProto, CmdCode, type RetentionExchangePage } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { option } from './option';

/** Tasks that bring a currency, and what it is exchanged for. */
export class Act426Exchange extends TaskPage<RetentionExchangePage> {
  curAward = bind(AwardIconComponent);
  exTip = bind(Label);

  protected page = { cmdCode: CmdCode.RETENTION_EXCHANGE_PAGE, resp: buildProto.RetentionExchangePage };

  clickExchangeCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    void this.play(option(Option.EXCHANGE));
  }

  protected rowsOf({ taskItem }: RetentionExchangePage) {
    return taskItem;
  }

  protected claimOf({ taskId }: Task) {
    return option(Option.CLAIM_TASK, taskId);
  }

  protected override initView(page: RetentionExchangePage): void {
    super.initView(page);
    // A page without a cost falls back to zeros instead of failing.
    const { id = 0, count = 0, myCount = 0 } = page.cost ?? {};
    this.curAward.setIcon(id, myCount);
    this.exTip.string = awardCountText(id, count);
    // Holding exactly the price is enough: at a price of 10, a count of 9 disables the button and
    // 10 enables it.
    this.node.get('tiao/btn_ex', Button).interactable = myCount >= count;
  }
}
