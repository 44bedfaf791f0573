/*
 * Buys skills in a test room, interrupts the player in one way or another, and compares the
 * server's running and waiting skills with his wallet and with the icons on the screen. The first
 * test goes through a table of interruptions and accepts that a skill runs, waits or has been paid
 * back. The later ones pin down single rules: time stands still while the cannon can't fire,
 * several hindrances add up, and nothing is sold while a play holds the cannon.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId, score } from '@game/common/data/props';
import { SKILL_IDS as ID } from '@game/common/ids';
import { CmdCode } from '@game/common/proto';
import { appState, events } from '@game/engine';
import { offerBossInstance } from '@game/server/features/room/bossInstance';
import type { Hold } from '@game/server/room/Holds';
import { type Room, startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { Skill } from './Skill';
import { SkillDuration } from './SkillDuration';

const USED = [ID.SKILL_LOCKFISH, ID.SKILL_QUICKBULLET, ID.SKILL_ATTACKFURY];

/**
 * The line stays down until `isDown` is cleared; the 5 s after that are for the client to connect
 * again and learn what still runs.
 */
async function cutFor({ game }: Room, ms: number): Promise<void> {
  game.cut({ stayDown: true });
  await game.step(ms);
  game.network.isDown = false;
  await game.step(5000);
}

async function useOwnSkill({ game }: Room, id = 162): Promise<void> {
  await game.cue('ready a skin skill', id);
  await game.step(1100);
  await game.tap('skinSkill');
  await game.step(1000);
}

/**
 * Taps nothing on the offer: the room enters the instance by itself within the 15 s.
 */
async function enterInstance({ game, seat }: Room): Promise<void> {
  offerBossInstance(seat);
  await game.until('6000/6000', 15_000);
}

/** Whatever takes his cannon. */
const HOLD_UPS: Record<Hold, (room: Room) => Promise<unknown>> = {
  // The record is keyed by `Hold`, so a new kind of hold doesn't compile until it has a way to be
  // provoked here.
  wave: async ({ game, seat }) => {
    seat.room.director.changeScene();
    await game.step(6000);
  },
  // Each change of the wallet needs its own push, or the client would go on with the old score.
  bankruptcy: async ({ game, place }) => {
    const { wallet } = game.player;
    await place(16, { x: 300, y: 480 });
    wallet.take(score(wallet.score));
    game.player.pushBelongings();
    await game.until('bankRuptcyView');
    await game.step(20_000);
    wallet.give(score(100_000));
    game.player.pushBelongings();
  },
  stun: async ({ game, seat }) => {
    seat.holds.take('stun');
    await game.step(25_000);
    seat.holds.release('stun');
  },
  aim: async room => {
    await useOwnSkill(room, 112);
    await room.game.until('shieldSkillLayer');
    await room.game.step(30_000);
    await room.game.tap({ x: 568, y: 274 });
    await room.game.step(15_000);
  },
  bossToCome: enterInstance,
  // The fish gives the missile a target, but none is tapped, so the 12 s let the launcher's wait
  // run out.
  missile: async ({ game, release }) => {
    await release(12);
    events.emit(ConstantVals.ONCLICKSKILL, { skillId: ID.SKILL_GOLDMISSILE });
    await game.step(12_000);
  },
  skinSkill: async room => {
    await useOwnSkill(room);
    await room.game.step(28_000);
  },
  wheel: async ({ game }) => {
    await game.cue('play armedCrab');
    await game.until('22秒', 20_000);
  },
  // Starts like `wheel`, but goes 5 s past the first sight of the countdown, into the time when
  // the crab's cannon is in use.
  crab: async ({ game }) => {
    await game.cue('play armedCrab');
    await game.until('22秒', 20_000);
    await game.step(5000);
  },
  table: async ({ game }) => {
    await game.cue('play luckyCarp');
    await game.tap(await game.until('直接领取'));
    await game.step(8000);
  },
  palace: async ({ game }) => {
    await game.cue('open the dragon palace');
    await game.step(8000);
  },
  instance: async room => {
    await enterInstance(room);
    await room.game.tap('离开');
    await room.game.step(3000);
  },
};

/**
 * The keys become the titles of the tests, and each value brings its interruption to the point
 * from which the skills are judged.
 */
const INTERRUPTIONS: Record<string, (room: Room) => Promise<unknown>> = {
  ...HOLD_UPS,
  'a short cut': room => cutFor(room, 2000),
  'a long cut': room => cutFor(room, 20_000),
  'a hidden page': async ({ game }) => {
    appState.hidden = true;
    await game.step(10_000);
    appState.hidden = false;
  },
  'the other player’s freeze': ({ game }) => game.cue('the robot uses a skill', ID.SKILL_LOCKSCREEN),
};

