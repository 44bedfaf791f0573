import { clock, type Component } from '@game/engine';

export interface CountDown {
  /** The number that is shown at once. */
  from: number;
  /** The last number that is shown, for a second like the others. */
  to?: number;
  show(left: number): void;
  onEnd(): void;
}

/** The wait before another text message may be asked for. */
export const RESEND_SECONDS = 60;

const GLANCE_SECONDS = 0.1;

/**
 * Counts seconds down until the owner is gone. It goes by the wall clock, because the player may leave the game
 * meanwhile, as he does to read a text message. Gives a function that ends the count at once.
 */
export function countDown(owner: Component, { from, to = 0, show, onEnd }: CountDown): () => void {
  const startedAt = clock.elapsed();
  let isRunning = true;

  function end(): void {
    if (!isRunning) return;
    isRunning = false;
    owner.unschedule(glance);
    onEnd();
  }

  function glance(): void {
    const left = from - Math.floor((clock.elapsed() - startedAt) / 1000);
    if (left < to) end();
    else show(left);
  }

  show(from);
  owner.schedule(glance, GLANCE_SECONDS);
  return end;
}
