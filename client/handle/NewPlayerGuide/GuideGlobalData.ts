import { sessionState } from '@game/client/util/sessionState';
import { NO_TASK } from '@game/common/data/roomTasks';
import type { GameTask2InfoResp } from '@game/common/proto';

export const GUIDE_FOLDER = '/fish/newPlayerGuide/';

/** What the guides share across scenes. */
export class GuideGlobalData {
  static readonly ins = sessionState(() => new GuideGlobalData());

  /** The room task of the new-player guide. */
  _gameTaskInfoResp: GameTask2InfoResp | null = null;
  /** Prop guides that wait for their turn; the first is on screen. */
  _propGuideList: number[] = [];
  /** Module guides are skipped while a play has the room's screen. */
  bJumpModuleGuide = false;
  /** The room's task has been fetched for the guide. */
  bGetGameTask = false;
  bHallMainNodeShow = true;

  /** Whether the player has had that room task's award. */
  hasClaimed(taskId: number): boolean {
    const current = this._gameTaskInfoResp?.currTaskId ?? 0;
    return current === NO_TASK || current > taskId;
  }

  /** The guides that waited in the last scene are gone with it, and so is what they waited for. */
  beginScene(): void {
    this._propGuideList = [];
    this.bJumpModuleGuide = false;
  }
}
