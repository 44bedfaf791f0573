/**
 * Tells what a player's click has caused from what comes by itself. A click counts until the next frame, which covers
 * its handlers and what they await of things at hand. So does the server's answer to a request that the click sent.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { buttons, clock } from '@game/engine';

/** After this long the player has stopped waiting, and a frame of that command counts as a push. */
const PATIENCE_MS = 10_000;

let cause: { kind: 'click' | 'answer'; frame: number } | null = null;
/** When a click last sent each command that is still unanswered. */
const askedAt = new Map<number, number>();

const causeNow = () => (cause?.frame === clock.frame ? cause.kind : null);

buttons.on('click', () => (cause = { kind: 'click', frame: clock.frame }));

/** The player is waiting for whatever is asked for now. */
export const playerAsked = (): boolean => causeNow() !== null;

/** What an answer sends in turn doesn't count: a login leads to dozens of queries that nobody asked for. */
export function noteRequest(cmd: number): void {
  if (causeNow() === 'click') askedAt.set(cmd, clock.elapsed());
}

/** Before a frame from the server is delivered. A refusal answers the command that it names. */
export function noteDelivery(cmd: number, body: Uint8Array | null): void {
  cause = null;
  if (askedAt.size === 0) return;
  const request = cmd === CmdCode.SERVER_ERROR && body ? buildProto.ErrorMsg.decode(body).cmd : cmd;
  if (clock.elapsed() - (askedAt.get(request) ?? -Infinity) < PATIENCE_MS)
    cause = { kind: 'answer', frame: clock.frame };
  askedAt.delete(request);
}
