import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { clock } from '@game/engine';

/**
 * The own shots that the server hasn't answered yet. Every score that it sends meanwhile is too high by their prices,
 * and a seat that believed it would fire shots that can't be paid.
 */
export class UnansweredShots {
  private shots: { price: number; firedAt: number; isDeducted: boolean }[] = [];

  /** What the room score holds but is spent already, in the server's units. */
  get debt(): number {
    // A shot whose answer was lost must not hold the seat up for good.
    this.shots = this.shots.filter(({ firedAt }) => clock.elapsed() - firedAt < SLOWEST_ANSWER_MS);
    return this.shots.reduce((sum, { price, isDeducted }) => sum + (isDeducted ? 0 : price), 0);
  }

  /** Whether the server may have missed a shot that was paid for. */
  get areOpen(): boolean {
    return this.shots.some(({ price }) => price > 0);
  }

  /** The seat has taken the price off the room score. */
  add(price: number): void {
    this.shots.push({ price, firedAt: clock.elapsed(), isDeducted: true });
  }

  /** Answers come in the order of the shots, and each brings a score. */
  answerOldest(): void {
    this.shots.shift();
    this.noteServerScore();
  }

  noteServerScore(): void {
    for (const shot of this.shots) shot.isDeducted = false;
  }
}
