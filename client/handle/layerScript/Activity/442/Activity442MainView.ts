/*
 * Sets up the hub of activity 442 by fields alone: the main page request, the rule view, the red
 * point key, the requests of the tabs and the event that switches them.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { CommonHub } from '../kit/CommonHub';
import { Activity442Config, Activity442SubMsgMap } from './Activity442Data';

/** The trials of heaven, in which bosses are challenged. */
export class Activity442MainView extends CommonHub {
  protected redPointKey = Activity442Config.HALL_RP;
  protected mainPage = { cmdCode: CmdCode.XLZL_MAIN_PAGE, resp: buildProto.CmMainPage };
  protected ruleView = Activity442Config.SubView.RULE;
  protected override msgMap = Activity442SubMsgMap;
  protected override switchTagEventName = Activity442Config.CHANGE_VIEW;
}
