/*
 * Hands the shared boat hub this activity's code, main command, red-dot keys and tab commands, and
 * opens the rule view.
 */
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { BoatHub } from '../dragonBoats/BoatHub';
import { Activity422Config, Activity422RedType, Activity422SubMsgMap } from './Activity422Data';

/** The dragon-boat festival. */
export class Activity422MainView extends BoatHub {
  protected type = Activity422Config.ACTIVITY_CODE;
  protected mainCommand = CmdCode.DW23_MAIN_PAGE;
  protected dotKeys = Activity422RedType;
  protected override msgMap = Activity422SubMsgMap;

  clickRule(): void {
    // Before the main page has come, the rule opens with an empty text.
    open(ViewConstantVals.ACTIVITY_422RUEL, { str: this.main?.rule ?? '' });
  }
}
