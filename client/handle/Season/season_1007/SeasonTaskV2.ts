/*
 * Lists the season's tasks by day, week and season, and claims their awards. Choosing a list sets
 * its tab, and showPage asks for that list's page. The day's page brings its tasks directly, but
 * the week and season pages first lead to a second request for one week or one group. Each answer
 * ends in showTasks, which keeps the tasks and redraws the list. A claim goes through playTurn and
 * then asks again for the list, the red points and the season's page.
 */
import {
  SeasonActConfig,
  SeasonChallengeTaskState as TaskState,
  SeasonChallengeType,
  SeasonChallengeWeekTaskState as WeekState,
} from '@game/client/handle/Season/season_1/SeasonOneData';
import { isWeekOpen, taskAward, weekAward } from '@game/client/handle/Season/season_1/taskRequests';
import { goTo } from '@game/client/handle/Season/season_1/taskTexts';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { WeekAwardState } from '@game/common/data/seasonCentre';
import {
  type Award,
  buildProto,
  CmdCode,
  type SeasonSeasonTaskPage,
  type SeasonTask,
  type SeasonTaskMainPage,
  type SeasonWeekTaskPage,
  type SeasonWeekTasksInfoResp,
} from '@game/common/proto';
import { Animation, bind, bindAll, type ClickEvent, Label, List, Node, ProgressBar } from '@game/engine';
import { Season1007Config } from './Season1007Config';
import { checkRule } from './seasonRules';

const { DAY, WEEK, SEASON } = SeasonChallengeType;
/**
 * Indexed by SeasonChallengeType, like the other groups of three in this class: day, week, season.
 * All of them have to keep this order.
 */
const PAGE_COMMANDS = [CmdCode.SEASON_TASK_DAY_PAGE, CmdCode.SEASON_TASK_WEEK_PAGE, CmdCode.SEASON_TASK_SEASON_PAGE];
const COLOURS = { content: '#003371', num: '#d01100' };

/** The season's tasks behind a screen on which one of the three lists is chosen. */
export class SeasonTaskV2 extends WebsocketComponent {
  /** Has the clips "viewShow" and "viewHide". */
  screens = bind(Animation);
  /** By list of tasks. */
  dayTaskList = bind(List);
  weekTaskList = bind(List);
  seasonTaskList = bind(List);
  viewNode = bindAll(Node);
  rpList = bindAll(Node);
  /** The tabs above the lists, and the choices before them. */
  optionNode = bind(TagList);
  selectNode = bind(TagList);
  weekLayout = bind(TagList);
  weekProgress = bind(ProgressBar);
  weekProgressTitle = bind(Label);
  weekAwards = bind(Node);
  /** A note for the day's tasks. */
  taskTips = bind(Node);

  private _defaultType = DAY;
  /** -1 for the one that runs. */
  private _currentWeek = -1;
  private _weekOptionData?: SeasonWeekTaskPage;
  /**
   * The state of the shown week's final award, kept so that a click can tell whether there is
   * something to claim.
   */
  private finalState = 0;
  /**
   * Holds what each list draws, by type; the row callbacks and clickGetTaskAward read from here.
   */
  private readonly tasks: (readonly SeasonTask[])[] = [[], [], []];

