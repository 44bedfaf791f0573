/*
 * Fills the event's page with its times and award icons from the main page response, which it asks
 * for on loading. A click opens the event's main view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type NeZhaMainPageResp } from '@game/common/proto';
import { bind, bindAll, Label, Sprite } from '@game/engine';

/** The event's page in the activity centre. */
export class Activity335Ad extends WebsocketComponent {
  p_time = bind(Label);
  /** The parent of each is its slot. */
  p_spAry = bindAll(Sprite);

  override onLoad(): void {
    // Listening starts before the request goes out, so that the response finds its handler.
    this.listen(CmdCode.NE_ZHA_MAIN_PAGE, buildProto.NeZhaMainPageResp, this.show);
    this.sendLoginMsg(CmdCode.NE_ZHA_MAIN_PAGE);
  }

  onClick(): void {
    open(ViewConstantVals.ACTIVITY_335);
  }

  private show({ actTimes, showAwards }: NeZhaMainPageResp): void {
    this.p_time.string = actTimes;
    this.p_spAry.forEach((icon, i) => {
      const award = showAwards.at(i);
      // Slots beyond the awards are hidden whole: with five icons and three awards, the last two
      // slots disappear.
      if (icon.node.parent) icon.node.parent.active = award !== undefined;
      if (award) void BackpackManager.setSpriteFrameForItemId(this, award.id, icon, true);
    });
  }
}
