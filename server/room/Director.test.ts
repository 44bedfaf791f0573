/*
 * Plays whole scenes on a test server whose clock moves only when a test advances it, and checks
 * what swims in the sea and what a guest's client is sent. Many of the tests stop one second
 * before the alarm, at 169 s, bring something into play that needs the sea, and then run past 180
 * s to see that the wave waits. Others fight or call fish by a scenario's cue and ask which guests
 * may still come. Reading a client's messages empties its inbox, so the order of the reads
 * matters.
 */
import { expect, it, vi } from 'vitest';
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { SEASONS } from '@game/common/data/seasons';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { isInRoom } from '@game/common/fish/curve';
import { SKILL_IDS } from '@game/common/ids';
import { props as seasonProps } from '@game/common/props/seasons';
import { buildProto, CmdCode } from '@game/common/proto';
import { SEASON_ROOMS } from '../families/season';
import { TestServer } from '../testing/TestServer';
import { SCRIPT, WAVE_SECONDS } from './Director';

const [PIRATES, OCTOPUS, ARMED_EMPEROR, PIRATESSHIP] = [69, 70, 110, FISHNAMETYPE.PIRATESSHIP];

/**
 * The waves begin when ann sits down, so the seconds of `SCRIPT` count from this call.
 */
function start() {
  const server = TestServer.bare({ director: true });
  return { server, ann: server.guest().enterRoom() };
}

it('fills the sea at once and keeps it lively but not crowded', () => {
  const { server, ann } = start();
  const { sea } = ann.seat.room;
  // The last look is at 179 s, since the sea is cleared for the formation at 180 s.
  for (let second = 1; second < SCRIPT.sceneChange; second++) {
    server.clock.advance(1000);
    // A fish without a position adds an empty list, which `flatMap` drops, so the count holds just
    // the fish inside the room.
    const inSight = sea.fish.flatMap(fish => sea.positionOf(fish) ?? []).filter(isInRoom);
    expect(inSight.length, `after ${second} s`).toSatisfy((count: number) => count >= 15 && count <= 65);
  }
});

it('describes a boss before it pushes it', () => {
  const { server, ann } = start();
  server.clock.advance(SCRIPT.boss * 1000);
  // The push must be the very next frame after the description. Without a description, `findIndex`
  // gives -1, the slice holds one frame at most, and the missing `push` fails the test.
  const [description, push] = ann.inbox.slice(
    ann.inbox.findIndex(frame => frame.cmd === CmdCode.GAME_SERVER_PUSH_BOSS_FISH),
  );
  const { fishid } = buildProto.GameServerBossFishInfo.decode(description.body);
  expect(buildProto.GameServerAppearFishResp.decode(push.body).fishInfo).toMatchObject([{ fishid, fishpath: -1 }]);
});

it('shows a standing boss to a player whose page was hidden when it came', () => {
  const server = TestServer.bare();
  const ann = server.guest().enterRoom();
  server.clock.advance(10_000);
  ann.seat.room.spawner.releaseBoss({ kind: OCTOPUS, isStanding: true });
  // Drops what was pushed when the boss came, so that it can't satisfy the check below.
  ann.heard();
  server.clock.advance(10_000);
  ann.send(CmdCode.TIME_SYN);
  expect(ann.heard()).toContain('GAMESERVER_PUSHFISH');
});

it('warns of a scene change, drops the old fish, stays silent under the wave and takes the waves up again', () => {
  const { server, ann } = start();
  const { sea } = ann.seat.room;
  // Stops 1 ms before the change: the alarm of 170 s has been sent, and the old fish are still
  // there.
  server.clock.advance(SCRIPT.sceneChange * 1000 - 1);
  expect(ann.heard()).toContain('GAMESERVER_ALARM_CHANGESCENE');
  const [oldFish] = sea.fish.slice(-1);

  server.clock.advance(1);
  const formation = ann.take(CmdCode.GAMESERVER_PUSHCHANGESCENE, buildProto.GameServerFishArrayResp);
  const ids = formation.gameServerFishArrayInfo.flatMap(group => group.fishArray.map(fish => fish.fishid));
  expect(sea.fish.map(fish => fish.id)).toEqual(ids);
  expect(sea.find(oldFish.id)).toBeUndefined();

  ann.heard();
  // Nothing may be sent during the 4 s of the wave or just after it. The formation's age counts
  // from the wave's end, so at 4.5 s a newcomer gets the same formation with an age of 500 ms.
  server.clock.advance(WAVE_SECONDS * 1000 + 500);
  expect(ann.heard()).toEqual([]);
  const late = server.guest('late').enterRoom();
  expect(late.seat.room).toBe(ann.seat.room);
  expect(late.take(CmdCode.GAMESERVER_PUSHFISHONEARRAY, buildProto.GameServerFishArrayResp)).toEqual({
    ...formation,
    ageMs: 500,
  });
  // The waves return 11 s before the formation's time is up, or as soon as fewer than 8 fish are
  // left. The 45 s must cover either case.
  server.clock.advance(45_000);
  expect(ann.heard()).toContain('GAMESERVER_PUSHFISH');
});

