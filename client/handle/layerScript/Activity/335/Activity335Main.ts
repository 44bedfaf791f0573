/*
 * Shows the event's times, description and three groups of awards, and leads on to the ranking and
 * the tasks. Everything on display comes from a single response: onLoad registers refreshInfo and
 * then sends the request, and each later response of that kind refreshes the view again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type NeZhaMainPageResp } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';
import { Activity335ViewConstanVals } from './Activity335ConstanVals';

/** Tells when Ne Zha comes to the rooms and what he brings. */
export class Activity335Main extends WebsocketComponent {
  p_timeStr = bind(Label);
  p_desc = bind(Label);
  p_outTimeAry = bindAll(Label);
  p_rankAward = bindAll(Node);
  p_lastAward = bindAll(Node);
  p_awardShow = bindAll(Node);

  override onLoad(): void {
    this.listen(CmdCode.NE_ZHA_MAIN_PAGE, buildProto.NeZhaMainPageResp, this.refreshInfo);
    this.sendLoginMsg(CmdCode.NE_ZHA_MAIN_PAGE);
  }

  refreshInfo(info: NeZhaMainPageResp): void {
    this.p_timeStr.string = info.actTimes;
    this.p_desc.string = info.playRule;
    // A label without a time of its own keeps the text it has: with two times and three labels,
    // the third stays unchanged.
    this.p_outTimeAry.forEach((label, i) => (label.string = info.dayShowTimes[i] ?? label.string));
    GameUtil.setAwardIconComponent(this.p_rankAward, info.rankAwards);
    GameUtil.setAwardIconComponent(this.p_lastAward, info.lastShotAwards);
    GameUtil.setAwardIconComponent(this.p_awardShow, info.showAwards);
  }

  onClickRank(): void {
    open(Activity335ViewConstanVals.RANK);
  }

  onClickTask(): void {
    open(Activity335ViewConstanVals.TASK);
  }

  onCloseClick(): void {
    PopDataLayer.of(this).close();
  }
}
