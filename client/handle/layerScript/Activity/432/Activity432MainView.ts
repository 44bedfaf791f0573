/*
 * Tells the shared hub which page to ask for, which tabs it has and which event switches them.
 * What is decided here is the look of the tab titles and which flag lights an icon.
 */
import { buildProto, CmdCode, type LeFanTianMainPageRes } from '@game/common/proto';
import type { Node } from '@game/engine';
import { RuledHub } from '../kit/RuledHub';
import { Activity432Config, Activity432SubMsgMap } from './Activity432Data';

const CHOSEN = { y: 3, scale: 1.1, color: 0x8d290e };
const OTHER = { y: 0, scale: 1, color: 0xffffff };

/** The province tour. */
export class Activity432MainView extends RuledHub<LeFanTianMainPageRes> {
  protected redPointKey = Activity432Config.HALL_RP;
  protected mainPage = { cmdCode: CmdCode.LFT_MAIN_PAGE, resp: buildProto.LeFanTianMainPageRes };
  protected ruleView = Activity432Config.SubView.Rule;
  protected override msgMap = Activity432SubMsgMap;
  protected override switchTagEventName = Activity432Config.Event.CHANGE_VIEW;

  /**
   * Both sets name the same three properties, so the title left behind loses its highlight.
   */
  protected override switchTagDelegate(chosen: Node): void {
    for (const tag of this.tags.getTagNodes()) Object.assign(tag.get('title'), tag === chosen ? CHOSEN : OTHER);
  }

  protected override lightsIcon(flag: number): boolean {
    return flag === 1;
  }
}
