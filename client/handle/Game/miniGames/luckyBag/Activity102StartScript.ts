import { GameUtil } from '@game/client/util/GameUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/** The invitation to a round that has just begun. The server's answer takes it away. */
export class Activity102StartScript extends ResourceKeepComponent {
  onClickClose(): void {
    closeViews(ViewConstantVals.QMFDSTARTTIPS);
  }

  /** The answer also ends a stay in a room. Leaving before it would strand the player there if the round is over. */
  onClickJoin(): void {
    GameUtil.gotoQMFD();
  }
}
