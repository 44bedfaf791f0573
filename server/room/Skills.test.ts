/*
 * Uses skills on a test server and checks which run, which wait and what they cost. Each test
 * builds its own server, enters a room as a guest and moves the clock by hand, so it can expect
 * exact seconds. A skill that waits counts as over: it is missing from the running ones, though
 * its time is kept. Waits often include an extra 500 ms, since the end of a run lets others go on
 * only after BUTTONS_MS.
 */
import { PropId, score } from '@game/common/data/props';
import { SKILL_IDS as ID } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../testing/TestServer';

it('lets what is used during a wave wait for its end, and sells nothing that would not go with what waits', () => {
  const server = new TestServer({ scenario: 'skills' });
  const peer = server.guest().enterRoom();
  const { seat } = peer;
  const { wallet } = peer.player;
  const held = () => [PropId.DOUBLE_LASER, PropId.DIAMOND].map(id => wallet.count(id));
  const use = (...ids: number[]) =>
    ids.forEach(id => peer.send(CmdCode.SKILL_USE, buildProto.SkillUseReq, { id: String(id) }));
  server.clock.advance(1000);
  use(ID.SKILL_LOCKFISH, ID.SKILL_ATTACKFURY);
  const before = held();

  seat.room.director.changeScene();
  use(ID.SKILL_DOUBLEPOWERFUL, ID.SKILL_ATTACKDOUBLE, ID.SKILL_QUICKBULLET);
  // The quick bullets are sold, but for a prop that isn't counted here. So equal counts mean that
  // the other two skills took nothing.
  expect(held()).toEqual(before);
  server.clock.advance(1000);
  const running = () => server.game.world.rooms.skills.runsOf(seat).map(run => [run.rule.id, run.secondsLeft]);
  expect(running()).toEqual([]);
  while (running().length === 0) server.clock.advance(10);
  // The order is that of first use, since a resumed run replaces the old one under the same key of
  // the seat's map.
  expect(running()).toEqual([
    [ID.SKILL_LOCKFISH, 20],
    [ID.SKILL_ATTACKFURY, 30],
    [ID.SKILL_QUICKBULLET, 20],
  ]);
});

it('sells a lock to a player who aims a missile, and lets it begin afterwards', () => {
  const server = new TestServer({ scenario: 'skills' });
  const { skills } = server.game.world.rooms;
  const { seat } = server.guest().enterRoom();
  const lock = () => skills.running(seat, ID.SKILL_LOCKFISH)?.secondsLeft;
  skills.use(seat, ID.SKILL_GOLDMISSILE);
  // The use returns a run although none is running: it begins, and `runOrRest` breaks it off
  // within the same call because of the missile's hold.
  expect([skills.use(seat, ID.SKILL_LOCKFISH) !== undefined, lock()]).toEqual([true, undefined]);
  server.clock.advance(10_500);
  expect(lock()).toBe(20);
});

it('is done with a skill that has run out, though a wave rolls or its player aims a missile right after', () => {
  const server = new TestServer({ scenario: 'skills' });
  const { skills } = server.game.world.rooms;
  const { seat } = server.guest().enterRoom();
  const returnsAfter = (interrupt: () => void) => {
    skills.use(seat, ID.SKILL_ATTACKFURY);
    server.clock.advance(31_000);
    interrupt();
    // A fury that wrongly came back could do so only after the missile or the wave, so the seconds
    // that follow are sampled, too.
    const seconds = Array.from({ length: 40 }, () => {
      server.clock.advance(1000);
      return skills.running(seat, ID.SKILL_ATTACKFURY) !== undefined;
    });
    return seconds.includes(true);
  };
  expect(returnsAfter(() => skills.use(seat, ID.SKILL_GOLDMISSILE))).toBe(false);
  expect(returnsAfter(() => seat.room.director.changeScene())).toBe(false);
});

it('lets the time of a skill go on when its player fires again after a play, or has seen its end', () => {
  const server = new TestServer({ scenario: 'skills' });
  const { scenarios, rooms } = server.game.world;
  const peer = server.guest().enterRoom();
  const secondsLeft = () => rooms.skills.running(peer.seat, ID.SKILL_ATTACKFURY)?.secondsLeft;
  const play = () => {
    scenarios.cue('play luckyCarp', peer.player);
    server.clock.advance(20_000);
    // The fury was bought just before the play. If its time passed meanwhile, these 25 seconds
    // would leave 5 of its 30.
    peer.send(CmdCode.LUCKY_CARP_GAME_OVER);
    server.clock.advance(5000);
    return secondsLeft();
  };
  rooms.skills.use(peer.seat, ID.SKILL_ATTACKFURY);
  expect(play()).toBeUndefined();
  peer.fire(1);
  expect(secondsLeft()).toBe(30);
  expect(play()).toBeUndefined();
  // Without a shot, the fury resumes only now, 6.5 seconds after the play's end, and still has its
  // full time.
  server.clock.advance(1500);
  expect(secondsLeft()).toBe(30);
});

