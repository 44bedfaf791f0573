/*
 * Players come, leave, lose their line and return, and what is checked is where they sit, on what
 * terms, and which calls reach them meanwhile. A peer is one connection, while the player behind
 * it outlasts it: `server.guest` with a name used before brings the same player back on a new
 * peer. The order of entrances matters throughout, as the first to enter takes chair 1 and the
 * next is put opposite if the rules on friends, locks and kept seats allow it. Reading a peer's
 * messages uses them up, so several cases read once just to clear them before the step that
 * counts.
 */
import { describe, expect, it } from 'vitest';
import { GuideKind } from '@game/common/data/guides';
import { experienceAt } from '@game/common/data/levels';
import { PropId, score } from '@game/common/data/props';
import { HOUR_MS, MINUTE_MS } from '@game/common/days';
import { CLOSEGAMECODE } from '@game/common/frame';
import { SKILL_IDS } from '@game/common/ids';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import { freshGuide } from '../families/guidance';
import { makeMighty } from '../families/power';
import { ClubRoom } from '../features/clubs/clubs/Clubs';
import { VETERAN } from '../scenarios/Scenario';
import type { ScriptedPeer } from '../testing/ScriptedPeer';
import { TestServer } from '../testing/TestServer';
import { SEAT_KEPT_MS } from './Rooms';

const { GameServerEnterRoomResp: SeatReply } = buildProto;
const ownSeat = (peer: ScriptedPeer) => peer.take(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, SeatReply);
/**
 * Gives back the peer, so that a close or a lost line can follow in the same chain.
 */
const setMultiple = (peer: ScriptedPeer, cannon: number) =>
  peer.send(CmdCode.GAMESERVER_FISHCHANGECANNON, buildProto.GameServerFishChangeCannonReq, { cannon });

it('confirms every close, also without a stay', () => {
  // Only one close is sent here, before there is a stay. The second confirmation comes in the
  // course of `logInToRoom`.
  const peer = TestServer.bare().guest().send(CLOSEGAMECODE).logInToRoom();
  expect(peer.heard()).toEqual(['CLOSEGAMECODE', 'CLOSEGAMECODE', 'GAMESERVER_LOGIN_BYPHONE']);
});

describe('the hundred room', () => {
  // Each of the first two rows misses one condition only: level 5 is enough, and so is a score of
  // 50,000.
  it.each([
    ['too low a level', 4, 50_000, 102],
    ['too little score', 5, 9999, 102],
    ['an unknown server id', 5, 50_000, 999],
  ])('turns away %s', (_, level, score, serverId) => {
    const peer = TestServer.bare().guest();
    // This replaces the whole of `props`, so the player owns nothing but the score given here.
    Object.assign(peer.player.record, { experience: experienceAt(level), props: { [PropId.SCORE]: score } });
    expect(peer.logInToRoom(serverId).refusal().errorcode).toBe(ErrorCode.ENTER_ROOM_REFUSED);
    // Skipping ahead to the second step of the entrance must not yield a seat that the login has
    // refused.
    expect(peer.send(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE).heard()).not.toContain('GAMESERVER_ENTERROOM_BYMOBILE');
  });

  it('seats a player of its level at its own multiples', () => {
    const peer = TestServer.bare().guest();
    peer.player.gainExperience(experienceAt(5));
    expect(ownSeat(peer.enterRoom(102))).toMatchObject({
      nowCannoon: 100,
      minCanoon: 100,
      maxCanoon: 1000,
      fishScene: 0,
    });
  });
});

