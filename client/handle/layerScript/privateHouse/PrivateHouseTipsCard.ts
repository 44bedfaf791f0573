/*
 * Gives two ways out of a notice about missing cards: one opens the mall for the house card and
 * then closes the notice, the other just closes it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';

/** Too few house cards: leads to the mall. */
export class PrivateHouseTipsCard extends ResourceKeepComponent {
  payClick(): void {
    GameUtil.openMallFor(PropId.HOUSE_CARD);
    this.closeClick();
  }

  closeClick(): void {
    closeViews(Views.PRIVATEHOUSETIPSCARDNUM);
  }
}
