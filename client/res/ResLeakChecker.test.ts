/*
 * Traces one asset through a whole check and reads the outcome from the log and from the asset's
 * own count.
 */
import { JsonAsset, log } from '@game/engine';
import { expect, test, vi } from 'vitest';
import { ResLeakChecker } from './ResLeakChecker';

test('counts the references of a traced asset by who took them, and leaves it as it was', () => {
  const checker = new ResLeakChecker();
  const asset = new JsonAsset({});
  const leakyView = () => asset.addRef();
  const info = vi.spyOn(log, 'info').mockReturnValue();
  checker.traceAsset(asset);
  expect(checker.getTraceAssets().size).toBe(0);

  checker.startCheck();
  checker.traceAsset(asset);
  // Both calls come from the same line, so their stacks are equal and make one entry with the
  // count 2.
  for (let times = 0; times < 2; times++) leakyView();
  checker.dump();
  checker.reset();
  leakyView();
  checker.dump();
  expect(info.mock.calls).toEqual([[expect.stringMatching(/^2 : \s+at leakyView/)]]);
  // The checker's hold makes 1, the two counted calls 3, the reset takes its hold back to 2, and
  // the uncounted call makes 3.
  expect(asset.refCount).toBe(3);
});
