/*
 * Holds the event's tabs together with its remaining time and red points. `EventHub` gets the main
 * page, the tabs' messages and the text for a finished event from the fields here. Each main page
 * either closes the view, when the event is over, or sets the countdown and lights the tabs.
 */
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { MathUtil } from '@game/client/util/MathUtil';
import { tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type SanChongLiHomePageResp } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import {
  Activity329Config,
  Activity329RedType,
  type Activity329SubContentIndex,
  Activity329SubMsgMap,
} from './Activity329ConstanVals';

const OVER_TEXT = '该活动已结束!';

/** The triple gift: logins, tasks and spent coupons each bring theirs. */
export class Activity329Main extends EventHub<SanChongLiHomePageResp> {
  p_timeLb = bind(Label);

  protected redPointKey = 'ACT_329' as const;
  protected mainPage = { cmdCode: CmdCode.SAN_CHONG_LI_MAIN_PAGE, resp: buildProto.SanChongLiHomePageResp };
  protected override msgMap = Activity329SubMsgMap;
  protected override activityOverText = OVER_TEXT;

  protected override switchTagDelegate(_tag: Node, index: Activity329SubContentIndex): void {
    // The tab's index is also the key of its red point: FLRW gives 'ACT_329:rp2'.
    RedPointManager.emitRedFirstShowClick(Activity329RedType[index]);
  }

  protected initView({ leftMinutes, rp1, rp2, rp3, rp4 }: SanChongLiHomePageResp): void {
    // Just a negative number means that the event is over. At 0 the last minute still runs.
    if (leftMinutes < 0) {
      this.onClickClose();
      return tell(OVER_TEXT);
    }
    countMinutes(this.p_timeLb, leftMinutes, minutes => `${MathUtil.converMinTime(minutes)}后结束`);
    // The flags must stand in the order of the tabs, LDNHL, FLRW, CZDFL and GIFT, or a flag would
    // light the wrong tab.
    lightActivityPages(Activity329Config.ACTIVITY_CODE, Activity329RedType, [rp1, rp2, rp3, rp4]);
  }
}
