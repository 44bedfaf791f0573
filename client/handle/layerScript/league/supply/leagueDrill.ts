/*
 * Lists the season's challenges beside those of one week, with the week's progress and a tab for
 * each week. `refreshPage` is the one way to draw: a new page and a tapped tab both go through it,
 * and the tab reuses the stored page. It sorts the tasks into two arrays, which the lists read by
 * index, both to render a row and to find the task whose button was pressed. Claims of a task, of
 * a week's progress or of everything share one request and differ in type and target.
 */
import { SpriteFreamChange } from '@game/client/util/Components/buttons/SpriteFreamChange';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { ClaimStatus } from '@game/common/data/claims';
import { ChallengeClaim } from '@game/common/data/league';
import { buildProto, CmdCode, type CmTask, type LeagueChallengePage } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node, Prefab, ProgressBar } from '@game/engine';
import { isClaimable } from '../Activity417Data';
import { ratio, showTask } from '../drawing';
import { leagueProto } from './leagueProto';

const SEASON = 0;
/** For the statuses 1 to 3. */
const MARKS = ['klq', 'wwc', 'ylq'];

/** The challenges of the season and of one week. */
export class leagueDrill extends leagueProto<LeagueChallengePage> {
  p_seasonList = bind(List);
  p_recommendList = bind(List);
  weekTabs = bind(Node);
  tabPrefab = bind(Prefab);
  taskProgress = bind(Node);
  claimMask = bind(Node);

  private _serverData = buildProto.LeagueChallengePage.create({});
  /** 0 until a tab is chosen. */
  private _targetWeek = 0;
  /**
   * The week that the server counts as current. Tabs beyond it are shown locked and ignore a tap.
   */
  private _curWeek = 0;
  private _seasonData: CmTask[] = [];
  private _recommendData: CmTask[] = [];

  /**
   * The target is 0 as long as no tab has been chosen.
   */
  readonly onBtnWeekGet = () => this.claimFor(ChallengeClaim.WEEK, this._targetWeek);
  readonly onBtnGetAll = () => this.claimFor(ChallengeClaim.ALL, -1);

  onBtnGet({ target }: ClickEvent): void {
    const list = target.getComponentInParents(List);
    // The row's index leads to the task because the array is still in the order in which the list
    // was drawn.
    if (list) this.claimFor(ChallengeClaim.TASK, this.tasksIn(list)[list.indexOf(target)].taskId);
  }

  onBtnWeeks({ target }: ClickEvent): void {
    const week = this.weekTabs.children.indexOf(target) + 1;
    if (week > this._curWeek) return;
    this._targetWeek = week;
    this.refreshPage();
  }

  override refreshPage(page = this._serverData): void {
    this._serverData = page;
    this._curWeek = page.week;
    // Until a tab is chosen, the view follows the server's week; afterwards it stays on the
    // choice, also when a claim brings a new page.
    const wanted = this._targetWeek || page.week;
    // A week without a progress entry of its own shows the last one there is.
    const progress = page.taskProgressList[wanted - 1] ?? page.taskProgressList.at(-1);
    if (progress) this.showProgress(wanted, progress);

    // Category 0 is the season and the others are week numbers, so the highest is the count of
    // weeks. The 0 in front covers an empty list, which would give -Infinity.
    const weeks = Math.max(0, ...page.taskList.map(({ category }) => category));
    // If week 3 is wanted but the tasks reach just to week 2, the tasks and the marked tab are
    // those of week 2.
    const shown = Math.min(wanted, weeks);
    this._seasonData = this.tasksOf(SEASON);
    // Without this check, 0 would be taken as the season's category, and its tasks would stand in
    // both lists.
    this._recommendData = shown ? this.tasksOf(shown) : [];
    this.showTabs(weeks, shown);
    // The mask covers the claim button when neither the tasks in view nor the progress has
    // anything to claim.
    this.claimMask.active = ![...this._seasonData, ...this._recommendData, progress].some(it => it && isClaimable(it));
    for (const list of [this.p_seasonList, this.p_recommendList]) list.numItems = this.tasksIn(list).length;
  }

  showSeasonTask(row: Node, index: number): void {
    showRow(row, this._seasonData[index]);
  }

  showWeekTask(row: Node, index: number): void {
    showRow(row, this._recommendData[index]);
  }

  private tasksIn(list: List): CmTask[] {
    return list === this.p_seasonList ? this._seasonData : this._recommendData;
  }

  private tasksOf(category: number): CmTask[] {
    const entries = this._serverData.taskList.filter(entry => entry.category === category);
    // Sorted by status, with the claimable ones in front and the claimed ones at the end.
    // `flatMap` makes a new array, so the stored page keeps its order.
    return entries.flatMap(({ taskInfo }) => taskInfo ?? []).sort((a, b) => a.status - b.status);
  }

  private showProgress(week: number, { awards, doneCount, needCount, status }: CmTask): void {
    const block = this.taskProgress;
    GameUtil.setAwardIconComponent([block.get('goods')], awards);
    block.get('script', Label).string = `第${week}周进度奖励`;
    block.get('count', Label).string = `${doneCount}/${needCount}`;
    block.get('progressBar', ProgressBar).progress = ratio(doneCount, needCount);
    block.get('get').active = status === ClaimStatus.CLAIMABLE;
    block.get('ylq').active = status === ClaimStatus.CLAIMED;
  }

  private showTabs(weeks: number, shown: number): void {
    ensureChildren(this.weekTabs, weeks, this.tabPrefab, (tab, index) => {
      const week = index + 1;
      tab.get('label', Label).string = `第${MathUtil.ChineseNumbers(week)}周`;
      tab.component(SpriteFreamChange).setSpriteFreamByIndex(Number(week === shown));
      tab.get('lock').active = week > this._curWeek;
      const progress = this._serverData.taskProgressList.at(index);
      // The dot looks at all tasks of the tab's own week and at its progress, so it can stay after
      // the last task is claimed.
      tab.get('redPoint').active = [...this.tasksOf(week), progress].some(it => it && isClaimable(it));
    });
  }

  private claimFor(type: number, targetId: number): void {
    const [reply, body] = [buildProto.LeagueChallengeRcvAwardResp, buildProto.LeagueChallengeRcvAwardReq];
    this.claim(request(CmdCode.XXLS_CHALLENGE_RCV_AWARD, reply, body, { type, targetId }));
  }
}

function showRow(row: Node, task: CmTask): void {
  showTask(task, row.get('script', Label), row.get('doneRate', Label));
  GameUtil.setAwardIconComponent([row.get('goods')], task.awards);
  // Statuses start at 1, so status 2 shows the mark at index 1, `wwc`, and hides the other two.
  MARKS.forEach((mark, index) => (row.get(mark).active = task.status === index + 1));
}
