import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { LoginServerQueryDaliyActivityResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import type { CentreRow } from './rows';

export type ActivityReply = LoginServerQueryDaliyActivityResp;

/** On the root of a page of the activity centre. The centre tells it all of this before it loads. */
export abstract class CentrePage<Reply = ActivityReply> extends WebsocketComponent {
  actType = 0;
  actID = 0;
  /** The rows of its type in the server's list. */
  listed: readonly CentreRow[] = [];
  /** On a page whose `fill` shows all of an answer: a newer one leaves open what the player has opened on it. */
  readonly takesNews: boolean = false;

  /** Takes the answer to the centre's query. A page that opens at the click gets none. */
  fill(_reply: Reply): void {}
}

/** A page that shows when its activity runs. */
export abstract class DatedPage extends CentrePage {
  timeLab = bind(Label);

  override fill({ timeStr }: ActivityReply): void {
    this.timeLab.string = timeStr;
  }
}
