import { clock, type Component, type Label, type RichText } from '@game/engine';
import { GLANCE_SECONDS } from './TimerUtile';

export interface CountDown {
  /** The number that is shown at once. */
  from: number;
  /** The last number that is shown, for a second like the others. */
  to?: number;
  show(left: number): void;
  onEnd?(): void;
}

/** The wait before another text message may be asked for. */
export const RESEND_SECONDS = 60;

const running = new WeakMap<Component, () => void>();

/**
 * Counts seconds down until the owner is gone, or counts anew. It goes by the clock, because the player may leave the
 * game meanwhile, as he does to read a text message. Gives a function that stops the count.
 */
export function countDown(owner: Component, { from, to = 0, show, onEnd }: CountDown): () => void {
  const startedAt = clock.elapsed();
  const stop = () => owner.unschedule(glance);
  let shown = from;

  function glance(): void {
    const left = from - Math.floor((clock.elapsed() - startedAt) / 1000);
    if (left < to) {
      stop();
      // A player who comes back to the game late has missed the end, and is shown it.
      if (shown > to) show((shown = to));
      onEnd?.();
    } else if (left !== shown) show((shown = left));
  }

  running.get(owner)?.();
  running.set(owner, stop);
  show(from);
  owner.schedule(glance, GLANCE_SECONDS);
  return stop;
}

/**
 * Counts down to when another text message may be asked for. It begins with the request, which can't be repeated
 * meanwhile, and is over at once if no message was sent.
 */
export async function countToResend(
  owner: Component,
  isSent: Promise<boolean>,
  { onEnd, ...shown }: Omit<CountDown, 'from'> & { onEnd(): void },
): Promise<void> {
  const stop = countDown(owner, { from: RESEND_SECONDS, onEnd, ...shown });
  if ((await isSent) || !owner.isValid) return;
  stop();
  onEnd();
}

/** Keeps a label right whose time came in whole minutes. */
export function countMinutes(label: Label | RichText, minutes: number, text: (minutesLeft: number) => string): void {
  countDown(label, { from: minutes * 60, show: left => (label.string = text(Math.ceil(left / 60))) });
}
