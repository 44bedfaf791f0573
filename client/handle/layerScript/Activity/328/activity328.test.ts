import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { amountOf, PropId } from '@game/common/data/props';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

it('claims the supply that is due from its row in the activity centre', async () => {
  const { game, press, count } = await startEvent(328, [amountOf(PropId.FREEZE)(1)]);
  await game.until('claim');
  const due = game.get('11:00-14:00').parent!.get('claim');
  await press(game.get('14:00-18:00').parent!.get('claim'));
  const isLit = () => RedPointManager.getRedPointByKey('ACT_328');
  expect(isLit()).toBe(true);
  await press(due);
  expect(isLit()).toBe(false);
  expect(await closeAwards(game)).toContain('3');
  expect(count({ id: PropId.FREEZE })).toBe(4);
  await press(game.get('11:00-14:00').parent!.get('claim'));
  expect(count({ id: PropId.FREEZE })).toBe(4);
  await expectSettled(game);
});
