/*
 * Sets up the hub that holds the tabs of event 429. The base class receives the map of page
 * messages and the name of the switch event, with which a tab can ask for another one. Each main
 * page reply updates the time text and the dots.
 */
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type QiXiQueQiaoMainPage } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { Activity429Config, Activity429RedType, Activity429SubMsgMap } from './Act429Data';

const { ACTIVITY_CODE, ViewConfig } = Activity429Config;

/** The meeting on the magpies' bridge. */
export class Activity429Main extends EventHub<QiXiQueQiaoMainPage> {
  p_lb = bind(Label);

  protected redPointKey = 'ACT_429' as const;
  protected mainPage = { cmdCode: CmdCode.QXQQH_MAIN_PAGE, resp: buildProto.QiXiQueQiaoMainPage };
  protected override msgMap = Activity429SubMsgMap;
  protected override switchTagEventName = Activity429Config.SwitchToTag;
  protected override activityOverText = '该活动已结束!';

  onClickRule(): void {
    // The rule view opens even before the main page has arrived, then with an empty text.
    open(ViewConfig.RULE, { str: this.main?.rule ?? '' });
  }

  protected initView({ actTime, rpList }: QiXiQueQiaoMainPage): void {
    this.p_lb.string = actTime;
    // `rpList` is handed over together with the keys, which are ordered by tab.
    lightActivityPages(ACTIVITY_CODE, Activity429RedType, rpList);
  }
}
