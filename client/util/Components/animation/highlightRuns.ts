import { easeOutCirc } from '@game/client/util/math/geometry';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { act, type Component, type Node } from '@game/engine';

export interface RingOptions<Award> {
  /** How far each runner trails the one before, in steps. */
  dragDt?: number;
  /** Called after each run, when there are several awards. */
  openOneAwardCall?: (awardNumber: number, awards: readonly Award[]) => void;
  overCall?: () => void;
}

export interface FlashOptions {
  overCall?: () => void;
  soundId?: number;
}

const FIRST_LAPS = 2;
const heard = (effect: Effect) => act.call(() => MusicManger.playEffectById(effect));
const TICK = heard(Effect.LOTTERY1);
/** A light that runs fast would rattle if each of its steps were heard. */
const STEPS_PER_TICK = 2;
const ARRIVAL = act.sequence(heard(Effect.LOTTERY2), act.blink(0.8, 5));
const FLASH = act.sequence(act.fadeTo(0.1, 0), act.fadeTo(0.1, 255), act.fadeTo(0.1, 0));
const WINNING_FLASHES = 3;

/** The slots that the head visits on its way to an award, the one that it starts from included. */
export function ringPath(slotCount: number, index: number, previous?: number): number[] {
  const from = previous ?? 0;
  const laps = previous === undefined ? FIRST_LAPS : Number(index <= previous);
  return Array.from({ length: laps * slotCount + index - from + 1 }, (_, step) => (from + step) % slotCount);
}

/** The first runner goes round the slots to each award in turn; the others are its tail. */
export async function playCircleAnim<Award extends { index: number }>(
  awards: readonly Award[],
  slots: readonly Node[],
  runners: readonly Node[],
  stepSeconds: number,
  { dragDt = 0.6, openOneAwardCall, overCall }: RingOptions<Award> = {},
): Promise<void> {
  const [head, ...tail] = runners;
  head.position = slots[0].position;
  for (const [number, { index }] of awards.entries()) {
    const path = ringPath(slots.length, index, awards[number - 1]?.index);
    const steps = path.map(slot => act.moveTo(stepSeconds, slots[slot].position));
    const run = act.sequence(...steps);
    const heardRun = act.sequence(...steps.flatMap((step, i) => (i % STEPS_PER_TICK ? step : [step, TICK])));
    for (const runner of runners) {
      runner.stopAllActions();
      Object.assign(runner, { active: true, opacity: 255, position: head.position });
    }
    tail.forEach((runner, place) =>
      runner.run(act.sequence(act.delay(stepSeconds * dragDt * (place + 1)), run, act.hide())),
    );
    await head.perform(act.sequence(heardRun, ARRIVAL));
    if (awards.length > 1) openOneAwardCall?.(number, awards);
  }
  await head.perform(act.delay(awards.length > 1 ? 1 : 0.1));
  head.active = false;
  overCall?.();
}

/** `lagAt` gives the seconds by which a step comes late, by its share of all steps. */
function flashRun(lagAt: (share: number) => number) {
  return (
    owner: Component,
    winningIndex: number,
    items: readonly Node[],
    laps: number,
    stepSeconds: number,
    { overCall, soundId }: FlashOptions = {},
  ): void => {
    const allSteps = items.length * laps;
    const winningStep = items[winningIndex] ? allSteps - items.length + winningIndex : Infinity;
    const finale = act.sequence(
      act.repeat(FLASH, WINNING_FLASHES),
      act.call(() => owner.isValid && overCall?.()),
    );
    for (let step = 0; step < allSteps && step <= winningStep; step++) {
      const flash = () => {
        if (soundId !== undefined) MusicManger.playEffectById(soundId);
        items[step % items.length].get('select').run(step === winningStep ? finale : FLASH);
      };
      owner.scheduleOnce(flash, stepSeconds * step + lagAt(step / allSteps));
    }
  };
}

/** Flashes the child "select" of each item in turn, and stops at the winner on the last lap. */
export const playCircleAnim1 = flashRun(() => 0);

/** Like `playCircleAnim1`, with slower first steps. */
export const playCircleAnim2 = flashRun(share => easeOutCirc(0.1 * share));
