/*
 * Scripted peers play in rooms of a test server, and the messages they hear are compared with what
 * the room's rules promise. The cases about shots, claims and bosses mostly open a room through
 * `open`, put fish into it by hand and read the replies with helpers that use them up, so a second
 * reading finds only what has come since. Time is moved by advancing the server's clock, and
 * `server.roll = 0` makes a catch sure where chance would decide it. The later cases turn to the
 * director's guests, to cues, to the robot and to small games.
 */
import { describe, expect, it } from 'vitest';
import { PropId } from '@game/common/data/props';
import { SPECIES } from '@game/common/fish/species';
import { CLOSEGAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { STARTING_SCORE } from '../accounts/PlayerRecord';
import { feature, Refusal } from '../feature';
import type { ScriptedPeer } from '../testing/ScriptedPeer';
import { TestServer } from '../testing/TestServer';
import { land } from './catches';
import { SCRIPT } from './Director';
import { type RoomRules, turnedAway } from './RoomRules';
import { FASTEST_FIRE } from './Seat';

/**
 * At the single multiple of 10 that `open` offers, a turtle pays 15 × 10 = 150, the figure behind
 * the scores below.
 */
const TURTLE = { kind: 12, worth: 15 };
const OCTOPUS = 70;
const ID = 501;

/**
 * The given rules are spread last and so replace the defaults. Without a minimum score a fresh
 * guest gets in.
 */
function open(rules: Partial<RoomRules> = {}, options?: Parameters<typeof TestServer.bare>[0]) {
  const server = TestServer.bare(options);
  const { rooms } = server.game.world;
  const kind = rooms.open({
    typeId: 9,
    serverId: ID,
    name: '试炼',
    minScore: 0,
    multiples: [10],
    expRate: 1,
    ...rules,
  });
  return { server, rooms, kind, enter: (name: string) => server.guest(name).enterRoom(ID) };
}

/**
 * The spawner releases one fish for each entry of the array, so `count` zeros make `count`
 * turtles.
 */
const turtles = ({ seat }: ScriptedPeer, count = 1) =>
  seat.room.spawner.release(TURTLE.kind, Array(count).fill(0)).map(({ id }) => id);
const results = (peer: ScriptedPeer) =>
  peer.takeAll(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp);
const bossDescription = (peer: ScriptedPeer) =>
  peer.take(CmdCode.GAME_SERVER_PUSH_BOSS_FISH, buildProto.GameServerBossFishInfo);

describe('a room with rules of its own', () => {
  it('seats a party together, and turns away whom it does not admit or has no chair for', () => {
    const { server, rooms, kind, enter } = open({
      admit: ({ record }) => {
        if (record.account === 'x') throw turnedAway('仅限成员');
      },
      // The first letter of the account makes the party: a1 and a2 belong together, b1 stands
      // alone.
      partyOf: ({ record }) => record.account[0],
      isOneTable: true,
    });
    const [a1, b1, a2] = ['a1', 'b1', 'a2'].map(enter);
    // b1 came before a2 and still has nobody opposite, so the party counts for more than the order
    // of arrival.
    expect([a1.seat.opposite, b1.seat.opposite]).toEqual([a2.seat, undefined]);
    // x fails in `admit`. a3 would be admitted, but both chairs of the one table that party a may
    // have are taken.
    expect(['x', 'a3'].map(name => server.guest(name).logInToRoom(ID).refusal().msg)).toEqual(['仅限成员', '房间已满']);

    rooms.close(kind);
    expect(rooms.seated).toEqual([]);
    expect(a1.send(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE).refusal().msg).toBe('该房间暂未开放');
  });

  it('has its own price for a shot, and keeps what is caught out of the wallet', () => {
    const { server, enter } = open({
      load: (_, shot) => (shot.price = [{ id: PropId.LOCK, count: 5 }]),
      // The reply carries one more than the count of locks, so 1 means that none is left.
      shotReply: ({ player }) => ({ tigerStatus: player.wallet.count(PropId.LOCK) + 1 }),
      // The catch is still reported to the client, only its score doesn't reach the wallet.
      settle: (_, haul) => (haul.isCredited = false),
    });
    const ann = enter('ann');
    const [first, second] = turtles(ann, 2);
    server.roll = 0;
    ann.fire(1).fire(2).hit(1, first).hit(2, second);
    expect(ann.takeAll(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp)).toMatchObject([
      { tigerStatus: 1 },
      { tigerStatus: 1 },
    ]);
    // Of the two hits just one brings a result. It shows the 150 of a turtle beside an unchanged
    // starting score.
    expect(results(ann)).toMatchObject([{ fishscore: STARTING_SCORE, gameServerFishFishState: [{ fishScore: 150 }] }]);
  });

  it('holds a boss alone, shows it to a latecomer with the time left, and takes hits as damage', () => {
    // `loneBoss` and `hit` share this count: the hit that brings it to 0 catches the boss, and
    // from then on the room has none to offer.
    let blood = 2;
    const { server, enter } = open(
      {
        loneBoss: () => (blood > 0 ? { kind: OCTOPUS, seconds: 300, info: { totalBlood: 2 } } : undefined),
        // The count falls before it is compared. With 2 to begin with, the first hit yields false
        // and lands nothing, the second lands the fish.
        hit: (seat, { bullet, fish }) => --blood === 0 && land(seat, bullet, [fish]),
      },
      { director: true },
    );
    const ann = enter('ann');
    const { fishid } = bossDescription(ann);
    server.clock.advance(200_000);
    const bob = enter('bob');
    // Of 300 seconds 200 have passed, so bob is told of the same fish with 100 left.
    expect(bossDescription(bob)).toMatchObject({ fishid, isBig: true, totalBlood: 2, liveTime: 100 });
    expect(ann.heard().filter(name => /PUSHFISH|SCENE/.test(name))).toEqual(['GAMESERVER_PUSHFISH']);

    server.roll = 0;
    expect(results(ann.fire(1).hit(1, fishid))).toEqual([]);
    // Both peers use bullet id 1, since ids are counted by seat. Ann's hit has taken the blood
    // from 2 to 1, and bob's takes the rest.
    expect(results(bob.fire(1).hit(1, fishid))).toHaveLength(1);
  });

  it('keeps to its cast, and without formations never changes the scene', () => {
    const casts = [{ weight: 1, least: 5, most: 8, kinds: [TURTLE.kind] }];
    const { server, enter } = open({ waves: { casts, bosses: [], hasFormations: () => false } }, { director: true });
    const ann = enter('ann');
    server.clock.advance(1000);
    // What the entrance has brought is dropped here, so that the set below holds only what the
    // waves send.
    ann.heard();
    // The script counts in seconds and the clock in milliseconds. The span covers both a scene
    // change and a boss, so either would be heard if it still came.
    server.clock.advance((SCRIPT.sceneChange + SCRIPT.boss + 5) * 1000);
    expect(new Set(ann.heard())).toEqual(new Set(['GAMESERVER_PUSHFISH']));
    expect(new Set(ann.seat.room.sea.fish.map(({ species }) => species.kind))).toEqual(new Set([TURTLE.kind]));
  });
});

describe('a claim without a bullet', () => {
  const SKILL = -120;
  // Gives the number of fish caught, not of replies, as one reply may list several fish.
  const claim = (peer: ScriptedPeer, fishId: number[], bulletId = SKILL) =>
    results(
      peer.send(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishReq, {
        bulletId,
        charid: 1,
        fishId,
      }),
    ).flatMap(result => result.gameServerFishFishState).length;

  it('is honoured for that seat and id, at the pace of the budget, and no longer than the right', () => {
    const { server, enter } = open();
    const [ann, bob] = ['ann', 'bob'].map(enter);
    const ids = turtles(ann, 9);
    expect(claim(ann, ids)).toBe(0);

    // The budget of 4 × 15 = 60 is spread over 4 seconds, which frees the worth of one turtle a
    // second.
    const right = ann.seat.rights.grant({ bulletIds: [SKILL], seconds: 4, budget: 4 * TURTLE.worth, spreadSeconds: 4 });
    server.clock.advance(2000);
    claim(bob, ids);
    // After 2 seconds there is budget for two turtles. The wrong id gets nothing, a fish named
    // twice counts once, the next claim takes the second turtle, and the last finds the budget
    // spent.
    expect([claim(ann, ids, -121), claim(ann, [ids[0], ids[0]]), claim(ann, ids), claim(ann, ids)]).toEqual([
      0, 1, 1, 0,
    ]);
    // Six seconds after the grant the right of 4 seconds has run out, though half its budget was
    // never won.
    server.clock.advance(4000);
    expect(claim(ann, ids)).toBe(0);
    expect([right.won, ann.player.wallet.score]).toEqual([300, STARTING_SCORE + 300]);
  });

  it('that cannot be paid for at the strike leaves fish and right as they were', () => {
    const ann = open().enter('ann');
    const { wallet } = ann.player;
    const missile = { id: PropId.BRASS_MISSILE, count: 1 };
    const fishId = turtles(ann, 2);
    const strike = () =>
      ann.send(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishReq, {
        bulletId: SKILL,
        charid: 1,
        fishId,
      });
    ann.seat.rights.grant({
      bulletIds: [SKILL],
      seconds: 9,
      budget: 99,
      catches: 1,
      // Without a missile `take` refuses, and the strike must fail before a fish is removed or the
      // single catch is used up.
      settle: () => wallet.take(missile),
    });
    expect(strike().refusal().msg).toContain('不足');
    // Two are given, so that the last claim can't fail for want of a missile.
    wallet.give(missile, missile);
    expect(
      strike().take(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishDeathResp),
    ).toMatchObject({ fishid: 0, totalGetScore: 300, gameServerFishFishState: { length: 2 } });
    // One strike at two fish has used up `catches: 1`. Time, budget and a missile would still be
    // left.
    expect(claim(ann, turtles(ann))).toBe(0);
  });
});

it('a freeze holds a fish in its place and prolongs its life, two at once only by the longer', () => {
  const { server, enter } = open();
  const ann = enter('ann');
  const { room } = ann.seat;
  const [fish] = room.spawner.release(TURTLE.kind, [0]);
  const guard = room.spawner.releaseBoss({ kind: OCTOPUS, isStanding: true, pathId: 0, seconds: 30 });
  room.spawner.releaseBoss({ kind: OCTOPUS, isStanding: true, seconds: 30 });
  const { leavesAt } = fish;
  const guardLeavesAt = guard.leavesAt;
  server.clock.advance(5000);
  const place = room.sea.positionOf(fish);
  room.freeze(10);
  server.clock.advance(4000);
  // The first freeze lasts from second 5 to 15, the second from 9 to 19. Together they hold the
  // fish for 14 seconds, not 20.
  room.freeze(10);
  expect(room.sea.positionOf(fish, 400)).toEqual(place);
  expect(fish.leavesAt - leavesAt).toBe(14_000);
  expect(guard.leavesAt, 'clients time its stay by the clock').toBe(guardLeavesAt);
  // After 9 seconds 21 of the 30 are left, and the freeze adds 14, which makes 35. This is the
  // boss released without a path; the guard on path 0 gains nothing.
  expect(bossDescription(ann).liveTime).toBe(30 - 9 + 14);
  // This leads to second 19.5, just past the end of the longer freeze.
  server.clock.advance(10_500);
  expect(room.sea.positionOf(fish)).not.toEqual(place);
});

it('guests come in turn, and only where and while they may', () => {
  const server = TestServer.bare({ director: true });
  const came: number[] = [];
  for (const kind of [201, 202, 203]) {
    server.game.world.rooms.guests.add({ kinds: [kind], visit: () => kind !== 202, release: () => came.push(kind) });
  }
  server.guest().enterRoom();
  server.clock.advance(SCRIPT.guests[3] * 1000);
  // The order within the first round is left open, hence the sorting. The second round must repeat
  // it exactly, still without 202, whose `visit` says no.
  expect(came.slice(0, 2).toSorted((a, b) => a - b)).toEqual([201, 203]);
  expect(came.slice(2)).toEqual(came.slice(0, 2));
});

it('a cue releases any kind, a boss as a boss', () => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  const release = (kind: number) => server.game.world.scenarios.cue('release a fish', ann.player, kind);
  for (const kind of SPECIES.keys()) release(kind);
  expect(new Set(ann.seat.room.sea.fish.map(({ species }) => species))).toEqual(new Set(SPECIES.values()));
  expect(ann.heard()).toContain('GAME_SERVER_PUSH_BOSS_FISH');
  expect(() => release(7777)).toThrow(Refusal);
});

