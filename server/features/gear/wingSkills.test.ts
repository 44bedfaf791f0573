import { WingStatus } from '@game/common/data/gearCodes';
import { wingIdOf, WINGS } from '@game/common/data/wings';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { AZURE_ROOM } from '../../families/symbolRooms';
import { BossInstance } from '../../room/BossInstance';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

const QUEEN = wingIdOf(WINGS.find(({ skill }) => skill === 'queen')?.kind ?? 0);

it.each<[string, (peer: ScriptedPeer, shoot: () => unknown) => void]>([
  [
    'in a room where wings do nothing',
    (peer, shoot) => {
      peer.enterRoom(AZURE_ROOM.serverId);
      shoot();
      peer.enterRoom();
    },
  ],
  [
    'at a boss of his own',
    ({ seat }, shoot) => {
      const instance = new BossInstance(seat);
      instance.begin();
      shoot();
      instance.end();
    },
  ],
  [
    'with another wing',
    ({ player: { record } }, shoot) => {
      const { wing } = record;
      record.wing = QUEEN;
      shoot();
      record.wing = wing;
    },
  ],
])('owes a player his free shot also after one %s', (_, interrupt) => {
  const server = new TestServer({ scenario: 'freeWing' });
  const peer = server.guest().enterRoom();
  const { player } = peer;
  let bulletId = 0;
  /** Gives what the client hears of its next shot, and what this one has cost. */
  function shoot() {
    server.clock.advance(1000);
    const before = player.wallet.score;
    peer.fire(++bulletId);
    const { shotFreeStatus } = peer.take(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp);
    return [shotFreeStatus, before - player.wallet.score];
  }

  server.roll = 0.999;
  server.game.world.scenarios.cue('use the wing’s skill', player);
  const { multiple } = peer.seat;
  const told = [WingStatus.ON_NEXT_SHOT, multiple];
  expect(shoot()).toEqual(told);
  interrupt(peer, shoot);
  expect([shoot(), shoot(), shoot()]).toEqual([told, [0, 0], [0, multiple]]);
});
