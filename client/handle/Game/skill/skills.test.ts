/*
 * Plays the skills of a room through client and server together: buttons and prices, locks and
 * lasers, the freeze, missiles and their chains, lamps, the other seat's skills and automatic
 * fire. A test seats a player, sets the sea and his luck, presses a button and lets game time
 * pass. It then compares what is on the screen with the commands sent and with the server's
 * wallet, fish and running skills. Order matters throughout: counts are read before the step that
 * should change them, and luck is set before shots can kill a fish.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SKILL_IDS as ID } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { offerBossInstance } from '@game/server/features/room/bossInstance';
import { SCENE_FORMATIONS } from '@game/server/room/formations';
import type { Room } from '@game/server/room/Room';
import { appState, assets, clock, events, type Node } from '@game/engine';
import { setTime } from '@game/engine/testing';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type RoomOptions, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, vi } from 'vitest';
import { BulletLayer } from '../bullet/BulletLayer';
import { layers } from '../layers';
import { Skill } from './Skill';

/**
 * Kinds of fish. A lock prefers the shark to the turtle, which the first test of the locks relies
 * on.
 */
const [SHARK, TURTLE, SHIP] = [16, 12, 71];
const [FAR, NEAR] = [
  { x: 300, y: 480 },
  { x: 760, y: 330 },
];
/**
 * Both the name by which the node is found and the end of the path by which it is loaded.
 */
const LAUNCHER = 'dantoudizuo_Node';

/**
 * The caller's options come last and may replace the scenario. Waiting for a button makes sure
 * that the skill bar is there before a test presses anything.
 */
async function seated(options: RoomOptions = {}) {
  const room = await startRoom({ scenario: 'skills', ...options });
  await room.game.until(`skill${ID.SKILL_LOCKFISH}`);
  return room;
}

/**
 * The drawer is toggled, not opened: name it only if it is closed, since a second tap would shut
 * it.
 */
async function use(game: Game, skillId: number, drawer?: string): Promise<void> {
  if (drawer) await game.tap(`${drawer}Toggle`);
  await game.step(400);
  await game.tap(`skill${skillId}`);
  await game.step(200);
}

/**
 * Hidden children don't count, as a node may stay in its parent after use.
 */
const shownIn = (node: Node) => node.children.filter(child => child.active).length;
const iconsIn = (game: Game, column: string) => shownIn(game.get('skillLayer').get(column));
/**
 * The fish asked for, in the order of the requests, so that a test can follow the lock from one to
 * the next.
 */
const locksAsked = (game: Game) =>
  game.sent(CmdCode.GAMESERVER_FISHLOCKFISH, buildProto.GameServerFishLockingFishReq).map(({ fishid }) => fishid);

/**
 * Tells whether any shot leaves within 600 ms. Shots of automatic fire count as well, so a true
 * doesn't prove that the tap fired.
 */
async function canFire(game: Game): Promise<boolean> {
  const before = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  await game.step(300);
  await game.tap({ x: 568, y: 420 });
  await game.step(300);
  return game.sent(CmdCode.GAMESERVER_FISHFIRE).length > before;
}

