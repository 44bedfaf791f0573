/*
 * Checks through a guest's seat on a simulated server which plays, openings and charges may
 * overlap. Each test builds its own server, puts the seat into a play or a fight by a scenario
 * cue, a caught fish or a hit rule, and then looks at the scores, the pushes to the client or the
 * wallet. Where time matters, the test advances the server's clock by hand, so the waits of the
 * holds pass in a fixed order.
 */
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../testing/TestServer';
import { land } from './catches';
import { scoreOfHaul } from './Haul';

const { LANDGOD, LUCKYCARP, ARMEDCRAB, DRILLINGBIT, CARDFISH, LZS, LINCHONG } = FISHNAMETYPE;
const KINDS = [LANDGOD, LUCKYCARP, ARMEDCRAB, DRILLINGBIT, CARDFISH, LZS, LINCHONG];
const MULTIPLE = 10;

it.each(KINDS)('begins no second play beside that of kind %i, and pays the plain worth of its fish', first => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  const { sea } = ann.seat.room;
  const wins = (kind: number) => {
    const fish = sea.add(speciesOf(kind), 60);
    // Landing the fish directly leaves out the dice. The call names no right, so a busy seat is
    // what keeps a play from beginning.
    return scoreOfHaul(land(ann.seat, { id: 1, multiple: MULTIPLE, power: 1 }, [fish]));
  };
  wins(first);
  // Reading the pushes here discards those of the first play, so that the list below holds only
  // what the later catches sent.
  ann.heard();
  // The loop includes the first kind again, so a play must not begin beside its own kind either.
  // The kind stands in both arrays to name the culprit if a comparison fails.
  for (const kind of KINDS) expect([kind, wins(kind)]).toEqual([kind, MULTIPLE * speciesOf(kind).worth]);
  const pushes = ann.heard().filter(name => /CATCHED|DEAD|BEGIN|PAGE_DATA|LZS_SCORE/.test(name));
  expect(pushes).toEqual([]);
});

it('lets a bullet catch the fish of another play, since it was paid for', () => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  server.roll = 0;
  server.game.world.scenarios.cue('play luckyCarp', ann.player);
  const [crab] = ann.seat.room.spawner.releaseSchool(ARMEDCRAB);
  ann.fire(1).hit(1, crab.id);
  expect(ann.seat.room.sea.find(crab.id)).toBeUndefined();
});

it.each(['start the hero’s match-3', 'link the monk’s beads'])(
  'begins no other play beside one that waits for its player to reconnect: %s',
  cue => {
    const server = new TestServer();
    const ann = server.guest().enterRoom();
    server.game.world.scenarios.cue(cue, ann.player);
    ann.connection.closed();
    // The hold has to be found on the seat that the player gets through a new connection.
    expect(server.connect().logIn('guest').enterRoom().seat.holds.isInPlay).toBe(true);
  },
);

it('opens the dragon palace only when a play that was under way is over', () => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  for (const cue of ['open the dragon palace', 'play luckyCarp']) server.game.world.scenarios.cue(cue, ann.player);
  const isOpen = () => ann.heard().includes('DUO_BAO_OCTOPUS_DEAD');
  server.clock.advance(20_000);
  expect(isOpen()).toBe(false);
  ann.send(CmdCode.LUCKY_CARP_GAME_OVER);
  // An end may be shown for 6000 ms after a hold's release, and a waiting call looks again every
  // 1000 ms, so 8000 ms covers both.
  server.clock.advance(8000);
  expect(isOpen()).toBe(true);
});

it('opens neither the dragon palace nor the red-packet rain’s bag over a boss that is fought, but past one that swims by', () => {
  const server = new TestServer({ scenario: '210' });
  const ann = server.guest();
  const { scenarios } = server.game.world;
  scenarios.cue('go on to the next red-packet rain', ann.player);
  const { seat } = ann.enterRoom();
  const [boss, ...fish] = seat.room.spawner.release(1, [0, 0, 0]);
  // With a hit rule of its own the fish counts as fought, until the rule is removed below.
  boss.onHit = () => {};
  const opened = () => ann.heard().filter(name => ['DUO_BAO_OCTOPUS_DEAD', 'GAME_SERVER_RED_PACK_INFO'].includes(name));
  // The splice removes the fish from the list, so the two calls land different ones.
  const catchOne = () => land(seat, { id: 0, multiple: 10, power: 1 }, fish.splice(0, 1));
  scenarios.cue('open the dragon palace', ann.player);
  catchOne();
  server.clock.advance(5000);
  expect(opened()).toEqual([]);
  boss.onHit = undefined;
  seat.room.spawner.releaseKind(FISHNAMETYPE.OCTOPUS);
  catchOne();
  server.clock.advance(2000);
  expect(opened()).toEqual(['GAME_SERVER_RED_PACK_INFO', 'DUO_BAO_OCTOPUS_DEAD']);
});

it('adds to free draws that are under way at their level, at which the palace draws', () => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  const free = [10, 900].map(multiple => {
    ann.seat.continueFrom({ multiple });
    server.game.world.scenarios.cue('open the dragon palace', ann.player);
    server.clock.advance(10_000);
    return ann.take(CmdCode.DUO_BAO_OCTOPUS_DEAD, buildProto.DuoBaoPushOctopusDeadResp);
  });
  // The second opening adds 45 draws to the first one, and the level stays at 1 although the
  // multiple has risen from 10 to 900.
  expect(free).toMatchObject([
    { level: 1, freeCount: 1 },
    { level: 1, freeCount: 46 },
  ]);
});

it('charges nothing for the last shots of a free cannon, which were fired before the news of its end', () => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  const { wallet } = ann.player;
  server.roll = 0;
  server.game.world.scenarios.cue('play armedCrab', ann.player);
  ann.send(CmdCode.ARMED_CRAB_DRAW);
  // Small steps stop the clock within 100 ms of the play's end, so the next shot still counts as a
  // late one.
  while (ann.seat.holds.isInPlay) server.clock.advance(100);
  const before = wallet.score;
  ann.fire(1);
  expect(wallet.score).toBe(before);
  server.clock.advance(1500);
  ann.fire(2);
  expect(wallet.score).toBe(before - ann.seat.multiple);
});
