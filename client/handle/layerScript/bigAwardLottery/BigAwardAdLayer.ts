import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Component } from '@game/engine';

/** The lotteries' advert in the activity centre. */
export class BigAwardAdLayer extends Component {
  onClick(): void {
    open(ViewConstantVals.BIGAWARDLOTTERY);
  }
}