it('seats two players opposite each other and the third in a new room', () => {
  const server = TestServer.bare();
  const askChair = (peer: ScriptedPeer, chairID: number) =>
    peer
      .send(CmdCode.GAMESERVER_CHAIRREQ, buildProto.GameServerChairUserInfoReq, { chairID })
      .takeAll(CmdCode.GAMESERVER_CHAIRREQ, SeatReply);
  const [ann, bob, cid] = ['ann', 'bob', 'cid'].map(name => server.guest(name).enterRoom());

  // Bob, who came second, has chair 0, and so ann holds chair 1.
  expect(ann.take(CmdCode.GAMESERVER_OTHERENTERROOM, SeatReply).gameserver).toMatchObject({
    dwUserID: bob.player.id,
    wChairID: 0,
  });
  expect(askChair(bob, 1)).toMatchObject([{ gameserver: { dwUserID: ann.player.id }, isandroid: false }]);
  // Cid came third and sits alone in a new room, so there is nobody to describe on chair 0.
  expect(askChair(cid, 0)).toEqual([]);
  bob.send(CLOSEGAMECODE);
  expect(ann.take(CmdCode.GAMESERVER_OTHERSTANDUP, buildProto.GameServerStandUpResp).chairid).toBe(0);
});

it('leads a player who has left back to the one whom he sat with', () => {
  const server = TestServer.bare();
  const [ann, bob, cid, dan] = ['ann', 'bob', 'cid', 'dan'].map(name => server.guest(name).enterRoom());
  for (const peer of [ann, dan]) peer.send(CLOSEGAMECODE);
  // Bob and cid both sit alone now. Dan returns before ann and must still be led to cid, not to
  // whoever is free first.
  expect(dan.enterRoom().seat.opposite?.player).toBe(cid.player);
  expect(ann.enterRoom().seat.opposite?.player).toBe(bob.player);
});

it('seats two friends together again who go to another room, and no stranger beside either', () => {
  const server = TestServer.bare();
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  server.guest('cid').enterRoom();
  for (const peer of [ann, bob]) peer.send(CLOSEGAMECODE);
  ann.enterRoom();
  // Two players sit alone at this point, ann and cid. The place beside ann is being kept for bob,
  // so dan has to go to cid.
  const dan = server.guest('dan').enterRoom();
  expect(bob.enterRoom().seat.opposite?.player).toBe(ann.player);
  expect(dan.seat.opposite?.player.record.account).toBe('cid');
});

it('seats nobody beside a player whose friend still sits where the two have parted', () => {
  const server = TestServer.bare();
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name));
  for (const { player } of [ann, bob])
    Object.assign(player.record, { experience: experienceAt(5), props: { [PropId.SCORE]: 50_000 } });
  for (const peer of [ann, bob]) peer.enterRoom();
  const cid = server.guest('cid');
  // Cid meets the terms of room 102 as well, so that he is seated there and not turned away.
  Object.assign(cid.player.record, { experience: experienceAt(5), props: { [PropId.SCORE]: 50_000 } });
  ann.enterRoom(102);
  server.clock.advance(10_000);
  // Bob hasn't left the first room yet, and still his place beside ann is kept in the new one.
  expect(cid.enterRoom(102).seat.opposite).toBeUndefined();
  expect(bob.enterRoom(102).seat.opposite?.player).toBe(ann.player);
});

it('leads a player back to a friend though each has sat with others since', () => {
  const server = TestServer.bare();
  // Brings two players together, makes sure that they do sit opposite each other, and sends both
  // away again. Players named in an earlier pair come back with their memory of it.
  const pair = (...names: string[]) => {
    const peers = names.map(name => server.guest(name).enterRoom());
    const [first, second] = peers.map(({ seat }) => seat);
    expect(first.opposite).toBe(second);
    for (const peer of peers) peer.send(CLOSEGAMECODE);
    // An hour later, nobody keeps a chair for a friend any more.
    server.clock.advance(HOUR_MS);
  };
  pair('ann', 'bob');
  pair('ann', 'cid');
  pair('bob', 'dan');
  // Eve sits with fay and ann with gus. Once fay and gus have left, eve and ann are both alone,
  // and only the old acquaintance speaks for ann: bob's latest partner was dan, hers was gus.
  const [, fay, ann, gus] = ['eve', 'fay', 'ann', 'gus'].map(name => server.guest(name).enterRoom());
  for (const peer of [fay, gus]) peer.send(CLOSEGAMECODE);
  expect(server.guest('bob').enterRoom().seat.opposite?.player).toBe(ann.player);
});

