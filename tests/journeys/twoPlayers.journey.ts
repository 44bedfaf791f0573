/*
 * Puts two pages on one server, once as two players in a room and once as two windows of the same
 * browser context. What one page shows is compared with the other player's state on the server,
 * and sessions are compared by identity.
 */
import { expect } from 'vitest';
import { journey, newcomer } from '../browser/journey';
import { Visitor } from '../browser/Visitor';

journey('two players share a room, see each other’s scores and stakes, and part', async (game, site) => {
  const both = await Promise.all([game, await newcomer()].map(page => Visitor.logIn(page, site)));
  const [first, second] = both;
  await Promise.all(both.map(visitor => visitor.enterNewbieRoom()));
  // Being opposite each other proves that both were seated in the same room.
  expect(first.seat?.opposite).toBe(second.seat);

  await Promise.all(both.map(visitor => visitor.catchAFish()));
  await second.raiseTheMultiple();
  // The first round has the first player watch the second, and the reversed pair does the
  // opposite.
  for (const [watcher, { player, seat }] of [both, both.toReversed()]) {
    // The facts are read anew at each poll, because a score may still change while the watcher's
    // page catches up.
    const facts = () => [player.record.nickname, String(player.wallet.score), String(seat?.multiple)];
    const unseen = (shown: string[]) => facts().filter(fact => !shown.includes(fact));
    await expect.poll(() => watcher.otherSeat().then(unseen)).toEqual([]);
  }

  await first.leaveForTheHall();
  await expect.poll(() => second.otherSeat()).not.toContain(first.player.record.nickname);
  await second.catchAFish();
});

journey('a second window takes no account by itself, and a reload logs the first one in again', async (game, site) => {
  // Both windows share this context and with it the stored login, as two tabs of one browser do.
  const context = await game.page.context().browser()!.newContext();
  const first = await newcomer({ context });
  const { player } = await Visitor.logIn(first, site);
  const { session } = player;

  const second = await newcomer({ context });
  await second.waitForText('您的账号正在其他设备或窗口使用，重新登录即可在此继续');
  expect(player.session).toBe(session);

  await first.reload();
  await first.waitForReach('classic');
  // The reload has to make a new session, while the device stays the one that the first login had.
  expect(player.session).not.toBe(session);
  expect(player.session?.deviceId).toBe(session?.deviceId);
});
