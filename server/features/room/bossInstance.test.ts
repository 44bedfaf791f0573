import { buildProto, CannonBossOption, CmdCode } from '@game/common/proto';
import { PropId } from '@game/common/data/props';
import { speciesOf } from '@game/common/fish/species';
import { range } from '@game/common/range';
import { expect, it } from 'vitest';
import { land } from '../../room/catches';
import { TestServer } from '../../testing/TestServer';
import { SHOTS_FOR_OFFER } from './bossInstance';

it('isn’t offered in a private room that would end before it', () => {
  const server = new TestServer({ scenario: 'bossInstance' });
  const peer = server.guest();
  const roomRuleItem = { cannon: '10,100', timeLength: 10, itemid: PropId.SCORE };
  peer.send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem });
  const { roomNumber } = peer.take(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamResp);
  const { seat } = peer.enterRoom(roomNumber);
  const isOffered = () => {
    land(seat, { id: 1, multiple: 10, power: 1 }, [seat.room.sea.add(speciesOf(1), 1)]);
    return peer.heard().includes('CANNON_BOSS_TRIGGER');
  };
  server.game.world.scenarios.cue('shorten my private room', peer.player, 150);
  expect(isOffered()).toBe(false);
  server.game.world.scenarios.cue('shorten my private room', peer.player, 200);
  expect(isOffered()).toBe(true);
});

it('is fought at no higher multiple than that of its beginning, and earned anew by shots at the same', () => {
  const server = new TestServer({ scenario: 'bossInstance' });
  const peer = server.guest().enterRoom();
  const { seat } = peer;
  const catchOne = () => land(seat, { id: 1, multiple: 10, power: 1 }, [seat.room.sea.add(speciesOf(1), 1)]);
  const answer = (opt: number) => peer.send(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptReq, { opt });
  const isOffered = () => peer.heard().includes('CANNON_BOSS_TRIGGER');
  seat.changeMultiple(10);
  catchOne();
  expect(isOffered()).toBe(true);

  seat.room.director.changeScene();
  answer(CannonBossOption.ENTER);
  seat.changeMultiple(50);
  server.clock.advance(10_000);
  seat.changeMultiple(100);
  expect([seat.instance !== undefined, seat.multiple]).toEqual([true, 50]);
  seat.changeMultiple(20);
  expect(seat.multiple).toBe(20);

  answer(CannonBossOption.LEAVE);
  seat.changeMultiple(10);
  for (const id of range(1, SHOTS_FOR_OFFER.later)) {
    peer.fire(id);
    server.clock.advance(200);
  }
  catchOne();
  expect(isOffered()).toBe(false);
});
