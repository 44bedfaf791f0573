import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Draft, MessageType } from '@game/common/proto';
import { scenes } from '@game/engine';

/** Opens a view that lets the queue go on when it closes. */
export type PopUp = () => unknown;

const PATIENCE_SECONDS = 3;

/** Waits for the reply that decides a queued pop-up. It sits on the hall, and ends with it. */
export class QueuedQuestion extends WebsocketComponent {
  private holdsQueue = true;

  /** `decide` gives the pop-up that the reply calls for, if any. A late reply puts it back into the queue. */
  static queue<Resp, Req = never>(
    place: POPVIEW_MESSAGE_LIST_ENUM,
    cmd: number,
    type: MessageType<Resp>,
    decide: (resp: Resp) => PopUp | false,
    reqType?: MessageType<Req>,
    body?: NoInfer<Draft<Req>>,
  ): void {
    GameUtil.pushAdViewToList(place, async () => {
      const question = scenes.canvas?.addComponent(QueuedQuestion);
      if (!question) return;
      question.scheduleOnce(question.letQueueGoOn, PATIENCE_SECONDS);
      const popUp = decide(await question.fetchLoginData(cmd, type, reqType, body));
      question.destroy();
      if (!popUp) question.letQueueGoOn();
      else if (question.holdsQueue) popUp();
      else GameUtil.pushAdViewToList(place, popUp);
    });
  }

  private letQueueGoOn(): void {
    if (this.holdsQueue) GameUtil.setPopViewAdListUnLock();
    this.holdsQueue = false;
  }
}