describe('a button', () => {
  // The two clicks come without a step between them, so the second can't know the answer to the
  // first. The 19 on the button shows that only one of 20 was spent.
  it('pays once for a double press, says nothing of the second, cools down, and counts the use down', async () => {
    const { game } = await seated();
    const speeds = game.heard(ConstantVals.CALL_CHANGE_FIRE_SPEED);
    const button = game.get(`skill${ID.SKILL_QUICKBULLET}`);
    for (let press = 0; press < 2; press++) button.component(Skill).click();
    await game.step(3500);
    expect(game.find('当前状态无法使用此技能')).toBeUndefined();
    expect(game.texts(button)).toEqual(['19']);
    expect(game.texts(game.get('LeftDuration'))).toEqual(['17', '射速提升']);
    await use(game, ID.SKILL_QUICKBULLET);
    // Three presses in all make two requests, but only one use that speeds up the cannon.
    expect([game.sent(CmdCode.SKILL_USE).length, speeds.length]).toEqual([2, 1]);
    await game.step(17_000);
    // The end of the button's cool-down and the end push may each reset the speed, so the exact
    // number of events is left open.
    expect([iconsIn(game, 'LeftDuration'), speeds.length > 1]).toEqual([0, true]);
    await expectSettled(game);
  });

  // Having enough of one of the two prices is enough for `checkCost`, so the single missile must
  // do although the diamonds are lacking.
  it('fires a nuclear missile that is owned without asking for diamonds', async () => {
    const { game } = await seated({ scenario: 'noSkills' });
    game.player.wallet.give({ id: PropId.NUCLEAR_MISSILE, count: 1 });
    game.player.pushBackpack();
    await use(game, ID.SKILL_NUCLEARMISSILE, 'missiles');
    expect(game.sent(CmdCode.SKILL_USE)).toHaveLength(1);
  });

  it('takes diamonds when the prop is gone', async () => {
    const { game } = await seated({ scenario: 'quiet' });
    await use(game, ID.SKILL_QUICKBULLET);
    expect(game.player.wallet.count(PropId.DIAMOND)).toBe(45);
    await expectSettled(game);
  });

  // The last three texts follow `checkCost`: a shortage with a pack in `_buyPropMap` ends in the
  // question whether to buy, while missing diamonds get the bare tip. The VIP level bars the fury
  // with a text of its own.
  it.each<[id: number, text: string, drawer?: string]>([
    [ID.SKILL_ATTACKFURY, '需要达到VIP2级可使用'],
    [ID.SKILL_ATTACKDOUBLE, '当前剩余绿钻不足'],
    [ID.SKILL_LOCKFISH, '当前剩余锁定不足，是否前往补充？'],
    [ID.SKILL_FOURPOWERFUL, '当前剩余四倍狂暴不足，是否前往补充？', 'lasers'],
  ])('of skill %i tells a poor player "%s"', async (skillId, text, drawer) => {
    const { game } = await seated({ scenario: 'noSkills' });
    await use(game, skillId, drawer);
    await game.until(text);
    // The refusal must come from the client itself, before a request goes out.
    expect(game.sent(CmdCode.SKILL_USE)).toEqual([]);
  });

  // No time is stepped after the push, so the lock must go with the message and not with the
  // celebration that follows.
  it('unlocks with the VIP level, before that is celebrated', async () => {
    const { game } = await seated({ scenario: 'noSkills' });
    const { p_skillLock } = game.get(`skill${ID.SKILL_ATTACKFURY}`).component(Skill);
    expect(p_skillLock?.active).toBe(true);
    await game.push(CmdCode.VIP_CHANGE, buildProto.VipChangeResp, { oldVip: 0, newVip: 2 });
    expect(p_skillLock?.active).toBe(false);
  });

  it('shows what the offered pack brought', async () => {
    const { game } = await seated({ scenario: 'noSkills' });
    await use(game, ID.SKILL_NORMALLAMP, 'lamps');
    await game.tap('ok');
    await game.tap('pay');
    await game.until(() => game.player.wallet.count(PropId.LAMP) === 20);
    await expectSettled(game);
    // The drawer's own button must show the new number as well, not only the wallet.
    expect(game.texts(game.get('lampsToggle'))).toEqual(['20']);
  });

  it('says nothing of the second press of a missile, which the first one bars', async () => {
    const { game } = await seated();
    await game.tap('missilesToggle');
    await game.step(400);
    // Set only after the drawer is open. It keeps the first answer away until the second press has
    // gone out, so both requests are sent and the refusal of the second must stay silent.
    game.network.latencyMs = 300;
    const button = game.get(`skill${ID.SKILL_BRASSMISSILE}`);
    for (let press = 0; press < 2; press++) button.component(Skill).click();
    await game.step(2000);
    expect([game.sent(CmdCode.SKILL_USE).length, game.find('确定')]).toEqual([2, undefined]);
  });

  it('sells no double attack beside a fury, which it would add nothing to', async () => {
    const { game } = await seated();
    await use(game, ID.SKILL_ATTACKFURY);
    // Read after the fury was bought, so that its price can't hide one for the double attack.
    const diamonds = game.player.wallet.count(PropId.DIAMOND);
    await use(game, ID.SKILL_ATTACKDOUBLE);
    await game.until('效果不叠加，请等当前的强化结束');
    expect(game.player.wallet.count(PropId.DIAMOND)).toBe(diamonds);
  });

  it('can be pressed again after a lost request, which cost nothing', async () => {
    const { game } = await seated();
    // The first request vanishes without an answer, and the button must be free again for the
    // second. 19 are left of 20, so only that one was charged.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.SKILL_USE });
    for (let press = 0; press < 2; press++) await use(game, ID.SKILL_QUICKBULLET);
    expect(game.texts(`skill${ID.SKILL_QUICKBULLET}`)).toEqual(['19']);
    await expectSettled(game);
  });

  // The freeze lasts 10 s. After 6 s hidden and 0.3 s shown, 3.7 are left, which the icon gives as
  // 4.
  it('keeps to the clock across a hidden page, also when it was pressed as the player looked away', async () => {
    const { game } = await seated();
    game.get(`skill${ID.SKILL_LOCKSCREEN}`).component(Skill).click();
    appState.hidden = true;
    await game.step(6000);
    appState.hidden = false;
    await game.step(300);
    expect(game.texts('LeftDuration')).toEqual(['4', '冻住全屏']);
  });

  it('leaves cannon and skills to a player whose device’s clock is set back', async () => {
    const { game } = await seated();
    expect(await canFire(game)).toBe(true);
    await use(game, ID.SKILL_QUICKBULLET);
    // One hour back. `WallClockBar` reads `clock.elapsed()`, which must not follow the date; a
    // countdown by `clock.now()` would hang for that hour.
    setTime(clock.now() - 3_600_000);
    await game.step(31_000);
    expect(await canFire(game)).toBe(true);
    await use(game, ID.SKILL_QUICKBULLET);
    expect(game.sent(CmdCode.SKILL_USE)).toHaveLength(2);
  });

  // The skill is put aside for the instance and taken up afterwards. The last press must find it
  // in use, which is why one request is expected in all.
  it('goes on after a visit to the boss instance, and says so on a slow line, too', async () => {
    const { game, seat } = await seated();
    await use(game, ID.SKILL_ATTACKDOUBLE);
    await game.tap('lasersToggle');
    await game.step(300);
    game.network.latencyMs = 500;
    offerBossInstance(seat);
    await game.tap('立即挑战');
    await game.until('6000/6000');
    expect([game.find(`skill${ID.SKILL_ATTACKDOUBLE}`), iconsIn(game, 'LeftDuration')]).toEqual([undefined, 0]);
    await game.tap('离开');
    await game.until('消耗与威力x2');
    await game.step(500);
    // The drawer was open before the visit and must be open again, or this button would not be
    // found.
    expect(game.find(`skill${ID.SKILL_DOUBLEPOWERFUL}`)).toBeDefined();
    expect(iconsIn(game, 'LeftDuration')).toBe(1);
    await use(game, ID.SKILL_ATTACKDOUBLE);
    expect(game.sent(CmdCode.SKILL_USE)).toHaveLength(1);
  });

  // The end push can't arrive on a broken line, so the client itself has to report the fury as
  // over. Otherwise shots would go on at its higher price.
  it('ends the fury’s price with the connection', async () => {
    const { game, setLuck } = await seated();
    setLuck(false);
    await use(game, ID.SKILL_ATTACKFURY);
    const changes = game.heard(ConstantVals.CHANGE_SKILL_STATUS);
    game.cut();
    await game.step(7000);
    expect(changes).toContainEqual([{ skillId: ID.SKILL_ATTACKFURY, isInUse: false }]);
    expect(await canFire(game)).toBe(true);
    await expectSettled(game);
  });

  // The client has left the room and knows nothing of the use. It must learn from the server that
  // the fury runs, both for the icon and to keep the button from buying it again.
  it('shows what goes on to a player who has lost the room with his line', async () => {
    const { game } = await seated();
    await use(game, ID.SKILL_ATTACKFURY);
    game.cut();
    await game.goTo(ConstantVals.LONGINSCENENAME);
    await game.login();
    await game.enterRoom();
    await game.step(2000);
    expect(game.texts('LeftDuration')).toContain('消耗与威力x3');
    await use(game, ID.SKILL_ATTACKFURY);
    expect(game.sent(CmdCode.SKILL_USE)).toHaveLength(1);
  });

  // The event stands in for the crab's start: the beam and the countdown must go at once, and
  // other skills are refused meanwhile.
  it('gives its laser up for the armed crab’s cannon', async () => {
    const { game, chairId, place, setLuck } = await seated();
    setLuck(false);
    await place(SHARK, NEAR);
    await use(game, ID.SKILL_DOUBLEPOWERFUL, 'lasers');
    await game.until('skillPowerFuLight');
    events.emit(ConstantVals.ARMEDCRAB_NOTIFY_TIME_START, chairId, false);
    await use(game, ID.SKILL_QUICKBULLET);
    await game.until('暂时不能使用此技能！');
    expect([game.find('skillPowerFuLight'), iconsIn(game, 'LeftDuration')]).toEqual([undefined, 0]);
  });

  // One request in all: the double attack passes in spite of the other chair's ban, the lock is
  // stopped by the own one.
  it('is banned for the own chair only', async () => {
    const { game, chairId, chairIdOther } = await seated();
    events.emit(ConstantVals.SKILL_BAN_USE, chairIdOther, true);
    await use(game, ID.SKILL_ATTACKDOUBLE);
    events.emit(ConstantVals.SKILL_BAN_USE, chairId, true);
    await use(game, ID.SKILL_LOCKFISH);
    await game.until('当前状态下无法使用该技能');
    expect(game.sent(CmdCode.SKILL_USE)).toHaveLength(1);
  });
});

