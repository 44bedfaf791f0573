/*
 * Turns written text into a count and emits it as `CHOOSE_COUNT` for whichever page listens. Text
 * that `countFrom` turns into null emits nothing. Confirming leaves the view open, so the listener
 * has to close it.
 */
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, EditBox, events } from '@game/engine';
import { Activity412Config } from './Activity412Data';
import { countFrom } from './countFrom';

/** Asks for the number of dumplings in writing. It knows no maximum. */
export class Activity412ChooseView extends Component {
  inPuBox = bind(EditBox);

  clickSureMake(): void {
    const count = countFrom(this.inPuBox.string);
    if (count !== null) events.emit(Activity412Config.event.CHOOSE_COUNT, count);
  }

  clickCloseCb(): void {
    closeViews(ViewConstantVals.ACTIVITY_412_CHOOSE);
  }
}