it.each(Object.keys(INTERRUPTIONS))('%s: leaves a player each skill that he has paid for, or its price', async what => {
  const room = await startRoom({ scenario: 'skills' });
  const { game, seat } = room;
  // A skill without a prop of its own is paid in diamonds, so those are counted for it.
  const held = (id: number) => game.player.wallet.count(GameUtil.getSkillPropId(id) ?? PropId.DIAMOND);
  const before = USED.map(held);
  for (const id of USED) {
    await game.tap(await game.until(`skill${id}`));
    await game.step(300);
  }
  // Makes sure that all three were really paid for. Otherwise an unused skill would pass below as
  // one whose price came back.
  expect(USED.filter((id, i) => held(id) < before[i])).toEqual(USED);

  await INTERRUPTIONS[what](room);
  await game.step(1500);
  const icons = game.get('LeftDuration').children.map(node => node.component(SkillDuration));
  for (const [i, id] of USED.entries()) {
    // Undefined both for a use that waits and for one that is over; `heldBy` tells the two apart.
    const secondsLeft = game.world.rooms.skills.running(seat, id)?.secondsLeft;
    const shown = icons.filter(icon => icon.skillId === id).map(icon => Number(icon.timeLabel.string));
    const isCooling = game.find(`skill${id}`)?.component(Skill).cd.node.active ?? false;
    const waits = game.world.rooms.skills.heldBy(seat).some(rule => rule.id === id);
    // A waiting skill shows no icon. One that is gone must have its price back, no icon and no
    // cool-down. A running one has exactly one icon, less than 2 s off the server: 13 shown
    // against 12.4 left differ by 0.6 and pass.
    if (waits && secondsLeft === undefined) expect([id, shown]).toEqual([id, []]);
    else if (secondsLeft === undefined) expect([id, held(id), shown, isCooling]).toEqual([id, before[i], [], false]);
    else expect([id, shown.length, Math.abs(shown[0] - secondsLeft) < 2]).toEqual([id, 1, true]);
  }

  // Only a lock that runs can be expected to fire, so the rest is skipped if it waits or was paid
  // back.
  if (!game.world.rooms.skills.running(seat, ID.SKILL_LOCKFISH)) return;
  room.setLuck(false);
  // The instance has its boss to shoot at; elsewhere the lock needs a fish.
  if (!seat.instance) await room.place(16, { x: 300, y: 480 });
  const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  await game.until(() => game.sent(CmdCode.GAMESERVER_FISHFIRE).length > shots + 3, 3000);
});

it.each<[string, (room: Room) => unknown]>([
  ['a wave', ({ seat }) => seat.room.director.changeScene()],
  [
    'a wave in which he loses the line',
    ({ game, seat }) => {
      // The cut comes straight after the wave's start, so the client is offline while the cannon
      // is held.
      seat.room.director.changeScene();
      game.cut();
    },
  ],
  ['the armed crab’s wheel', ({ game }) => game.cue('play armedCrab')],
  ['a missile', () => events.emit(ConstantVals.ONCLICKSKILL, { skillId: ID.SKILL_GOLDMISSILE })],
])('lets the time of a paid skill wait while %s keeps the cannon from firing', async (_, interrupt) => {
  const room = await startRoom({ scenario: 'skills' });
  const { game, seat } = room;
  await game.tap(await game.until(`skill${ID.SKILL_LOCKFISH}`));
  await game.step(1000);
  // Undefined while the use waits, which also lets `until` below wait for the moment when it runs
  // again.
  const secondsLeft = () => game.world.rooms.skills.running(seat, ID.SKILL_LOCKFISH)?.secondsLeft;
  const before = secondsLeft()!;
  await interrupt(room);
  await game.step(3000);
  expect(secondsLeft()).toBeUndefined();
  // More than 3 s have passed, yet less than one may be missing: 18.6 before and 18.2 after give
  // 0.4.
  expect(before - (await game.until(secondsLeft))).toBeLessThan(1);
});

it.each([
  ['a while', 12_000],
  ['longer than it runs', 45_000],
])('keeps a laser for a player who has looked at another app for %s, and fires on', async (_, ms) => {
  const { game, seat, place, setLuck } = await startRoom({ scenario: 'skills' });
  setLuck(false);
  await place(16, { x: 300, y: 480 });
  await game.tap(await game.until('lasersToggle'));
  await game.step(400);
  await game.tap(`skill${ID.SKILL_DOUBLEPOWERFUL}`);
  await game.step(5000);
  // A laser that is gone counts as 0, so losing it shows up as a large difference.
  const secondsLeft = () => game.world.rooms.skills.running(seat, ID.SKILL_DOUBLEPOWERFUL)?.secondsLeft ?? 0;
  const before = secondsLeft();
  appState.hidden = true;
  await game.step(ms);
  appState.hidden = false;
  await game.step(600);
  expect(Math.abs(before - secondsLeft())).toBeLessThan(1);
});

// The hindrance starts before the wave and outlasts it, so the end of the wave alone must not set
// the skill going.
it.each<[string, (room: Room) => unknown]>([
  ['his own cannon’s skill', useOwnSkill],
  ['his bankruptcy', ({ game: { player } }) => player.wallet.take(score(player.wallet.score))],
])('lets it wait on when a wave ends before %s', async (_, hinder) => {
  const room = await startRoom({ scenario: 'skills' });
  const { game, seat } = room;
  await game.tap(await game.until(`skill${ID.SKILL_ATTACKFURY}`));
  await hinder(room);
  await game.step(1500);
  seat.room.director.changeScene();
  await game.until(() => !seat.room.director.isChangingScene, 10_000);
  await game.step(1000);
  expect(game.world.rooms.skills.running(seat, ID.SKILL_ATTACKFURY)).toBeUndefined();
});

// The play has begun, but its effect on the cannon may not be visible yet. A press in that gap
// must be refused and cost no lock.
it.each(['play luckyCarp', 'link the monk’s beads'])('sells none between "%s" and the next shot', async cue => {
  const { game } = await startRoom({ scenario: 'skills' });
  const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  const locks = () => game.player.wallet.count(PropId.LOCK);
  const lock = await game.until(`skill${ID.SKILL_LOCKFISH}`);
  const before = locks();
  // With automatic fire on, a shot goes out as soon as the cannon is free, which marks the end of
  // the play.
  await game.tap('autoDoFish');
  await game.cue(cue);
  await game.step(100);
  await game.tap(lock);
  await game.until('请等当前玩法结束');
  await game.step(4000);
  await game.tap('确定');
  const fired = shots();
  await game.until(() => shots() > fired, 60_000);
  expect(locks()).toBe(before);
  // What was won lies over the skills for a while.
  await game.step(8000);
  await game.tap(lock);
  await game.until(() => locks() < before);
});
