/*
 * Lists mechas that can be sent to work for a price and come back with something to collect. Each
 * page reply becomes rows through rowsOf and showRow, and stateOf alone decides what a row shows
 * and what its button sends, so the two can't disagree. Times run down on the client from the
 * page's numbers and its age. When a work ends, the page is asked for again, as only a new page
 * changes a row's state.
 */
import { ListPage } from '@game/client/handle/layerScript/Activity/kit/ListPage';
import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { conveTimeToZh } from '@game/client/util/pure/durations';
import { buildProto, CmdCode, type MechaEmployInfo, type MechaEmployPageRes } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, type Node } from '@game/engine';
import { MeChaSubMsgMap, MeChaSubViewEnum, option } from './MeChaData';
import { MeChaRole } from './MeChaRole';

/** The faces of a row's button. */
type State = 'exchange' | 'working' | 'get' | 'unget';

/**
 * While work is set, remain plays no part: a mecha with 30 seconds left is "working", and with 0
 * it is "exchange", ready to collect. Without work, remain decides between "get" and "unget".
 */
function stateOf({ work, workTimeRemain, remain }: MechaEmployInfo): State {
  if (work) return workTimeRemain > 0 ? 'working' : 'exchange';
  return remain > 0 ? 'get' : 'unget';
}

function workTime(seconds: number): string {
  const { hour_str, min_str, second_str } = conveTimeToZh(seconds);
  return `${hour_str}小时${min_str}分${second_str}秒`;
}

/** The mechas that can be sent out to work. */
export class MeChaEmploy extends ListPage<MechaEmployPageRes, MechaEmployInfo> {
  mechaList = bind(List);
  tips = bind(Label);

  protected page = MeChaSubMsgMap[MeChaSubViewEnum.ZSQL];
  protected override isLoginMsg = false;
  protected override afterTurn = [CmdCode.MECHA_EMPLOY_PAGE, CmdCode.MECHA_RP];

  async clickMechaCb(event: ClickEvent): Promise<void> {
    const row = this.rowAt(event);
    const { EMPLOY, COLLECT } = buildProto.MechaOperation;
    // The two states with null send nothing, so a click on a running or used up row ends here.
    const operation = { get: EMPLOY, exchange: COLLECT, working: null, unget: null }[stateOf(row)];
    // The price may be paid in beans, of which no reply tells.
    if (operation && (await this.play(option(operation, row.id)))) GameUtil.queryUserScore();
  }

  protected override get list() {
    return this.mechaList;
  }

  protected override initView(data: MechaEmployPageRes): void {
    this.tips.string = data.tips;
    super.initView(data);
    // Idle rows are left out, as their time would count as a wait that has no end to report.
    const works = this.rows.filter(({ work }) => work).map(({ workTimeRemain }) => workTimeRemain);
    this.countWaits(works, () => this.showWorkTimes(), this.askUntilAnswered);
  }

  protected rowsOf({ employInfo }: MechaEmployPageRes) {
    return employInfo;
  }

  protected showRow(node: Node, row: MechaEmployInfo): void {
    const state = stateOf(row);
    node.get('mechaRole', MeChaRole).initMeChaByID(row.id);
    showOnly(node.get('state1'), state);
    node.get('leftTime').active = state === 'get';
    node.get('leftTime/layout/times', Label).string = `${row.remain}次`;
    // A finished work names neither face: its time is over, and the price belongs to a mecha that
    // is yet to be sent.
    showOnly(node.get('state2'), row.work ? (state === 'working' ? 'time' : undefined) : 'price');
    if (state === 'working') this.showWorkTime(node, row);
    if (!row.work && row.cost)
      node
        .get('state2/price/layout/award', AwardIconComponent)
        .setIconCustomCount(row.cost.id, `x${awardCountText(row.cost.id, row.cost.count)}`);
  }

  private showWorkTimes(): void {
    this.rows.forEach((row, index) => {
      // A row may have no node in the list at this moment, so it is skipped.
      const node = this.list.getItemByListId(index);
      if (node && stateOf(row) === 'working') this.showWorkTime(node, row);
    });
  }

  private showWorkTime(node: Node, { workTimeRemain }: MechaEmployInfo): void {
    // The row keeps the number it came with. With 90 seconds left on a page that is 30 seconds
    // old, 60 are shown, and a late page stops at zero.
    node.get('state2/time/layout/time', Label).string = workTime(Math.max(0, workTimeRemain - this.age));
  }

  /** A work has ended. If the request were lost, the row would stay as it is. */
  private readonly askUntilAnswered = (): void => {
    this.refresh();
    // It passes itself on as the end of a one second count, so the asking repeats.
    this.countDown(1, () => {}, this.askUntilAnswered);
  };
}