describe('a lock', () => {
  // Expected are three requests: the shark by itself, the turtle by the tap, and the shark again
  // once the turtle is dead.
  it('takes the best fish, follows a touch, moves on after a death and stops firing at its end', async () => {
    const { game, place, setLuck } = await seated();
    setLuck(false);
    const [shark, turtle] = [(await place(SHARK, FAR)).fishId, (await place(TURTLE, NEAR)).fishId];
    await use(game, ID.SKILL_LOCKFISH);
    expect(shownIn(game.get('myBubbles'))).toBeGreaterThan(4);
    await game.tap(NEAR);
    await game.step(1000);
    // Luck lets the turtle die, and is taken back as soon as the third request is out so that the
    // shark survives.
    setLuck(true);
    await game.until(() => locksAsked(game).length === 3);
    setLuck(false);
    expect(locksAsked(game)).toEqual([shark, turtle, shark]);
    await game.step(20_000);
    // Automatic fire was never chosen here, so it must be off once the lock no longer fires by
    // itself.
    expect([shownIn(game.get('myBubbles')), layers.buttons()?.autoFireOver]).toEqual([0, true]);
    await expectSettled(game);
  });

  it('stays on a large fish whose body is touched, though a small one swims there', async () => {
    const { game, place, setLuck } = await seated();
    setLuck(false);
    const ship = await place(SHIP, NEAR);
    // The offset of the second circle of the ship's body, added to its place, gives a point on the
    // ship away from its middle. A ship with fewer circles would make this line throw.
    const [, { x, y }] = ship.fishBox?.circles ?? [];
    const bow = { x: NEAR.x + x, y: NEAR.y + y };
    await use(game, ID.SKILL_LOCKFISH);
    await game.until(() => ship.isLocked);
    await place(1, bow);
    await game.tap(bow);
    await game.step(500);
    // The tap hits both fish, yet no second request may follow the one for the ship.
    expect(locksAsked(game)).toEqual([ship.fishId]);
  });

  // The lock fires by itself while it runs, so its end must restore the player's own choice,
  // whatever state the lock is in at that moment.
  it.each<[string, (room: Awaited<ReturnType<typeof seated>>) => unknown]>([
    ['holds a fish', () => {}],
    ['looks for one', ({ setLuck }) => setLuck(true)],
    ['has waited for the boss of an instance', ({ seat }) => offerBossInstance(seat)],
  ])('that %s at its end leaves automatic fire on for a player who had chosen it', async (_, happen) => {
    const room = await seated();
    const { game, place, setLuck } = room;
    setLuck(false);
    await place(SHARK, FAR);
    await game.tap('autoDoFish');
    await use(game, ID.SKILL_LOCKFISH);
    await happen(room);
    await game.step(15_000);
    // The instance makes the lock wait, so its end can come later than the 15 s that suffice
    // otherwise.
    await game.until(() => iconsIn(game, 'LeftDuration') === 0, 15_000);
    const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    await game.step(1000);
    expect(layers.buttons()?.autoFireOver).toBe(false);
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE).length).toBeGreaterThan(shots + 2);
  });

  it('ends without automatic fire for a player who has switched that off meanwhile', async () => {
    const { game, place, setLuck } = await seated();
    setLuck(false);
    await place(SHARK, FAR);
    await place(TURTLE, NEAR);
    await game.tap('autoDoFish');
    await use(game, ID.SKILL_LOCKFISH);
    await game.tap('autoDoFish');
    await game.tap(NEAR);
    await game.step(1000);
    // The lock still fires although the player has switched his own fire off; the switch shows
    // only after the lock's end.
    expect(layers.buttons()?.autoFireOver).toBe(false);
    await game.until(() => iconsIn(game, 'LeftDuration') === 0, 30_000);
    expect(layers.buttons()?.autoFireOver).toBe(true);
  });

  // When a play ends a use early, its button still cools down. That cool-down runs out during the
  // next skill, and `followSkills` must ignore it because the use is no longer among `ownUses`.
  // The three pairs cover each change between lock and lasers.
  it.each([
    [ID.SKILL_LOCKFISH, ID.SKILL_DOUBLEPOWERFUL],
    [ID.SKILL_DOUBLEPOWERFUL, ID.SKILL_FOURPOWERFUL],
    [ID.SKILL_FOURPOWERFUL, ID.SKILL_LOCKFISH],
  ])('by skill %i that a play has ended early leaves the next, %i, its fish', async (ended, next) => {
    const { game, seat, place, setLuck } = await seated();
    setLuck(false);
    await place(SHARK, FAR);
    await game.tap('lasersToggle');
    await use(game, ended);
    await game.step(10_000);
    game.world.rooms.skills.running(seat, ended)?.end();
    await game.step(500);
    await use(game, next);
    // The moment of danger: the old button is done while the next skill is in the middle of its
    // run.
    await game.until(() => !game.get(`skill${ended}`).component(Skill).isInUse, 30_000);
    const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    await game.step(1500);
    expect(game.world.rooms.skills.running(seat, next)).toBeDefined();
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE).length).toBeGreaterThan(shots + 4);
  });

  it('pauses after a refusal', async () => {
    const { game, seat, place } = await seated();
    await place(SHARK, FAR);
    // The server's sea is emptied while the client still shows the shark, so each request to lock
    // it is refused.
    seat.room.sea.clear();
    await use(game, ID.SKILL_LOCKFISH);
    await game.step(1000);
    // Three requests in over a second mean a pause after each refusal; without it there would be
    // one with every try.
    expect(locksAsked(game)).toHaveLength(3);
  });

  // A laser shot is a hit at once, so there are as many catches as shots. With luck off nothing is
  // won, and the wallet shows the bare cost: 60 shots at a multiple of 100 would take 4 × 60 × 100
  // = 24,000.
  it('as a laser pays fourfold and hits without bullets', async () => {
    const { game, seat, place, setLuck } = await seated();
    setLuck(false);
    const shark = await place(SHARK, FAR);
    const { fishId } = shark;
    const before = game.player.wallet.score;
    await use(game, ID.SKILL_FOURPOWERFUL, 'lasers');
    await game.until('skillPowerFuLightT');
    await game.until(() => shark.isLocked);
    await game.step(21_000);
    const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    expect(game.sent(CmdCode.GAMESERVER_FISHCATCHFISH)).toHaveLength(shots);
    expect(shots).toBeGreaterThan(50);
    expect(before - game.player.wallet.score).toBe(4 * shots * seat.multiple);
    // Bullets hit its whole body again.
    expect([shark.isStill(fishId), shark.isLocked]).toEqual([true, false]);
    await expectSettled(game);
  });

  it('as a laser waits for a lost line, and so do its countdown and its price', async () => {
    const { game, seat, place, setLuck } = await seated();
    const { wallet } = game.player;
    setLuck(false);
    await use(game, ID.SKILL_FOURPOWERFUL, 'lasers');
    // The line is down for 25 s, long enough to use up the laser if its time went on without the
    // player.
    game.cut({ stayDown: true });
    await game.step(25_000);
    game.network.isDown = false;
    await game.step(5000);
    await place(SHARK, FAR);
    const before = [wallet.score, game.sent(CmdCode.GAMESERVER_FISHFIRE).length];
    await game.step(2000);
    const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length - before[1];
    // The price is counted from after the return, and a fourfold shot must still cost four times
    // the multiple.
    expect([shots > 5, before[0] - wallet.score]).toEqual([true, 4 * seat.multiple * shots]);
    const [{ secondsLeft }] = game.world.rooms.skills.runsOf(seat);
    expect(secondsLeft).toBeGreaterThan(10);
    // Server and icon may differ by less than 2 s, since the icon shows whole seconds and is set
    // by messages.
    expect(Math.abs(Number(game.texts('LeftDuration')[0]) - secondsLeft)).toBeLessThan(2);
    await expectSettled(game);
  });

  it('as a laser goes on when an empty purse has been filled', async () => {
    const { game, place, setLuck } = await seated();
    const { wallet } = game.player;
    setLuck(false);
    await place(SHARK, FAR);
    // Leaves 500, which the laser soon uses up. The query afterwards tells the client, which would
    // otherwise reckon with the old score.
    wallet.take(score(wallet.score - 500));
    GameUtil.queryUserScore();
    await use(game, ID.SKILL_DOUBLEPOWERFUL, 'lasers');
    await game.until('bankRuptcyView');
    await game.step(1000);
    const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    const fired = shots();
    wallet.give(score(100_000));
    GameUtil.queryUserScore();
    await game.step(2000);
    expect(shots()).toBeGreaterThan(fired + 3);
    await expectSettled(game);
  });
});