// Each row's function begins the hindrance and gives back another that ends it.
it.each<[string, (server: TestServer, ann: ScriptedPeer) => () => unknown]>([
  [
    'a friend sits with him',
    server => {
      const bob = server.guest('bob').enterRoom();
      return () => bob.send(CLOSEGAMECODE);
    },
  ],
  [
    'he is in the middle of a play',
    (_, { seat }) => {
      seat.holds.take('instance');
      return () => seat.holds.release('instance');
    },
  ],
])('calls a player to a dearer room, but not while %s', (_what, begin) => {
  const server = new TestServer();
  const ann = server.guest('ann');
  // Level and score are high, so that only the hindrance can hold back the call.
  Object.assign(ann.player.record, { experience: experienceAt(30), props: { [PropId.SCORE]: 100_000_000 } });
  const end = begin(server, ann.enterRoom());
  // `heard` empties the list, so the second question covers only the time after the hindrance has
  // ended.
  const isCalled = () => ann.heard().includes('HIGH_LEVEL_ROOM_RECOMMEND');
  server.clock.advance(200_000);
  expect(isCalled()).toBe(false);
  end();
  server.clock.advance(200_000);
  expect(isCalled()).toBe(true);
});

it('calls a player to the lucky bag only when the boss has left that the same hour brings', () => {
  // These are numbers of activities; 102 has nothing to do with the room of the same id.
  const server = new TestServer({ scenario: { activities: [102, 338] } });
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name));
  // The test's clock starts at noon.
  server.game.world.clock.leap(3 * HOUR_MS - 10_000);
  // Ann goes into a room ten seconds before three o'clock, while bob stays outside.
  ann.enterRoom();
  const areCalled = () => [ann, bob].map(peer => peer.heard().includes('FU_DAI_BEGIN'));
  server.clock.advance(20_000);
  // Ten seconds past the hour bob has his call. Ann's seat is bound to the sea, and hers must
  // wait.
  expect([areCalled(), ann.seat.isBoundToSea]).toEqual([[false, true], true]);
  server.clock.advance(120_000);
  // Two minutes later the seat is free again and the call is made up for. Bob isn't called twice.
  expect([areCalled(), ann.seat.isBoundToSea]).toEqual([[true, false], false]);
});

it('calls no newcomer away from his guide', () => {
  const server = new TestServer({ scenario: { activities: [102] } });
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  // The guide is the only difference between ann and bob, who sit in the same room.
  ann.player.record.guide = freshGuide(GuideKind.itemList);
  // The test's clock starts at noon.
  server.game.world.clock.leap(3 * HOUR_MS);
  server.clock.advance(300_000);
  // Five minutes pass without a call for ann, so it isn't merely delayed for a moment.
  expect([ann, bob].map(peer => peer.heard().includes('FU_DAI_BEGIN'))).toEqual([false, true]);
});

it.each([
  ['a place free for a friend who has just come to the hall', 1000, undefined],
  ['none for one who has long been busy elsewhere', 301_000, 'cid'],
])('keeps %s', (_what, idleMs, opposite) => {
  const server = TestServer.bare();
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  for (const peer of [ann, bob]) peer.send(CLOSEGAMECODE);
  server.clock.advance(idleMs);
  server.guest('cid').enterRoom();
  // After one second bob may still come, so ann gets a table of her own although cid sits alone.
  // After 301 seconds she is put beside cid.
  expect(ann.enterRoom().seat.opposite?.player.record.account).toBe(opposite);
});

it('draws one camp of the god war for two who sit together', () => {
  const server = new TestServer();
  const draws = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  const camps = draws.map((peer, index) => {
    // Ann draws at 0 and bob at 0.999, the two ends of the range. Separate draws would differ, so
    // the equal camps show that the first draw holds for the table.
    server.roll = index * 0.999;
    return peer
      .send(CmdCode.GOD_FIGHT_RANDOM_CAMP)
      .take(CmdCode.GOD_FIGHT_RANDOM_CAMP, buildProto.GodFightRandomCampResp).camp;
  });
  expect(camps).toEqual([1, 1]);
});

