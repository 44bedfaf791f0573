/*
 * Shows three lists of tasks, one at a time, and claims or buys their completion. Choosing a list
 * requests its page, and the listeners set on loading store the reply before filling the rows from
 * it. The weeks and the season's groups have a second step, in which a tab or a group requests its
 * own tasks. Claims run as turns and then request the lists and dots again, so the server's answer
 * decides what is shown. Events link the page to the price view and to the close button of the
 * surrounding centre.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { type Course, playTurn } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { ask, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { WeekAwardState } from '@game/common/data/seasonCentre';
import {
  type Award,
  buildProto,
  CmdCode,
  type SeasonDayTaskPage,
  type SeasonSeasonTaskInfoResp,
  type SeasonSeasonTaskPage,
  type SeasonTask,
  type SeasonTaskInfo,
  type SeasonTaskView,
  type SeasonWeekTaskPage,
  type SeasonWeekTasksInfoResp,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, List, Node, ProgressBar, RichText } from '@game/engine';
import {
  SeasonActConfig,
  SeasonChallengeTaskState as TaskState,
  SeasonChallengeType,
  SeasonChallengeWeekTaskState as WeekState,
  SeasonOneActEnum,
  SeasonOneEvent,
  SeasonUsePropList,
} from './SeasonOneData';
import { AUTO_USE_SEASON_PROP_EVENT } from './SeasonUsePropTips';
import { SeasonTaskRow } from './SeasonTaskRow';
import { isWeekOpen, taskAward, weekAward } from './taskRequests';
import { goTo, richProgressOf } from './taskTexts';

const { DAY, WEEK, SEASON } = SeasonChallengeType;
/**
 * By kind of list, the command that fetches its first page; choosing a list and returning from a
 * group both go through it.
 */
const PAGE_COMMANDS = {
  [DAY]: CmdCode.SEASON_TASK_DAY_PAGE,
  [WEEK]: CmdCode.SEASON_TASK_WEEK_PAGE,
  [SEASON]: CmdCode.SEASON_TASK_SEASON_PAGE,
};

/** What a claim brings may be worth taking into the season's rooms. */
function inviteToRooms(awards: readonly Award[]): void {
  // A stored 1 keeps the view away. Otherwise a single award whose id is in SeasonUsePropList is
  // enough to open it.
  const isHidden = LocalDataManager.getValueByKey(AUTO_USE_SEASON_PROP_EVENT) === 1;
  if (!isHidden && awards.some(({ id }) => SeasonUsePropList.includes(id))) open(SeasonActConfig.SEASON_USE_PROP_TIPS);
}

/** The season's challenges: of the day, of each week, and of the season in groups. */
export class SeasonChallenge extends ActivitySubContentBaseComponent {
  tagList = bind(TagList);
  /** By list of tasks: its page, and its dot. */
  viewNode = bindAll(Node);
  rpList = bindAll(Node);
  dayViewList = bind(List);
  weekViewList = bind(List);
  weekLayout = bind(TagList);
  weekRedPointNodeArray = bindAll(Node);
  /** How far the week that is shown has come, and its final award. */
  weekIndex = bind(Label);
  weekProgerss = bind(Label);
  weekLeftTime = bind(Label);
  taskProgressBar = bind(ProgressBar);
  weekAwards = bind(Node);
  /** The groups, and below them the one that was chosen. */
  seasonChallengeOptionViewNode = bind(Node);
  currenChallengeOptionNode = bind(Node);
  seasonChallengeViewList = bind(List);

  override subIndex = SeasonOneActEnum.SEASON_CHALLENGE;

  /**
   * In the order day, week, season, like the pages, the dots and the lists in taskAt. The kinds of
   * list serve as indices into all of these, so their numbers must follow the same order.
   */
  private _redPointStateArray = [false, false, false];
  private _defaultType = DAY;
  private _dayTaskData: readonly SeasonTask[] = [];
  private _weekTaskData: readonly SeasonTask[] = [];
  private _seasonChallengeData: readonly SeasonTask[] = [];
  private _weekOptionData?: SeasonWeekTaskPage;
  /** The week that is shown; -1 for the current one. */
  private _currentWeek = -1;
  /**
   * Counts from 0, while the server's groups count from 1.
   */
  private _currentChallengeIndex = 0;
  /**
   * The task whose quick finish was asked for, remembered while the price view is open; 0 if none
   * was found.
   */
  private _currentTaskID = 0;

  /**
   * Empty because the page requests its own data and fills itself through the listeners below.
   */
  setData(): void {}