// Two parties can hold the same ice. Whichever ends first must leave the fish held, and only the
// second may free them.
it.each([
  ['the skill', 'a show that has borrowed the ice'],
  ['a show that has borrowed the ice', 'the skill'],
])('thaws the fish at the end of %s only if %s has ended, too', async first => {
  const { game, place, seat } = await seated();
  const fish = await place(16, { x: 568, y: 330 });
  fish.operationFishMove(false);
  const ends = [
    () => game.world.rooms.skills.running(seat, ID.SKILL_LOCKSCREEN)?.end(),
    () => events.emit(ConstantVals.HIDE_FROZEN_EFF),
  ];
  await use(game, ID.SKILL_LOCKSCREEN);
  events.emit(ConstantVals.SHOW_FROZEN_EFF);
  // `i` is 0 after the first end and 1 after the second, so the fish is expected to be held once
  // and then free.
  for (const [i, end] of (first === 'the skill' ? ends : ends.toReversed()).entries()) {
    end();
    await game.step(200);
    expect(fish.isHeld).toBe(i === 0);
  }
});

// 0.2 s after the press the fish stand still under the ice. At 9.7 s the ice is gone but they
// still stand, and at 10.3 s they swim.
it('freezes the fish, and takes the ice away before they thaw', async () => {
  const { game, release, fishLayer } = await seated();
  const { follower } = await release(SHARK);
  await use(game, ID.SKILL_LOCKSCREEN);
  const state = () => [follower?.isStop, game.find('ice_cover') !== undefined];
  expect(state()).toEqual([true, true]);
  await game.step(100);
  // One rime for each living fish, so none is left out and none is iced twice.
  expect(game.get('rimes').children).toHaveLength(fishLayer.livingFish.length);
  await game.step(9400);
  expect(state()).toEqual([true, false]);
  await game.step(600);
  expect(state()).toEqual([false, false]);
});

