import { RoomConfig, RoomPlayEvent } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, events, type Node } from '@game/engine';
import { layers } from '../../layers';

export enum RoomPlayAndTaskState {
  NoRoomPlay,
  RoomPlayOnly,
  DisplayNewPlayerTask,
  DisplayRoomPlay,
}

const { NoRoomPlay, RoomPlayOnly, DisplayNewPlayerTask, DisplayRoomPlay } = RoomPlayAndTaskState;
const PARKED_X = -2000;
const ALONE_X = 51;
/** Missiles and lamps unfold where the entrance lies. */
const OUT_OF_SIGHT_Y = 1000;
/** The lamps need this much beside the missiles while an activity has their own place. */
const LAMPS_WIDTH = 88;

const slide = (direction: number) => act.moveBy(RoomConfig.moveTime, { x: direction * RoomConfig.moveDistance, y: 0 });

/** The room play's entrance and the task panel share a corner; this decides which of them shows in full. */
export class GameRoomPlayAndTaskState extends ResourceKeepComponent {
  /** The entrance is in its big form. */
  roomPlayShow = false;

  private switchNode!: Node;
  private gameTaskNode!: Node;
  private taskStartPosNodeX = 0;
  private homeX = 0;

  /** There is no task that could be shown in its place. */
  get isAlone(): boolean {
    return this.homeX === ALONE_X;
  }

  override onLoad(): void {
    events.on(ConstantVals.DISCOUNT_CHANGE_TO_CHARGE, this.makeWayForLamps, this);
    events.on('DRAWER_OVER_ENTRANCE', isOver => (this.node.y = isOver ? OUT_OF_SIGHT_Y : 0), this);
  }

  init(switchNode: Node, gameTaskNode: Node, taskStartPosNodeX: number): void {
    Object.assign(this, { switchNode, gameTaskNode, taskStartPosNodeX });
  }

  switchState(): void {
    this.setRoomPlayState(this.roomPlayShow ? DisplayNewPlayerTask : DisplayRoomPlay, true);
  }

  setRoomPlayState(state: RoomPlayAndTaskState, isAnimated = false): void {
    this.homeX = state === RoomPlayOnly ? ALONE_X : 0;
    this.makeWayForLamps();
    this.node.active = state !== NoRoomPlay;
    this.roomPlayShow = state === RoomPlayOnly || state === DisplayRoomPlay;
    if (state === NoRoomPlay) return;

    this.gameTaskNode.stopAllActions();
    if (state === DisplayNewPlayerTask) {
      this.bringTask(isAnimated);
      events.emit(RoomPlayEvent.ToSml, this.switchNode);
    } else {
      this.parkTask(isAnimated && state === DisplayRoomPlay);
      events.emit(RoomPlayEvent.ToBig, this.switchNode, state === DisplayRoomPlay);
    }
  }

  private makeWayForLamps(): void {
    this.node.x = this.homeX + (layers.skills()?._bRedPackActOpen ? LAMPS_WIDTH : 0);
  }

  private bringTask(isAnimated: boolean): void {
    this.gameTaskNode.x = this.taskStartPosNodeX + (isAnimated ? RoomConfig.moveDistance : 0);
    if (isAnimated) this.gameTaskNode.run(slide(-1));
  }

  private parkTask(isAnimated: boolean): void {
    const { gameTaskNode: panel } = this;
    panel.x = isAnimated ? this.taskStartPosNodeX : PARKED_X;
    if (isAnimated) panel.run(act.sequence(slide(1), act.place({ x: PARKED_X, y: panel.y })));
  }
}
