/*
 * Draws one newbie task on the nodes of the button layer and moves the panel in and out. A task is
 * filled in first and then slid in; a claimed one is slid out, and the caller waits for that
 * before it shows the next. The look of a finished task lags behind its state: onSetGameTaskStatus
 * stores the state and schedules applyLook, which reads it when it runs.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PropId } from '@game/common/data/props';
import { TaskType } from '@game/common/data/roomTasks';
import type { GameTask2Item } from '@game/common/proto';
import { act, Animation, Button, type Node, ProgressBar } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';

const TASK_ART = 'fish/gameButton/gameTask/res/';
const SLIDE_SECONDS = 0.5;
const HAND_AFTER_SECONDS = 5;
/** The look follows the state a moment later, once the numbers have been seen to change. */
const LOOK_DELAY = { claimable: 0.2, normal: 0.4 };

/**
 * The values 0 and 1 go straight to the animation's play, so the order of the members matters.
 */
export enum TaskNews {
  complete,
  newTask,
}

/**
 * Puts the count where the name has its comma: "赢取,豆" with 30 of 500 at rate 10 gives 300/5000.
 * Only score tasks are multiplied. A name without a comma yields undefined, and fill then keeps
 * the old title.
 */
function titleOf({ name, type, targetCount }: GameTask2Item, done: number): string | undefined {
  const [before, after] = name.split(',');
  if (after === undefined) return undefined;
  const rate = type === TaskType.score ? PropmultManager.MultRate : 1;
  const [shownDone, shownTarget] = [done, targetCount].map(count => MathUtil.getNumStrToInteger(count * rate));
  return `${before}<color=#ffff00>${shownDone}/${shownTarget}</c>${after}`;
}

/** How the newbie task looks and moves. It slides out of sight to the right, and comes back with the next task. */
export class TaskPanel {
  private _bGameTaskComplete = false;

  constructor(private readonly layer: GameButtonLayer) {}

  fill(task: GameTask2Item, done: number): void {
    const { layer } = this;
    const { awardId, awardCount } = task;
    layer.taskTitleLab.string = titleOf(task, done) ?? layer.taskTitleLab.string;
    // The lower bound of 1 keeps a target of 0 from giving 0/0, which is NaN.
    layer.gameTaskNode.get('taskProgress', ProgressBar).progress = done / Math.max(1, task.targetCount);
    const amount = awardCount * PropmultManager.getPropMultByID(awardId);
    layer.taskScoreLab.string = `x${MathUtil.getNumStrKeepPointTwo(amount, true)} `;
    this.showAward(awardId);
  }

  slideIn(): void {
    const { gameTaskNode: panel, taskStartPosNode, taskFixStartPosNode } = this.layer;
    const rest = GameUtil.getWinSizeIsIphoneX() ? taskFixStartPosNode : taskStartPosNode;
    // A panel already at rest is left alone, so repeated progress does not restart the move.
    if (panel.x > rest.x) this.slideTo(rest);
  }

  /** Timed by the layer, since a room play may stop the panel's actions. */
  async slideOut(): Promise<void> {
    this.slideTo(this.layer.taskEndPosNode);
    // The wait runs its full time even if slideTo refused to move, so the caller always goes on.
    await this.layer.wait(SLIDE_SECONDS);
  }

  /** Answers whether the status has changed. */
  onSetGameTaskStatus(isComplete: boolean): boolean {
    // Leaves timers alone when nothing changed; otherwise steady progress would keep putting off
    // the look.
    if (isComplete === this._bGameTaskComplete) return false;
    this._bGameTaskComplete = isComplete;
    // Timers of the former state must not fire in the new one. They are found by function
    // identity, which is why both callbacks are fields.
    this.layer.unschedule(this.showHand);
    this.layer.unschedule(this.applyLook);
    this.layer.scheduleOnce(this.applyLook, isComplete ? LOOK_DELAY.claimable : LOOK_DELAY.normal);
    return true;
  }

  announce(news: TaskNews): void {
    const { taskStatusAni } = this.layer;
    taskStatusAni.node.active = true;
    taskStatusAni.play(news);
    if (news === TaskNews.complete) this.layer.scheduleOnce(this.showHand, HAND_AFTER_SECONDS);
  }

  /** Not while the room's play has their common corner: then the panel is away, or on its way there. */
  private slideTo({ position }: Node): void {
    const { gameTaskNode: panel, roomPlay } = this.layer;
    if (roomPlay.isShown) return;
    // An earlier move would otherwise pull against the new one.
    panel.stopAllActions();
    panel.run(act.moveTo(SLIDE_SECONDS, position));
  }

  private showAward(id: number): void {
    const { layer } = this;
    if (id === PropId.SCORE) void layer.loadSpriteFrame(`${TASK_ART}icon_jb`, layer.taskAwardIcon);
    else void BackpackManager.setSpriteFrameForItemId(layer, id, layer.taskAwardIcon);
  }

  private readonly showHand = () => {
    // By now the task may have been claimed; the hand shows only while the award still glows.
    this.layer.taskHandNode.active = this.layer.gameTaskAwardAniNode.active;
  };

  private readonly applyLook = () => {
    const { layer, _bGameTaskComplete: isComplete } = this;
    for (const glow of [layer.gameTaskAwardAniNode, layer.gametTaskAwardAniLightNode]) {
      glow.active = isComplete;
      if (isComplete) glow.getComponent(Animation)?.play();
    }
    // The award can be pressed only from here on, 0.2 seconds after completion.
    layer.gameTaskAwardAniNode.getOrAddComponent(Button).interactable = isComplete;
    layer.gameTaskAwardIconBGNode.active = isComplete;
    layer.gameTaskNormalIconBGNode.active = !isComplete;
    layer.taskHandNode.active = false;
    void layer.loadSpriteFrame(`${TASK_ART}uncompress/frame_${isComplete ? 'on' : 'off'}`, layer.frameBgSp);
  };
}
