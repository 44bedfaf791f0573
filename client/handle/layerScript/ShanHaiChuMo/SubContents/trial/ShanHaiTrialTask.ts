/*
 * Draws the rows of one list of tasks and claims the reward of a finished one. `reloadData` keeps
 * the list that `renderEvent` later reads by index. A click claims by task id, and the main page
 * is then asked for, so that the new status comes from the server and is not worked out here.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { TASK_STATES, TaskState } from '@game/common/data/claims';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { buildProto, CmdCode, type ShanHaiTask } from '@game/common/proto';
import { type ClickEvent, Label, List, type Node, RichText } from '@game/engine';

/**
 * Stands for a status that `TASK_STATES` doesn't list, so that the button still gets a value.
 */
const NO_STATE = -1 as TaskState;

/** The list of the tasks that are shown. A row has "title", "progressLb", "taskStateButton" and the cells "l". */
export class ShanHaiTrialTask extends WebsocketComponent {
  private _data: readonly ShanHaiTask[] = [];

  reloadData(tasks: readonly ShanHaiTask[]): void {
    // Must come before `numItems` is set, because the rows are drawn from `_data`.
    this._data = tasks;
    this.node.component(List).numItems = tasks.length;
  }

  renderEvent(row: Node, index: number): void {
    const { taskId, name, doneCount, needCount, status, awards } = this._data[index];
    const platform = PlatformAPI.instance;
    // Both counts go through the same conversion by the task's name, so that they stay in one unit
    // and can be compared.
    const [done, need] = [doneCount, needCount].map(count =>
      getNumStrKeepPointTwo(platform.moneyConversionProgress(name, count)),
    );
    row.get('title', Label).string = platform.moneyConversionReplaceStr(name);
    row.get('progressLb', RichText).string = `<color=#ff0000> ${done} </c><color=#063B92>/ ${need} </c>`;
    const button = row.get('taskStateButton', TaskStateButton);
    // The id travels as text through the click event, and `onBtnClick` turns it back into a
    // number. It names the task even if the list has changed its order since.
    button.setClick<ShanHaiTrialTask>(this, 'onBtnClick', `${taskId}`);
    button.setTaskState(TASK_STATES[status] ?? NO_STATE);
    GameUtil.setAwardIconComponent(row.get('l').children, awards, true);
  }

  onBtnClick(_event: ClickEvent, taskId: string): void {
    const claim = request(
      CmdCode.SHAN_HAI_TASK_AWARD,
      buildProto.ShanHaiTaskAwardResp,
      buildProto.ShanHaiTaskAwardReq,
      {
        taskId: Number(taskId),
      },
    );
    void playTurn(this, claim, {
      present: GameUtil.GetReward,
      refresh: () => this.sendLoginMsg(CmdCode.SHAN_HAI_MAIN_PAGE),
    });
  }
}
