/*
 * Plays the money tree in a simulated hall: a paid shake, two refusals for lack of beans, and the
 * new offer after midnight.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

async function openTree(score: number, bank = 0) {
  const game = await startInHall({
    scenario: { activities: [238], score, arrange: ({ record }) => (record.bank = bank) },
  });
  await game.open(ViewConstantVals.MONEYTREE);
  await game.quiet();
  return game;
}

it.each([0, 6000])('takes the price at once and pays after the shake, with a reply after %i ms', async ms => {
  const game = await openTree(10_000);
  game.world.faults.add({ kind: 'delay', command: CmdCode.MONEY_TREE_SHAKE, ms });
  await game.tap('摇一摇');
  await game.step(2000);
  // The first shake costs 10,000, all the player has. At two seconds a prompt reply has taken it,
  // while one delayed by six seconds has not come yet.
  expect(GameUtil.userInfo.serverScore).toBe(ms > 0 ? 10_000 : 0);
  await game.until('moneyTreeAward', 10_000);
  await game.until(() => !game.find('moneyTreeAward'));
  expect(game.texts()).toContain('(2万 / 次) ');
  await expectSettled(game);
});

// The price is 10,000 and the player holds 3000. With 7000 in the bank he just reaches it and is
// led there; with 6000 he is 1000 short and gets the tip.
it.each([
  [7000, 'gameBank'],
  [6000, '当前幸运豆数量不足，请补充幸运豆后再来！'],
])('with too few beans and %i in the bank shows %s', async (bank, shown) => {
  const game = await openTree(3000, bank);
  await game.tap('摇一摇');
  await game.until(shown);
  // A refused press sends no shake, only its log entry.
  expect([CmdCode.MONEY_TREE_SHAKE, CmdCode.MONEY_TREE_SHAKE_LOG].map(cmd => game.sent(cmd).length)).toEqual([0, 1]);
});

it('offers the first shake again when midnight passes after a shake', async () => {
  const game = await openTree(100_000);
  const offer = () => game.texts('moneyTree').join();
  const first = offer();
  await game.tap('摇一摇');
  await game.until(() => offer().includes('(2万 / 次)'), 10_000);
  await game.cue('end the day');
  // The client learns the time once a minute.
  await game.until(() => offer() === first, 70_000);
});
