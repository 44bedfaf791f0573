/*
 * Runs the hub of the spring event: it hands the shared hub its tabs, their messages and its own
 * main page. A main page reply sets the time text and the red points, and a change of tab restyles
 * the labels and reports the click on the tab's red point.
 */
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type QingXinChunMainPage } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import {
  Activity341Config,
  Activity341RedType,
  Activity341SubViewConfig,
  BZQXCSubContentIndex,
  BZQXCSubMsgMap,
} from './Activity_341_data';

const CHOSEN = { color: '#AC460E', fontSize: 62 };
const OTHER = { color: '#FFD7B3', fontSize: 58 };

/** The spring event. */
export class Activity_341_main extends EventHub<QingXinChunMainPage> {
  actTime = bind(Label);
  /**
   * The hub opens on the fireworks, although that tab is fourth in order.
   */
  override defaultTag = BZQXCSubContentIndex.NEW_WISH;

  protected override msgMap = BZQXCSubMsgMap;
  protected override activityOverText = '该活动已结束!';
  protected redPointKey = 'ACT_341' as const;
  protected mainPage = { cmdCode: CmdCode.QING_XIN_CHUN_MAIN_PAGE, resp: buildProto.QingXinChunMainPage };

  clickRuleCb(): void {
    // Before the main page has arrived the rules open with an empty text.
    open(Activity341SubViewConfig.RULE, { str: this.main?.playRule ?? '' });
  }

  protected initView({ actTime, rpList }: QingXinChunMainPage): void {
    this.actTime.string = `时间:${actTime}`;
    lightActivityPages(Activity341Config.ACTIVITY_CODE, Activity341RedType, rpList);
  }

  protected override switchTagDelegate(chosen: Node, index: number): void {
    // The gift and rank tabs, 4 and 5, have no red point, so the lookup gives undefined and
    // nothing is reported.
    if (Activity341RedType[index]) RedPointManager.emitRedFirstShowClick(Activity341RedType[index]);
    // Goes over all the tags, not just the chosen one, so that the tag chosen before gets its
    // plain style back.
    for (const tag of this.tags.getTagNodes()) {
      const { color, fontSize } = tag === chosen ? CHOSEN : OTHER;
      tag.get('label').color = color;
      tag.get('label', Label).fontSize = fontSize;
    }
  }
}
