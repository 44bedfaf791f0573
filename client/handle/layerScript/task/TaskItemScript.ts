/*
 * Shows one daily task and lets its status decide what the button does. refreshInfo stores the
 * task and fills the row, and getClick later acts on that stored task. A KLJ task is passed by
 * event to TaskLayerScript, which sends the claim; a WWC task leads to the place where it can be
 * done; a click in another status has no effect.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { ConstantVals, GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, isInRoom, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { HallTaskType } from '@game/common/data/hallTasks';
import type { HallTaskItem } from '@game/common/proto';
import { bind, Component, events, Label, ProgressBar } from '@game/engine';

/**
 * The type with which the ACTIVITY view is opened for qmfd tasks.
 */
const FIGHT_TOGETHER = 102;

/** A task of the day. */
export class TaskItemScript extends Component {
  titleLab = bind(Label);
  descLab1 = bind(Label);
  progressLab = bind(Label);
  awardLab = bind(Label);
  p_progress = bind(ProgressBar);
  p_btnAray = bind(TaskStateButton);

  private task?: HallTaskItem;

  refreshInfo(task: HallTaskItem): void {
    const platform = PlatformAPI.instance;
    // The conversion depends on the description, so the needed and the done count must both go
    // through it to stay comparable.
    const converted = (count: number) => platform.moneyConversionProgress(task.taskDesc, count);
    this.task = task;
    this.titleLab.string = task.taskName;
    this.descLab1.string = platform.moneyConversionReplaceStr(task.taskDesc);
    this.awardLab.string = `${task.activity}`;
    this.setCurrentTaskProgress(converted(task.needCount), converted(task.doneCount));
    // The button takes an index from 0, so a status of 1 picks index 0.
    this.p_btnAray.setTaskSpirteFrame(task.status - 1);
  }

  getClick(): void {
    if (this.task?.status === GameTaskCommonState.KLJ) events.emit(ConstantVals.TASKGETTASKAWARD, this.task.taskId);
    if (this.task?.status === GameTaskCommonState.WWC) this.onClickGo(this.task);
  }

  private setCurrentTaskProgress(need: number, done: number): void {
    const rate = this.descLab1.isMultRate ? PropmultManager.MultRate : 1;
    // The rate changes the text alone. With 50 of 200 done and a rate of 10 the label shows 500
    // and 2000, while the bar stays at 0.25, since the factor would cancel out.
    this.progressLab.string = `${getNumStrKeepPointTwo(done * rate)}/${getNumStrKeepPointTwo(need * rate)}`;
    this.p_progress.progress = done / need;
  }

  /**
   * A gameRoom takes precedence over taskType. The arena branch returns early because openArena
   * closes the task view itself, and a player already in the arena keeps the view open. A type
   * without a branch just closes it.
   */
  private onClickGo({ gameRoom, taskType }: HallTaskItem): void {
    if (gameRoom) GameUtil.queryGameRoomReCommend(true);
    else if (taskType === HallTaskType.arena) return goToArena();
    else if (taskType === HallTaskType.pay) GameUtil.openMallForAny();
    else if (taskType === HallTaskType.sigin) open(ViewConstantVals.SIGN);
    else if (taskType === HallTaskType.qmfd) open(ViewConstantVals.ACTIVITY, { type: FIGHT_TOGETHER });
    closeViews(ViewConstantVals.TASK);
  }
}

function openArena(): void {
  closeViews(ViewConstantVals.TASK);
  events.emit(ConstantVals.HALLROOMITEMCLICK, { type: 'arena' });
  GameUtil.openArenaView();
}

function goToArena(): void {
  if (isInRoom() && GameUtil.gameType === ConstantVals.GAME_TYPE_ARENA) return tell('您已在竞技场!');
  // Handed over as a callback, so that the task view is not closed before inHall runs it.
  GameUtil.inHall(openArena);
}
