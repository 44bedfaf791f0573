/*
 * Checks that a free shot, once won, outlasts whatever interrupts it. Each case wins the skill by
 * cue, fires the shot that arms it, runs its interruption, then fires three more. Every shot
 * yields the status sent to the client and the score it cost, so both are compared together.
 */
import { WingStatus } from '@game/common/data/gearCodes';
import { wingIdOf, WINGS, type WingSkill } from '@game/common/data/wings';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { AZURE_ROOM } from '../../families/symbolRooms';
import { wearWing } from '../../families/wardrobe';
import { BossInstance } from '../../room/BossInstance';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

const wingOf = (skill: WingSkill) => wingIdOf(WINGS.find(wing => wing.skill === skill)?.kind ?? 0);

function changeWing({ player, seat }: ScriptedPeer, id: string): void {
  wearWing(seat.room.world, player, id);
}

/**
 * The cue only marks the seat; the next shot wins the skill of the wing worn then.
 */
function winSkill({ player, seat }: ScriptedPeer): void {
  seat.room.world.scenarios.cue('use the wing’s skill', player);
}

it.each<[string, (peer: ScriptedPeer, shoot: () => unknown) => void]>([
  [
    'a shot in a room where wings do nothing',
    (peer, shoot) => {
      peer.enterRoom(AZURE_ROOM.serverId);
      shoot();
      peer.enterRoom();
    },
  ],
  [
    'a shot at a boss of his own',
    ({ seat }, shoot) => {
      const instance = new BossInstance(seat);
      instance.begin();
      shoot();
      instance.end();
    },
  ],
  [
    'a moment without his wing',
    peer => {
      changeWing(peer, '');
      changeWing(peer, wingOf('free'));
    },
  ],
  [
    'he has won another wing’s skill',
    (peer, shoot) => {
      // Credits are kept per skill, so winning this one leaves the free shot owed.
      changeWing(peer, wingOf('assist'));
      winSkill(peer);
      shoot();
      changeWing(peer, wingOf('free'));
    },
  ],
])('owes a player his free shot also after %s', (_, interrupt) => {
  const server = new TestServer({ scenario: 'freeWing' });
  const peer = server.guest().enterRoom();
  const { player } = peer;
  let bulletId = 0;
  /** Fires, and returns what the client hears of its next shot, and what this one has cost. */
  function shoot() {
    server.clock.advance(1000);
    const before = player.wallet.score;
    peer.fire(++bulletId);
    const { shotFreeStatus } = peer.take(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp);
    return [shotFreeStatus, before - player.wallet.score];
  }

  // A roll this high misses the 1 in 40 chance, so only the cue wins a skill.
  server.roll = 0.999;
  winSkill(peer);
  const { multiple } = peer.seat;
  const told = [WingStatus.ON_NEXT_SHOT, multiple];
  expect(shoot()).toEqual(told);
  interrupt(peer, shoot);
  // The interruption disarmed the client, so the first shot costs full price and arms again, the
  // second is free, and the third shows the credit is spent.
  expect([shoot(), shoot(), shoot()]).toEqual([told, [0, 0], [0, multiple]]);
});
