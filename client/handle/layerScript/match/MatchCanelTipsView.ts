/*
 * Has the player confirm a cancellation, then sends the request that the opening view has already
 * encoded. The press leaves the view open; the reply closes it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { bind, Label } from '@game/engine';

/** Asks before an enrolment is cancelled. */
export class MatchCanelTipsView extends WebsocketComponent {
  p_content = bind(Label);
  p_time = bind(Label);

  private get data() {
    return PopDataLayer.of(this, Views.MATCHCANELTIPS).data;
  }

  override onLoad(): void {
    // Nothing is decoded here, so the view closes on the reply whatever its result. The opening
    // views listen to the same command for themselves.
    this.listen(CmdCode.LOGINSERVER_MATCH_CANCEL, null, this.closeClick);
    this.p_content.string = this.data.info.name;
  }

  cancelClick(): void {
    WebSocketUtil.sendLoginMsg(CmdCode.LOGINSERVER_MATCH_CANCEL, this.data.req);
  }

  closeClick(): void {
    closeViews(Views.MATCHCANELTIPS);
  }
}
