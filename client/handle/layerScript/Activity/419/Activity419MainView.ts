/*
 * Holds the frame around the festival's tabs: it gives the kit's hub the tab table, the event name
 * that switches tabs and the command of the main page. That page then supplies the running time,
 * the red dots and the rule text.
 */
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type FuTuMainPageResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { Activity419Config, Activity419RedType, Activity419SubMsgMap } from './Act419Data';

/** The rabbit festival. */
export class Activity419MainView extends EventHub<FuTuMainPageResp> {
  p_time = bind(Label);

  protected override msgMap = Activity419SubMsgMap;
  protected override switchTagEventName = Activity419Config.SwitchToTag;
  protected redPointKey = 'ACT_419' as const;
  protected mainPage = { cmdCode: CmdCode.FUTU_MAIN_PAGE, resp: buildProto.FuTuMainPageResp };

  onClickRule(): void {
    // The text is empty while no main page is held.
    open(ViewConstantVals.ACTIVITY_419RUEL, { str: this.main?.rule ?? '' });
  }

  protected initView(main: FuTuMainPageResp): void {
    this.p_time.string = main.actTime;
    lightActivityPages(Activity419Config.ACTIVITY_CODE, Activity419RedType, main.rpList);
  }
}
