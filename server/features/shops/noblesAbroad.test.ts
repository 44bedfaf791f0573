/*
 * Plays nobles through scripted clients on a test server whose clock moves only when a test
 * advances it, so waits of minutes cost no time. A rank comes either from the scenario or from
 * just enough medals put into the wallet. After that the tests look at what a second player was
 * pushed, who sits opposite, or what the lock request answered.
 */
import { HonourNobleEnum, NobleNotice } from '@game/common/data/nobles';
import { CLOSEGAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { describe, expect, it } from 'vitest';
import { medals, RANKS } from '../../families/nobleRanks';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';
import { ClubRoom } from '../clubs/clubs/Clubs';

/** On the test's first day, Zeus's camp has won the last week. */
const [WINNERS, WINNERS_ROOM] = ['godWar2', 1102];

describe('announces a noble who holds an office in the god war', () => {
  it.each<[string, leaves: (duke: ScriptedPeer) => void, awayMs: number, online: number, inRoom: number]>([
    ['not when his line has only broken', duke => duke.connection.closed(), 50_000, 0, 0],
    ['not after a call that has cost him his seat', duke => duke.connection.closed(), 200_000, 0, 0],
    ['in the room only when he comes from the hall', duke => duke.send(CLOSEGAMECODE), 1000, 0, 1],
    ['online and in the room when he has been away', duke => duke.connection.closed(), 900_000, 1, 1],
  ])('%s', (_, leave, awayMs, online, inRoom) => {
    const server = new TestServer({ scenario: WINNERS });
    const witness = server.guest('witness').enterRoom(WINNERS_ROOM);
    const duke = server.guest('duke').enterRoom(WINNERS_ROOM);
    // The medals come after the duke has sat down, so his first entry is still that of a player
    // without a rank.
    duke.player.wallet.give(medals(RANKS[HonourNobleEnum.GONGJUE].need));
    leave(duke);
    server.clock.advance(awayMs);
    // Stands between the absence and the return, so that the counts below cover the return alone.
    witness.heard();
    server.connect().logIn('duke').send(CmdCode.GAMEROOM_RECOMMEND).enterRoom(WINNERS_ROOM);
    const told = [
      witness.takeAll(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes),
      witness.takeAll(CmdCode.GOD_FIGHT_NOTICE, buildProto.GodFightWinnerLoginResp),
    ];
    // Rows are the reach of a notice, columns its kind: the noble's own, then the god war's.
    // Coming from the hall gives [[0, 0], [1, 1]].
    const counts = [NobleNotice.GAME, NobleNotice.ROOM].map(type =>
      told.map(news => news.filter(it => it.type === type).length),
    );
    expect(counts).toEqual([
      [online, online],
      [inRoom, inRoom],
    ]);
  });
});

it('leaves a noble the time to lock the chair opposite whenever it gets free', () => {
  const server = new TestServer({ scenario: 'noble', robots: true });
  const { seat } = server.guest('duke').enterRoom();
  // Counts the steps of one second until somebody sits opposite. A seat that stays empty would
  // keep this loop running for ever.
  const secondsAlone = () => {
    let seconds = 0;
    for (; !seat.opposite; seconds++) server.clock.advance(1000);
    return seconds;
  };
  const first = secondsAlone();
  const guest = server.guest('guest').enterRoom();
  // By now a robot has the chair, so this also shows that it makes way for a human.
  expect(seat.opposite?.player).toBe(guest.player);
  guest.send(CLOSEGAMECODE);
  // The second count starts as the guest leaves, long after the duke came in, and must reach the
  // full 15 again.
  expect([first, secondsAlone()]).toEqual([15, 15]);
});

it('announces nobody whom a new start of the server brings back', () => {
  const server = new TestServer({ scenario: 'noble' });
  const witness = server.guest('witness');
  // Each call logs in a new name, duke0 and then duke300001, so neither is a returning player.
  const dukeAfter = (ms: number) => {
    server.clock.advance(ms);
    server.guest(`duke${ms}`);
    return witness.takeAll(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes).length;
  };
  expect([0, 300_001].map(dukeAfter)).toEqual([0, 1]);
});

// The rank has three locks a month. A lock that succeeds leaves 3 - 1 = 2, while a refused one
// uses up none.
it.each([
  ['a room of the god war', WINNERS, WINNERS_ROOM, { success: true, remainTimes: 2 }],
  ['no club’s fishery', 'clubChairman', ClubRoom.FISHERY, { success: false, remainTimes: 3 }],
])('locks the chair in %s', (_where, scenario, serverId, answer) => {
  const server = new TestServer({ scenario });
  const peer = server.guest();
  if (serverId === ClubRoom.FISHERY) server.game.world.scenarios.cue('open the fishery', peer.player);
  peer.enterRoom(serverId).player.wallet.give(medals(RANKS[HonourNobleEnum.QISHI].need));
  peer.send(CmdCode.NOBLE_BAN_SEAT);
  expect(peer.take(CmdCode.NOBLE_BAN_SEAT, buildProto.NobleBanRes)).toMatchObject(answer);
});