describe('a missile', () => {
  it('waits for a touch on a marked fish, and shows what it won', async () => {
    const { game, place, setLuck } = await seated();
    setLuck(false);
    await place(SHARK, NEAR);
    const before = game.player.wallet.score;
    await use(game, ID.SKILL_GOLDMISSILE, 'missiles');
    // The tap in `canFire` misses the shark, so it neither fires a bullet nor uses up the missile.
    expect(await canFire(game)).toBe(false);
    await game.tap(NEAR);
    await game.until('missileAnimAwardView');
    const won = game.player.wallet.score - before;
    // The view must name exactly what the wallet gained, and that is all the shark's, as no bullet
    // was fired in between.
    expect(game.texts()).toContain(String(won));
    expect([won > 30_000, game.player.wallet.count(PropId.GOLD_MISSILE)]).toEqual([true, 19]);
    expect(await canFire(game)).toBe(true);
    await expectSettled(game);
  });

  // The launcher takes 800 ms to load, while the target is tapped some 200 ms after the press. The
  // choice must be kept until the launcher is there.
  it('strikes also when its target is picked before the launcher has loaded', async () => {
    const { game, place, setLuck } = await seated();
    setLuck(false);
    await place(SHARK, NEAR);
    // Bound before the spy replaces it; calling `assets.load` inside the mock would call the mock
    // again.
    const load = assets.load.bind(assets);
    const slowLoad = vi.spyOn(assets, 'load').mockImplementation(async (path, ...rest) => {
      if (path.endsWith(LAUNCHER)) await clock.sleep(800);
      return load(path, ...rest);
    });
    await use(game, ID.SKILL_GOLDMISSILE, 'missiles');
    await game.tap(NEAR);
    await game.until('missileAnimAwardView');
    slowLoad.mockRestore();
    await expectSettled(game);
  });

  // Nobody can pick a target, so the launcher gives up within the 11 s and all 20 missiles must
  // still be there.
  it.each([ID.SKILL_BRASSMISSILE, ID.SKILL_ROSEFINCHMISSILE])('%i costs nothing in an empty sea', async skillId => {
    const { game } = await seated();
    await use(game, skillId, 'missiles');
    await game.until(LAUNCHER);
    await game.step(11_000);
    expect([game.find(LAUNCHER), game.player.wallet.count(GameUtil.getMissilePropId(skillId))]).toEqual([
      undefined,
      20,
    ]);
    expect(await canFire(game)).toBe(true);
    await expectSettled(game);
  });

  // The formation is judged 10 s after its release. Some then have a fish that a missile may aim
  // at, others don't, and there the player gets a message instead of a request.
  it.each([
    ['parade', true],
    ['fireworks', false],
    ['avenue', true],
    ['carousel', false],
  ])('is used in the formation "%s" only if a target is in sight (%s)', async (name, isUsed) => {
    const { game, seat } = await seated();
    const formation = SCENE_FORMATIONS.find(make => make.name === name)!;
    seat.room.spawner.releaseFormation(formation(game.world.dice), 0);
    await game.step(10_000);
    await use(game, ID.SKILL_GOLDMISSILE, 'missiles');
    expect([game.sent(CmdCode.SKILL_USE).length === 1, Boolean(game.find('换场与鱼阵期间无法使用，请稍候'))]).toEqual([
      isUsed,
      !isUsed,
    ]);
    // A missile that waits for its target keeps the cannon from firing, so the two results are
    // opposites.
    expect(await canFire(game)).toBe(!isUsed);
  });

  // These missiles need no tap on a target, and they clear the sea although luck is off.
  it.each([ID.SKILL_NUCLEARMISSILE, ID.SKILL_ROSEFINCHMISSILE])('%i takes every fish', async skillId => {
    const { game, seat, place, setLuck } = await seated();
    setLuck(false);
    await place(SHARK, FAR);
    await place(TURTLE, NEAR);
    await use(game, skillId, 'missiles');
    await game.until('missileAnimAwardView');
    expect([seat.room.sea.fish, game.player.wallet.count(GameUtil.getMissilePropId(skillId))]).toEqual([[], 19]);
    await game.step(3000);
    await expectSettled(game);
  });

  // Brings a silver missile to its chain and presses the bomb button three times, the second time
  // after only 100 ms. `before` is read ahead of the missile, so a later difference includes the
  // missile's own award.
  async function inChain() {
    const room = await seated({ scenario: 'missileChain' });
    const { game } = room;
    room.setLuck(false);
    await room.place(SHARK, NEAR);
    const before = game.player.wallet.score;
    await use(game, ID.SKILL_SILVERMISSILE, 'missiles');
    await game.tap(NEAR);
    await game.until('bombBtn');
    for (const rest of [100, 800, 800]) {
      await game.tap('bombBtn');
      await game.step(rest);
    }
    return { game, before };
  }

  it('may open a chain, whose award is all that it paid', async () => {
    const { game, before } = await inChain();
    expect(BackpackManager.getUserItemCount(PropId.SILVER_MISSILE)).toBe(5);
    await game.until('missileContinueAnimAwardView', 8000);
    await game.step(2200);
    // The sum in the view is the whole gain since `before`; missile and bombs must not be shown or
    // paid apart from it.
    expect(game.texts(game.get('missileContinueAnimAwardView'))).toContain(String(game.player.wallet.score - before));
    expect([game.find('bombBtn'), game.find(LAUNCHER), await canFire(game)]).toEqual([undefined, undefined, true]);
    await expectSettled(game);
  });

  // With 750 ms each way the award comes when the launcher has already gone, so neither the award
  // nor the chain may depend on that node.
  it('shows what it won and the bombs of its chain on a line so slow that its launcher has gone', async () => {
    const { game, place, setLuck } = await seated({ scenario: 'missileChain' });
    setLuck(false);
    await place(SHARK, NEAR);
    game.network.latencyMs = 750;
    await use(game, ID.SKILL_SILVERMISSILE, 'missiles');
    await game.until(LAUNCHER);
    await game.tap(NEAR);
    await game.until('missileAnimAwardView');
    expect(game.find(LAUNCHER)).toBeUndefined();
    await game.tap(await game.until('bombBtn'));
    await game.until('chainBlast');
    await expectSettled(game);
  });

  it('lets the chain go on after a press in the last moment, and tells what each bomb takes', async () => {
    const { game } = await inChain();
    await game.until('每次消耗1枚，剩余5枚');
    // The delay begins only now, so that the chain itself was opened on a quick line.
    game.network.latencyMs = 400;
    await game.step(4700);
    await game.tap('bombBtn');
    // The button goes because its time is up here, then comes back when the answer to the late
    // press arrives with one bomb fewer.
    await game.until(() => !game.find('bombBtn'));
    await game.until('每次消耗1枚，剩余4枚');
    // Counts down with the bombs: at `left` 4 a press leaves 3, and at 1 it leaves 0. The press
    // after that must be told that none remain.
    for (let left = 4; left > 0; left--) {
      await game.step(1000);
      await game.tap('bombBtn');
      await game.until(`每次消耗1枚，剩余${left - 1}枚`);
    }
    await game.tap('bombBtn');
    await game.until('白银弹头数量不足', 500);
    await game.until('missileContinueAnimAwardView', 8000);
    await expectSettled(game);
  });

  // The target is tapped 9.2 s after the launcher came, and the choice needs another 400 ms to the
  // server. It must still count, and cost one missile.
  it('strikes a target that was picked in the last moment on a slow line', async () => {
    const { game, place, setLuck } = await seated();
    setLuck(false);
    game.network.latencyMs = 400;
    await use(game, ID.SKILL_GOLDMISSILE, 'missiles');
    await game.until(LAUNCHER);
    await game.step(8500);
    await place(SHARK, NEAR);
    await game.step(700);
    await game.tap(NEAR);
    await game.until('missileAnimAwardView');
    expect(game.player.wallet.count(PropId.GOLD_MISSILE)).toBe(19);
    await expectSettled(game);
  });

  // The end of the chain can't reach a client without a line, so button, launcher and icon have to
  // be cleared by the loss itself.
  it('leaves nothing of its chain after a cut', async () => {
    const { game } = await inChain();
    await game.cut();
    await game.step(5000);
    expect([game.find('bombBtn'), game.find(LAUNCHER), iconsIn(game, 'LeftDuration')]).toEqual([
      undefined,
      undefined,
      0,
    ]);
    expect(await canFire(game)).toBe(true);
    await expectSettled(game);
  });
});