it('leaves a table locked to a player whom another room has turned away', () => {
  const peer = TestServer.bare().guest().enterRoom();
  peer.seat.room.lock(peer.player);
  // The refusal comes before there is a seat in room 104, and the attempt must not cost the locked
  // table.
  expect(peer.logInToRoom(104).refusal().errorcode).toBe(ErrorCode.ENTER_ROOM_REFUSED);
  expect(peer.enterRoom().seat.room.isLocked).toBe(true);
});

it('leaves a table locked to a player who goes from it to two long fights in a row', () => {
  const server = TestServer.bare();
  const peer = server.guest().enterRoom();
  const { rooms } = server.game.world;
  peer.seat.room.lock(peer.player);
  for (const serverId of [9501, 9502]) {
    // No boss ever comes, as the function returns nothing; it is enough that the room has a
    // `loneBoss` rule.
    const terms = { typeId: 9, minScore: 0, multiples: [10], expRate: 1, loneBoss: () => undefined };
    rooms.open({ ...terms, serverId, name: `试炼${serverId}` });
    peer.send(CLOSEGAMECODE).enterRoom(serverId);
    // Half an hour is far more than the five minutes after which a player who has lost his line
    // loses his table, and the two fights add up to a full hour.
    server.clock.advance(30 * MINUTE_MS);
  }
  expect(peer.send(CLOSEGAMECODE).enterRoom().seat.room.isLocked).toBe(true);
});

// The rows lie just below and above 300 seconds. Leaving by a proper close gives the table up at
// once, however short the absence.
it.each([
  ['lost it a short while ago', true, 299_000, (ann: ScriptedPeer) => ann.connection.closed()],
  ['lost it long ago', false, 301_000, (ann: ScriptedPeer) => ann.connection.closed()],
  ['left it', false, 1000, (ann: ScriptedPeer) => ann.send(CLOSEGAMECODE)],
])('a player who had a locked table and %s sits alone again: %s', (_how, isAlone, awayMs, part) => {
  const server = TestServer.bare();
  const ann = server.guest('ann').enterRoom();
  ann.seat.room.lock(ann.player);
  part(ann);
  // The time away is counted from the end of `SEAT_KEPT_MS`, when the seat itself is given up.
  server.clock.advance(SEAT_KEPT_MS + awayMs);
  // Bob waits alone, so that ann has somebody to be seated with if her lock is gone.
  server.guest('bob').enterRoom();
  const { room, opposite } = server.guest('ann').enterRoom().seat;
  expect([room.isLocked, opposite === undefined]).toEqual([isAlone, isAlone]);
});

it('seats a newcomer opposite a lone player whose line was lost for a moment', () => {
  const server = TestServer.bare();
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  ann.connection.closed();
  // She is back before any time has passed. This must not leave her table looking like one
  // reserved for her alone.
  server.guest('ann').enterRoom();
  bob.send(CLOSEGAMECODE);
  // A minute is enough for the place beside ann to be no longer kept for bob, who has left of his
  // own accord.
  server.clock.advance(MINUTE_MS);
  expect(server.guest('cid').enterRoom().seat.opposite?.player).toBe(ann.player);
});

it('seats a player who has lost his seat opposite another who has come since', () => {
  const server = TestServer.bare();
  server.guest('ann').enterRoom().connection.closed();
  // The seat is gone at exactly `SEAT_KEPT_MS`; one millisecond earlier it would still be hers.
  server.clock.advance(SEAT_KEPT_MS);
  const bob = server.guest('bob').enterRoom();
  expect(server.guest('ann').enterRoom().seat.opposite?.player).toBe(bob.player);
});

it('leads nobody to a table that another has locked since', () => {
  const server = TestServer.bare();
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  bob.connection.closed();
  server.clock.advance(SEAT_KEPT_MS);
  // The lock comes after bob's seat has been freed, so his earlier stay at this table gives him no
  // claim to it.
  ann.seat.room.lock(ann.player);
  expect(server.guest('bob').enterRoom().seat.room).not.toBe(ann.seat.room);
});

