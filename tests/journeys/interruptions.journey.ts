/*
 * Cuts connections on the server's side, hides the page or takes its network away, and expects the
 * client to find its way back. The journeys compare two sides: the page as it is shown, and the
 * seat and player that live in the server of the same process. A visitor carries both, so the
 * steps after an interruption can use the visitor from before it.
 */
import { score } from '@game/common/data/props';
import { expect } from 'vitest';
import { journey } from '../browser/journey';
import { Visitor } from '../browser/Visitor';

journey('after a cut connection the player is back in the same seat and plays on', async (game, site) => {
  const visitor = await Visitor.logIn(game, site);
  await visitor.enterNewbieRoom();
  await visitor.catchAFish();
  // Seat and player are kept from before the cut. The later poll on this very seat proves a return
  // to the same place, not merely to some place in a room.
  const { seat, player } = visitor;

  site.server.world.dropSockets();
  // This is checked without a poll: the seat has to count as deserted as soon as dropSockets
  // returns.
  expect(seat?.isPresent).toBe(false);
  // Only a client that has come back can know of these beans.
  player.wallet.give(score(777));
  await visitor.agreesOnScore();
  await expect.poll(() => seat?.isPresent).toBe(true);

  await visitor.catchAFish();
  await visitor.raiseTheMultiple();
  await visitor.leaveForTheHall();
});

journey('a hidden page rests, and makes good a connection that it lost meanwhile', async (game, site) => {
  const visitor = await Visitor.logIn(game, site);
  await visitor.enterNewbieRoom();

  await visitor.fireAtAFish();
  await game.hideWhile(async () => expect(await game.evaluate(probe => probe.engine.appState.hidden)).toBe(true));
  await visitor.catchAFish();

  await game.hideWhile(() => site.server.world.dropSockets());
  await expect.poll(() => visitor.seat?.isPresent).toBe(true);
  await visitor.catchAFish();
  await visitor.leaveForTheHall();
});

journey('a player without any network is told so, and finds both ways on', async (game, site) => {
  const context = game.page.context();
  const loseNetwork = async () => {
    // The network goes first. Were the sockets dropped before it, the client could connect again
    // at once and the message might not appear.
    await context.setOffline(true);
    site.server.world.dropSockets();
    await game.waitForText('网络断开');
    await game.waitForText('(2');
  };
  const visitor = await Visitor.logIn(game, site);
  await loseNetwork();
  await context.setOffline(false);
  await game.waitForGone('网络断开');
  await game.waitForReach('classic');

  // The room lets go of the login view's pictures.
  await visitor.enterNewbieRoom();
  await loseNetwork();
  await game.tap('返回登录');
  await game.waitForReach('开始游戏');
  // The network has to be back before the login is pressed.
  await context.setOffline(false);
  await game.tap('开始游戏');
  await game.waitForReach('classic');
  // Each request that failed meanwhile has been logged as an error.
  game.errors.length = 0;
});
