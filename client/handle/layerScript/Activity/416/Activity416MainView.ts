/*
 * Runs the hub of event 416: it gives EventHub the main page's message, the message of each tab
 * and the event that turns to a tab. Each main page then sets the time left and the red points.
 * The position of a tab is the link throughout, as it picks both the red point key and the title
 * to highlight.
 */
import { daysAndHours } from '@game/client/util/math/time';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type YuRenJieMainPageRes } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import {
  Activity416Config,
  Activity416RedType,
  Activity416SubMsgMap,
  Activity416SubViewConfig,
} from './Activity416Data';

const { ACTIVITY_CODE, CHANGE_VIEW, SELECT_COLOR, UNSELECT_COLOR } = Activity416Config;

/** The joker festival. */
export class Activity416MainView extends EventHub<YuRenJieMainPageRes> {
  actTime = bind(Label);

  protected redPointKey = 'ACT_416' as const;
  protected mainPage = { cmdCode: CmdCode.YRJ_MAIN_PAGE, resp: buildProto.YuRenJieMainPageRes };
  protected override msgMap = Activity416SubMsgMap;
  protected override switchTagEventName = CHANGE_VIEW;

  clickRule(): void {
    // Before the main page has come, the rule view opens with an empty text.
    open(Activity416SubViewConfig.JOKER_RULE, this.main?.rule ?? '');
  }

  protected override switchTagDelegate(_tag: Node, index: number): void {
    // The index picks the key, so tab 2 reports ACT_416:rp2.
    RedPointManager.emitRedFirstShowClick(Activity416RedType[index]);
    this.tags.getTagNodes().forEach((tab, place) => {
      tab.get('title').color = place === index ? SELECT_COLOR : UNSELECT_COLOR;
    });
  }

  protected initView({ remainSeconds, rpList }: YuRenJieMainPageRes): void {
    // A negative remainder counts as 0, so the time never runs below zero.
    this.actTime.string = daysAndHours(Math.max(0, remainSeconds));
    lightActivityPages(ACTIVITY_CODE, Activity416RedType, rpList);
  }
}
