/*
 * Runs the frame around the event's tabs: the countdown, the red points and the rule. The
 * inherited hub is set up through the fields, and initView spreads each main page response over
 * the timer, the tabs' red points and the event's icon. Other pages can change the tab by emitting
 * the event named in switchTagEventName.
 */
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { GameUtil } from '@game/client/util/GameUtil';
import { converSecondTime } from '@game/client/util/math/time';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, type BingXueMainPageResp, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, Label } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { BingXueViewConstantVals } from './BingXueConstanVals';
import { Activity334RedType, BingXueConstantVals, BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';

/** The ice-snow event. */
export class BingXueMainLayer extends EventHub<BingXueMainPageResp> {
  timeLab = bind(Label);
  override defaultTag = BingXueSubContentIndex.DaZuoZhan;

  protected redPointKey = 'ACT_334' as const;
  protected mainPage = { cmdCode: CmdCode.BING_XUE_MAIN_PAGE, resp: buildProto.BingXueMainPageResp };
  protected override msgMap = BingXueSubMsgMap;
  protected override activityOverText = '该活动已结束!';
  protected override switchTagEventName = BingXueConstantVals.SwitchToTag;

  override onLoad(): void {
    super.onLoad();
    // Not sooner: the tab that the hub opens on was not the player's choice, and keeps its first red point.
    this.switchTagDelegate = (_tag, index) => RedPointManager.emitRedFirstShowClick(Activity334RedType[index]);
  }

  onRuleClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Until the main page has arrived, the rule opens with an empty text.
    open(BingXueViewConstantVals.RuleLayer, { msg: this.main?.playRule ?? '' });
  }

  protected initView({ leftMinutes, rpList }: BingXueMainPageResp): void {
    // The timer counts minutes but the formatter takes seconds: 90 minutes are passed on as 5400.
    countMinutes(this.timeLab, leftMinutes, minutes => converSecondTime(60 * minutes, 'd天%h时%m分'));
    // Cut to the known keys, so that a longer list cannot reach an undefined one. A shorter list
    // leaves the red points of the remaining tabs as they were.
    const flags = rpList.slice(0, Activity334RedType.length).map(Boolean);
    flags.forEach((flag, tab) => RedPointManager.setNodeVisibleByKey(Activity334RedType[tab], flag));
    const [type, rp] = [BingXueViewConstantVals[334], flags.includes(true)];
    lightActivityIcon(type, rp);
  }
}