  override onLoad(): void {
    this.listen(CmdCode.SEASON_TASK_MAIN_PAGE, buildProto.SeasonTaskMainPage, ({ dayRp, weekRp, seasonRp }) =>
      this.setDots([dayRp, weekRp, seasonRp]),
    );
    this.listen(CmdCode.SEASON_TASK_DAY_PAGE, buildProto.SeasonDayTaskPage, this.initDayTaskView);
    this.listen(CmdCode.SEASON_TASK_WEEK_PAGE, buildProto.SeasonWeekTaskPage, this.initWeekOptionInfo);
    this.listen(CmdCode.SEASON_TASK_WEEK_INFO, buildProto.SeasonWeekTasksInfoResp, this.initWeekTaskView);
    this.listen(CmdCode.SEASON_TASK_SEASON_PAGE, buildProto.SeasonSeasonTaskPage, this.initSeasonTaskView);
    this.listen(CmdCode.SEASON_TASK_SEASON_INFO, buildProto.SeasonSeasonTaskInfoResp, this.initSeasonTaskViewByIndex);
    this.listen(CmdCode.SEASON_TASK_UNLOCK_WEEK, buildProto.SeasonUnLockWeekTaskResp, ({ week }) => {
      // The reply to ChallengeLock arrives here too. Week 3 becomes the shown week, so the page
      // requested next starts on tab 2; the -1 of an unpaid unlock leaves the week alone.
      if (week > 0) this._currentWeek = week;
      this.requestSeasonChallengeInfo();
    });
    events.on(SeasonOneEvent.QUICK_FINISH_CHALLENGE, this.requestFinishChallengeTask, this);
    events.on(SeasonOneEvent.REQUEST_SEASON_CHALLENGE, this.requestSeasonChallengeInfo, this);
  }

  override onEnable(): void {
    // Passes the day's list as the starting tab each time the page is enabled.
    this.tagList.setTagSelectEvent((_tag, index) => this.choosePage(index), DAY);
    ask(CmdCode.SEASON_TASK_MAIN_PAGE);
  }

