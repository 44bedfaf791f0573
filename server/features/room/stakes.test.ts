/*
 * Tests that what gunners pay into a fish that escapes isn't lost. The first test shoots at one
 * fish in vain, lets it leave, catches the next of its kind and measures how much the catch brings
 * beyond the fish's worth. The second checks who is told that his hits are kept.
 */
import { experienceAt } from '@game/common/data/levels';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { feature } from '../../feature';
import { RETURN_RATE } from '../../room/catches';
import { TestServer } from '../../testing/TestServer';

const { BONUS, PIRATESSHIP } = FISHNAMETYPE;
const MULTIPLE = 10;

it.each([
  [BONUS, 1, 0.2],
  [BONUS, 3, 0.2],
  [PIRATESSHIP, 1, 1],
  [PIRATESSHIP, 3, 1],
])('adds to a catch of kind %i what shots of power %i have paid into one that got away', (kind, power, share) => {
  // Sets the power of each shot as it is loaded, so that the table's power applies without a
  // weapon that has it.
  const strong = feature('strong', ({ when }) => when('loading', (_seat, shot) => (shot.power = power)));
  const server = new TestServer({ extraFeatures: [strong] });
  const peer = server.guest().enterRoom();
  const { room } = peer.seat;
  const { record, wallet } = peer.player;
  // At this level the catch brings no new one, which would pay, too.
  record.experience = experienceAt(30);
  let bulletId = 0;
  /** Fires until so many hits, and returns what the last one has won. */
  function shoot(hits: number, roll: number): number {
    // A middling roll for the release; the roll under test is set only once the fish is there.
    server.roll = 0.5;
    server.game.world.rooms.guests.release(room, kind);
    const [{ id }] = room.sea.fish;
    server.roll = roll;
    let before = wallet.score;
    for (let hit = 0; hit < hits && room.sea.find(id); hit++) {
      peer.fire(++bulletId);
      // Read between the shot and its hit, so the result holds the win without the price of the
      // shot.
      before = wallet.score;
      peer.hit(bulletId, id);
      server.clock.advance(200);
    }
    return wallet.score - before;
  }

  expect(shoot(50, 0.999)).toBe(0);
  // Long enough for the first fish to leave, so the next call shoots at a new one.
  server.clock.advance(120_000);
  const extra = shoot(300, 0) - speciesOf(kind).worth * MULTIPLE;
  // For example, 50 ship hits at power 3 pay in 1 × 50 × 3 × 10 = 1500, but 50 hits on the other
  // kind at power 1 only 0.2 × 50 × 1 × 10 = 100.
  const paidIn = share * 50 * power * MULTIPLE;
  // Other plays take their shares of the same hits.
  expect(extra).toBeGreaterThan(0.95 * RETURN_RATE * paidIn);
  // The ship pays whole multiples only.
  expect(extra).toBeLessThan(RETURN_RATE * paidIn + speciesOf(kind).worth);
});

it.each(['sails away', 'is sunk by another'])('tells a gunner whose ship %s that his hits are kept', end => {
  const server = new TestServer();
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  const { room } = ann.seat;
  expect(bob.seat.room).toBe(room);
  server.game.world.scenarios.cue('call a leaky pirate ship', ann.player);
  const [{ id }] = room.sea.fish;
  ann.fire(1).hit(1, id);
  // Bob fires only in the second case; in the first, the two minutes below take the ship away.
  for (let shot = 1; end !== 'sails away' && shot < 30; shot++) bob.fire(shot).hit(shot, id);
  server.clock.advance(120_000);
  const told = [ann, bob].map(
    peer =>
      peer
        .takeAll(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage)
        .filter(({ msgContent }) => msgContent.includes('已记下')).length,
  );
  // Bob hears nothing in either case: he has not fired, or he has sunk the ship himself.
  expect(told).toEqual([1, 0]);
});
