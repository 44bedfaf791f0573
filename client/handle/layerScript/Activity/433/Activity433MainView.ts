/*
 * Ties the tabs of event 433 to the shared hub by giving it the main page's command, the rules
 * view, the table of pages and the event that changes tabs.
 */
import { buildProto, CmdCode, type LeFanTianMainPageRes } from '@game/common/proto';
import { RuledHub } from '../kit/RuledHub';
import { Activity433Config, Activity433SubMsgMap } from './Activity433Data';

/** The shop event. */
export class Activity433MainView extends RuledHub<LeFanTianMainPageRes> {
  protected redPointKey = Activity433Config.HALL_RP;
  protected mainPage = { cmdCode: CmdCode.MY_SHOP_MAIN_PAGE, resp: buildProto.LeFanTianMainPageRes };
  protected ruleView = Activity433Config.SubView.RULE;
  protected override msgMap = Activity433SubMsgMap;
  protected override switchTagEventName = Activity433Config.CHANGE_VIEW;

  /**
   * Only a flag of exactly 1 lights the icon.
   */
  protected override lightsIcon(flag: number): boolean {
    return flag === 1;
  }
}
