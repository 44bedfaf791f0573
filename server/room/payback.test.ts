import { experienceAt } from '@game/common/data/levels';
import { score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { type Species, SPECIES } from '@game/common/fish/species';
import { expect, it } from 'vitest';
import { feature } from '../feature';
import { TestServer } from '../testing/TestServer';
import { RETURN_RATE } from './catches';

/** What swims through it pays, which the clients claim. */
const PAYS_BY_OTHERS = [FISHNAMETYPE.BLACKHOLE];
/** A player who leaves the play of his fish to itself may win less than one who plays, but not much less. */
const LEAST_PAYBACK = 0.75;

it('whatever fish a player fires at, he gets back most of the price of his shots', { timeout: 60_000 }, () => {
  let luck = 0;
  const sureCatch = feature('sureCatch', ({ when }) =>
    when('hitting', (_seat, hit) => {
      luck = hit.luck;
      hit.luck = Infinity;
    }),
  );
  const server = new TestServer({ extraFeatures: [sureCatch] });
  const peer = server.guest();
  const { record, wallet } = peer.player;
  // A level that a catch brings would pay, too.
  record.experience = experienceAt(60);
  wallet.give(score(1_000_000));
  const { seat } = peer.enterRoom(ROOM_KINDS[1].serverId);
  const { sea, spawner } = seat.room;
  let bulletId = 0;

  /** By the chance of a catch and what one pays on average. */
  function paybackOf({ kind, worth }: Species, catches: number): number {
    const before = wallet.score;
    for (let i = 0; i < catches; i++) {
      for (const fish of [...sea.fish]) sea.remove(fish);
      const [{ id }] = spawner.release(kind, [0]);
      peer.fire(++bulletId).hit(bulletId, id).heard();
      do server.clock.advance(2000);
      while (seat.holds.isBusy);
    }
    const shotsPaid = (wallet.score - before) / seat.multiple / catches + 1;
    return (shotsPaid * luck * RETURN_RATE) / worth;
  }

  const poor = [...SPECIES.values()].filter(
    // Where chance has a part, a few catches prove nothing.
    species => paybackOf(species, 2) < LEAST_PAYBACK && paybackOf(species, 200) < LEAST_PAYBACK,
  );
  expect(poor.map(({ kind }) => kind)).toEqual(PAYS_BY_OTHERS);
});
