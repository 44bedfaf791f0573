/*
 * Plays a newcomer's first days against a test server, moving its clock instead of waiting. The
 * account registers on one day and meets the hall on the next, so both cases show that the gift
 * outlives midnight and that the promise counts from the greeting.
 */
import { TreasureDay } from '@game/common/data/offers';
import { DAY_MS, startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it.each([
  ['registers just before midnight', false],
  ['gives up before he has seen the hall', true],
])('welcomes a newcomer who %s on his first day there, and keeps the treasure for the next', (_what, isLoggedIn) => {
  const server = new TestServer({ scenario: { activities: 'calendar' } });
  const { clock } = server.game.world;
  const peer = server.connect().register('ann');
  if (isLoggedIn) peer.logIn('ann');
  // Leaps to the first moment of the next day, whatever the hour now.
  const toMidnight = () => clock.leap(startOfDay(server.game.world.today() + 1) - clock.now());
  toMidnight();
  peer.logIn('ann');

  const greeting = () =>
    peer.send(CmdCode.NEW_USER_TREASURE).take(CmdCode.NEW_USER_TREASURE, buildProto.NewUserTreasure);
  const before = peer.player.wallet.score;
  // Every greeting() sends the command again: this one grants the gift, and the next finds it
  // given, so the score rises by 10,000 once.
  expect(greeting().tomorrowAward).not.toEqual([]);
  expect(greeting().todayAward).toEqual([]);
  expect(peer.player.wallet.score).toBe(before + 10_000);
  const promise = () =>
    peer
      .send(CmdCode.NEW_USER_TOMORROW_TREASURE)
      .take(CmdCode.NEW_USER_TOMORROW_TREASURE, buildProto.NewUserTomorrowTreasure).isFirst;
  expect(promise()).toBe(TreasureDay.TOMORROW);
  clock.leap(DAY_MS);
  expect(promise()).toBe(TreasureDay.TODAY);
  expect(greeting()).toMatchObject({
    tomorrowAward: [],
    todayAward: expect.arrayContaining([{ id: -1, count: 50_000 }]),
  });
});
