/*
 * Shows the tasks of the festival, the bar of activity points with its boxes and the way to the
 * pass. Page data runs through `initView`, which draws the level, the boxes, the bar and the
 * lights from the same reply. Claims of tasks and boxes go out through `play`, a task named by its
 * id and a box by its score. A single task and the button for all share `claimTasks`, so both show
 * their awards alike.
 */
import { ShowAwardBox } from '@game/client/util/Components/awards/ShowAwardBox';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals, GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type FuTuStage, type FuTuTaskPageResp } from '@game/common/proto';
import { bind, bindAll, Label, Node, ProgressBar } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity419Config, Activity419SubMsgMap, Activity419ViewEnum } from './Act419Data';

const { KLJ, WWC, YLJ } = GameTaskCommonState;

/** By the state of a stage. */
const _stateList = [WWC, KLJ, YLJ];

/** The boxes spread over the bar, which begins at `_stageBtnStartX`. */
const _progressBarLength = 436;
const _stageBtnStartX = -176;

/** Tasks give activity points, which fill a bar with boxes and raise the pass. */
export class Activity419Task extends TaskPage<FuTuTaskPageResp> {
  p_level = bind(Label);
  p_progress = bind(ProgressBar);
  progressLb = bind(Label);
  p_boxAry = bindAll(ShowAwardBox);
  p_awardTipsNode = bind(ShowAwardPanel);
  p_creditReawrdRp = bind(Node);
  scoreBtn = bind(Node);
  yjBtn = bind(Node);

  protected page = Activity419SubMsgMap[Activity419ViewEnum.TASK];
  protected override afterTurn = [CmdCode.FUTU_TASK_PAGE, CmdCode.FUTU_MAIN_PAGE];

  onClickGetAll(): void {
    this.claimTasks(0);
  }

  onClickCreditReward(): void {
    open(Activity419Config.ViewConfig.CREDITREWARD);
  }

  protected rowsOf({ tasks }: FuTuTaskPageResp): Task[] {
    // An entry without its inner task is dropped, and `score` becomes the `exp` of the row.
    return tasks.flatMap(({ tasks: task, score }) => (task ? [{ ...task, exp: score }] : []));
  }

  protected claimOf({ taskId: id }: Pick<Task, 'taskId'>) {
    return request(CmdCode.FUTU_TASK_AWARD, buildProto.FuTuTaskAwardResp, buildProto.FuTuTaskAwardReq, { id });
  }

  protected override claim({ taskId }: Task): void {
    this.claimTasks(taskId);
  }

  protected override initView(data: FuTuTaskPageResp): void {
    super.initView(data);
    const { level, txzRp, dayInfo } = data;
    this.p_level.string = `${level}级`;
    this.refreshProgressInfo(dayInfo);
    this.setProgressBar(data);
    this.p_creditReawrdRp.active = txzRp > 0;
    GameUtil.setBtnLightVisible(this.scoreBtn, 'mask', txzRp, { visible: txzRp > 0 });
    GameUtil.setBtnLightVisible(this.yjBtn, 'mask', 0, { data: this.rows });
  }

  /** 0 claims all. The reply tells only the points, which are no prop; the rest is what the rows have promised. */
  private claimTasks(taskId: number): void {
    // Only claimable rows count: id 0 takes them all, another id just the row that bears it. They
    // are gathered before the request, since the rows may have changed by the time the reply is
    // shown.
    const claimed = this.rows.filter(row => row.status === KLJ && [0, row.taskId].includes(taskId));
    const promised = claimed.flatMap(({ awards }) => awards).map(({ id, count }) => ({ id, cnt: count }));
    void this.play(this.claimOf({ taskId }), {
      present: (_awards, { score }) => {
        const item = { cnt: score, img: 'fish/activity/419/iconjifen', name: '活跃度' };
        GameUtil.onShowAwardLayer([{ id: ConstantVals.PROPDATA_419ACT + score, ...item }, ...promised]);
        GameUtil.queryUserScore();
      },
    });
  }

  private refreshProgressInfo(stages: readonly FuTuStage[]): void {
    // Without stages this is Infinity, but then every box is hidden before it is used.
    const spacing = _progressBarLength / stages.length;
    this.p_boxAry.forEach((box, index) => {
      const stage = stages.at(index);
      box.node.active = stage !== undefined;
      if (!stage) return;
      // Four stages give a spacing of 109, so the boxes stand at -67, 42, 151 and 260, the last on
      // the bar's end.
      box.node.x = _stageBtnStartX + spacing * (index + 1);
      box.setStatus({ state: _stateList[stage.state], score: stage.score, call: () => this.onClickBox(box, stage) });
    });
  }

  private onClickBox({ node }: ShowAwardBox, { state, score, awards }: FuTuStage): void {
    // A claimable box is claimed by its score; in any other state a click only shows its awards,
    // in the panel moved to the box.
    if (_stateList[state] === KLJ) {
      const claim = [CmdCode.FUTU_SCORE_AWARD, buildProto.FuTuScoreAwardResp, buildProto.FuTuScoreAwardReq] as const;
      return void this.play(request(...claim, { score }));
    }
    this.p_awardTipsNode.node.x = node.x;
    this.p_awardTipsNode.onClickShow();
    this.p_awardTipsNode.setDataB(awards);
  }

  private setProgressBar({ score, dayInfo: stages }: FuTuTaskPageResp): void {
    this.progressLb.string = `${score}/${stages.at(-1)?.score ?? 0}`;
    const next = stages.findIndex(({ state }) => _stateList[state] === WWC);
    // No unfinished stage left, or no stages at all, means a full bar.
    if (next < 0) return void (this.p_progress.progress = 1);
    const spacing = _progressBarLength / stages.length;
    // Before the first stage the stretch begins at 0. With stages at 20, 50 and 100 and a score of
    // 70, `next` is 2 and the bar is measured between 50 and 100.
    const reached = stages[next - 1]?.score ?? 0;
    GameUtil.setStageProgress(spacing, next, reached, stages[next].score, score, this.p_progress);
  }
}
