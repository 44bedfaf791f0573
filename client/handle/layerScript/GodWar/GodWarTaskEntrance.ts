/*
 * Shows a button with a task's countdown and removes it when the task is over or its award is
 * claimed. Each trigger message sets rpNode and restarts the timer, whose ticks go through the
 * ActTime setter; that setter decides whether the button still opens the task and when the node
 * leaves.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { open } from '@game/client/util/shorthands';
import { readableTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GodWarOpt } from '@game/common/data/godWar';
import { buildProto, CmdCode, type GodFightQueryTaskResp } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';
import { timeText } from './timeText';

const FAREWELL_SECONDS = 0.5;

/** Stands in the room while a timed task runs. */
export class GodWarTaskEntrance extends WebsocketComponent {
  actTime = bind(Label);
  rpNode = bind(Node);

  private _taskState = true;

  set ActTime(seconds: number) {
    this._taskState = seconds > 0;
    this.actTime.string = this._taskState ? timeText(seconds) : '任务结束';
    // The next task may begin before the entrance of the last one has gone.
    this.unschedule(this.leave);
    if (this._taskState) return;
    if (this.rpNode.active) void readableTip('任务奖励将于今日结束后通过邮件发放');
    this.scheduleOnce(this.leave, FAREWELL_SECONDS);
  }

  override onLoad(): void {
    this.listen(CmdCode.GOD_FIGHT_OPT, buildProto.GodFightOptResponse, ({ opt }) => {
      // Replies to other options share this command, so only the award's counts.
      if (opt === GodWarOpt.TASK_AWARD) this.node.destroy();
    });
    // The answer to a claim may have been lost.
    this.listen(CmdCode.GOD_FIGHT_QUERY_TASK, buildProto.GodFightTaskResp, ({ remainSeconds }) => {
      if (remainSeconds <= 0) this.node.destroy();
    });
    this.listen(CmdCode.GOD_FIGHT_TRIGGER_TASK, buildProto.GodFightQueryTaskResp, this.initEntranceData);
    // taskEntranceState lives outside the component, so it is reset whichever way the node is
    // destroyed.
    this.whenDestroyed(() => (GodWarDataConfig.taskEntranceState = false));
  }

  initEntranceData({ remainSeconds, rp }: GodFightQueryTaskResp): void {
    // Set before ActTime, whose setter reads it to decide on the mail tip when the time is already
    // 0.
    this.rpNode.active = rp;
    const timer = this.node.getOrAddComponent(TimerUtile);
    // News of 40 seconds after news of 50 must replace the running countdown, not add to it.
    timer.stopTimer();
    timer.secondCallBack = seconds => (this.ActTime = seconds);
    this.ActTime = remainSeconds;
    if (remainSeconds > 0) timer.startTimer(remainSeconds);
  }

  clickBtnCb(): void {
    if (this._taskState) open(ViewConstantVals.GODWAR_TASK);
  }

  private leave(): void {
    this.node.destroy();
  }
}
