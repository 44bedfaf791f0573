/*
 * Plays the offer of the boss instance through scripted clients on a clock that the tests move by
 * hand. The scenario makes the first offer due at once, and later offers have to be earned by
 * `shoot`. `isOffered` lands a catch and looks for the trigger message, so asking is itself a step
 * of the play: a yes uses up the offer.
 */
import { buildProto, CannonBossOption, CmdCode } from '@game/common/proto';
import { PropId } from '@game/common/data/props';
import { speciesOf } from '@game/common/fish/species';
import { range } from '@game/common/range';
import { expect, it } from 'vitest';
import { land } from '../../room/catches';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';
import { SHOTS_FOR_OFFER } from './bossInstance';

const answer = (peer: ScriptedPeer, opt: number) =>
  peer.send(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptReq, { opt });

/** Whether the player's next catch brings the offer. */
function isOffered(peer: ScriptedPeer): boolean {
  const { seat } = peer;
  // Drops what was heard before, so that an earlier offer isn't taken for this one.
  peer.heard();
  land(seat, { id: 1, multiple: 10, power: 1 }, [seat.room.sea.add(speciesOf(1), 1)]);
  return peer.heard().includes('CANNON_BOSS_TRIGGER');
}

function shoot(server: TestServer, peer: ScriptedPeer, shots: number): void {
  for (const id of range(1, shots)) {
    peer.fire(id);
    server.clock.advance(200);
  }
}

it('isn’t offered in a private room that would end before it', () => {
  const server = new TestServer({ scenario: 'bossInstance' });
  const peer = server.guest();
  const roomRuleItem = { cannon: '10,100', timeLength: 10, itemid: PropId.SCORE };
  peer.send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem });
  const { roomNumber } = peer.take(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamResp);
  peer.enterRoom(roomNumber);
  server.game.world.scenarios.cue('shorten my private room', peer.player, 150);
  expect(isOffered(peer)).toBe(false);
  // The attempt at 150 used nothing up, so the offer is still due and needs no new shots here.
  server.game.world.scenarios.cue('shorten my private room', peer.player, 200);
  expect(isOffered(peer)).toBe(true);
});

it('is fought at no higher multiple than that of its beginning, and earned anew by shots at the same', () => {
  const server = new TestServer({ scenario: 'bossInstance' });
  const peer = server.guest().enterRoom();
  const { seat } = peer;
  seat.changeMultiple(10);
  expect(isOffered(peer)).toBe(true);

  seat.room.director.changeScene();
  answer(peer, CannonBossOption.ENTER);
  // The fight waits for the rolling wave, so this change still counts and 50 becomes the ceiling.
  // The 100 comes after the beginning and is held to 50, while 20 is allowed.
  seat.changeMultiple(50);
  server.clock.advance(10_000);
  seat.changeMultiple(100);
  expect([seat.instance !== undefined, seat.multiple]).toEqual([true, 50]);
  seat.changeMultiple(20);
  expect(seat.multiple).toBe(20);

  while (seat.instance && !seat.instance.isWon) {
    // The target is asked for anew before each shot, since it may have changed.
    peer.send(CmdCode.CANNON_BOSS_SCENE_INFO);
    const { uniqueId } = peer.take(CmdCode.CANNON_BOSS_SCENE_INFO, buildProto.CannonDungeonInfoResp);
    peer.fire(1).hit(1, uniqueId);
    server.clock.advance(200);
  }
  // Shots count towards an offer only once the seat has left the instance.
  answer(peer, CannonBossOption.FINISH);
  seat.changeMultiple(10);
  // A whole fight at 50 costs (2000 - 800) × 50 = 60,000 in stakes. 2,000 shots at 10 make up only
  // 20,000 of that.
  shoot(server, peer, SHOTS_FOR_OFFER.later);
  expect(isOffered(peer)).toBe(false);
});

it.each([
  ['a long pause to a player who declines it', CannonBossOption.DECLINE, SHOTS_FOR_OFFER.later],
  [
    'as few shots as the first time to a player who loses his line as it begins',
    CannonBossOption.ENTER,
    SHOTS_FOR_OFFER.first,
  ],
])('is offered again after %s', (_what, opt, shots) => {
  const server = new TestServer({ scenario: 'bossInstance' });
  const peer = server.guest('ann').enterRoom();
  expect(isOffered(peer)).toBe(true);
  answer(peer, opt);
  peer.connection.closed();
  const back = server.connect().logIn('ann').enterRoom();
  // One shot short must fail and the next must succeed, which pins the exact count. The catch in
  // `isOffered` is landed without firing, so it adds no shot.
  shoot(server, back, shots - 1);
  expect(isOffered(back)).toBe(false);
  shoot(server, back, 1);
  expect(isOffered(back)).toBe(true);
});
