/*
 * Sets up the hub that holds the tabs of activity 445. It names the main page, the rule view, the
 * red point key and the map from tab to page command. The events it names are those the ladder
 * emits to change the tab and to put the mask on or off.
 */
import { buildProto, CmdCode, type DddzzMainPageRes } from '@game/common/proto';
import { bindAll, type Node, Sprite, SpriteFrame } from '@game/engine';
import { RuledHub } from '../kit/RuledHub';
import { Activity445Config, Activity445SubMsgMap } from './Activity445Data';

/** The winter festival. */
export class Activity445MainView extends RuledHub<DddzzMainPageRes> {
  /** The ground of a tab, and that of the chosen one. */
  bgSps = bindAll(SpriteFrame);

  protected redPointKey = Activity445Config.ACT_RP_CODE;
  protected mainPage = { cmdCode: CmdCode.DDDZZ_MAIN_PAGE, resp: buildProto.DddzzMainPageRes };
  protected ruleView = Activity445Config.SubView.Rule;
  protected override msgMap = Activity445SubMsgMap;
  protected override switchTagEventName = Activity445Config.Event.CHANGE_VIEW;
  protected override maskEventName = Activity445Config.Event.SET_MASK;

  protected override switchTagDelegate(chosen: Node): void {
    // Goes over the whole row of tabs, so the one chosen before gets its plain ground back. The
    // comparison gives index 1 for the chosen tab and 0 for the others.
    for (const tag of this.tags.getTagNodes()) tag.get('bg', Sprite).spriteFrame = this.bgSps[Number(tag === chosen)];
  }
}
