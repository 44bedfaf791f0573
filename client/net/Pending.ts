import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { clock, events } from '@game/engine';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import type { WebsocketComponent } from './WebsocketComponent';

/** Requests whose replies don't say what they answer, and so are matched in the order of sending. */
export class Pending<Request> {
  private waiting: { request: Request; sentAt: number }[] = [];

  /** Takes an error as the answer to a request, and forgets all requests when the connection is lost. */
  hearFailures(owner: WebsocketComponent, command: number): void {
    owner.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ cmd }) => cmd === command && this.take());
    events.on(ConstantVals.RECONNECT_RUN, () => this.clear(), owner);
  }

  /** Drops requests whose reply must have been lost. Every later reply would be matched with the wrong request. */
  add(request: Request): void {
    const now = clock.elapsed();
    this.waiting = [...this.waiting.filter(({ sentAt }) => now - sentAt < SLOWEST_ANSWER_MS), { request, sentAt: now }];
  }

  take(): Request | undefined {
    return this.waiting.shift()?.request;
  }

  clear(): void {
    this.waiting = [];
  }
}