describe('a lamp', () => {
  // The push that begins the use names the kind of boss; this very kind must then swim in the
  // client's sea.
  it('shows the boss that then comes', async () => {
    const { game, fishLayer } = await seated();
    await use(game, ID.SKILL_NORMALLAMP, 'lamps');
    await game.until('shendeng');
    const [{ fishType }] = game.received(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin);
    await game.until(() => fishLayer.getFishForFishType(fishType), 12_000);
    await expectSettled(game);
  });

  // Three ways in which the player never gets to see the boss that he has paid for. The lamp has
  // to go on until one has really come.
  it.each([
    [
      'a page that was hidden as its boss came',
      async (game: Game) => {
        appState.hidden = true;
        await game.step(4000);
        appState.hidden = false;
      },
    ],
    [
      'a line that broke in front of it',
      async (game: Game) => {
        await game.step(10_000);
        game.cut();
        await game.step(5000);
      },
    ],
    [
      'a ship whose banner swept it away',
      async (game: Game, room: Room) => {
        await game.step(10_000);
        game.world.rooms.guests.release(room, SHIP);
        await game.step(5000);
        // Proves that the first boss was swept away; otherwise the check at the end could find
        // that one.
        expect(layers.fish()?.getFishForFishType(FISHNAMETYPE.PIRATES)).toBeFalsy();
      },
    ],
  ])('brings another boss after %s', async (_what, miss) => {
    const { game, seat, fishLayer } = await seated({ director: true });
    // Keeps other guests from being sent, so that a boss found at the end can only come from the
    // lamp.
    vi.spyOn(game.world.rooms.guests, 'sendNext').mockReturnValue();
    // The first entry is drawn each time, which makes the kind of boss predictable.
    vi.spyOn(game.world.dice, 'weighted').mockImplementation(([first]) => first);
    await use(game, ID.SKILL_NORMALLAMP, 'lamps');
    await game.until('shendeng');
    await miss(game, seat.room);
    await game.until(() => fishLayer.getFishForFishType(FISHNAMETYPE.PIRATES), 12_000);
  });

  // The shark was placed so that the ship has something to clear: 10 s later the ship must be the
  // only fish.
  it('of the better kind brings the ship behind its banner, and no second one', async () => {
    const { game, fishLayer, place } = await seated();
    await place(SHARK, FAR);
    await use(game, ID.SKILL_ADVANCEDLAMP, 'lamps');
    const banner = await game.until('pirate_boat1');
    expect(banner.get('cargo/awards').children).toHaveLength(4);
    await game.step(10_000);
    expect(fishLayer.fishArray.map(fish => fish.fishType)).toEqual([SHIP]);
    expect(game.sounds.music).toBe('sound/bigboss');
    // No drawer is named, because the lamps' drawer is still open from the first use.
    await use(game, ID.SKILL_NORMALLAMP);
    await game.until('存在幽灵海盗船无法使用此道具!');
    await expectSettled(game);
  });

  // The lamp is still waiting for its boss when the ship is called, and must not take the ship for
  // one too many.
  it('keeps no ship away that another has called', async () => {
    const { game, seat, fishLayer } = await seated();
    await use(game, ID.SKILL_NORMALLAMP, 'lamps');
    await game.until('shendeng');
    seat.room.spawner.releaseBoss({ kind: SHIP });
    await game.until('pirate_boat1', 10_000);
    await game.until(() => fishLayer.getFishForFishType(SHIP), 10_000);
  });

  it('leaves the hall its music though the player left while the banner held it back', async () => {
    const { game } = await seated();
    await use(game, ID.SKILL_ADVANCEDLAMP, 'lamps');
    await game.until('pirate_boat1');
    // The music is silent until the ship arrives. Leaving now must not let the held-back start
    // reach the hall.
    expect(game.sounds.music).toBeUndefined();
    GameUtil.gotoScene(ConstantVals.HALLSCENENAME);
    await game.until(() => game.sounds.music, 10_000);
  });

  it('lets a ship come whose description is missing', async () => {
    const { game } = await seated();
    const launches = game.heard(ConstantVals.NOTIFYCREATESHIP);
    // Emitted without its argument on purpose: the ship must be launched all the same, and only
    // once.
    events.emit(ConstantVals.NOTIFYPLAYSHIPANIMATION);
    await game.step(2500);
    expect(launches).toHaveLength(1);
  });
});