it('the robot plays the features that ask for it, and no others', () => {
  const fired = { asked: 0, unasked: 0 };
  const skill = feature('skill', ({ when }) => {
    when('fire', () => fired.unasked++);
    when('fire', () => fired.asked++, { robots: true });
    when('robotRests', robot => {
      // The robot's own shots win only by hits that a client reports, and ann reports none. The
      // one catch below must therefore come from this claim.
      robot.seat.rights.grant({ bulletIds: [-120], seconds: 1, budget: 500 }).claim(robot.fishInReach);
      robot.pause(600);
    });
  });
  const server = TestServer.bare({ robots: true, director: true, extraFeatures: [skill] });
  const ann = server.guest().enterRoom();
  server.clock.advance(40_000);
  expect(ann.takeAll(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, buildProto.GameServerFishCatchFishResp)).toHaveLength(1);
  expect(fired.asked).toBeGreaterThan(0);
  expect(fired.unasked).toBe(0);
});

it('a shot is neither paid nor relayed when its angle is no number or it comes too fast', () => {
  // `open()` runs once, before the mapping, so both names enter the same room.
  const [ann, bob] = ['ann', 'bob'].map(open().enter);
  ann.send(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq, { bulletId: 999, bulletangle: Infinity });
  for (const id of range(1, 500)) ann.fire(id);
  const relayed = bob.takeAll(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp);
  // The clock stands still during the 500 shots, so only the first `atOnce` of them pass. The shot
  // with the infinite angle, 999, is missing too.
  expect(relayed.map(({ bulletId }) => bulletId)).toEqual(range(1, FASTEST_FIRE.atOnce));
  expect(ann.player.wallet.score).toBe(STARTING_SCORE - 10 * FASTEST_FIRE.atOnce);
});

it('a small game is a stay that ends by the close and by a lost socket', () => {
  const server = TestServer.bare();
  const story: string[] = [];
  const parlour = server.game.world.parlours.open({
    serverId: 201,
    name: '赛鱼',
    sitDown: ({ record }) => story.push(`+${record.account}`),
    standUp: ({ record }) => story.push(`-${record.account}`),
  });
  const [ann, bob] = ['ann', 'bob'].map(name =>
    server
      .guest(name)
      .send(CmdCode.LITTLE_GAME_LOGIN, buildProto.LoginServerLoginReq, { gameServerId: 201 })
      .send(CmdCode.LITTLE_GAME_SITDOWN),
  );
  // Sitting down again without a new login adds no second "+ann" to the story.
  ann.send(CLOSEGAMECODE).send(CmdCode.LITTLE_GAME_SITDOWN);
  // No time passes after the loss: unlike a seat in a room, this one isn't kept.
  bob.connection.closed();
  expect(story).toEqual(['+ann', '+bob', '-ann', '-bob']);
  expect(parlour.players).toEqual([]);
});
