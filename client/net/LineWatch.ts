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

  /** Any frame shows that the line lives. */
  hear(cmd: number): void {
    this.answersTime ||= cmd === CmdCode.TIME_SYN;
    this.unanswered = 0;
    this.hasHeard = true;
    this.silence?.cancel();
  }

  /** Call it as the player comes back and the time is asked for: a locked phone drops its line without a word. */
  expectAnswer(giveUp: () => void): void {
    this.silence?.cancel();
    if (this.answersTime) this.silence = clock.setTimeout(giveUp, SLOWEST_ANSWER_MS);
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
}