// Each skill leaves another trace on the screen, and all of them have to go with the player,
// though his use has not run out.
it.each([
  [ID.SKILL_LOCKFISH, 'otherBubbles/bubble'],
  [ID.SKILL_DOUBLEPOWERFUL, 'otherBeam/skillPowerFuLight'],
  [ID.SKILL_LOCKSCREEN, 'ice_cover'],
  [ID.SKILL_BRASSMISSILE, LAUNCHER],
])('shows the other seat’s skill %i until that player leaves', async (skillId, shown) => {
  const { game, seat, setLuck } = await seated({ director: true });
  setLuck(false);
  await game.step(2000);
  seat.room.seatRobot();
  await game.step(500);
  await game.cue('the robot uses a skill', skillId);
  await game.until(shown);
  await game.step(300);
  expect(iconsIn(game, 'TopDuration')).toBe(1);
  // Called a second time to take the seat from the player whose skill is being shown.
  seat.room.seatRobot();
  await game.step(600);
  expect([game.find(shown), iconsIn(game, 'TopDuration')]).toEqual([undefined, 0]);
});

// The button appears where the player may be tapping at fish already, so it has to ignore a tap
// that comes at once.
it('fires no second missile by a tap that was meant for the fish beneath the chain’s new button', async () => {
  const { game, chairId } = await seated();
  await game.tap({ x: 568, y: 400 });
  const chain = { chairId, bombId: PropId.BRASS_MISSILE, leftBombs: 3, leftMillis: 6000 };
  await game.push(CmdCode.LIAN_ZHA_BEGIN, buildProto.LianZhaBombResp, chain);
  const place = (await game.until('bombBtn')).worldPosition;
  // `fired` is also the number of bombs expected so far: none from the tap at the start, one from
  // the tap 800 ms later.
  for (const fired of [0, 1]) {
    await game.tap(place);
    expect(game.sent(CmdCode.LIAN_ZHA_BOMB)).toHaveLength(fired);
    await game.step(800);
  }
});

