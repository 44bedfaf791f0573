/*
 * Shows three tabs of tasks and a line of stages that open as points add up, and claims their
 * awards singly or all at once. onLeagueTrailsResp turns the page into one sorted list per tab,
 * then sets the lengths of both lists. Their render methods draw single rows from the stored lists
 * and from the inherited data. Claims from the task rows and from the one-key button meet in the
 * private claim method, which differs only by type and target.
 */
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ClaimStatus } from '@game/common/data/claims';
import { TrialClaim } from '@game/common/data/league';
import {
  buildProto,
  CmdCode,
  type CmTask,
  type LeagueShiLianPage,
  type LeagueShiLianRcvAwardResp,
} from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, List, Node, ProgressBar } from '@game/engine';
import { Activity427Config, isClaimable } from '../Activity417Data';
import { ratio, showAwards } from '../drawing';
import { LeagueView } from '../LeagueView';
import { LeagueTaskItem } from './LeagueTaskItem';

/**
 * The points come as a bare number, so they are given an id, icon and name here and added as the
 * last row of the award layer.
 */
function present({ awards, score }: LeagueShiLianRcvAwardResp): void {
  const { ICON: img, NAME: name } = Activity427Config.XIANYUPROP;
  const points = { id: `${ConstantVals.PROPDATA_427ACT_XY}`, cnt: score, img, name };
  GameUtil.onShowAwardLayer([...awards.map(({ id, count }) => ({ id, cnt: count })), points]);
  GameUtil.queryUserScore();
}

/** Three lists of tasks, and the line of stage awards that their points open. */
export class LeagueMatchTrails extends LeagueView<LeagueShiLianPage> {
  stageLine = bind(List);
  taskList = bind(List);
  oneKey = bind(Button);
  tabs = bind(Node);

  protected page = { cmdCode: CmdCode.XXLS_SHILIAN_PAGE, resp: buildProto.LeagueShiLianPage };
  protected initView = this.onLeagueTrailsResp;
  private lists: { task: CmTask; score: number }[][] = [];
  private tab = 0;

  onLeagueTrailsResp(page: LeagueShiLianPage): void {
    this.rule = page.rule;
    // The order of the three lists is the order of the tabs. Entries without a task are dropped,
    // and the rest are sorted by rising status.
    this.lists = [page.zgTaskList, page.nqTaskList, page.slTaskList].map(list =>
      list.flatMap(({ task, score }) => (task ? { task, score } : [])).sort((a, b) => a.task.status - b.task.status),
    );
    // Keeps the player's tab across a refresh. It has to follow the new lists, since the rows are
    // drawn from them.
    this.showTab(this.tab);
    this.stageLine.numItems = page.stageList.length;
    this.oneKey.interactable = this.isTaskAwardValid();
    this.updateTaskRedPoint();
    // Points at the first stage not yet passed: with stages 10, 20 and 30 and a total of 15, that
    // is index 1. Once the total exceeds the last stage, the index is -1.
    this.stageLine.pointOut(
      page.stageList.findIndex(({ stage }) => stage >= page.totalIntegral),
      0,
    );
  }

  isTaskAwardValid(): boolean {
    return (
      Boolean(this.data?.stageList.some(isClaimable)) || this.lists.some((_, tab) => this.getTaskAwardIsVaild(tab))
    );
  }

  getTaskAwardIsVaild(tab: number): boolean {
    return this.lists[tab].some(({ task }) => isClaimable(task));
  }

  /**
   * There may be no more tab nodes than lists, or the look-up by index would fail.
   */
  updateTaskRedPoint(): void {
    this.tabs.children.forEach((tab, index) => (tab.get('redPoint').active = this.getTaskAwardIsVaild(index)));
  }

  onStageTaskItemRender(row: Node, index: number): void {
    if (!this.data) return;
    const { stageList, totalIntegral: total } = this.data;
    const { stage, awards, status } = stageList[index];
    showAwards(row.get('layout'), awards);
    for (const cell of row.get('layout').children) {
      cell.get('dui').active = status === ClaimStatus.CLAIMED;
      cell.get('guang').active = status === ClaimStatus.CLAIMABLE;
    }
    row.get('prog/tag/target', Label).string = `${stage}`;

    // A row's bar covers only the stretch from the previous stage to its own, and the first one
    // starts at 0. With stages 100 and 200 and a total of 150, the second row gets 50 of 100. A
    // total below the floor counts as 0.
    const floor = stageList[index - 1]?.stage ?? 0;
    const progress = ratio(Math.max(total - floor, 0), stage - floor);
    const [bar, marker] = [row.get('prog', ProgressBar), row.get('prog/bq')];
    bar.progress = progress;
    marker.get('prog', Label).string = `${total}`;
    // Meant to show the total on one row only. A total equal to a stage belongs to that stage's
    // row, not to the next one, whose progress is 0; a total of 0 goes to the first row.
    marker.active = (progress > 0 && progress < 1) || total === stage || (total === 0 && index === 0);
    // Runs from half the bar's height at progress 0 to minus half at progress 1, so a half-filled
    // bar has its marker at 0.
    marker.y = bar.node.height * (0.5 - progress);
    // Earlier rows lie above later ones.
    row.zIndex = 100 - index;
  }

  onLeagueTaskItemRender(row: Node, index: number): void {
    const { task, score } = this.lists[this.tab][index];
    const item = row.component(LeagueTaskItem);
    // Set at each drawing, so the row itself needs to know only its task id and not the kind of
    // claim.
    item.claim = taskId => this.claim(TrialClaim.TASK, taskId);
    item.updateItem(task, score);
  }

  onToggleAreaButton(_event: ClickEvent, tab: string): void {
    if (this.data && Number(tab) !== this.tab) this.showTab(Number(tab));
  }

  onButtonOneKeyGet(): void {
    // No single target applies when everything is claimed, hence the -1.
    this.claim(TrialClaim.ALL, -1);
  }

  private showTab(tab: number): void {
    this.tab = tab;
    this.tabs.children.forEach((node, index) => (node.component(Button).interactable = index !== tab));
    this.taskList.numItems = this.lists[tab].length;
  }

  private claim(type: number, targetId: number): void {
    const [reply, body] = [buildProto.LeagueShiLianRcvAwardResp, buildProto.LeagueShiLianRcvAwardReq];
    void this.play(request(CmdCode.XXLS_SHILIAN_AWARD, reply, body, { type, targetId }), {
      // The reply is used instead of the plain awards, because it also holds the points.
      present: (_awards, won) => present(won),
    });
  }
}
