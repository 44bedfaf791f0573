/*
 * Keeps the latest page reply and shows one of its three task lists at a time. Choosing a tab sets
 * the list's length, and renderEvent then fills the rows from the same reply. A new reply redraws
 * the tab that is open and sets the red dots of all three tabs. The time text comes from a
 * separate activity query, sent along with the page request.
 */
import { enterRecommendedRoom } from '@game/client/handle/Game/miniGames/enterRecommendedRoom';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  type BeastCompetitionPageInfoResp,
  buildProto,
  CmdCode,
  type LoginServerQueryDaliyActivityResp,
} from '@game/common/proto';
import { bind, type ClickEvent, Label, List, type Node } from '@game/engine';
import { CentrePage } from '../centre/CentrePage';
import { BeastCompetitionItem } from './BeastCompetitionItem';

/** The centre's page of the beast competition: three tabs of tasks in stages. */
export class BeastCompetitionMain extends CentrePage {
  p_tagList = bind(TagList);
  p_list = bind(List);
  p_timeLb = bind(Label);

  private _data?: BeastCompetitionPageInfoResp;
  /**
   * The open tab. It is kept when a new reply comes, so a claim doesn't throw the player back to
   * the first tab.
   */
  private _currenIndex = 0;
  /** By tab. */
  private readonly _pageList = ['beastTaskList', 'qingLongTaskList', 'zhuQueTaskList'] as const;
  private readonly _klq = GameTaskCommonState.KLJ;
  private readonly _actType = 319;

  override onLoad(): void {
    // The order of the tabs must match _pageList, since the tab's index picks the list.
    this.p_tagList.setTagSelectEvent((_tab, index) => this.switchContentNode(index));
    this.listen(CmdCode.BEAST_COMPETITION_PAGE_INFO, buildProto.BeastCompetitionPageInfoResp, this.showPage);
    this.listen(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp, enterRecommendedRoom);
    this.listen(CmdCode.LOGIN_SERVER_ACTIVITY_QUERY, buildProto.LoginServerQueryDaliyActivityResp, this.showTime);
    this.askForPage();
  }

  renderEvent(row: Node, index: number): void {
    // There is no task before the first reply or past the end of the list; the row is then left as
    // it is.
    const task = this.tasksOf(this._currenIndex)?.[index];
    if (!task) return;
    const { taskId, taskName, recommendRoomType, doneCount, subTaskList } = task;
    row.component(BeastCompetitionItem).refreshInfo(taskId, taskName, recommendRoomType, doneCount, subTaskList);
  }

  ruleOnClick({ target }: ClickEvent): void {
    if (!this._data) return;
    GameUtil.unMadClick(target);
    open(ViewConstantVals.RULE, { str: this._data.rules });
  }

  /**
   * Before the first reply this merely notes the tab; showPage calls it again once there is data.
   */
  switchContentNode(tab: number): void {
    this._currenIndex = tab;
    const tasks = this.tasksOf(tab);
    if (tasks) this.p_list.numItems = tasks.length;
  }

  private askForPage(): void {
    this.sendLoginMsg(CmdCode.BEAST_COMPETITION_PAGE_INFO);
    GameUtil.sendActQuery(this.activityId);
  }

  /** The activity may be listed as an icon, as a row of the centre, or as both. */
  private get activityId(): number {
    return GameUtil.getActInfoByType([this._actType]).at(0)?.id ?? this.actID;
  }

  private showPage(data: BeastCompetitionPageInfoResp): void {
    this._data = data;
    this.switchContentNode(this._currenIndex);
    this._pageList.forEach((list, tab) => {
      // A tab is due as soon as one stage of one of its tasks can be claimed. The dots' keys run
      // from 319_0 to 319_2.
      const isDue = data[list].some(({ subTaskList }) => subTaskList.some(({ status }) => status === this._klq));
      RedPointManager.setNodeVisibleByKey(`${this._actType}_${tab}`, isDue);
    });
  }

  private showTime({ activitiId, timeStr }: LoginServerQueryDaliyActivityResp): void {
    // Replies about other activities reach this listener too, so the id is compared with the one
    // that askForPage sent.
    if (activitiId === this.activityId) this.p_timeLb.string = timeStr;
  }

  private tasksOf(tab: number) {
    return this._data?.[this._pageList[tab]];
  }
}