// While the line is down the client ends the other player's uses by itself, and the server tells
// it again of those that still run.
it('shows the other player’s running skill to a player who comes back, and none that has ended meanwhile', async () => {
  const { game, rival } = await seated({ rivalChair: 0 });
  const shot = () => game.get(BulletLayer)['shotPower'].now(false);
  game.world.rooms.skills.use(rival.seat, ID.SKILL_ATTACKDOUBLE);
  await game.until(() => shot() === 2);
  // After 2 s away the double attack still runs, so the power is 2 again. After 20 s more it has
  // ended and must stay at 1.
  for (const [awayMs, power] of [
    [2000, 2],
    [20_000, 1],
  ]) {
    game.cut({ stayDown: true });
    await game.step(awayMs);
    game.network.isDown = false;
    await game.step(5000);
    expect(shot()).toBe(power);
  }
});

// No message of the chain's beginning is sent: the first bomb alone must bring the launcher and
// the score so far.
it('joins the other seat’s chain in its middle, and ends it with a wheel', async () => {
  const { game, chairIdOther: chairId } = await seated({ rivalChair: 0 });
  const wheels = game.heard(ConstantVals.NOTIFY_SHOW_TURNTABLE);
  const chain = { chairId, bombId: PropId.BRASS_MISSILE, bombCount: 1 };
  await game.push(CmdCode.LIAN_ZHA_BOMB, buildProto.LianZhaBombResp, { ...chain, getScore: 50, userTotalScore: 777 });
  await game.until(LAUNCHER);
  await game.until('777');
  await game.push(CmdCode.LIAN_ZHA_END, buildProto.LianZhaEndResp, { ...chain, totalBombScore: 50, profitScore: 5 });
  await game.step(1000);
  // The wheel gets both sums together, 50 + 5 = 55, and is shown once for the other chair.
  expect([game.find(LAUNCHER), wheels]).toEqual([undefined, [[55, -1, chairId]]]);
});

// Automatic fire depends on a card that runs out during the test. It may go on only if a second
// card was there from the start or a new one came in time; a look into the bag must not change
// that.
it.each([
  { cards: 1, isOver: true },
  { cards: 1, looksIntoBag: true, isOver: true },
  { cards: 2, isOver: false },
  { cards: 1, isRenewed: true, isOver: false },
])('ends automatic fire with the last card that grants it: %o', async ({ cards, looksIntoBag, isRenewed, isOver }) => {
  const { game } = await seated({ scenario: 'autoFireCard' });
  if (cards > 1) game.player.wallet.give({ id: PropId.MONTH_CARD, count: 1 });
  GameUtil.sendQueryPropInfo();
  if (looksIntoBag) await game.open(ViewConstantVals.BAG);
  await game.quiet();
  PopLayerManger.closeView(ViewConstantVals.BAG);
  await game.step(500);
  await game.tap('autoDoFish');
  await game.step(1500);
  expect(layers.buttons()?.autoFireOver).toBe(false);
  if (isRenewed) game.player.wallet.give({ id: PropId.TRIAL_MONTH_CARD, count: 1 });
  GameUtil.sendQueryPropInfo();
  // Long enough for the first card to run out, after which only another card keeps the fire on.
  await game.step(60_000);
  expect(layers.buttons()?.autoFireOver).toBe(isOver);
});
