/*
 * Follows a player who lacks something from the view where he finds out to the place that helps
 * him. With too little saved or a need for other goods, he must land in the mall at the right
 * wares. With enough in the bank, he must be offered his savings, and taking them out must raise
 * what he carries.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import type { Player } from '@game/server/accounts/Player';
import type { Game } from '@game/tests/harness';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

const FOR_MONEY = '60点券';
const CARDS = '初级参赛卡x5';

/**
 * Spends three shakes, then taps once more. That last tap brings up the way to the mall, whose
 * button the test presses next.
 */
async function useUpShakes(game: Game): Promise<void> {
  await game.open(Views.MONEYTREE);
  for (let shakes = 0; shakes < 3; shakes++) {
    await game.quiet();
    await game.tap('摇一摇');
    await game.until('moneyTreeAward', 10_000);
    // The award has to be gone before the next tap, or it could still cover the button.
    await game.until(() => !game.find('moneyTreeAward'));
  }
  await game.tap('摇一摇');
}

// The last column is a text that only has to appear after the tap; it tells which wares the mall
// opened at.
it.each<[string, (game: Game) => Promise<unknown>, button: string, good: string]>([
  ['a VIP’s multiple awards', game => game.open(Views.SIGN), 'VIP多倍领', FOR_MONEY],
  ['more harvests', game => game.open(Views.QINLAOZHIFUVIEW), 'times/plus', FOR_MONEY],
  ['more shakes', useUpShakes, '前往商城', FOR_MONEY],
  ['cards for the arena', game => game.open(Views.ARENAUNLOCKTIPSVIEW, { resp: null, type: 3 }), '去商城', CARDS],
  ['cards for a match', game => game.open(Views.MATCHIFNOTIPSVIEW, ''), '去商城', CARDS],
  ['beans for the league', game => game.open(Views.ACTIVITY_427), 'gold/plus', '6万幸运豆'],
])('sells what brings %s to a player who is sent for them', async (_, open, button, good) => {
  const game = await startInHall({ scenario: { activities: [211, 238, 427], level: 30, score: 1_000_000 } });
  await open(game);
  await game.quiet();
  await game.tap(button);
  await game.until(good);
});

// The room row needs no view: `gotoRoom(2)` itself ends in `offerBeans` when the beans don't
// reach.
it.each<[string, (game: Game) => Promise<unknown>, button: string, reason: string]>([
  ['a club', game => game.open(Views.CLUBAPPLY), '创建俱乐部', '需要10万幸运豆'],
  ['a private room', game => game.open(Views.PRIVATEHOUSEVIEW), 'create', '需要2000幸运豆'],
  ['treasure cards', game => game.open(Views.DRAGONTREASURE), 'cards/plus', '需要2000幸运豆'],
  ['draws of the treasure', game => game.open(Views.DRAGONTREASURE), '10张抽十次', '需要2万幸运豆'],
  ['draws of a ring', game => game.open(Views.BULLETEGOGOGOLAYER), '10张抽十次', '幸运豆'],
  ['a room', async () => GameUtil.gotoRoom(2), '', '幸运豆'],
])('offers savings, and no purchase, to a player who carries too few beans for %s', async (_, open, button, reason) => {
  const arrange = ({ record }: Player) => (record.bank = 1_000_000);
  // With 999 carried and 1,000,000 saved, even the lowest price here, 2000, is too high for the
  // purse and well within the savings: 999 < 2000 <= 1,000,999.
  const game = await startInHall({
    scenario: { activities: [106, 230], level: 60, vip: 3, score: 999, arrange },
  });
  await open(game);
  await game.quiet();
  await game.step(1000);
  if (button) await game.tap(button);
  await game.until('全部取出');
  expect(game.texts('gameBank').join()).toContain(reason);
  await game.tap('全部取出');
  // The whole deposit joins what he carried: 1,000,000 + 999.
  await game.until(() => GameUtil.userInfo.serverScore === 1_000_999);
});
