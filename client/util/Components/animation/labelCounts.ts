import { formatNumberThousands } from '@game/client/util/gameutil/texts';
import { rnd } from '@game/client/util/math/draws';
import { act, type Action, clock, events, type Label } from '@game/engine';

export const STOPANIMUTILROLLING = 'STOPANIMUTILROLLING';

const ROLLING_SECONDS = 2;
/** No screen shows a new text more often. */
const REDRAW_MS = 16;

const SHUFFLE_SECONDS = 0.01;
const REVEAL_SECONDS = 0.1;
const SHUFFLES_PER_DIGIT = 5;

/** What ends the count-up that runs on a label. */
const rollings = new WeakMap<Label, () => void>();

/** A `pad` of 1 puts one zero before a value below 100; any other is the least number of characters. */
export function setScoreLabel(label: Label, value: number | string, pad = 0, split = false): void {
  const text = pad === 1 && Number(value) < 100 ? `0${value}` : String(value).padStart(pad, '0');
  label.string = split ? formatNumberThousands(text) : text;
}

function roll(label: Label, start: number, delta: number, seconds: number, pad?: number, split?: boolean): void {
  rollings.get(label)?.();
  setScoreLabel(label, start, pad, split);
  if (delta < 1) return;

  const stepPerMs = Math.max(1, Math.floor(delta / (1000 * seconds)));
  const startedAt = clock.elapsed();
  const timer = clock.setInterval(() => {
    const ms = clock.elapsed() - startedAt;
    const counted = ms >= 1000 * seconds ? delta : Math.min(delta, ms * stepPerMs);
    if (label.isValid) setScoreLabel(label, start + counted, pad, split);
    if (counted === delta || !label.isValid) stop();
  }, REDRAW_MS);
  const stop = () => {
    timer.cancel();
    events.off(STOPANIMUTILROLLING, stop);
    rollings.delete(label);
  };
  events.on(STOPANIMUTILROLLING, stop);
  rollings.set(label, stop);
}

/** Counts from `start` to `start + delta`. A new count takes the label over from one that still runs. */
export function playLabelRolling(label: Label, start: number, delta: number, seconds = ROLLING_SECONDS): void {
  roll(label, start, delta, seconds);
}

export function playLabelRollingAddZeor(label: Label, start: number, delta: number, seconds = ROLLING_SECONDS): void {
  roll(label, start, delta, seconds, 1);
}

export function playLabelRollingComplement(
  label: Label,
  start: number,
  delta: number,
  options: { animTime?: number; complementMaxCount?: number; isSplit?: boolean } = {},
): void {
  roll(label, start, delta, options.animTime ?? ROLLING_SECONDS, options.complementMaxCount, options.isSplit);
}

/** Shuffles all digits, then lets them settle one by one, from the last. */
export function playScoreRandomAnim(
  label: Label,
  score: number,
  { animTime = 2.5, isSplit, callback }: { animTime?: number; isSplit?: boolean; callback?: () => void } = {},
): void {
  const digits = String(score);
  const showWithUnknown = (unknown: number) =>
    act.call(() => {
      const shuffled = Array.from({ length: unknown }, () => rnd(0, 9)).join('');
      setScoreLabel(label, shuffled + digits.slice(unknown), 0, isSplit);
    });
  const shuffle = (unknown: number, seconds: number, times: number): Action =>
    act.repeat(act.sequence(showWithUnknown(unknown), act.delay(seconds)), times);

  label.node.run(
    act.sequence(
      shuffle(digits.length, SHUFFLE_SECONDS, Math.round(animTime / SHUFFLE_SECONDS)),
      ...Array.from(digits, (_, settled) => shuffle(digits.length - settled, REVEAL_SECONDS, SHUFFLES_PER_DIGIT)),
      showWithUnknown(0),
      act.call(() => callback?.()),
    ),
  );
}
