import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { type EditBox, events } from '@game/engine';

/** Empties a chat's box for the next message as one is sent. Words that are refused, or lost with the line, come back. */
export class SentWords {
  /** The words on their way. The server sends them back to all who hear the chat, the player included. */
  private words = '';
  private returned = '';

  constructor(
    chat: WebsocketComponent,
    private readonly box: EditBox,
    cmd: number,
  ) {
    events.on(ConstantVals.SERVER_ERROR, refusal => refusal.cmd === cmd && this.putBack(), chat);
    events.on(ConstantVals.RECONNECT_RUN, () => this.putBack(), chat);
  }

  clearBox(): void {
    if (!WebSocketUtil.getWebSocketUil().isLoggedIn) return;
    this.words = this.box.string;
    this.box.string = '';
  }

  /** Call it with the author of each shown message. The player's words may have arrived although the line broke. */
  noteHeard(author: number): void {
    if (author !== GameUtil.userInfo.dwUserID) return;
    if (this.returned && this.box.string === this.returned) this.box.string = '';
    this.words = this.returned = '';
  }

  private putBack(): void {
    if (!this.words || this.box.string) return;
    this.box.string = this.returned = this.words;
    this.words = '';
  }
}
