/*
 * Draws the button of one task: its room's label, its fish, the number to catch and, once it is
 * over, a mark and a dead button. A click doesn't select anything here but emits an event with the
 * task and its room. The layer that made the button listens to it and decides.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { TaskStatus } from '@game/common/data/activity305';
import { bind, Button, events, Label, Sprite, SpriteFrame } from '@game/engine';
import { isOver, roomOf } from './tasks';

const FOLDER = '/fish/activity/305/res/';
/**
 * Has entries just for statuses that end a task, and is read only after the check for that.
 */
const MARKS: Partial<Record<number, string>> = {
  [TaskStatus.DONE]: 'tip_ywc',
  [TaskStatus.EXPIRED]: 'tip_ygq',
  [TaskStatus.GIVEN_UP]: 'tip_yfq',
};

/** The button of a base task. */
export class TestTreasureTaskBtnScript extends ResourceKeepComponent {
  flagSp = bind(Sprite);
  fishSp = bind(Sprite);
  statusSp = bind(Sprite);
  taskBtn = bind(Button);
  cntLab = bind(Label);
  /** The ground of a task that is over. */
  disSpF = bind(SpriteFrame);
  /**
   * This and statusID are public because the layer reads them to decide which buttons may be
   * pressed.
   */
  taskID = 0;
  statusID = 0;

  private gameRoomName = '';

  onSetBtnInfo(roomType: number, fishType: number, catchCount: number, status: number, taskId: number): void {
    const { flag, name } = roomOf(roomType);
    const hasEnded = isOver({ status });
    this.taskID = taskId;
    this.statusID = status;
    this.gameRoomName = name;
    // The picture's name ends in 2 for a task that is over and in 1 otherwise.
    void this.loadSpriteFrame(`${FOLDER}label_${flag}${hasEnded ? 2 : 1}`, this.flagSp);
    GameUtil.setSmallFishIcon(this, this.fishSp, fishType);
    this.cntLab.string = `${catchCount}`;
    this.statusSp.node.active = hasEnded;
    // Whether a button of an open task can be pressed is left to the layer, which switches off the
    // selected one.
    if (!hasEnded) return;
    void this.loadSpriteFrame(`${FOLDER}${MARKS[status]}`, this.statusSp);
    this.taskBtn.disabledSprite = this.disSpF;
    // Lasting, because the layer passes over buttons whose task is over.
    this.taskBtn.interactable = false;
  }

  onClickBtn(): void {
    const { taskID, gameRoomName } = this;
    events.emit(ConstantVals.TESTTREASURELEFTBTNEVENT, { taskID, gameRoomName });
  }
}
