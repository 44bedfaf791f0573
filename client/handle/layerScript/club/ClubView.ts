import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { noteGain } from '@game/client/util/views/turns';
import { Outcome } from '@game/common/data/clubs';
import { buildProto, type Draft, type MessageType } from '@game/common/proto';

/** A message without fields, as which any reply can be read. */
const UNREAD = buildProto.LabourUnionInitiateDonate;

/** The base of the club's views, and of the pages of its main view. */
export class ClubView extends WebsocketComponent {
  override get showsOthers(): boolean {
    return true;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  /** Sends a request behind the wait layer. The views that listen for the reply show it. */
  protected askAndWait<Req>(cmd: number, type?: MessageType<Req>, record?: NoInfer<Draft<Req>>): void {
    void this.askLoginData(cmd, UNREAD, type, record);
  }

  /** Sends a command that succeeds or fails, and tells the player why it failed. Null when nothing says which it did. */
  protected async attempt<Req>(
    cmd: number,
    type?: MessageType<Req>,
    record?: NoInfer<Draft<Req>>,
  ): Promise<boolean | null> {
    const reply = await this.askLoginData(cmd, buildProto.LabourUnionSuccessOrFailResp, type, record);
    if (reply?.result === Outcome.REFUSED) {
      tell(reply.msg);
      // Another member has been quicker, and the views still show what was before.
      noteGain();
    }
    return reply && reply.result === Outcome.DONE;
  }
}
