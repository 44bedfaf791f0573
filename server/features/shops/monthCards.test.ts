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

it.each([
  ['no day', () => 0],
  ['a day of a former card', (today: number) => today - 40],
])('mails only the days of the card itself to whom an earlier version has noted %s as paid', (_, paidDayOf) => {
  const server = new TestServer();
  const { player } = server.guest();
  const today = server.game.world.today();
  player.wallet.give({ id: PropId.WEEK_CARD, count: 1 });
  const terms = { [PropId.WEEK_CARD]: { endDay: today + 5, paidDay: paidDayOf(today) } };
  player.record.states.monthCards = { day: 0, value: terms };
  server.connect().logIn('guest');
  const letter = player.record.mails.find(({ title }) => title === '周卡奖励补发');
  expect(letter?.awards.find(({ id }) => id === PropId.LOCK)?.count).toBe(2 * 2);
});
