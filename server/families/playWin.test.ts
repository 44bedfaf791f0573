/*
 * Checks that beans paid by special plays reach the day's tally twice, as gained and as winnings.
 * Each row sets off one play for a seated guest, by a scenario cue or by the commands of a real
 * shot, and the two sums are then compared.
 */
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { speciesOf } from '@game/common/fish/species';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import type { ScriptedPeer } from '../testing/ScriptedPeer';
import { TestServer } from '../testing/TestServer';
import { AZURE_ROOM } from './symbolRooms';

type Cue = (name: string, value?: number) => void;

const play = (name: string) => (_peer: ScriptedPeer, cue: Cue) => cue(name);

function catchSeal({ seat }: ScriptedPeer, cue: Cue): void {
  // The seal must be in the sea before the cue can catch it.
  seat.room.sea.add(speciesOf(100), 60);
  cue('catch a seal');
}

function chainMissiles(peer: ScriptedPeer): void {
  const id = SKILL_IDS.SKILL_BRASSMISSILE;
  const target = peer.seat.room.sea.add(speciesOf(16), 60);
  // The hit names the missile by its negated skill id, not by a bullet.
  peer.send(CmdCode.SKILL_USE, buildProto.SkillUseReq, { id: String(id) }).hit(-id, target.id);
  peer.send(CmdCode.LIAN_ZHA_BOMB);
}

it.each([
  ['the earth god', play('play earthGod')],
  ['the lucky carp', play('play luckyCarp')],
  ['the drill', play('play drillingBit')],
  ['the monk’s beads', play('link the monk’s beads')],
  ['the hero’s match-3', play('start the hero’s match-3')],
  ['a hand of poker', catchSeal, ROOM_KINDS[1]],
  ['an elixir', (_peer: ScriptedPeer, cue: Cue) => cue('drop elements', 4), AZURE_ROOM],
  ['a chain of missiles', chainMissiles],
])('counts what %s pays as won by fishing', (_what, win, room = ROOM_KINDS[0]) => {
  const server = new TestServer({ scenario: 'missileChain' });
  const { world } = server.game;
  const peer = server.guest().enterRoom(room.serverId);
  const { player } = peer;
  const gained = () => world.tally.count(player, 'day', 'gained', { kinds: [PropId.SCORE] });
  const before = gained();
  win(peer, (name, value) => world.scenarios.cue(name, player, value));
  // Leaving first makes both sums include anything paid on the way out.
  world.rooms.leave(player);
  expect(gained()).toBeGreaterThan(before);
  // An exact match: a play that gave beans without counting them as winnings would pass the check
  // above but fail here.
  expect(world.tally.count(player, 'day', 'winnings')).toBe(gained() - before);
});
