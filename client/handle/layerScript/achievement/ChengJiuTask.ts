/*
 * Loads the tasks of a tab page by page, draws them and claims their awards. Each reply goes
 * through showPage, which files it by page number, joins the pages that have come and passes them
 * to showTasks. _currentIndex changes only there, so the old tab stays in place until the new one
 * answers. Claims and gains from elsewhere lead back to switchView, which asks again for what is
 * loaded.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { GAINED } from '@game/client/util/views/turns';
import {
  type Award,
  buildProto,
  type ChengJiuAwardResp,
  type ChengJiuTaskItem,
  type ChengJiuTaskPageResp,
  CmdCode,
} from '@game/common/proto';
import { bind, bindAll, events, List, Node } from '@game/engine';
import { credit } from '../award/credit';
import { ChengJiuConstanVals } from './ChengJiuConstantVals';

/** The list's place and height, below a pinned task and without one. */
const _allViewData = { half: { y: -52, height: 364 }, all: { y: 0, height: 468 } };

/**
 * A name that already has tags is left alone. Otherwise each run of digits gets its own colour
 * inside the base colour; the digits are replaced before the outer tag is added, so its hex code
 * is not touched.
 */
function coloured(name: string, isSpecial: boolean): string {
  if (/<.+>/.test(name)) return name;
  const [base, digits] = isSpecial ? ['#DA6A38', '#D20001'] : ['#248DD7', '#1754AA'];
  return `<color=${base}>${name.replace(/\d+/g, `<color=${digits}>$&</c>`)}</c>`;
}

/**
 * The lucky score is not credited as a prop but queried anew. With three awards, one of them the
 * score, two are credited, the score is queried, and the layer shows four entries, the gained
 * power being last.
 */
function present(awards: readonly Award[], { addPowerValue: cnt }: ChengJiuAwardResp): void {
  const { zhanliIcon: img, zhanliName: name } = ChengJiuConstanVals;
  const props = awards.filter(({ id }) => id !== ConstantVals.PROPDATA_LUCKYSCORE);
  credit(props);
  if (props.length < awards.length) GameUtil.queryUserScore();
  GameUtil.onShowAwardLayer([...awards, { id: ConstantVals.PROPDATA_CHENGJIUZL, cnt, img, name }]);
}

/** The achievements of one tab, a page more each time that the list is scrolled to its end. */
export class ChengJiuTask extends WebsocketComponent {
  p_list = bind(List);
  p_topItem = bind(TaskItemC);
  p_redPointAry = bindAll(Node);

  private _currentIndex = 0;
  private _data?: ChengJiuTaskPageResp;
  /** By page, the tasks of the tab that have come. */
  private _pages: ChengJiuTaskItem[][] = [];
  private _taskData: ChengJiuTaskItem[] = [];

  override onLoad(): void {
    this.listen(CmdCode.CHENG_JIU_TASK_PAGE, buildProto.ChengJiuTaskPageResp, (page, ext) => {
      this.showPage(page);
      // Of a list in pages, only the last is asked again by itself.
      if (ext?.check && this._pages.length > 1) this.switchView(this._currentIndex);
    });
    // A gain that comes with a truthy value is passed over; the others reload the tab.
    events.on(GAINED, by => by || this.switchView(this._currentIndex), this);
    this.p_list.node.on('endReached', this.onScrollEvent, this);
  }

  /** Asks for the tab's first page, or anew for all that the player has brought up of the tab that is there. */
  switchView(tagType: number): void {
    // With three pages loaded, the same tab asks for pages 1 to 3; a different tab asks for page 1
    // alone.
    const pages = tagType === this._currentIndex ? this._pages.length : 0;
    for (let page = 1; page <= Math.max(1, pages); page++) this.askPage(tagType, page);
  }

  listCall(cell: Node, index: number): void {
    this.showTask(cell.component(TaskItemC), this._taskData[index], index);
  }

  private onScrollEvent(): void {
    this.queryPage();
  }

  private queryPage(): void {
    // With two of three pages loaded this asks for page 3, and with all three it asks for nothing.
    if (this._data && this._pages.length < this._data.totalPage)
      this.askPage(this._currentIndex, this._pages.length + 1);
  }

  private askPage(tagType: number, page: number): void {
    this.sendLoginMsg(CmdCode.CHENG_JIU_TASK_PAGE, buildProto.ChengJiuTaskReq, { tagType, page });
  }

  private showPage(page: ChengJiuTaskPageResp): void {
    const { tagType, currentPage, taskList, rpList } = page;
    const isNewTab = tagType !== this._currentIndex;
    if (isNewTab) this._pages = [];
    // Pages count from 1. Storing by number means that a repeated reply replaces its page instead
    // of adding rows twice, and flat skips the gap if a later page comes first.
    if (currentPage > 0) this._pages[currentPage - 1] = taskList;
    this._data = page;
    this._currentIndex = tagType;
    this.p_redPointAry.forEach((dot, tab) => (dot.active = rpList[tab] ?? false));
    this.showTasks(this._pages.flat(), isNewTab);
  }

  private showTasks(tasks: readonly ChengJiuTaskItem[], isNewTab: boolean): void {
    const pinned = tasks[0]?.special ? tasks[0] : undefined;
    // Only the first task can be pinned. The list then loses 104 of its height and moves by half
    // of that, 52.
    const { y, height } = _allViewData[pinned ? 'half' : 'all'];
    this._taskData = tasks.filter(task => task !== pinned);
    // Before anything below draws rows of the longer page that was there.
    this.p_list.numItems = this._taskData.length;
    this.p_topItem.node.active = pinned !== undefined;
    if (pinned) this.showTask(this.p_topItem, pinned, 0);
    Object.assign(this.p_list.node, { y, height });
    this.p_list.node.get('view').height = height;
    // Further pages and reloads of the same tab leave the scroll position as it is.
    if (isNewTab) this.p_list.scrollTo(0, 0);
  }

  private showTask(row: TaskItemC, { taskItem: task, special, powerValue }: ChengJiuTaskItem, index: number): void {
    if (!task) return;
    row.setDataByProto({ ...task, name: coloured(task.name, special) }, index, () => this.claim(task.taskId));
    // The power takes the cell after the last award: with two awards that is p_award[2]. If the
    // row has no such cell, the power is left out.
    const powerCell = row.p_award[task.awards.length]?.component(AwardIconComponent);
    powerCell?.setIconCustomIdCount(powerValue > 0 ? ChengJiuConstanVals.zhanliIcon : undefined, `${powerValue}`);
  }

  private claim(taskId: number): void {
    const claim = request(CmdCode.CHENG_JIU_AWARD, buildProto.ChengJiuAwardResp, buildProto.ChengJiuAwardReq, {
      taskId,
    });
    void playTurn(this, claim, { present, refresh: () => this.switchView(this._currentIndex) });
  }
}
