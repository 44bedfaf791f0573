/*
 * Sets up the festival's hub by fields alone: the red point key, the main page command, the rules
 * view, the table of sub pages and the event that switches between them.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { CommonHub } from '../kit/CommonHub';
import { Activity448Config, Activity448SubMsgMap } from './Activity448Data';

/** The flower festival. */
export class Activity448MainView extends CommonHub {
  protected redPointKey = Activity448Config.HALL_RP;
  protected mainPage = { cmdCode: CmdCode.HZYYH_MAIN_PAGE, resp: buildProto.CmMainPage };
  protected ruleView = Activity448Config.SubView.RULE;
  protected override msgMap = Activity448SubMsgMap;
  protected override switchTagEventName = Activity448Config.CHANGE_VIEW;
}
