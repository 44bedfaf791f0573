import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

const PROP_TAB = 2;

/** Too few house cards: leads to the mall. */
export class PrivateHouseTipsCard extends ResourceKeepComponent {
  payClick(): void {
    PopLayerManger.popMallView(Views.MALL, { type: PROP_TAB });
    this.closeClick();
  }

  closeClick(): void {
    closeViews(Views.PRIVATEHOUSETIPSCARDNUM);
  }
}
