/*
 * Shows two task lists and lets the player claim what is finished. A reply sets the row counts in
 * initView, and the row callbacks then fill each row from the same reply in this.data. A tap comes
 * back to clickStateCb as a text with status and task id, and a claim runs as a turn that deals
 * the cards it has won.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { CmdCode, type WorldCup22Card, type WorldCup22Task, type WorldCup22TaskPage } from '@game/common/proto';
import { bind, type ClickEvent, List, type Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import {
  isUniversal,
  option,
  Option,
  PlayerCardUtils,
  WorldCupQualityEnum,
  WorldCupSubContentIndex,
  WorldCupSubMsgMap,
} from './Activity410data';
import { dealing } from './cards';

/** The tasks of the day and of the week. */
export class Activity410Task extends EventPage<WorldCup22TaskPage> {
  dayList = bind(List);
  weekList = bind(List);

  protected page = WorldCupSubMsgMap[WorldCupSubContentIndex.TASK];
  protected override afterTurn = [CmdCode.WORLD_CUP22_TASK_PAGE, CmdCode.WORLD_CUP22_PAGE];

  /**
   * Rows and tasks are matched by index alone, so the list shows the order of the reply.
   */
  listCallDay(row: Node, index: number): void {
    if (this.data) this.listCall(row, this.data.dayTaskList[index]);
  }

  listCallWeek(row: Node, index: number): void {
    if (this.data) this.listCall(row, this.data.weekTaskList[index]);
  }

  /**
   * Takes apart the text that listCall has built: "2/15" becomes status 2 and taskId 15. A tap in
   * another state than KLJ sends nothing.
   */
  clickStateCb({ target }: ClickEvent, task: string): void {
    GameUtil.unMadClick(target);
    const [status, taskId] = task.split('/').map(Number);
    if (status === GameTaskCommonState.KLJ) this.requestGetTaskAward(taskId);
  }

  protected initView({ dayTaskList, weekTaskList }: WorldCup22TaskPage): void {
    this.dayList.numItems = dayTaskList.length;
    this.weekList.numItems = weekTaskList.length;
  }

  /**
   * Reads only the first card of awardCardItem. A record without taskItem leaves the row as it
   * was.
   */
  private listCall(row: Node, { taskItem, awardCardItem: [card] }: WorldCup22Task): void {
    if (!taskItem) return;
    const item = row.component(newTaskItem).initTaskItem(taskItem);
    item.writeProgressInFull(taskItem);
    GameUtil.setButtonClickEvent<Activity410Task>(
      item.StateBtn,
      this,
      'clickStateCb',
      `${taskItem.status}/${taskItem.taskId}`,
    );
    // Must follow initTaskItem, which fills the award cells. It needs a second cell to write over.
    if (card) this.showCard(item.awardLayout.children[1].component(AwardIconComponent), card);
  }

  /** The card takes the place of the second award. */
  private showCard(cell: AwardIconComponent, card: WorldCup22Card): void {
    // A universal card is known by its position, so its quality is replaced before the frame is
    // looked up.
    const quality = isUniversal(card) ? WorldCupQualityEnum.UNIVER : card.quality;
    const { card: frame } = PlayerCardUtils.getCardInfoByQuality(quality);
    cell.setIconCustomIdCount(frame, `x${getNumStrKeepPointTwo(card.count)}`);
  }

  private requestGetTaskAward(taskId: number): void {
    void this.play(
      option(Option.CLAIM_TASK, taskId),
      dealing(({ cards }) => cards),
    );
  }
}
