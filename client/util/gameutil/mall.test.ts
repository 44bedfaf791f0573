import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import type { Game } from '@game/tests/harness';
import { startInHall } from '@game/tests/harness/startInHall';
import { it } from 'vitest';

const FOR_MONEY = '60点券';
const CARDS = '初级参赛卡x5';

async function useUpShakes(game: Game): Promise<void> {
  await game.open(Views.MONEYTREE);
  for (let shakes = 0; shakes < 3; shakes++) {
    await game.quiet();
    await game.tap('摇一摇');
    await game.until('moneyTreeAward', 10_000);
    await game.until(() => !game.find('moneyTreeAward'));
  }
  await game.tap('摇一摇');
}

it.each<[string, (game: Game) => Promise<unknown>, button: string, good: string]>([
  ['a VIP’s multiple awards', game => game.open(Views.SIGN), 'VIP多倍领', FOR_MONEY],
  ['more harvests', game => game.open(Views.QINLAOZHIFUVIEW), 'times/plus', FOR_MONEY],
  ['more shakes', useUpShakes, '前往商城', FOR_MONEY],
  ['cards for the arena', game => game.open(Views.ARENAUNLOCKTIPSVIEW, { resp: null, type: 3 }), '去商城', CARDS],
  ['cards for a match', game => game.open(Views.MATCHIFNOTIPSVIEW, ''), '去商城', CARDS],
  ['beans for the league', game => game.open(Views.ACTIVITY_427), 'gold/plus', '6万幸运豆'],
])('sells what brings %s to whoever is sent for them', async (_, open, button, good) => {
  const game = await startInHall({ scenario: { activities: [211, 238, 427], level: 30, score: 1_000_000 } });
  await open(game);
  await game.quiet();
  await game.tap(button);
  await game.until(good);
});
