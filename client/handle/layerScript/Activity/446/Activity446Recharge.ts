/*
 * Shows a recharge award for each day and one for the run of days, and lets the player claim them.
 * Both kinds share initItem and the click handler, told apart by the index RUN. A claim or repair
 * goes out through operate.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { Charge, ChargeState } from '@game/common/data/activity446';
import { CmdCode, type KhznqChargeDay, type KhznqChargePage } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity446SubMsgMap, Activity446ViewEnum, HUB_PAGES } from './Activity446Data';
import { paramOption, ParamOption } from './options';

/** The children of a row's "state", by its state. */
const FACES = ['bq', 'cz', 'get', 'already', 'unact'];
/** The row of the whole run, in the place of a day's index. */
const RUN = -1;

/** Pays for each day with a recharge, and once more for a run of them. */
export class Activity446Recharge extends EventPage<KhznqChargePage> {
  rechargeList = bind(List);
  rechargeMainItem = bind(Node);

  protected page = Activity446SubMsgMap[Activity446ViewEnum.RECHARGE];
  protected override afterTurn = [...HUB_PAGES, CmdCode.KHZNQ_CHARGE_PAGE];

  listCall(row: Node, index: number): void {
    if (this.data) this.initItem(row, this.data.dayAward[index], index);
  }

  /**
   * The run's row is not in the list, so indexOf gives -1, which is RUN. A missed run is repaired
   * while free repairs remain, otherwise it leads to the top-up view like an unpaid entry. A
   * missed day does nothing.
   */
  clickRechangeItemCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const index = this.rechargeList.indexOf(target);
    const entry = index === RUN ? this.data?.accAward[0] : this.data?.dayAward[index];
    if (!entry) return;
    const canRepair = index === RUN && entry.state === ChargeState.MISSED;
    if (entry.state === ChargeState.CLAIMABLE)
      this.operate(entry.days, index === RUN ? Charge.CLAIM_RUN : Charge.CLAIM_DAY);
    else if (canRepair && this.data!.freeCount > 0) this.operate(entry.days, Charge.REPAIR);
    else if (canRepair || entry.state === ChargeState.UNPAID) GameUtil.openTopUp({ anySum: true });
  }

  /**
   * The run's row stands outside the list and is filled by hand, if the page has one.
   */
  protected initView({ dayAward, accAward }: KhznqChargePage): void {
    this.rechargeList.numItems = dayAward.length;
    if (accAward.length > 0) this.initItem(this.rechargeMainItem, accAward[0], RUN);
  }

  /**
   * The state picks the face by its index: 2 shows "get". Only a missed run also shows how many
   * free repairs are left.
   */
  private initItem(row: Node, { days, awards, state }: KhznqChargeDay, index: number): void {
    const isRun = index === RUN;
    row.get(isRun ? 'title/title_2/day' : 'title/title_1/day', Label).string = isRun
      ? `连充满${days}天`
      : `第${days}天`;
    GameUtil.setAwardIconComponent(row.get('awards').children, awards);
    showOnly(row.get('state'), FACES[state]);
    if (isRun && state === ChargeState.MISSED)
      row.get('state/bq/layout/times', Label).string = `x${this.data?.freeCount}`;
  }

  /**
   * The day count names the entry, and the operation tells claim from repair.
   */
  private operate(days: number, operation: number): void {
    void this.play(paramOption(ParamOption.RECHARGE, days, operation));
  }
}
