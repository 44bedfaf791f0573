/*
 * Checks that a supply can be claimed once in its hours, and that an open page offers the next one
 * by itself. Both tests find a row by its hours and take the button beside them. They judge the
 * outcome by the player's props, and the first also by the red point.
 */
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { amountOf, PropId } from '@game/common/data/props';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { appState, Button } from '@game/engine';
import { HOUR_MS } from '@game/common/days';
import { expect, it } from 'vitest';

it('claims the supply that is due from its row in the activity centre', async () => {
  const { game, press, count } = await startEvent(328, [amountOf(PropId.FREEZE)(1)]);
  await game.until('claim');
  const due = game.get('11:00-14:00').parent!.get('claim');
  // This supply is still to come, so the press must claim nothing and leave the red point lit.
  await press(game.get('14:00-18:00').parent!.get('claim'));
  const isLit = () => RedPointManager.getRedPointByKey('ACT_328');
  expect(isLit()).toBe(true);
  await press(due);
  expect(isLit()).toBe(false);
  expect(await closeAwards(game)).toContain('3');
  // One at the start and three from the supply.
  expect(count({ id: PropId.FREEZE })).toBe(4);
  // The row is looked up again because the page that follows a claim replaces the rows. A second
  // press must add nothing.
  await press(game.get('11:00-14:00').parent!.get('claim'));
  expect(count({ id: PropId.FREEZE })).toBe(4);
  await expectSettled(game);
});

it('offers the next supply when its hour comes, though the page stays open', async () => {
  const { game, press, count } = await startEvent(328);
  // A function, not a stored node, since each new page brings new rows.
  const claim = () => game.get('14:00-18:00').parent!.get('claim');
  await game.until('14:00-18:00');
  expect(claim().component(Button).interactable).toBe(false);
  // The hour passes while the app is hidden, so the countdown has to catch up once it is shown
  // again.
  appState.hidden = true;
  await game.step(2 * HOUR_MS);
  appState.hidden = false;
  await game.until(() => claim().component(Button).interactable);
  const before = count({ id: PropId.DIAMOND });
  await press(claim());
  await closeAwards(game);
  expect(count({ id: PropId.DIAMOND }) - before).toBe(5);
  await expectSettled(game);
});
