/*
 * Lists the tasks of the celebration. A reply sets the number of rows, and renderEvent turns one
 * task of the stored reply into what its row displays, so the row itself does no arithmetic.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import type { HuaDanTaskPageResp } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';
import { ActType } from './GuoQingDefine323';
import { GuoQingPage323 } from './GuoQingPage323';
import { GuoQingRenWuItem323 } from './GuoQingRenWuItem323';

export class GuoQingRenWu323 extends GuoQingPage323<HuaDanTaskPageResp> {
  tasklist = bind(List);

  protected readonly actType = ActType.GUO_QING_REN_WU;

  renderEvent(row: Node, index: number): void {
    if (!this.data) return;
    const { taskId, desc, doneCount, needCount, awards, status } = this.data.taskList[index];
    const platform = PlatformAPI.instance;
    // Both counts go through the same conversion, with the task's description, before they are
    // joined.
    const amountText = (amount: number) => getNumStrKeepPointTwo(platform.moneyConversionProgress(desc, amount));
    // The bar uses the raw counts and the label the converted ones: 3 of 4 gives a progress of
    // 0.75, and two texts around a slash.
    row.component(GuoQingRenWuItem323).setData({
      taskId,
      desc: platform.moneyConversionReplaceStr(desc),
      progress: doneCount / needCount,
      jindu: [doneCount, needCount].map(amountText).join('/'),
      awards,
      status,
    });
  }

  protected refreshUI({ taskList }: HuaDanTaskPageResp): void {
    this.tasklist.numItems = taskList.length;
  }
}
