import { clock } from '@game/engine';
import { POPVIEW_MESSAGE_LIST_ENUM } from '../ConstantVals';
import { GameUtil } from '../GameUtil';
import { isSeatInPlay } from '../lostAnswers';
import type { PopViewEntry } from '../records/sessionShapes';
import { isDialogUp } from '../tips/ModalTip';
import { PopViewQueue } from './PopViewQueue';
import { isStageFree } from './stage';
import { takeTurn, topView } from './viewStack';

/** Runs the pop-up queue of the hall and the room. Nothing may lie over a guide's words, so it rests while they are up. */
export class PopViewMessageList extends PopViewQueue {
  protected readonly interval = 0.2;
  protected readonly unlockFlag = 'unLockPopViewList';

  protected get entries(): PopViewEntry[] {
    return GameUtil.globalDataInfo.popViewList;
  }

  protected get isUnlocked(): boolean {
    return GameUtil.getPopViewListUnlock() && !GameUtil.globalDataInfo.bShowModuleGuideLayer;
  }

  /**
   * Answers to the player come at once. News waits for the end of his play and of a show, and covers neither a view nor a
   * dialog. In a contest the only news is a new level, through which the player can fire.
   */
  protected override isDue(entry: PopViewEntry): boolean {
    const { LEVELUP, AWAITED } = POPVIEW_MESSAGE_LIST_ENUM;
    const { type } = entry;
    if (type < LEVELUP) return true;
    if (type !== LEVELUP && type !== AWAITED && GameUtil.isInContest()) return false;
    if (type !== AWAITED && isSeatInPlay()) {
      // The show of what the play has won isn't cut short either.
      entry.since = clock.elapsed();
      return false;
    }
    return !GameUtil.isNewsUp() && isStageFree(entry.since) && !topView() && !isDialogUp();
  }

  protected unlock(): void {
    GameUtil.setPopViewListUnLock();
  }

  /** The lock comes last, so a call that opens nothing must use the delayed unlock. */
  protected runStep(call: () => void): void {
    takeTurn(call);
    GameUtil.setPopViewListLock();
  }
}