it('keeps the wave from a boss that a lamp has called, and sells none that it would take along', () => {
  const server = new TestServer({ director: true, scenario: 'skills' });
  const ann = server.guest().enterRoom();
  const { director, sea } = ann.seat.room;
  const { rooms } = server.game.world;
  // A pirate ship would forbid the lamp, so none may come.
  vi.spyOn(rooms.guests, 'sendNext').mockReturnValue();
  const useLamp = () => rooms.skills.use(ann.seat, SKILL_IDS.SKILL_NORMALLAMP);
  server.clock.advance((SCRIPT.alarm - 1) * 1000);
  // Makes the lamp's draw take the first entry, once, so that the kind of boss isn't left to
  // chance.
  vi.spyOn(server.game.world.dice, 'weighted').mockImplementationOnce(([first]) => first);
  useLamp();
  // This leads to 219 s, far beyond the usual change at 180 s. The director asks again every
  // second whether the sea is still needed.
  server.clock.advance(50_000);
  expect(sea.fish.some(({ species }) => species.kind === PIRATES)).toBe(true);

  while (!director.isSweeping) server.clock.advance(1000);
  expect(sea.fish.some(({ species }) => species.kind === PIRATES)).toBe(false);
  // A lamp used under the alarm must do nothing and stay in the wallet.
  expect([useLamp(), ann.player.wallet.count(PropId.LAMP)]).toEqual([undefined, 19]);
});

it('keeps the pirate ship, whose banner clears the sea, from the emperor whom a paid bow is aimed at', () => {
  const server = new TestServer({ scenario: 'bowPlay' });
  const ann = server.guest().enterRoom(ROOM_KINDS[3].serverId);
  const { seat, player } = ann;
  const { rooms, scenarios } = server.game.world;
  player.wallet.give({ id: PropId.ADVANCED_LAMP, count: 1 });
  // Tries both ways for a ship to come, the lamp and 60 guests in a row.
  const hasShipCome = () => {
    rooms.skills.use(seat, SKILL_IDS.SKILL_ADVANCEDLAMP);
    for (let guest = 0; guest < 60; guest++) rooms.guests.sendNext(seat.room);
    return seat.room.sea.fish.some(({ species }) => species.kind === PIRATESSHIP);
  };
  scenarios.cue('call the Jade Emperor', player);
  // The count of 1 shows that the refused lamp wasn't used up, so it is still there for the second
  // try.
  expect([hasShipCome(), player.wallet.count(PropId.ADVANCED_LAMP)]).toEqual([false, 1]);
  scenarios.cue('catch the Jade Emperor', player);
  expect(hasShipCome()).toBe(true);
});

it('keeps the Jade Emperor in armour, who takes all shots, from the fight for a pirate ship', () => {
  const [alone, besideShip] = [false, true].map(hasShip => {
    const server = new TestServer({ scenario: 'pirateShip' });
    const { seat, player } = server.guest().enterRoom(ROOM_KINDS[3].serverId);
    const { rooms, scenarios } = server.game.world;
    if (hasShip) scenarios.cue('call a leaky pirate ship', player);
    const { sea } = seat.room;
    const before = new Set(sea.fish);
    return Array.from({ length: 60 }, () => {
      rooms.guests.sendNext(seat.room);
      const guests = sea.fish.filter(fish => !before.has(fish));
      // Each guest is taken out again, so that it has no influence on the next one.
      for (const fish of guests) sea.remove(fish);
      return guests.some(({ species }) => species.kind === ARMED_EMPEROR);
    }).includes(true);
  });
  // The run without a ship proves that 60 guests are enough to bring him, which gives the other
  // run its meaning.
  expect([alone, besideShip]).toEqual([true, false]);
});

