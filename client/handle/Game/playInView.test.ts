/*
 * Starts five plays in turn with their view's asset made to load as null, then checks that the
 * wallet still grows and that the award texts name the exact sum. A play starts by a cue or, for
 * the card fish, by a real catch.
 */
import { amountText } from '@game/client/util/amountText';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { assets } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type Room, startRoom } from '@game/tests/harness/room';
import { afterEach, expect, it, vi } from 'vitest';
import { views as fishViews } from './fishKinds/views';
import { views as earthGod } from './miniGames/landGod/views';
import { views as luckyCarp } from './miniGames/luckyCarp/views';

const AHEAD = { x: 568, y: 330 };

afterEach(() => vi.restoreAllMocks());

/**
 * Luck is on just until the fish is dead, so that later rolls in the test go their normal way.
 */
async function catchCards({ game, place, setLuck }: Room): Promise<void> {
  const fish = await place(FISHNAMETYPE.CARDFISH, AHEAD);
  setLuck(true);
  await game.tap(AHEAD);
  await game.until(() => fish.isDie);
  setLuck(false);
}

it.each([
  ['earth god', earthGod.LANDGODFISHVIEW, 'play earthGod'],
  ['carp’s offer', luckyCarp.LUCKCARPSTARTTIPSVIEW, 'play luckyCarp'],
  ['card fish', fishViews.POKERFISHANI, catchCards],
  ['monk', Views.SEASON_1_LZSPLAY, 'link the monk’s beads'],
  ['hero', Views.SEASON_1_MATCH3MAIN, 'start the hero’s match-3'],
])('ends the play of the %s when its view doesn’t load, and tells what it has paid', async (_, { path }, start) => {
  const room = await startRoom();
  const { game } = room;
  // Bound before the spy replaces the method; the mock passes other paths on to it and would
  // otherwise call itself.
  const load = assets.load.bind(assets);
  vi.spyOn(assets, 'load').mockImplementation((wanted, ...more) =>
    wanted === path ? Promise.resolve(null) : load(wanted, ...more),
  );
  vi.spyOn(game.world.drops, 'roll').mockReturnValue([]);
  if (typeof start === 'string') await game.cue(start);
  else await start(room);
  // Read once the play has begun, so the difference leaves out what starting it paid.
  const before = game.player.wallet.score;
  const texts = await closeAwards(game);
  const won = game.player.wallet.score - before;
  expect(won).toBeGreaterThan(0);
  expect(texts).toContain(amountText(won));
  await expectSettled(game);
});