it('tells both seats of a new multiple, and answers one that is not offered with the old', () => {
  const server = TestServer.bare();
  const peers = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  // 50 is offered and 55 is not. The second request is still answered, with 50 again, so that the
  // client can set itself right.
  for (const cannon of [50, 55]) setMultiple(peers[0], cannon);
  for (const peer of peers) {
    const replies = peer.takeAll(CmdCode.GAMESERVER_FISHCHANGECANNON, buildProto.GameServerFishChangeCannonResp);
    expect(replies).toMatchObject([
      { chartid: 1, cannon: 50 },
      { chartid: 1, cannon: 50 },
    ]);
  }
});

// With 2500 beans the chosen multiple of 50 would last for 50 shots only, while 20 lasts for 125.
it.each([
  ['at the multiple that the player has chosen there last', 50_000, 50],
  ['at what his purse still pays for a while', 2500, 20],
])('begins the next visit %s', (_, beans, multiple) => {
  const peer = TestServer.bare().guest().enterRoom();
  setMultiple(peer, 50).send(CLOSEGAMECODE);
  peer.player.record.props[PropId.SCORE] = beans;
  expect(peer.enterRoom().seat.multiple).toBe(multiple);
});

// With 45 beans a shot at 50 can't be paid, so the step down to 40 isn't taken for a choice. With
// 50 beans one more shot could be paid, and the same step is.
it.each([
  ['forgets that his client has stepped down for want of beans', 45, 50],
  ['keeps what he has chosen himself', 50, 40],
])('%s', (_, beans, multiple) => {
  const peer = TestServer.bare().guest().enterRoom();
  setMultiple(peer, 50);
  peer.player.record.props[PropId.SCORE] = beans;
  setMultiple(peer, 40).send(CLOSEGAMECODE);
  // The purse is filled again, so that it doesn't limit the multiple of the next visit.
  peer.player.record.props[PropId.SCORE] = 50_000;
  expect(peer.enterRoom().seat.multiple).toBe(multiple);
});

describe('a lost socket', () => {
  function loseSocket() {
    const server = TestServer.bare();
    const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
    // The multiple is changed first, so that a kept seat can be told from a new one by its 30.
    setMultiple(bob, 30).connection.closed();
    ann.heard();
    return { server, ann };
  }

  it('keeps the seat for a player who comes back, unnoticed by the other', () => {
    const { server, ann } = loseSocket();
    // One millisecond is left of the time for which the seat is kept.
    server.clock.advance(SEAT_KEPT_MS - 1);
    expect(ownSeat(server.guest('bob').enterRoom())).toMatchObject({ gameserver: { wChairID: 0 }, nowCannoon: 30 });
    // The old deadline passes during this wait. If the return hadn't cancelled it, ann would hear
    // bob stand up.
    server.clock.advance(SEAT_KEPT_MS);
    expect(ann.heard()).toEqual([]);
  });

  it('frees the seat after a while', () => {
    const { server, ann } = loseSocket();
    server.clock.advance(SEAT_KEPT_MS);
    expect(ann.heard()).toEqual(['GAMESERVER_OTHERSTANDUP']);
  });

  it.each([
    ['lost it a short while ago', 299_000, 200],
    ['lost it long ago', 301_000, ErrorCode.ENTER_ROOM_REFUSED],
  ])('lets a player who %s sit down on his old terms or not', (_how, awayMs, outcome) => {
    const server = TestServer.bare();
    const ann = server.guest('ann');
    Object.assign(ann.player.record, { experience: experienceAt(5), props: { [PropId.SCORE]: 50_000 } });
    setMultiple(ann.enterRoom(102), 200).connection.closed();
    // This leaves 5000, less than the 9999 with which the same room turns a player away.
    ann.player.wallet.take(score(45_000));
    server.clock.advance(SEAT_KEPT_MS + awayMs);
    const back = server.guest('ann').enterRoom(102);
    // If he has a seat, its multiple is compared, and otherwise the code of the refusal. The
    // multiple of 200 is kept although 5000 pays for only 25 shots.
    expect(server.game.world.rooms.seatOf(ann.player)?.multiple ?? back.refusal().errorcode).toBe(outcome);
  });

  it('costs no skill that had hardly begun', () => {
    const server = new TestServer({ scenario: 'skills' });
    const peer = server.guest().enterRoom();
    const { wallet } = peer.player;
    const held = () => [PropId.LOCK, PropId.QUICK_BULLET].map(id => wallet.count(id));
    const before = held();
    const use = (id: number) => peer.send(CmdCode.SKILL_USE, buildProto.SkillUseReq, { id: String(id) });
    use(SKILL_IDS.SKILL_LOCKFISH);
    server.clock.advance(15_000);
    use(SKILL_IDS.SKILL_QUICKBULLET);
    // Both skills are paid for when they are used, so what comes back later is a refund.
    expect(held()).toEqual(before.map(count => count - 1));
    peer.connection.closed();
    server.clock.advance(SEAT_KEPT_MS);
    // The lock had run for 15 seconds and stays paid. The quick bullet had begun just before the
    // loss and is given back.
    expect(held()).toEqual([before[0] - 1, before[1]]);
  });
});

