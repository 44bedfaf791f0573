import type { Request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { briefTip } from '@game/client/util/tips/briefTip';
import type { CmTask, StageAward, StageTask } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, type Node, ProgressBar } from '@game/engine';
import { ListPage } from './ListPage';
import { Milestone } from './rows/Milestone';
import { StageTaskRow } from './rows/StageTaskRow';

interface MilestoneData {
  tasks: readonly StageTask[];
  awardInfo: readonly StageAward[];
}

/** A task, and what it adds to the counter. */
export interface CountedTask extends CmTask {
  other: number;
}

/** Where the milestones stand beside the bar, evenly spread. */
export interface Track {
  /** The bar's left end. */
  start: number;
  length: number;
  /** How far before the bar's end the last milestone stands. */
  margin?: number;
}

const { KLJ, WWC, YLJ } = GameTaskCommonState;

/** Tasks feed a counter, and the counter fills a bar with an award at each milestone. */
export abstract class MilestonePage<Data extends MilestoneData> extends ListPage<Data, CountedTask> {
  p_progressBar = bind(ProgressBar);
  p_rightAwardNode = bindAll(Milestone);

  protected abstract readonly track: Track;
  /** Stands behind a milestone's number. */
  protected unit = '';
  /** The states in which a milestone shines. In any but the first, only a pack is missing. */
  protected litStates: readonly number[] = [KLJ];

  protected abstract counterOf(data: Data): number;
  protected abstract infoOf(task: CountedTask): string;
  protected abstract claimTask(task: CountedTask): Request;
  protected abstract claimStage(stage: StageAward): Request;
  protected abstract showState(button: Node, status: number): void;

  onItemClick(event: ClickEvent): void {
    const task = this.rowAt(event);
    if (task.status === WWC) this.goTo(task.roomId);
    else if (task.status !== YLJ) this.onTaskDone(task);
  }

  onSchAwardClick(_event: unknown, index: string): void {
    const stage = this.data?.awardInfo[Number(index)];
    if (!stage) return;
    if (stage.state === KLJ) void this.play(this.claimStage(stage));
    else if (this.litStates.includes(stage.state)) briefTip('购买礼包后即可领取');
  }

  protected onTaskDone(task: CountedTask): void {
    void this.play(this.claimTask(task));
  }

  protected rowsOf({ tasks }: Data): CountedTask[] {
    return tasks.flatMap(({ task, other }) => (task ? [{ ...task, other }] : []));
  }

  protected override initView(data: Data): void {
    super.initView(data);
    const { start, length, margin = 0 } = this.track;
    const spacing = (length - margin) / data.awardInfo.length;
    this.p_rightAwardNode.forEach((milestone, index) => {
      const stage = data.awardInfo.at(index);
      milestone.node.active = stage !== undefined;
      if (!stage) return;
      milestone.node.x = start + spacing * (index + 1);
      milestone.show(stage, `${stage.need}${this.unit}`, this.litStates.includes(stage.state));
    });
    this.setProgressBar(data, spacing);
  }

  protected showRow(node: Node, task: CountedTask): void {
    const row = node.component(StageTaskRow);
    row.show(task, this.infoOf(task));
    this.showState(row.button.node, task.status);
  }

  private setProgressBar(data: Data, spacing: number): void {
    const stages = data.awardInfo;
    const next = stages.findIndex(({ state }) => state === WWC);
    if (next < 0) return void (this.p_progressBar.progress = 1);
    // The last stretch runs on to the bar's end, past its milestone.
    const stretch = next === stages.length - 1 ? this.track.length / stages.length : spacing;
    const reached = stages[next - 1]?.need ?? 0;
    const counter = this.counterOf(data);
    GameUtil.setStageProgress([spacing, stretch], next, reached, stages[next].need, counter, this.p_progressBar);
  }
}
