/*
 * Holds the tabs of the board walk, the time that is left, and the buttons for the gift packs and
 * the rules. The main page's reply sets the time and the red points; the tab pages come from
 * `Activity418SubMsgMap`. Other pages can switch the tab by sending the `CHANGE_VIEW` event, as
 * the road does to reach the tokens.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { daysAndHours } from '@game/client/util/math/time';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type RichManMainPageRes } from '@game/common/proto';
import { bind, type ClickEvent, Label, type Node } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { Activity418Config, Activity418RedType, Activity418SubMsgMap } from './Act418Data';

const { ViewConfig } = Activity418Config;

export const HubButton = { GIFT: '1', RULE: '2' } as const;

/** The board walk. */
export class Activity418MainView extends EventHub<RichManMainPageRes> {
  actTime = bind(Label);

  protected override msgMap = Activity418SubMsgMap;
  protected override switchTagEventName = Activity418Config.Event.CHANGE_VIEW;
  protected redPointKey = 'ACT_418' as const;
  protected mainPage = { cmdCode: CmdCode.RICH_MAN_MAIN_PAGE, resp: buildProto.RichManMainPageRes };

  set ActTime(seconds: number) {
    this.actTime.string = daysAndHours(seconds);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === HubButton.GIFT) open(ViewConfig.GIFT);
    // Before the main page has come, the rules open with an empty text.
    if (button === HubButton.RULE) open(ViewConfig.RULE, this.main?.rule ?? '');
  }

  protected override switchTagDelegate(tag: Node, index: number): void {
    // The red points are keyed by tab index, so the tabs must keep the order of
    // `Activity418ViewEnum`.
    RedPointManager.emitRedFirstShowClick(Activity418RedType[index]);
    // Exactly the chosen tab has its mask on.
    for (const other of this.tags.getTagNodes()) other.get('mask').active = other === tag;
  }

  protected initView({ remainSeconds, rpList }: RichManMainPageRes): void {
    this.ActTime = remainSeconds;
    lightActivityPages(Activity418Config.ACTIVITY_CODE, Activity418RedType, rpList);
  }
}
