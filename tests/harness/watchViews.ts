import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { onTestFinished, vi } from 'vitest';

/** Answers which views were asked for from now on, each with its data, whether or not it has a prefab. */
export function watchViews(): () => [name: string, data: unknown][] {
  const spy = vi.spyOn(PopLayerManger, 'popView');
  onTestFinished(() => spy.mockRestore());
  return () => spy.mock.calls.map(([{ name }, data]) => [name, data]);
}
