/*
 * Hosts the event's tabs and spreads the main page's state over them. The reply brings the event
 * time, the rule text and one flag per tab; the flags set the tabs' red points and the activity's
 * own icon. Tab styling and the signal that a tab was visited happen in `switchTagDelegate`.
 */
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type YouMingMainPageResp } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import {
  Activity336RedType,
  YouMiingShengDiSubMsgMap,
  YouMingShengDiConstanVals,
  YouMingShengDiCustomEvent,
  YouMingShengDiSubContentIndex,
} from './YouMingShengDiConstanVals';

const CHOSEN = { color: 0xad580d, fontSize: 50, lineHeight: 52 };
const OTHER = { color: 0x9db5f3, fontSize: 48, lineHeight: 50 };

/** The netherworld collection. */
export class YouMingMain extends EventHub<YouMingMainPageResp> {
  p_timeLab = bind(Label);
  override defaultTag = YouMingShengDiSubContentIndex.Task;

  protected redPointKey = 'ACT_336' as const;
  protected mainPage = { cmdCode: CmdCode.YOU_MING_MAIN_PAGE, resp: buildProto.YouMingMainPageResp };
  protected override msgMap = YouMiingShengDiSubMsgMap;
  protected override switchTagEventName = YouMingShengDiCustomEvent.SwitchToTag;

  onRuleClick(): void {
    // The rule can be opened before the main page arrives, and is then blank.
    open(ViewConstantVals.RULE, { str: this.main?.playRule ?? '' });
  }

  protected override switchTagDelegate(chosen: Node, index: number): void {
    RedPointManager.emitRedFirstShowClick(Activity336RedType[index]);
    for (const tag of this.tags.getTagNodes()) {
      // Colour belongs to the label's node and the sizes to its `Label` component, so they are
      // split and set apart.
      const { color, ...size } = tag === chosen ? CHOSEN : OTHER;
      tag.get('label').color = color;
      Object.assign(tag.get('label', Label), size);
    }
  }

  protected initView({ actTime, rpList }: YouMingMainPageResp): void {
    this.p_timeLab.string = actTime;
    // The order of `rpList` must match the tab order: [0, 2, 0] becomes false, true, false and
    // sets the red point of tab 1.
    const flags = rpList.map(Boolean);
    flags.forEach((flag, tab) => RedPointManager.setNodeVisibleByKey(Activity336RedType[tab], flag));
    // One flagged tab is enough to light the icon.
    lightActivityIcon(YouMingShengDiConstanVals[336], flags.includes(true));
  }
}
