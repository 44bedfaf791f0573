/*
 * Shows one task's progress, awards and remaining time, and lets the player claim the award.
 * Loading subscribes and then asks the server; each reply goes through initView, which redraws the
 * panel and restarts the countdown. The claim works from the last reply, kept in _data, and closes
 * the popup when it succeeds.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { convertStrToRichText } from '@game/client/util/pure/richText';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { GodWarOpt } from '@game/common/data/godWar';
import { buildProto, CmdCode, type GodFightTaskResp } from '@game/common/proto';
import { bind, Label, ProgressBar, RichText } from '@game/engine';
import { GodWarCampEnum } from './GodWarData';
import { option } from './option';
import { timeText } from './timeText';

const [WORD_INK, NUMBER_INK] = ['#2e378c', '#dd2f12'];
/** A task that ends sooner is not counted down. */
const LEAST_COUNTED = 2;

/** The timed task, with its award. */
export class GodWarTask extends WebsocketComponent {
  actTime = bind(Label);

  private _data?: GodFightTaskResp;

  set ActTime(seconds: number) {
    this.actTime.string = seconds > 0 ? `(${timeText(seconds)} 后结束)` : '任务已结束';
  }

  override onLoad(): void {
    // Subscribed before asking, so the reply finds its handler.
    this.listen(CmdCode.GOD_FIGHT_QUERY_TASK, buildProto.GodFightTaskResp, this.initView);
    this.askTask();
  }

  initView(task: GodFightTaskResp): void {
    this._data = task;
    const { node } = this;
    const { taskName, taskDesc, process, limit, awards, canReceive } = task;
    showOnly(node.get('camp'), GameUtil.userInfo.Camp === GodWarCampEnum.AODING ? 'ad' : 'zs');
    node.get('labels/taskName', Label).string = taskName;
    node.get('labels/taskDesc', RichText).string = convertStrToRichText(taskDesc, WORD_INK, NUMBER_INK);
    node.get('labels/taskPer', Label).string = `${process}/${limit}`;
    // With process 3 and limit 12 the bar stands at 0.25.
    node.get('progressBar', ProgressBar).progress = process / limit;
    GameUtil.setAwardIconComponent(node.get('awards').children, awards);
    showOnly(node.get('state'), canReceive ? 'get' : 'unget');
    this.countDown(task.remainSeconds);
  }

  async clickTaskGetCb(): Promise<void> {
    // Covers a tap before the first reply as well as a task whose award can't be received.
    if (!this._data?.canReceive) return;
    const claimed = await playTurn(this, option(GodWarOpt.TASK_AWARD), {
      // Asks for the task again only if the claim went unanswered.
      refresh: wasAnswered => wasAnswered || this.askTask(),
    });
    if (claimed) this.clickBtnCb();
  }

  clickBtnCb(): void {
    PopDataLayer.of(this).close();
  }

  private askTask(): void {
    this.sendGameMsg(CmdCode.GOD_FIGHT_QUERY_TASK);
  }

  private countDown(seconds: number): void {
    const timer = this.node.getOrAddComponent(TimerUtile);
    // initView can run again on the same node, so the old countdown is stopped before a new one
    // starts.
    timer.stopTimer();
    timer.secondCallBack = left => (this.ActTime = left);
    // Written right away, so the label is filled even when the timer isn't started.
    this.ActTime = seconds;
    if (seconds > LEAST_COUNTED) timer.startTimer(seconds);
  }
}
