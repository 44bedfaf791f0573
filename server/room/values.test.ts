/*
 * Checks what a catch sets off beyond its own prize: the share that goes to the prize pool, and
 * the element that a beast brings. `sitDown` gives each case a fresh server and a seat at the
 * room's last multiple, with dice that win every chance. The tests then release the fish they
 * need, hit them and read the server's messages.
 */
import { ROOM_KINDS } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { brassMissiles } from '../families/goods';
import { AZURE_ROOM } from '../families/symbolRooms';
import { VETERAN } from '../scenarios/Scenario';
import { TestServer } from '../testing/TestServer';
import type { ScriptedPeer } from '../testing/ScriptedPeer';

const [WHALE, BOMB, BEAST] = [75, 28, 203];
const TOP_ROOM = ROOM_KINDS[3];
/**
 * The expected values are worked out with this multiple, which is also the one that `sitDown` sets
 * in this room.
 */
const TOP = TOP_ROOM.multiples.at(-1)!;
const BRASS = SKILL_IDS.SKILL_BRASSMISSILE;

function sitDown({ serverId }: { serverId: number }) {
  const server = new TestServer({ scenario: { ...VETERAN, score: 1e9, props: [brassMissiles(1)] } });
  const peer = server.guest().enterRoom(serverId);
  peer.seat.changeMultiple(peer.seat.room.kind.multiples.at(-1)!);
  peer.heard();
  // Set last, so that logging in and entering still use the seeded dice.
  server.roll = 0;
  return { peer, seat: peer.seat };
}

it.each<[string, number, number, (peer: ScriptedPeer, fishId: number) => void]>([
  ['a shot', WHALE, speciesOf(WHALE).worth * TOP, (peer, id) => peer.fire(1).hit(1, id)],
  [
    'a shot that begins a play',
    FISHNAMETYPE.ARMEDCRAB,
    speciesOf(FISHNAMETYPE.ARMEDCRAB).worth * TOP,
    (peer, id) => peer.fire(1).hit(1, id),
  ],
  [
    'a missile',
    WHALE,
    4500,
    (peer, id) => peer.send(CmdCode.SKILL_USE, buildProto.SkillUseReq, { id: `${BRASS}` }).hit(-BRASS, id),
  ],
  [
    'a skill that cheaper shots have charged',
    WHALE,
    speciesOf(WHALE).worth * 10,
    (peer, id) => {
      // The grant has a multiple of its own, so the catch counts as the fish's worth times 10,
      // although the seat itself plays at `TOP`.
      peer.seat.rights.grant({ bulletIds: [-117], seconds: 1, budget: 200, multiple: 10 });
      peer.hit(-117, id);
    },
  ],
])('a catch by %s feeds the prize pool by the beans that were paid for it', (_, kind, value, play) => {
  const { peer, seat } = sitDown(TOP_ROOM);
  play(peer, seat.room.spawner.release(kind, [0])[0].id);
  const { gameServerFishFishState: states } = peer.take(
    CmdCode.GAMESERVER_FISHCATCHFISH,
    buildProto.GameServerFishCatchFishResp,
  );
  // A tenth goes to the pool: 450 for the missile's 4500. The list must also hold exactly one
  // fish.
  expect(states.map(({ addToJuBaoPen }) => addToJuBaoPen)).toEqual([value / 10]);
});

it('a beast brings its element also to a player who catches it by a bomb, and is too dear for a cheap skill', () => {
  const { peer, seat } = sitDown(AZURE_ROOM);
  const release = (kind: number) => seat.room.spawner.release(kind, [0])[0];
  // Two beasts of one kind, told apart by their ids: the first is for the bomb and the second for
  // the skill.
  const [bomb, beast, other] = [BOMB, BEAST, BEAST].map(release);
  const special = { charid: seat.chair, bulletId: 1, specialFishId: bomb.id, fishId: [beast.id] };
  peer.fire(1).send(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishReq, special);
  seat.rights.grant({ bulletIds: [-117], seconds: 1, budget: 80, multiple: 10 });
  peer.hit(-117, other.id);
  const elements = peer.takeAll(CmdCode.ELEMENT_COMPOSE_CURRENT_LIST, buildProto.ElementListResp);
  expect(elements.map(({ fishId }) => fishId)).toEqual([beast.id]);
  // As the dice win every chance, it isn't bad luck that leaves this beast in the sea.
  expect(seat.room.sea.find(other.id)).toBe(other);
});