it.each([
  ['worldBoss', ClubRoom.WORLD_BOSS, 'LABOUR_UNION_WBOSS_BEGIN', 'let the world boss escape'],
  ['bossWar', ClubRoom.BOSS_WAR, 'LABOUR_UNION_BOSS_BEGIN', 'let the club’s boss escape'],
  ['northSea', 811, 'POWER_BOSS_OPEN_NOTICE', 'let the north-sea monster escape'],
])('calls a player whose line has broken in the fight of %s back to it once, while it lasts', (...row) => {
  const [scenario, serverId, call, end] = row;
  const server = new TestServer({ scenario });
  const { scenarios } = server.game.world;
  const ann = server.guest('ann');
  const bob = server.guest('bob');
  // The other two scenarios open their fights by themselves, this one needs a cue.
  if (scenario === 'northSea') scenarios.cue('call a north-sea monster', ann.player);
  server.clock.advance(10_000);
  // Breaks ann's line, waits, and lets her return on a new peer that asks twice. A count of 1
  // therefore shows that the second question isn't answered with the call again.
  const callsAfter = (awayMs: number) => {
    ann.connection.closed();
    server.clock.advance(awayMs);
    const back = server.guest('ann');
    const calls = back.send(CmdCode.GAMEROOM_RECOMMEND).send(CmdCode.GAMEROOM_RECOMMEND).heard();
    return calls.filter(name => name === call).length;
  };
  for (const peer of [ann, bob]) peer.enterRoom(serverId);
  server.clock.advance(SLOWEST_ANSWER_MS);
  // Asking during the fight must not use up the call that is due after the break.
  ann.send(CmdCode.GAMEROOM_RECOMMEND);
  expect(callsAfter(45_000)).toBe(1);
  // The new peer's line is broken here, because `callsAfter` closes only that of the first one.
  server.guest('ann').enterRoom(serverId).connection.closed();
  scenarios.cue(end, bob.player);
  // The line broke in the fight as before, but the fight is over, so there is nothing to call her
  // back to.
  expect(callsAfter(1000)).toBe(0);
});

