import { WebsocketComponent } from '@game/client/net/WebsocketComponent';

/** The page of one lottery. The hub sets the fields before it loads. */
export abstract class BigAwardLotteryBaseComponent extends WebsocketComponent {
  actType = 0;
  viewIndex = 0;

  /** Plays between the server's answer and the awards. */
  abstract showDraw(ten: boolean): unknown;
}
