/*
 * Draws one fishing master task by setting the fish picture itself and leaving the rest to the
 * shared task row. Claiming is handed back to the page, while going to the task's room is handled
 * here.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { GameUtil } from '@game/client/util/GameUtil';
import type { FishingMasterTask } from '@game/common/proto';
import { bind, Sprite } from '@game/engine';

/** A task row beside a picture of its fish. */
export class Activity333ListItem extends ResourceKeepComponent {
  p_fishIcon = bind(Sprite);
  task = bind(TaskItemC);

  refreshData(task: FishingMasterTask, index: number, claim: () => void): void {
    const { taskName: name, roomLimit: roomId, needCount, targetFishType } = task;
    const doneCount = Math.min(task.doneCount, needCount);
    GameUtil.setSmallFishIcon(this, this.p_fishIcon, targetFishType);
    this.task.isPlain = true;
    // The spread comes first so that the capped count replaces the raw one, and name and roomId
    // are added under the keys the shared row reads.
    this.task.setDataByProto({ ...task, name, roomId, doneCount }, index, claim, () => this.goTo(roomId));
  }

  private goTo(roomId: number): void {
    GameUtil.gotoRoom(roomId);
  }
}