  override onLoad(): void {
    this.selectNode.setTagSelectEvent((_tag, index) => this.clickSeasonChallengeOptionCb(index), -1);
    this.optionNode.setTagSelectEvent((_tag, index) => this.showPage(index), -1);
    this.listen(CmdCode.SEASON_TASK_MAIN_PAGE, buildProto.SeasonTaskMainPage, this.initTaskRedPoint);
    this.listen(CmdCode.SEASON_TASK_DAY_PAGE, buildProto.SeasonDayTaskPage, ({ tasks }) => this.showTasks(DAY, tasks));
    this.listen(CmdCode.SEASON_TASK_WEEK_PAGE, buildProto.SeasonWeekTaskPage, this.initWeekOptionInfo);
    this.listen(CmdCode.SEASON_TASK_WEEK_INFO, buildProto.SeasonWeekTasksInfoResp, this.initWeekTaskView);
    this.listen(CmdCode.SEASON_TASK_SEASON_PAGE, buildProto.SeasonSeasonTaskPage, this.requestSeasonGroup);
    this.listen(CmdCode.SEASON_TASK_SEASON_INFO, buildProto.SeasonSeasonTaskInfoResp, ({ tasks }) =>
      this.showTasks(SEASON, tasks),
    );
    this.listen(CmdCode.SEASON_TASK_UNLOCK_WEEK, buildProto.SeasonUnLockWeekTaskResp, ({ week }) => {
      // Remembering the unlocked week makes initWeekOptionInfo open its tab when the new page
      // arrives. A week of 0 or less leaves the choice as it was.
      if (week > 0) this._currentWeek = week;
      this.requestViewInfoByIndex();
    });
    ask(CmdCode.SEASON_TASK_MAIN_PAGE);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickRule(): void {
    checkRule(this, 'TASK');
  }

  clickHideTaskViewCb(): void {
    this.screens.play('viewHide');
    this.selectNode.setTotalTagByState(false);
  }

  /**
   * Tabs count from 0 and weeks from 1, so tab 2 asks for week 3. Nothing is asked before the week
   * page has arrived or while isWeekOpen says no.
   */
  clickWeekOptionCb(_event: ClickEvent | null, index: string): void {
    const tab = Number(index);
    const page = this._weekOptionData;
    if (page && isWeekOpen(page, tab, Season1007Config.SubViewConfig.LOCK)) this.requestWeekInfo(tab + 1);
  }

  clickWeekTaskAwardCb(): void {
    if (this.finalState !== WeekAwardState.CLAIMABLE) return;
    // The week is kept in a local because _currentWeek may have changed by the time the claim is
    // done; the refresh is for the week that was claimed.
    const week = this._currentWeek;
    this.claim(weekAward(week), () => {
      this.requestWeekInfo(week);
      ask(CmdCode.SEASON_ZHANLING_MAIN_PAGE);
    });
  }

  /**
   * Finds the task by the button's row in the list that is open. A button that isn't found gives
   * -1, which has no task, so nothing happens. A task with status GET is claimed, and one with
   * UN_GET takes the player to where it is done.
   */
  clickGetTaskAward({ target }: ClickEvent): void {
    const type = this._defaultType;
    const row = [this.dayTaskList, this.weekTaskList, this.seasonTaskList][type].indexOf(target);
    const task = this.tasks[type][row]?.task;
    // The request numbers its groups from 1, so type 0 goes out as 1.
    if (task?.status === TaskState.GET) this.requestTaskAward(type + 1, task.taskId);
    if (task?.status === TaskState.UN_GET) goTo(task);
  }

  listCallDay(row: Node, index: number): void {
    this.listCallTaskItem(row, this.tasks[DAY][index]);
  }

  listCallWeek(row: Node, index: number): void {
    this.listCallTaskItem(row, this.tasks[WEEK][index]);
  }

  listCallSeason(row: Node, index: number): void {
    this.listCallTaskItem(row, this.tasks[SEASON][index]);
  }

  /**
   * Runs whenever a list draws a row. The button is pointed at clickGetTaskAward by name, so that
   * method can't be renamed without changing the string. An entry without a task leaves the row's
   * content as it was.
   */
  private listCallTaskItem(row: Node, { task }: SeasonTask): void {
    const item = row.component(newTaskItem);
    item.RichTextColorConfig = COLOURS;
    GameUtil.setButtonClickEvent<SeasonTaskV2>(item.StateBtn, this, 'clickGetTaskAward');
    if (task) item.initTaskItem(task);
  }

  private clickSeasonChallengeOptionCb(type: SeasonChallengeType): void {
    this.optionNode.setTag(type);
    this.screens.play('viewShow');
  }

  private showPage(type: SeasonChallengeType): void {
    this.viewNode.forEach((page, index) => (page.active = index === type));
    this._defaultType = type;
    this.taskTips.active = type === DAY;
    // Forgetting the week makes the weekly list open on the week that is running, whichever one
    // was looked at before.
    this._currentWeek = -1;
    this.requestViewInfoByIndex();
  }

  private requestViewInfoByIndex(type = this._defaultType): void {
    ask(PAGE_COMMANDS[type]);
  }

  private requestWeekInfo(week: number): void {
    this._currentWeek = week;
    this.sendLoginMsg(CmdCode.SEASON_TASK_WEEK_INFO, buildProto.SeasonWeekTasksInfoReq, { week });
  }

  /** The first group, unless another has something to claim: the red point has led the player here. */
  private requestSeasonGroup({ views }: SeasonSeasonTaskPage): void {
    // Without a due group findIndex gives -1, which becomes 0 and then type 1; a due group at
    // index 2 is asked for as type 3.
    const due = views.findIndex(({ rp }) => rp);
    this.sendLoginMsg(CmdCode.SEASON_TASK_SEASON_INFO, buildProto.SeasonSeasonTaskInfoReq, {
      type: Math.max(0, due) + 1,
    });
  }

  private requestTaskAward(group: number, taskId: number): void {
    this.claim(taskAward(group, taskId), () => this.requestViewInfoByIndex());
  }

  /**
   * Shared by single tasks and the weekly award. The caller's refresh reloads its own list, and
   * the two requests added here update the red points and the season's page.
   */
  private claim(turn: Request<{ awards: readonly Award[] }>, refresh: () => void): void {
    void playTurn(this, turn, {
      // Inside this method the name refresh means the parameter of claim, because a shorthand
      // method doesn't bind its own name; the call is therefore no recursion.
      refresh() {
        refresh();
        ask(CmdCode.SEASON_TASK_MAIN_PAGE, CmdCode.SEASON_PAGE);
      },
    });
  }

  private initTaskRedPoint({ dayRp, weekRp, seasonRp }: SeasonTaskMainPage): void {
    [dayRp, weekRp, seasonRp].forEach((isDue, type) => {
      // The same red point is shown in two places: on the tabs above the lists and on the choices
      // before them.
      this.rpList[type].active = isDue;
      this.selectNode.getTagNodes()[type].get('rp').active = isDue;
    });
  }

  private showTasks(type: SeasonChallengeType, tasks: readonly SeasonTask[]): void {
    // The tasks are stored first, since setting numItems makes the list draw its rows from them.
    this.tasks[type] = tasks;
    [this.dayTaskList, this.weekTaskList, this.seasonTaskList][type].numItems = tasks.length;
  }

  private initWeekOptionInfo(page: SeasonWeekTaskPage): void {
    this._weekOptionData = page;
    this.weekLayout.getTagNodes().forEach((tab, index) => {
      // Tabs beyond the season's number of weeks are hidden.
      tab.active = index < SeasonActConfig.getSeasonWeekLength;
      tab.get('rp').active = page.stateList[index] === WeekState.UNDERWAY_HAVE_REDPOINT;
      tab.get('mask').active = page.stateList[index] === WeekState.LOCK;
    });
    // A week chosen or unlocked earlier wins over the running one, so a reload doesn't throw the
    // player back. Week 4 selects the tab at index 3.
    const shown = this._currentWeek > 0 ? this._currentWeek : page.week;
    this.weekLayout.setTagSelectEvent((_tag, index) => this.clickWeekOptionCb(null, String(index)), shown - 1);
  }

  private initWeekTaskView({ done, schedule, state, awards, tasks }: SeasonWeekTasksInfoResp): void {
    this.showTasks(WEEK, tasks);
    // With a schedule of 0 the division is by 1, which avoids NaN; 3 done of 5 gives 0.6.
    this.weekProgress.progress = done / (schedule || 1);
    this.weekProgressTitle.string = `${done}/${schedule}`;
    this.finalState = state;
    this.weekAwards.children.forEach((cell, index) => {
      cell.active = index < awards.length;
      // The slice holds one award, or none for a cell past the end, which has just been hidden.
      GameUtil.setAwardIconComponent([cell.get('award')], awards.slice(index, index + 1));
      cell.get('LightAnimation').active = state === WeekAwardState.CLAIMABLE;
      cell.get('ylq').active = state === WeekAwardState.CLAIMED;
    });
  }
}
