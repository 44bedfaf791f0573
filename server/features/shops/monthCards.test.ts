/*
 * Buys a week card, stays away for some days and checks how many missed days are mailed.
 */
import { PropId } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it.each([
  [1, []],
  [4, [3]],
  [7, [6]],
  [30, [6]],
])('sends the week card’s awards of the days without a visit, %i days after its purchase', (daysAway, mailed) => {
  // The purchase pays its own day, so four days later three are missed. After 30 days it's still
  // 6, because the card has ended. The second login must mail nothing again.
  const server = new TestServer();
  const { clock, mall } = server.game.world;
  const { player } = server.guest();
  player.wallet.give({ id: PropId.TICKET, count: 70 });
  mall.sell(player, 'DJ_11007', 1);
  clock.leap(daysAway * DAY_MS);
  server.connect().logIn('guest');
  server.connect().logIn('guest');
  const letters = player.record.mails.filter(({ title }) => title === '周卡奖励补发');
  expect(letters.map(({ awards }) => awards.find(({ id }) => id === PropId.LOCK)!.count / 2)).toEqual(mailed);
});
