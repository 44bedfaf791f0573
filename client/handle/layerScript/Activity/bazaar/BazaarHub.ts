/*
 * Joins an edition's settings to the common event hub: the pages, the closing text, the main
 * command and the red point key are all taken from the edition. The main reply reaches initView,
 * which shows the time and passes the red point list on to the pages; clickRuleCb later takes the
 * rule's text from main.
 */
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, type XunGuaRoadPageResp } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import type { Edition } from './Edition';

/** An exchange bazaar: the way to its room, its market, its bounties and its packs. */
export abstract class BazaarHub extends EventHub<XunGuaRoadPageResp> {
  actTime = bind(Label);

  protected abstract readonly edition: Edition;

  protected get redPointKey() {
    return `ACT_${this.edition.config.ACTIVITY_CODE}` as const;
  }

  protected get mainPage(): PageReply<XunGuaRoadPageResp> {
    return { cmdCode: this.edition.commands.main, resp: buildProto.XunGuaRoadPageResp };
  }

  set ActTime(text: string) {
    this.actTime.string = this.edition.timeCaption + text;
  }

  override onLoad(): void {
    // Both fields are set before super.onLoad, so that the base class already has the edition's
    // values when it loads.
    this.msgMap = this.edition.subMsgMap;
    this.activityOverText = this.edition.overText;
    super.onLoad();
  }

  clickRuleCb(): void {
    // Without a main reply the rule view opens with an empty text.
    open(this.edition.ruleView, this.main?.playRule ?? '');
  }

  protected override switchTagDelegate(_tag: Node, index: number): void {
    // The tab's index picks the red point type, so redTypes must be in the order of the tabs.
    RedPointManager.emitRedFirstShowClick(this.edition.redTypes[index]);
  }

  protected initView({ actTime, rpList }: XunGuaRoadPageResp): void {
    this.ActTime = actTime;
    lightActivityPages(this.edition.config.ACTIVITY_CODE, this.edition.redTypes, rpList);
  }
}
