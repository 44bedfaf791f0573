/*
 * Heads the event: it takes the main page, shows the event's time and lights the red points of the
 * tabs. The fields hand `EventHub` the page to use, the table of sub-pages and the event name with
 * which other pages ask for a tab. `switchTagDelegate` restyles the tabs around the chosen one.
 */
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type WorldCup22Page } from '@game/common/proto';
import { bind, bindAll, Label, type Node, Sprite, SpriteFrame } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { Activity410Config, Activity410RedType, WorldCupSubMsgMap } from './Activity410data';

/** The football cards. */
export class Activity410MainView extends EventHub<WorldCup22Page> {
  actTime = bind(Label);
  /** The ground of a tab, and that of the chosen one. */
  selectSps = bindAll(SpriteFrame);

  protected redPointKey = 'ACT_410' as const;
  protected mainPage = { cmdCode: CmdCode.WORLD_CUP22_PAGE, resp: buildProto.WorldCup22Page };
  protected override msgMap = WorldCupSubMsgMap;
  protected override activityOverText = '该活动已结束';
  protected override switchTagEventName = Activity410Config.WORLD_CUP_VIEW;

  clickRuleCb(): void {
    // Before the main page has come, the rules open with an empty text.
    open(ViewConstantVals.ACTIVITY_410_RULE, this.main?.playRule ?? '');
  }

  protected override switchTagDelegate(_tag: Node, index: number): void {
    RedPointManager.emitRedFirstShowClick(Activity410RedType[index]);
    this.tags.getTagNodes().forEach((tab, place) => {
      // `Number` turns the test into an index: the chosen tab gets frame 1, the others frame 0.
      tab.component(Sprite).spriteFrame = this.selectSps[Number(place === index)];
    });
  }

  protected initView({ actTimeDesc, rpList }: WorldCup22Page): void {
    this.actTime.string = `活动时间:${actTimeDesc}`;
    lightActivityPages(Activity410Config.ACTIVITY_CODE, Activity410RedType, rpList);
  }
}
