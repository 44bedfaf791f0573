import { Session } from '@game/server/core/Session';
import { onTestFinished, vi } from 'vitest';

/** The server does what the next request with that command asks, and its reply never arrives. */
export function loseReply(lost: number): void {
  const { send } = Session.prototype;
  const spy = vi.spyOn(Session.prototype, 'send').mockImplementation(function (this: Session, mainCode, cmd, body) {
    if (cmd === lost) spy.mockRestore();
    else send.call(this, mainCode, cmd, body);
  });
  onTestFinished(() => spy.mockRestore());
}
