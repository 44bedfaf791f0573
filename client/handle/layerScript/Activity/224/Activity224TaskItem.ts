/*
 * Shows one task with its progress and its reward in hammers, and leads the player to where it can
 * be done. Showing a task stores its room, which a later click follows; until then the room stands
 * for the hammer game itself.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { HammerTask } from '@game/common/proto';
import { bind, events, Label, Node, ProgressBar } from '@game/engine';

const HAMMER_GAME = 0;

export class Activity224TaskItem extends ResourceKeepComponent {
  titleLab = bind(Label);
  taskProgress = bind(ProgressBar);
  taskProgressLab = bind(Label);
  taskStatusNode = bind(Node);
  awardCnt = bind(Label);
  maskNode = bind(Node);
  roomID = HAMMER_GAME;

  show({ name, doneCount, needCount, hammerCount, gameRoom }: HammerTask): this {
    const isDone = doneCount >= needCount;
    // The factor changes only the numbers in the label; the done check and the bar work with the
    // raw counts.
    const rate = PropmultManager.isIncludesymbol(name) ? PropmultManager.MultRate : 1;
    this.titleLab.string = name;
    this.taskStatusNode.active = this.maskNode.active = isDone;
    this.taskProgress.node.active = !isDone;
    // A finished task gets a full bar outright, which caps 12 of 10 at 1 and avoids 0 / 0 when
    // nothing is needed.
    this.taskProgress.progress = isDone ? 1 : doneCount / needCount;
    this.taskProgressLab.string = `${doneCount * rate}/${getNumStrKeepPointTwo(needCount * rate)}`;
    this.awardCnt.string = `x${hammerCount} `;
    this.roomID = gameRoom;
    return this;
  }

  onClickItem(): void {
    const kind = GameUtil.roomKindOf(this.roomID);
    if (this.roomID === HAMMER_GAME) {
      open(ViewConstantVals.QQLVIEWLAYER);
      // The activity page hears this and turns from the tasks back to its first panel.
      events.emit(ConstantVals.QQLBG2RETURNBG1);
    } else if (GameUtil.sitsIn(kind)) closeViews(ViewConstantVals.ACTIVITY);
    else GameUtil.goToGameRoomByName(kind);
  }
}