describe('a call of the game', () => {
  // Sets up a strong player with both calls open at once, a monster and a lucky-bag round. The
  // steps it returns all act on the same peer and begin by leaving the room she is in.
  function playerWithCalls() {
    const server = new TestServer({ scenario: { ...VETERAN, activities: [102] } });
    const { scenarios } = server.game.world;
    const ann = server.guest('ann');
    makeMighty(server.game.world, ann.player);
    for (const cue of ['call a north-sea monster', 'begin a lucky-bag round']) scenarios.cue(cue, ann.player);
    const leave = () => ann.send(CLOSEGAMECODE);
    // The round is joined from outside a room, so the close has to come first.
    const playRound = () => {
      leave().send(CmdCode.FU_DAI_JOIN);
      server.clock.advance(2 * MINUTE_MS);
    };
    const fight = () => {
      leave().enterRoom(811);
      server.clock.advance(10 * MINUTE_MS);
      leave();
    };
    return { server, ann, playRound, fight, leave };
  }

  // In the last row the array only puts two steps into one expression; they run from left to
  // right, the bag before the boss.
  it.each([
    ['a lucky bag', ({ playRound }) => playRound()],
    ['a boss', ({ fight }) => fight()],
    ['both', ({ playRound, fight }) => [playRound(), fight()]],
  ] satisfies [string, (calls: ReturnType<typeof playerWithCalls>) => unknown][])(
    'keeps the locked table of a player who follows it to %s, whatever that costs him',
    (_what, play) => {
      const calls = playerWithCalls();
      const { server, ann } = calls;
      const { room } = ann.enterRoom(103).seat;
      room.lock(ann.player);
      play(calls);
      ann.player.record.props[PropId.SCORE] = 20_000;
      server.clock.advance(2 * MINUTE_MS);
      // Nothing is asked while the table is kept for her. Otherwise the 20,000 that she has left
      // would be too little for this room.
      const scoreAsked = () => server.game.world.rooms.scoreAsked(ann.player, room.kind);
      expect([scoreAsked(), ann.enterRoom(103).seat.room]).toEqual([0, room]);

      // This time she leaves of her own accord and not for a call, which ends the privilege: the
      // usual minimum applies again and she is refused.
      calls.leave();
      expect(scoreAsked()).toBe(room.kind.minScore);
      expect(ann.logInToRoom(103).refusal().errorcode).toBe(ErrorCode.ENTER_ROOM_REFUSED);
    },
  );

  it('leads back to the fight from which it has led away', () => {
    const { ann, playRound } = playerWithCalls();
    ann.enterRoom(811);
    playRound();
    // Calls from before this point are dropped, so that the one below must be the answer to her
    // question.
    ann.heard();
    expect(ann.send(CmdCode.GAMEROOM_RECOMMEND).heard()).toContain('POWER_BOSS_OPEN_NOTICE');
  });
});

describe('the robot', () => {
  function playAlone() {
    const server = TestServer.bare({ robots: true, director: true });
    const ann = server.guest('ann').enterRoom();
    server.clock.advance(30_000);
    return { server, ann };
  }

  it("fires into the room, and wins by the hits that the player's client reports", () => {
    const { server, ann } = playAlone();
    expect(ann.take(CmdCode.GAMESERVER_OTHERENTERROOM, SeatReply).isandroid).toBe(true);
    const shots = ann.takeAll(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp);
    expect(shots.length).toBeGreaterThan(20);
    // The robot sits on chair 0, and its angles must lie strictly between π and 2π. The filter
    // collects those that don't.
    expect(shots.filter(shot => shot.bulletangle <= Math.PI || shot.bulletangle >= 2 * Math.PI)).toEqual([]);

    server.roll = 0;
    const before = ann.player.wallet.score;
    // The last argument names the chair whose bullet has hit: ann reports for the robot on chair
    // 0, so the catch is the robot's and her wallet stays as it was.
    ann.hit(shots[0].bulletId, ann.seat.room.sea.fish[0].id, 0);
    expect(ann.take(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, buildProto.GameServerFishCatchFishResp).charid).toBe(0);
    expect(ann.player.wallet.score).toBe(before);
  });

  it('makes way for a real player, and nothing keeps running once both have left', () => {
    const { server, ann } = playAlone();
    ann.heard();
    const bob = server.guest('bob').enterRoom();
    // The order matters: the robot has to leave the chair before bob can be announced on it.
    expect(ann.heard().slice(0, 2)).toEqual(['GAMESERVER_OTHERSTANDUP', 'GAMESERVER_OTHERENTERROOM']);
    for (const peer of [ann, bob]) peer.send(CLOSEGAMECODE);
    // A fresh server without robot or director gives the number of timers to expect. A higher one
    // would mean that the room or the robot still had something running.
    expect(server.clock.pending).toBe(TestServer.bare().clock.pending);
  });
});
