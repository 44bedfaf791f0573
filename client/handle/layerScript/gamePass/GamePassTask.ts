/*
 * Lists the tasks that earn points, claims finished ones and leads to the room of unfinished ones.
 * The task reply is kept in _data, from which both the rows and the clicks read by index. A claim
 * changes nothing locally: once it is played, the tasks and the main page are requested again, and
 * an event tells the pass view to reload.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type GameTokenTask, type GameTokenTaskInfoResp } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, List, type Node } from '@game/engine';
import { UPDATE_GAMEPASSCARD } from './GamePassCard';

/** The tasks that earn the points of the pass. */
export class GamePassTask extends WebsocketComponent {
  taskList = bind(List);

  private _data: readonly GameTokenTask[] = [];

  override onLoad(): void {
    this.listen(CmdCode.GAME_TOKEN_ACTIVE_TASK_INFO, buildProto.GameTokenTaskInfoResp, this.initTaskView);
    ask(CmdCode.GAME_TOKEN_ACTIVE_TASK_INFO);
  }

  listCall(row: Node, index: number): void {
    const { tasks: task, active } = this._data[index];
    if (!task) return;
    const [content, progress] = [row.get('content', Label), row.get('progress', Label)];
    // Both counts are scaled alike: at a rate of 10, 3 of 5 is formatted from 30 and 50. The rate
    // is looked up at each call, so after the name has been set on the label.
    const amount = (count: number) =>
      getNumStrKeepPointTwo(count * (content.isMultRate ? PropmultManager.MultRate : 1));
    content.string = task.name;
    progress.string = `(${amount(task.doneCount)}/${amount(task.needCount)})`;
    // Compares the unscaled counts, so the colour depends neither on the rate nor on rounding.
    progress.node.color = task.doneCount < task.needCount ? '#FF0000' : '#1455AD';
    row.get('count', Label).string = `${active}`;
    // Task states count from 1 and the button's frames from 0.
    row.get('state', TaskStateButton).setTaskSpirteFrame(task.status - 1);
  }

  clickTaskCb({ target }: ClickEvent): void {
    // The clicked node is traced back to its row, whose index is also the index into _data.
    // Statuses other than the two below do nothing.
    const task = this._data[this.taskList.indexOf(target)].tasks;
    if (task?.status === GameTaskCommonState.KLJ) this.requestTask(task.taskId);
    if (task?.status === GameTaskCommonState.WWC) GameUtil.gotoRoom(task.roomId);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private initTaskView({ tasks }: GameTokenTaskInfoResp): void {
    // Stored before the number of rows is set, since listCall looks each row up here.
    this._data = tasks;
    this.taskList.numItems = tasks.length;
  }

  private requestTask(taskId: number): void {
    const claim = request(
      CmdCode.GAME_TOKEN_ACTIVE_TASK_AWARD,
      buildProto.GameTokenTaskAwardResp,
      buildProto.GameTokenTaskAwardReq,
      { taskId },
    );
    void playTurn(this, claim, {
      refresh() {
        // The main page reply is handled by GamePassCard, which sets the red points from it.
        ask(CmdCode.GAME_TOKEN_ACTIVE_TASK_INFO, CmdCode.GAME_TOKEN_MAIN_PAGE);
        // GamePassCard requests its page again on this event unless page 1 is showing, so new
        // points appear on the points page.
        events.emit(UPDATE_GAMEPASSCARD);
      },
    });
  }
}
