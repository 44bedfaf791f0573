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

function coloured(name: string, isSpecial: boolean): string {
  if (/<.+>/.test(name)) return name;
  const [base, digits] = isSpecial ? ['#DA6A38', '#D20001'] : ['#248DD7', '#1754AA'];
  return `<color=${base}>${name.replace(/\d+/g, `<color=${digits}>$&</c>`)}</c>`;
}

function present(awards: readonly Award[], { addPowerValue: cnt }: ChengJiuAwardResp): void {
  const { zhanliIcon: img, zhanliName: name } = ChengJiuConstanVals;
  const props = awards.filter(({ id }) => id !== ConstantVals.PROPDATA_LUCKYSCORE);
  credit(props);
  if (props.length < awards.length) GameUtil.queryUserScore();
  GameUtil.onShowAwardLayer([
    ...awards,
    ...(cnt > 0 ? [{ id: ConstantVals.PROPDATA_CHENGJIUZL, cnt, img, name }] : []),
  ]);
}

/** The achievements of one tab, a page more each time that the list is pulled past its end. */
export class ChengJiuTask extends WebsocketComponent {
  p_list = bind(List);
  p_topItem = bind(TaskItemC);
  p_redPointAry = bindAll(Node);

  private _currentIndex = 0;
  private _data?: ChengJiuTaskPageResp;
  private _taskData: ChengJiuTaskItem[] = [];
  private readonly _queryPage = new Set<number>();

  override onLoad(): void {
    this.listen(CmdCode.CHENG_JIU_TASK_PAGE, buildProto.ChengJiuTaskPageResp, this.showPage);
    // Of a list in pages, only the last would be asked again.
    events.on(GAINED, by => by || this.switchView(this._currentIndex), this);
    this.p_list.node.on('bounce', this.onScrollEvent, this);
  }

  switchView(tagType: number): void {
    this._queryPage.clear();
    this.sendLoginMsg(CmdCode.CHENG_JIU_TASK_PAGE, buildProto.ChengJiuTaskReq, { tagType, page: 1 });
  }

  listCall(cell: Node, index: number): void {
    this.showTask(cell.component(TaskItemC), this._taskData[index], index);
  }

  private onScrollEvent(edge: string): void {
    if (edge === 'bottom') this.queryPage();
  }

  private queryPage(): void {
    if (!this._data || this._data.currentPage >= this._data.totalPage) return;
    const next = this._data.currentPage + 1;
    const body = { tagType: this._currentIndex, page: this._queryPage.has(next) ? -1 : next };
    this.sendLoginMsg(CmdCode.CHENG_JIU_TASK_PAGE, buildProto.ChengJiuTaskReq, body);
  }

  private showPage(page: ChengJiuTaskPageResp): void {
    const { tagType, currentPage, taskList, rpList } = page;
    if (currentPage === 1) this.showFirstPage(taskList, tagType !== this._currentIndex);
    else if (currentPage > 1 && !this._queryPage.has(currentPage)) this._taskData.push(...taskList);
    this._queryPage.add(currentPage);
    this._data = page;
    this._currentIndex = tagType;
    this.p_redPointAry.forEach((dot, tab) => (dot.active = rpList[tab] ?? false));
    this.p_list.numItems = this._taskData.length;
  }

  /** It alone decides what is pinned. */
  private showFirstPage(tasks: readonly ChengJiuTaskItem[], isNewTab: boolean): void {
    const pinned = tasks[0]?.special ? tasks[0] : undefined;
    const { y, height } = _allViewData[pinned ? 'half' : 'all'];
    this._taskData = tasks.filter(task => task !== pinned);
    // Before anything below draws rows of the longer page that was there.
    this.p_list.numItems = this._taskData.length;
    this.p_topItem.node.active = pinned !== undefined;
    if (pinned) this.showTask(this.p_topItem, pinned, 0);
    Object.assign(this.p_list.node, { y, height });
    this.p_list.node.get('view').height = height;
    if (isNewTab) this.p_list.scrollTo(0, 0);
  }

  private showTask(row: TaskItemC, { taskItem: task, special, powerValue }: ChengJiuTaskItem, index: number): void {
    if (!task) return;
    row.setDataByProto({ ...task, name: coloured(task.name, special) }, index, () => this.claim(task.taskId));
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
