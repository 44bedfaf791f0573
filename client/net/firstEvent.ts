import { clock, events } from '@game/engine';

/** Resolves with the answer of whichever global event comes first, or with `otherwise` after the time-out. */
export function firstEvent<Answer>(
  answers: Readonly<Record<string, Answer>>,
  timeoutMs: number,
  otherwise: Answer,
): Promise<Answer> {
  return new Promise(resolve => {
    const waiter = {};
    const settle = (answer: Answer) => {
      timeout.cancel();
      events.targetOff(waiter);
      resolve(answer);
    };
    const timeout = clock.setTimeout(() => settle(otherwise), timeoutMs);
    for (const [name, answer] of Object.entries(answers)) events.on(name, () => settle(answer), waiter);
  });
}
