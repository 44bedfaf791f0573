import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Component } from '@game/engine';

/** Tells a player who has no chance left to sign out of turn how to get one. */
export class SignShortageTips extends Component {
  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickGoToCb(): void {
    this.clickCloseCb();
    open(ViewConstantVals.MALL, { type: MALLVIEWNAME.Gift });
  }
}
