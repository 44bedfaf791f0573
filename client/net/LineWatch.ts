import { CmdCode } from '@game/common/proto';
import { clock, type TimerHandle } from '@game/engine';
import { SLOWEST_ANSWER_MS } from './slowestAnswer';

/** Questions that follow one another sooner count as one. */
const APART_MS = 5000;
const PATIENCE = 2;

/**
 * Tells when a socket has fallen silent without closing, as it does when a phone changes its network. The time is what
 * the game asks again and again; a server that has never told it is not held to an answer.
 */
export class LineWatch {
  private answersTime = false;
  private unanswered = 0;
  private askedAt = -Infinity;
  private hasHeard = true;
  private silence?: TimerHandle;
  /** What to do if the time isn't answered that was asked on the player's return. */
  private giveUp?: () => void;

  /** Any frame shows that the line lives. */
  hear(cmd: number): void {
    this.answersTime ||= cmd === CmdCode.TIME_SYN;
    this.unanswered = 0;
    this.hasHeard = true;
    if (cmd === CmdCode.TIME_SYN) this.giveUp = undefined;
    this.waitOn();
  }

  /** Call it as the player comes back and the time is asked for: a locked phone drops its line without a word. */
  expectAnswer(giveUp: () => void): void {
    this.giveUp = this.answersTime ? giveUp : undefined;
    this.waitOn();
  }

  /** Nothing has come since the last call. */
  isQuiet(): boolean {
    const { hasHeard } = this;
    this.hasHeard = false;
    return !hasHeard;
  }

  /** Before the time is asked for: whether too many such questions have had no answer. */
  isDead(): boolean {
    if (!this.answersTime || clock.elapsed() - this.askedAt < APART_MS) return false;
    this.askedAt = clock.elapsed();
    return this.unanswered++ >= PATIENCE;
  }

  /** Other frames only prolong the wait: they may have come before the line died, and lain there while the page slept. */
  private waitOn(): void {
    this.silence?.cancel();
    if (this.giveUp) this.silence = clock.setTimeout(this.giveUp, SLOWEST_ANSWER_MS);
  }
}
