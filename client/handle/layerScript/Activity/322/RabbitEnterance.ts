import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Component } from '@game/engine';

/** For a plain button that opens the rabbit's page. */
export class RabbitEnterance extends Component {
  cOpen(): void {
    open(ViewConstantVals.ACTIVITY_322);
  }
}
