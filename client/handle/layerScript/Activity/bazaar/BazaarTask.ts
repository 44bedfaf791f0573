/*
 * Lists an event's bounties and claims the award of one, with the command codes taken from the
 * edition. The reply's tasks go to the base page unchanged. Only the text of the progress is
 * altered, once the base has drawn the row.
 */
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, type XunGuaBountyInfoResp } from '@game/common/proto';
import type { Node } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { BazaarPage, type Edition } from './Edition';

/** The event's bounties. */
export abstract class BazaarTask extends TaskPage<XunGuaBountyInfoResp> {
  protected abstract readonly edition: Edition;

  protected get page() {
    return this.edition.subMsgMap[BazaarPage.TASK];
  }

  override onLoad(): void {
    // The edition belongs to the subclass and is not set before construction ends, so its codes
    // are gathered here.
    this.afterTurn = [this.page.cmdCode, this.edition.commands.main];
    super.onLoad();
  }

  protected rowsOf({ taskList }: XunGuaBountyInfoResp) {
    return taskList;
  }

  protected claimOf({ taskId: id }: Task) {
    return request(this.edition.commands.claim, buildProto.XunGuaBountyAwardResp, buildProto.XunGuaBountyAwardReq, {
      id,
    });
  }

  /** Its counts stand apart, as those of the market do. */
  protected override showRow(node: Node, task: Task, index: number): void {
    // The base must write the text first, since the next lines rework what it wrote: "3/10"
    // becomes "3 / 10". Only the first slash is widened.
    super.showRow(node, task, index);
    const { progressData } = node.component(newTaskItem);
    progressData.string = progressData.string.replace('/', ' / ');
  }
}