  /** Either answer brings its own list to the front: that of the groups, or that of one group's tasks. */
  override wants(cmd: number): boolean {
    const isGroupShown = this.currenChallengeOptionNode.active;
    const hidden = isGroupShown ? CmdCode.SEASON_TASK_SEASON_PAGE : CmdCode.SEASON_TASK_SEASON_INFO;
    // False for the command whose list is hidden at the moment; the base class decides on the
    // others.
    return cmd !== hidden && super.wants(cmd);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  requestSeasonChallengeInfo(type = this._defaultType): void {
    ask(PAGE_COMMANDS[type]);
    // Tells the centre that no group is open any more, so its close button closes again.
    events.emit(SeasonOneEvent.BACK_SEASON_CHALLENGE, false);
  }

  clickWeekOptionCb(_event: ClickEvent | null, index: string): void {
    const tab = Number(index);
    const page = this._weekOptionData;
    // Nothing is requested before the week page has come, since it tells which weeks are open.
    // Tabs count from 0 and weeks from 1: tab 2 asks for week 3.
    if (page && isWeekOpen(page, tab, SeasonActConfig.SEASON_CHALLENGE_LOCK)) this.requestWeekInfo(tab + 1);
  }

  clickWeekTaskAwardCb(): void {
    this.claim(weekAward(this._currentWeek), {});
  }

  clickGoToCb({ target }: ClickEvent): void {
    const task = this.taskAt(target);
    if (task) goTo(task);
  }

  async clickQuickFinishCb({ target }: ClickEvent): Promise<void> {
    // Stored before the wait, because the price view later sends back only the index of the chosen
    // price. Without a reply no view opens.
    this._currentTaskID = this.taskAt(target)?.taskId ?? 0;
    const cost = await this.askLoginData(CmdCode.SEASON_TASK_QUICK_COST, buildProto.SeasonTaskQuickCostResp);
    if (cost) open(SeasonActConfig.SEASON_CHALLENGE_FINISH, cost);
  }

  clickTaskCb({ target }: ClickEvent): void {
    const task = this.taskAt(target);
    // A press on a task in any other state does nothing.
    if (task?.status === TaskState.GET) this.requestTaskAward(task.taskId);
  }

  clickSeasonChallengeOptionCb({ target }: ClickEvent, index: string): void {
    GameUtil.unMadClick(target);
    this._currentChallengeIndex = Number(index);
    this.requestGroup();
  }

  listCallDay(row: Node, index: number): void {
    showTask(row, this._dayTaskData[index]);
  }

  listCallWeek(row: Node, index: number): void {
    showTask(row, this._weekTaskData[index]);
  }

  listCallSeason(row: Node, index: number): void {
    const { name, task } = this._seasonChallengeData[index];
    // An entry without a task leaves its row untouched.
    if (!task) return;
    row.get('task_name', Label).string = name;
    row.get('task_desc', RichText).string = richProgressOf(task);
    const awards = row.get('awards');
    GameUtil.setAwardIconComponent([awards.get('award')], task.awards);
    // The three marks together invite a claim; the mark below replaces them once the award has
    // been taken.
    for (const mark of ['getBg', 'LightAnimation', 'get']) awards.get(mark).active = task.status === TaskState.GET;
    awards.get('ywc').active = task.status === TaskState.ALREADY_GET;
  }

  private choosePage(type: SeasonChallengeType): void {
    this.viewNode.forEach((page, index) => (page.active = index === type));
    this._defaultType = type;
    // Forgets the week that was looked at, so the next week page starts on the server's current
    // one.
    this._currentWeek = -1;
    this.requestSeasonChallengeInfo();
  }

  /** The task whose row holds the node, in whichever list is shown. */
  private taskAt(node: Node): SeasonTaskInfo | null | undefined {
    const lists = [
      [this.dayViewList, this._dayTaskData],
      [this.weekViewList, this._weekTaskData],
      [this.seasonChallengeViewList, this._seasonChallengeData],
    ] as const;
    // The chosen kind picks both the list and its data, so a row's index always meets the right
    // tasks. If no entry is found, the result is undefined, and clickGoToCb and clickTaskCb do
    // nothing.
    const [list, tasks] = lists[this._defaultType];
    return tasks[list.indexOf(node)]?.task;
  }

  private requestWeekInfo(week: number): void {
    this._currentWeek = week;
    this.sendLoginMsg(CmdCode.SEASON_TASK_WEEK_INFO, buildProto.SeasonWeekTasksInfoReq, { week });
  }

  private requestGroup(): void {
    const type = this._currentChallengeIndex + 1;
    this.sendLoginMsg(CmdCode.SEASON_TASK_SEASON_INFO, buildProto.SeasonSeasonTaskInfoReq, { type });
  }

  /** What has changed in the list that is shown. */
  private refreshList(): void {
    // Stays on the open week or group. A week of -1 has no tasks to ask for yet, so it falls
    // through to the week page, as the day's list and the list of groups do to theirs.
    if (this._defaultType === WEEK && this._currentWeek > 0) this.requestWeekInfo(this._currentWeek);
    else if (this._defaultType === SEASON && this.currenChallengeOptionNode.active) this.requestGroup();
    else this.requestSeasonChallengeInfo();
  }

  private claim<Reply>(turn: Request<Reply>, course: Course<NoInfer<Reply>>): void {
    void playTurn(this, turn, {
      // Requests the shown list and the dots again and announces changed assets. The course is
      // spread after it, so a caller that brings its own refresh replaces this one.
      refresh: () => {
        this.refreshList();
        ask(CmdCode.SEASON_TASK_MAIN_PAGE);
        events.emit(SeasonOneEvent.UPDATE_ASSETS);
      },
      ...course,
    });
  }

  private requestTaskAward(taskId: number): void {
    // The server counts the kinds of list from 1: the day is sent as 1 and the season as 3.
    void playTurn(this, taskAward(this._defaultType + 1, taskId), {
      // The invitation waits for the award display to end, so the two don't cover each other.
      present: awards => GameUtil.showAward(awards, true, { overCallBack: () => inviteToRooms(awards) }),
      refresh: () => {
        events.emit(SeasonOneEvent.UPDATE_ASSETS);
        // Differs from refreshList for a week: the week page is requested rather than the week's
        // tasks, which also renews the marks on the tabs. The week that was shown is still
        // remembered, so that page starts on it again.
        if (this._defaultType === SEASON) this.requestGroup();
        else this.requestSeasonChallengeInfo();
        ask(CmdCode.SEASON_TASK_MAIN_PAGE);
        // What tasks bring may pay for the second season's drinks.
        this.sendGameMsg(CmdCode.SEASON_XZDY_MAIN_PAGE);
      },
    });
  }

  private requestFinishChallengeTask(index: number): void {
    // The index is the chosen price, 0 or 1 from ChallengeFinish. The second price for task 12 of
    // the day is sent as type 1, taskId 12, index 1.
    const body = { type: this._defaultType + 1, taskId: this._currentTaskID, index };
    this.claim(
      request(
        CmdCode.SEASON_TASK_QUICK_FINISH,
        buildProto.SeasonTaskAwardResp,
        buildProto.SeasonTaskQuickFinishReq,
        body,
      ),
      {
        present(awards) {
          // The price view stays open until the awards come, and gives way before they are shown.
          PopLayerManger.closeView(SeasonActConfig.SEASON_CHALLENGE_FINISH);
          GameUtil.showAward(awards);
        },
      },
    );
  }

  private setDots(states: readonly (boolean | undefined)[]): void {
    // An undefined entry keeps its old state, so a page can report its own dot alone: [undefined,
    // true] turns [true, false, false] into [true, true, false]. A false does overwrite, which is
    // why the test is for a missing value and not for a falsy one.
    this._redPointStateArray = this._redPointStateArray.map((state, type) => states[type] ?? state);
    this.rpList.forEach((dot, type) => (dot.active = this._redPointStateArray[type]));
    events.emit(SeasonOneEvent.SEASON_ACT_REDPOINT_CHANGE, {
      type: SeasonOneActEnum.SEASON_CHALLENGE,
      state: this._redPointStateArray.includes(true),
    });
  }

  private initDayTaskView({ tasks, dayRp }: SeasonDayTaskPage): void {
    this._dayTaskData = tasks;
    this.dayViewList.numItems = tasks.length;
    this.setDots([dayRp]);
  }

  private initWeekOptionInfo(page: SeasonWeekTaskPage): void {
    // Stored before the tabs are set up below, because clickWeekOptionCb reads it and ignores a
    // choice without it.
    this._weekOptionData = page;
    this.weekLayout.getTagNodes().forEach((tab, index) => {
      // The layout may hold more tabs than the season has weeks; the surplus is hidden.
      tab.active = index < SeasonActConfig.getSeasonWeekLength;
      tab.get('mask').active = page.stateList[index] === WeekState.LOCK;
      this.weekRedPointNodeArray[index].active = page.stateList[index] === WeekState.UNDERWAY_HAVE_REDPOINT;
    });
    this.setDots([undefined, page.weekRp]);
    // Only an unset week takes the server's current one. A week that the player chose or unlocked
    // survives the refresh, and week 3 starts on tab 2.
    if (this._currentWeek < 0) this._currentWeek = page.week;
    this.weekLayout.setTagSelectEvent(
      (_tag, index) => this.clickWeekOptionCb(null, String(index)),
      this._currentWeek - 1,
    );
  }

  private initWeekTaskView({
    week,
    rp,
    done,
    schedule,
    leftDays,
    state,
    awards,
    tasks,
  }: SeasonWeekTasksInfoResp): void {
    // Takes the week from the reply, so later claims and refreshes name the week whose tasks are
    // on screen.
    this._currentWeek = week;
    // The slice holds one dot, or none if the week has no tab, so an unexpected number can't
    // throw.
    for (const dot of this.weekRedPointNodeArray.slice(week - 1, week)) dot.active = rp;
    this.weekIndex.string = `${week}`;
    this.weekProgerss.string = `(${done}/${schedule})`;
    this.weekLeftTime.string = `${Math.max(0, leftDays)}天`;
    // 3 of 5 gives 0.6. A schedule of 0 is divided as 1, which avoids NaN when nothing is done.
    this.taskProgressBar.progress = done / (schedule || 1);
    const final = this.weekAwards;
    GameUtil.setAwardIconComponent([final.get('award')], awards);
    for (const mark of ['LightAnimation', 'getBtn']) final.get(mark).active = state === WeekAwardState.CLAIMABLE;
    final.get('ylq').active = state === WeekAwardState.CLAIMED;
    this._weekTaskData = tasks;
    this.weekViewList.numItems = tasks.length;
  }

  private initSeasonTaskView({ views, rp }: SeasonSeasonTaskPage): void {
    this.seasonChallengeOptionViewNode.active = true;
    // Closing the group also matters to wants and refreshList, which read this node's state to
    // tell which of the two lists is in front.
    this.currenChallengeOptionNode.active = false;
    this.setDots([undefined, undefined, rp]);
    // More views than nodes do no harm: showGroup skips a missing node.
    views.forEach((view, index) => showGroup(this.seasonChallengeOptionViewNode.children[index], view));
  }

  private initSeasonTaskViewByIndex({ view, tasks }: SeasonSeasonTaskInfoResp): void {
    this.seasonChallengeOptionViewNode.active = false;
    this.currenChallengeOptionNode.active = true;
    this.currenChallengeOptionNode.get('view_info').children.forEach((group, index) => {
      // The heading follows the group that was last pressed, since the index is kept here and not
      // read from the reply.
      group.active = index === this._currentChallengeIndex;
      if (group.active && view) showGroup(group, view);
    });
    this._seasonChallengeData = tasks;
    this.seasonChallengeViewList.numItems = tasks.length;
    // Makes the centre's close button lead back to the groups. If the player has turned to another
    // list before the reply came, false is sent and the button closes as usual.
    events.emit(SeasonOneEvent.BACK_SEASON_CHALLENGE, this._defaultType === SEASON);
  }
}

function showTask(row: Node, { name, score, task }: SeasonTask): void {
  // Without a task the row keeps what it showed before.
  if (task) row.component(SeasonTaskRow).show(name, score, task);
}

function showGroup(node: Node | undefined, { rp, done, total }: SeasonTaskView): void {
  if (!node) return;
  node.get('rp').active = rp;
  // Reads like 3/10, from the server's counts as they come.
  node.get('finish_progress', Label).string = `${done}/${total}`;
}
