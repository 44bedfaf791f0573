import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

it('opens a rule with its text, also when the page that brings it is still to come', async () => {
  const { game, press } = await startEvent(440);
  game.network.latencyMs = 1000;
  void game.open(ViewConstantVals.ACTIVITY_440);
  await game.until('help');
  await press('help');
  const rule = () => game.texts().find(text => text.startsWith('1. '));
  expect(rule()).toBeUndefined();
  await game.until(rule, 2000);
});
