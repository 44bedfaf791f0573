/*
 * Checks that a client which stays in a room while things change shows the same lit red points as
 * one that has just logged in. A single game runs through it all: something changes, the lit
 * points are read, then the player goes back to the login scene and enters the room anew for the
 * comparison. That fresh entry is also the state in which the midnight begins.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { openViews } from '@game/client/util/views/viewStack';
import { CATALOGUE } from '@game/common/data/catalogue';
import { scenes, Sprite } from '@game/engine';
import { land } from '@game/server/room/catches';
import { expect, it } from 'vitest';
import { EVERYTHING } from './everything/viewCases';
import { type Game, startGame } from './harness';

/** These red points light up by themselves after a minute. */
const COME_WITH_TIME = /onlineBtn|activityRedPoint|act_101\b/;

/** The room's red points that are lit, once all has settled and no view is open. */
async function litInRoom(game: Game): Promise<string[]> {
  // Ten rounds with a step of 1000 each: a view may open while the clock runs, so closing them
  // once would not do.
  for (let waited = 0; waited < 10; waited++) {
    for (const { descriptor } of openViews) PopLayerManger.closeView(descriptor);
    await game.step(1000);
  }
  const sprites = scenes.canvas?.getComponentsInChildren(Sprite) ?? [];
  const lit = sprites.filter(({ node, spriteFrame }) => node.active && spriteFrame?.path === 'theme/dot');
  const places = lit.map(({ node }) => node.path).filter(path => !COME_WITH_TIME.test(path));
  return places.toSorted();
}

it('shows after a catch, a gain and a midnight in a room the red points of a fresh login', async () => {
  const game = await startGame({ scenario: { ...EVERYTHING, props: [] } });
  const enter = async () => {
    await game.login();
    await game.goTo(ConstantVals.HALLSCENENAME);
    await game.enterRoom();
    return litInRoom(game);
  };
  // The points of this first entry are not compared; it only brings the client into the room where
  // it must keep up with what follows.
  await enter();
  const seat = game.world.rooms.seatOf(game.player);
  for (let i = 0; seat && i < 30; i++)
    land(seat, { id: 0, multiple: 1000, power: 1 }, seat.room.spawner.release(12, [0], 30));
  for (const { id } of CATALOGUE) game.player.wallet.give({ id, count: 7 });
  const afterPlay = await litInRoom(game);
  await game.goTo(ConstantVals.LONGINSCENENAME);
  expect(afterPlay).toEqual(await enter());

  await game.cue('go on a day');
  const afterMidnight = await litInRoom(game);
  await game.goTo(ConstantVals.LONGINSCENENAME);
  expect(afterMidnight).toEqual(await enter());
}, 60_000);