const ROOM = { typeId: 9, serverId: 9501, name: '试炼', minScore: 0, multiples: [10], expRate: 1 };

// The last column is how many quick bullets are gone after leaving: 1 if the price is lost, 0 if
// it is returned.
it.each([
  ['chooses to leave', {}, false, 1],
  ['leaves a room whose time is up', { isOver: () => true }, false, 0],
  ['leaves without a bean', {}, true, 0],
])('costs a player who %s the price of his skill or not', (_, rules, isBroke, price) => {
  const server = new TestServer({ scenario: 'skills' });
  const { rooms } = server.game.world;
  rooms.open({ ...ROOM, ...rules });
  const { player, seat } = server.guest().enterRoom(ROOM.serverId);
  const quickBullets = () => player.wallet.count(PropId.QUICK_BULLET);
  const before = quickBullets();
  rooms.skills.use(seat, ID.SKILL_QUICKBULLET);
  expect(quickBullets()).toBe(before - 1);
  if (isBroke) player.wallet.take(score(player.wallet.score));
  server.clock.advance(3000);
  rooms.leave(player);
  expect(quickBullets()).toBe(before - price);
});

it('lets the time of a weaker skill wait for the end of a stronger, and sells none that would add nothing', () => {
  const server = new TestServer({ scenario: 'skills' });
  const { skills } = server.game.world.rooms;
  const peer = server.guest().enterRoom();
  const { seat } = peer;
  const use = (id: number) => skills.use(seat, id) !== undefined;
  const running = () => skills.runsOf(seat).map(run => [run.rule.id, Math.round(run.secondsLeft)]);
  expect(use(ID.SKILL_ATTACKDOUBLE)).toBe(true);
  server.clock.advance(10_000);
  // Time left is counted from when the player was last known to play. The shot makes these 10
  // seconds count, so 20 of 30 remain.
  peer.fire(1);
  expect(use(ID.SKILL_FOURPOWERFUL)).toBe(true);
  expect([running(), use(ID.SKILL_ATTACKFURY)]).toEqual([[[ID.SKILL_FOURPOWERFUL, 20]], false]);
  // The stronger skill takes 20 seconds, and 500 ms later the weaker one resumes with the 20 it
  // had kept.
  server.clock.advance(20_500);
  expect(running()).toEqual([[ID.SKILL_ATTACKDOUBLE, 20]]);
});

it.each([5000, 40_000])('keeps the time of a skill for a player whose line has been dead for %d ms', silentMs => {
  const server = new TestServer({ scenario: 'skills' });
  const { skills } = server.game.world.rooms;
  const peer = server.guest().enterRoom();
  skills.use(peer.seat, ID.SKILL_ATTACKDOUBLE);
  server.clock.advance(8000);
  peer.fire(1);
  skills.use(peer.seat, ID.SKILL_QUICKBULLET);
  // Both skills outlast 5 seconds but run out within 40. Either way `breakOff` counts back to the
  // last shot: 30 - 8 = 22 seconds for one, and all 20 for the other, bought at that moment.
  server.clock.advance(silentMs);
  const { seat } = server.guest().enterRoom();
  server.clock.advance(500);
  expect(skills.runsOf(seat).map(run => [run.rule.id, Math.ceil(run.secondsLeft)])).toEqual([
    [ID.SKILL_ATTACKDOUBLE, 22],
    [ID.SKILL_QUICKBULLET, 20],
  ]);
});

it('counts a use that is paid in diamonds as one that takes a prop', () => {
  const server = new TestServer({ scenario: 'skills' });
  const { rooms, tally } = server.game.world;
  const { player, seat } = server.guest().enterRoom();
  const { wallet } = player;
  rooms.skills.use(seat, ID.SKILL_LOCKFISH);
  // With no locks left, the next use falls back on the second cost. The 21 seconds let the first
  // lock run out before.
  wallet.take({ id: PropId.LOCK, count: wallet.count(PropId.LOCK) });
  server.clock.advance(21_000);
  rooms.skills.use(seat, ID.SKILL_LOCKFISH);
  expect(tally.count(player, 'day', 'skills', { kinds: [ID.SKILL_LOCKFISH] })).toBe(2);
});
