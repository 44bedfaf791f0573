/**
 * Tells what a player's click has caused from what comes by itself. A click counts until the next frame, which covers
 * its handlers and what they await of things at hand. So does the server's answer to a request that the click sent.
 */
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { LONGEST_WAIT_MS } from '@game/client/net/longestWait';
import { CmdCode } from '@game/common/proto';
import { buttons, clock, Emitter, events } from '@game/engine';
import { ConstantVals } from './ConstantVals';
import { onSessionEnd } from './sessionState';

/** No longer than this: the request or its answer may be lost, and skills are fired one after the other. */
const DOUBLE_TAP_MS = 500;

interface Request {
  code: number;
  bytes?: Uint8Array | null;
}

interface Asked {
  body: string;
  at: number;
  frame: number;
}

/** Tells of each answer to a click's request, before it is delivered, with the frame of the click. */
export const answers = new Emitter<{ answer: [clickedInFrame: number] }>();

let cause: { kind: 'click' | 'answer'; frame: number } | null = null;
/** By command, the requests of clicks that are still unanswered, the oldest first. */
const asked = new Map<number, Asked[]>();
/** The last frame in which a click has sent something, or would have sent it twice. */
let askedIn = -1;
/** Takes down what is sent while `requestsOf` runs. */
let sent: number[] | null = null;

const isClaim = (cmd: number) => /AWARD|PRIZE/.test(CmdCode[cmd] ?? '');
const isFresh = ({ at }: { at: number }) => clock.elapsed() - at < LONGEST_WAIT_MS;
const causeNow = () => (cause?.frame === clock.frame ? cause.kind : null);

buttons.on('click', () => (cause = { kind: 'click', frame: clock.frame }));

onSessionEnd(() => asked.clear());

let repeatedIn = -1;

/** Whether a press is being made again. The player has seen no prices, so it may show him all, but not pay. */
export const isRepeated = (): boolean => repeatedIn === clock.frame;
export const noteRepeat = (): void => void (repeatedIn = clock.frame);

/** Whether the click of that frame has sent anything. */
export const hasAsked = (frame: number): boolean => askedIn === frame;

/** The player is waiting for whatever is asked for now. */
export const playerAsked = (): boolean => causeNow() !== null;

// What was sent over a lost line gets no answer.
events.on(ConstantVals.RECONNECT_RUN, () => asked.clear());

/**
 * Call it with every command that goes out. Tells whether a click has sent it. What an answer sends in turn doesn't
 * count: a login leads to dozens of queries that nobody asked for.
 */
export function noteRequest({ code, bytes = null }: Request): boolean {
  sent?.push(code);
  if (causeNow() !== 'click') return false;
  askedIn = clock.frame;
  const request = { body: `${bytes}`, at: clock.elapsed(), frame: clock.frame };
  asked.set(code, [...(asked.get(code) ?? []), request]);
  return true;
}

/** Whether an earlier press has just sent the very same, and its answer is still to come. */
export function isSentTwice({ code, bytes = null }: Request): boolean {
  if (causeNow() !== 'click') return false;
  askedIn = clock.frame;
  const last = asked.get(code)?.at(-1);
  // A claim is paid once. A player who pressed again would be told that he can't have what he is just getting.
  const pause = isClaim(code) ? SLOWEST_ANSWER_MS : DOUBLE_TAP_MS;
  return last?.body === `${bytes}` && clock.elapsed() - last.at < pause;
}

/**
 * Call it before a frame from the server is delivered, with the command that it answers, and with the question if it
 * answers one. A view may have asked by itself, for another page than the player has chosen since.
 */
export function noteDelivery(answered: number, question: Request | null): void {
  cause = null;
  if (asked.size === 0) return;
  const requests = (asked.get(answered) ?? []).filter(isFresh);
  const request = requests.find(({ body }) => !question || body === `${question.bytes}`);
  if (request) {
    cause = { kind: 'answer', frame: clock.frame };
    answers.emit('answer', request.frame);
  }
  const later = requests.filter(it => it !== request);
  if (later.length > 0) asked.set(answered, later);
  else asked.delete(answered);
}

/**
 * The commands of earlier clicks whose answers the player still waits for. An answer that has been waited for in vain
 * is no longer among them, so nobody waits for it again.
 */
export function playerAwaits(): number[] {
  const isAwaited = ({ at, frame }: Asked) => frame !== clock.frame && clock.elapsed() - at < SLOWEST_ANSWER_MS;
  return [...asked.keys()].filter(cmd => asked.get(cmd)?.some(isAwaited));
}

/** The commands that are sent in the course of `act`. */
export function requestsOf(act: () => unknown): number[] {
  const commands: number[] = (sent = []);
  try {
    act();
  } finally {
    sent = null;
  }
  return commands;
}