it('keeps the wave from a fish that a newcomer has called, and seats nobody just before one', () => {
  const [{ serverId }] = SEASON_ROOMS;
  const server = new TestServer({ director: true, scenario: { season: 2 } });
  const ann = server.guest().enterRoom(serverId);
  const { director, sea } = ann.seat.room;
  const ofSeason = () => sea.fish.filter(({ species }) => SEASONS[1].fish.includes(species.kind));
  server.clock.advance((SCRIPT.alarm - 1) * 1000);
  // Leaves no fish of the season, so the single one counted below must be the one that bob calls.
  for (const guest of ofSeason()) sea.remove(guest);
  const bob = server.guest('bob');
  bob.player.wallet.give({ id: seasonProps.HORN.id, count: 1 });
  expect(bob.enterRoom(serverId).fire(1).seat.room).toBe(ann.seat.room);
  server.clock.advance(12_000);
  expect([ofSeason().length, director.isSweeping]).toEqual([1, false]);

  server.game.world.rooms.leave(bob.player);
  while (!director.isSweeping) server.clock.advance(1000);
  // The alarm has sounded, so the room has a free seat but takes nobody.
  expect(server.guest('cid').enterRoom(serverId).seat.room).not.toBe(ann.seat.room);
});

it('goes on sending guests while a scene waits for one lamp after the other', () => {
  const { server, ann } = start();
  const { director } = ann.seat.room;
  server.clock.advance((SCRIPT.alarm - 1) * 1000);
  vi.spyOn(director, 'isSeaNeededBy').mockReturnValue(true);
  const sendNext = vi.spyOn(server.game.world.rooms.guests, 'sendNext');
  server.clock.advance(100_000);
  // The scene waits from 170 s to 269 s, which is overtime 0 to 99. A guest is due at 0, 30, 60
  // and 90, hence four. The script's own guests end at 145 s, before the spy is set.
  expect(sendNext).toHaveBeenCalledTimes(4);
});

it('keeps the wave from a play that a catch has begun', () => {
  const server = new TestServer({ director: true });
  const ann = server.guest().enterRoom();
  const { director } = ann.seat.room;
  server.clock.advance((SCRIPT.alarm - 1) * 1000);
  server.game.world.scenarios.cue('play armedCrab', ann.player);
  server.clock.advance(20_000);
  expect(director.isSweeping).toBe(false);
  // Ends only when the play lets go of the sea, so the wave is put off and not cancelled.
  while (!director.isSweeping) server.clock.advance(1000);
});

it('does not leave the sea empty when a formation is caught early', () => {
  const { server, ann } = start();
  const { sea } = ann.seat.room;
  server.clock.advance((SCRIPT.sceneChange + WAVE_SECONDS + 1) * 1000);
  for (const fish of sea.fish) sea.remove(fish);
  // The director looks every 600 ms, finds fewer than 8 fish and begins the waves, which leaves
  // several ticks for the stock to refill the sea.
  server.clock.advance(3000);
  expect(sea.fish.length).toBeGreaterThan(10);
});

it('lets a newcomer reach the hundred room in some minutes, and pays back about what is fired', () => {
  const { server, ann } = start();
  const { sea } = ann.seat.room;
  const { dice } = server.game.world;
  const SHOTS = 18_000;
  let won = 0;
  let shotsToLevel5 = 0;
  for (let bulletId = 1; bulletId <= SHOTS; bulletId++) {
    // Five shots a second, so 18,000 shots make one hour of play over many scenes.
    server.clock.advance(200);
    const target = dice.pick(sea.fish);
    ann.fire(bulletId).hit(bulletId, target?.id);
    const results = ann.takeAll(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp);
    won += results[0]?.gameServerFishFishState[0].fishScore ?? 0;
    ann.heard();
    if (ann.player.level < 5) shotsToLevel5++;
  }
  expect(won / (SHOTS * 10)).toSatisfy((rate: number) => rate > 0.9 && rate < 1.15);
  // Shots become minutes at five a second: 900 shots are 3 minutes.
  expect(shotsToLevel5 / 5 / 60).toSatisfy((minutes: number) => minutes > 2 && minutes < 6);
  expect(server.errors).toEqual([]);
});
