/** The deeds whose answers are still to come. An answer that nobody hears is as lost as one that never comes. */
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { LONGEST_WAIT_MS } from '@game/client/net/longestWait';
import { CLOSEGAMECODE } from '@game/common/frame';
import { clock, events, type TimerHandle } from '@game/engine';
import { ConstantVals } from './ConstantVals';
import { onSessionEnd } from './sessionState';

/** These answers tell nobody what the deeds have brought: they were lost, waited for in vain, or heard by nobody. */
export const ANSWERS_LOST = 'ANSWERS_LOST';
/** The answer to a deed should have come by now: perhaps the line is dead. */
export const ANSWER_OVERDUE = 'ANSWER_OVERDUE';

interface Deed {
  cmd: number;
  frame: number;
  timeout: TimerHandle;
}

interface Play {
  /** Set unless the server waits for a player who has lost his line. */
  endsWithLine: boolean;
}

const awaited = new Set<Deed>();
/** The plays on the player's own seat. */
const plays = new Set<Play>();
/** The commands whose answers were lost in this session. */
const givenUp = new Set<number>();

/** False if the deed was settled before. */
function settle(deed: Deed): boolean {
  deed.timeout.cancel();
  return awaited.delete(deed);
}

onSessionEnd(() => {
  awaited.forEach(settle);
  plays.clear();
  givenUp.clear();
});

// What was sent over a lost line gets no answer. What is sent in this very frame goes over the next.
events.on(ConstantVals.RECONNECT_RUN, () => {
  abandonPlays(({ endsWithLine }) => endsWithLine);
  const lost = [...awaited].filter(({ frame }) => frame !== clock.frame);
  lost.forEach(settle);
  if (lost.length > 0)
    giveUp(
      lost.map(({ cmd }) => cmd),
      true,
    );
});

/** Call it as a command goes out whose answer may tell of a gain. */
export function awaitAnswer(cmd: number): void {
  const { frame } = clock;
  // The click calls this, and so does the code that waits for the answer.
  if ([...awaited].some(it => it.cmd === cmd && it.frame === frame)) return;
  const giveItUp = () => settle(deed) && giveUp([cmd], true);
  const doubt = () => {
    deed.timeout = clock.setTimeout(giveItUp, LONGEST_WAIT_MS - SLOWEST_ANSWER_MS);
    events.emit(ANSWER_OVERDUE);
  };
  const deed: Deed = { cmd, frame, timeout: clock.setTimeout(doubt, SLOWEST_ANSWER_MS) };
  awaited.add(deed);
}

/**
 * Call it at a play's first message, and call the result when the player has seen what he has won. If he leaves before
 * that, the server pays him without a word, and he is told in the scene that he comes to.
 */
export function awaitEnd(endsWithLine = true): () => void {
  const play: Play = { endsWithLine };
  plays.add(play);
  return () => void plays.delete(play);
}

/** Whether the player is in the middle of a play on his own seat. */
export const isSeatInPlay = (): boolean => plays.size > 0;

/** Call it when the player has left his seat. */
export function abandonPlays(isOver = (_play: Play): boolean => true): void {
  const abandoned = [...plays].filter(isOver);
  for (const play of abandoned) plays.delete(play);
  if (abandoned.length > 0) giveUp([CLOSEGAMECODE]);
}

/** Call it before an answer is delivered. */
export function noteAnswered(cmd: number, isHeard: boolean): void {
  const deed = [...awaited].find(it => it.cmd === cmd);
  if (deed && settle(deed) && !isHeard) giveUp([cmd]);
}

/**
 * Call it when answers have been waited for in vain, although the line may hold, when they were thrown away, or when they
 * don't say what the player has got. `isUnknown` if nobody can tell whether the server has heard the deeds.
 */
export function giveUp(commands: readonly number[], isUnknown = false): void {
  for (const cmd of commands) givenUp.add(cmd);
  events.emit(ANSWERS_LOST, commands, isUnknown);
}

/**
 * Whether an answer to the command was lost. What it would have brought is made good once the player is back. If the
 * answer comes after all, on the line that was left, he must not be told a second time.
 */
export const isGivenUp = (cmd: number): boolean => givenUp.has(cmd);

declare module '@game/engine' {
  interface GlobalEvents {
    [ANSWERS_LOST]: [commands: readonly number[], isUnknown: boolean];
    [ANSWER_OVERDUE]: [];
  }
}
