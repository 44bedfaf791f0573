/*
 * Checks, with fake workers that never answer, that a failure settles all waiting sounds and
 * empties the backlog.
 */
import { expect, test } from 'vitest';
import { Synthesiser } from './Synthesiser';

const sound = (path: string) => ({ path, score: { notes: [], seconds: 1, loudness: -20 } });

test('a worker that fails leaves nobody waiting, and the next sound starts another', async () => {
  const workers: Worker[] = [];
  const synthesiser = new Synthesiser(() => {
    const worker = { postMessage() {}, terminate() {} } as unknown as Worker;
    workers.push(worker);
    return worker;
  });
  const fail = () => workers.at(-1)!.onerror!(new Event('error') as ErrorEvent);
  const sounds = [synthesiser.compute(sound('click')), synthesiser.compute(sound('coin'))];
  fail();
  expect(await Promise.all(sounds)).toEqual([undefined, undefined]);
  expect(synthesiser.backlog).toBe(0);
  const next = synthesiser.compute(sound('click'));
  fail();
  await next;
  // The first two sounds shared one worker; its failure dropped it, so the third sound had to
  // start the second.
  expect(workers).toHaveLength(2);
});
