/*
 * Plays whole rooms, client and server together, and checks how a seat fires: pace, price, aim,
 * bans and running out of score. Input comes as taps or as the events that features emit, and game
 * time moves only as a test steps it. Shots are counted from the requests that the client sent,
 * while the server's wallet tells what was really paid. The first group runs at two display rates,
 * since the client shows multiples of the amounts that the server keeps.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { distance, events, Label } from '@game/engine';
import { putOn } from '@game/server/families/wardrobe';
import { feature } from '@game/server/feature';
import { type Room, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, vi } from 'vitest';
import { WingCommonConfig } from '../wing/WingConstanVals';
import { layers } from '../layers';
import { SkillPowerful } from '../lock/SkillPowerful';
import { CannonLayer } from './CannonLayer';

/**
 * Straight above the cannon. The angles of 45 and 135 degrees expected further down put its pivot
 * at (568, 24).
 */
const AHEAD = { x: 568, y: 400 };

const shots = ({ game }: Room) => game.sent(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq);
const shown = ({ game }: Room, path: string) => game.get(CannonLayer).node.get(`BOTTOM/seat/${path}`, Label).string;
const seatOf = ({ game }: Room) => game.get(CannonLayer).m_pBottomCannon!;
/**
 * A press without a release: fire goes on until something stops it.
 */
const press = (more = {}) => events.emit(ConstantVals.CONTINUOUSFIRE, { ...AHEAD, ...more });
/**
 * A ban without a name is one of its own, beside the named ones.
 */
const ban = ({ chairId }: Room, status: boolean, name?: string) =>
  events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN, { chairId, status, name });

/**
 * A skill that ends automatic fire emits both, in this order.
 */
const stopsAutoFire = [ConstantVals.CONTINUOUSFIRE, ConstantVals.STOPFIRE] as const;

/** A seat whose fire clock has run out. */
async function sitDown(options?: Parameters<typeof startRoom>[0]): Promise<Room> {
  const room = await startRoom(options);
  // Longer than the usual 200 ms between shots, so a test's first shot isn't held back.
  await room.game.step(300);
  return room;
}

/** How many shots leave in that time. */
async function shotsWithin(room: Room, ms: number): Promise<number> {
  const before = shots(room).length;
  await room.game.step(ms);
  return shots(room).length - before;
}

/**
 * Sets both sides, the server's wallet and the client's own count. With 1000 in the wallet and a
 * total of 285, the wallet gives up 715.
 */
function setScore({ game }: Room, total: number): void {
  game.player.wallet.take(score(game.player.wallet.score - total));
  GameUtil.userInfo.lUserScore = total;
}

describe.each([1, 100])('with a display rate of %d', rate => {
  const displayRate = feature('displayRate', ({ when }) =>
    when('configure', config => (config.numeric_bigger = { itemBigger: { [PropId.SCORE]: rate } })),
  );
  const sitDownAtRate = () => sitDown({ extraFeatures: [displayRate] });

  async function reconnect(room: Room): Promise<void> {
    // Taken before the cut, because only a different seat object shows that the client has come
    // back. The new seat must also have finished loading.
    const old = seatOf(room);
    room.game.cut();
    await room.game.until(() => seatOf(room) !== old && seatOf(room)?.isLoadOver);
    await room.game.step(300);
  }

  // The long wait lets bullets land and replies arrive. Both the client's count and the label must
  // then equal the wallet times the rate: 285 at a rate of 100 reads 28500.
  async function expectWallet(room: Room): Promise<void> {
    await room.game.step(8000);
    const inDisplayUnits = room.game.player.wallet.score * rate;
    expect([GameUtil.userInfo.lUserScore, shown(room, 'bottomInfo/score')]).toEqual([
      inDisplayUnits,
      `${inDisplayUnits}`,
    ]);
  }

  it('shows the wallet after shots, a catch, a purchase and a reconnection', async () => {
    const room = await sitDownAtRate();
    const { game } = room;
    const { wallet } = game.player;
    const start = wallet.score;
    await game.tap('rBtn');
    await game.step(300);
    expect(shown(room, 'cannonNode/cannon/jifen/label')).toBe(String(20 * rate));

    await game.tap(AHEAD);
    expect(shown(room, 'bottomInfo/score')).toBe(String((start - 20) * rate));
    await expectWallet(room);

    room.setLuck(true);
    await room.place(12, AHEAD);
    await game.tap(AHEAD);
    await game.step(1500);
    // Two shots at 20 have been paid by now, so the catch must have brought in more than 40.
    expect(wallet.score).toBeGreaterThan(start);
    await expectWallet(room);

    // The server's wallet grows first, and the pushed bank reply then tells the client.
    wallet.give(score(12_345));
    await game.push(CmdCode.GAMESERVER_BANK_QUERY, buildProto.BankQueryResp, { score: wallet.score });
    await expectWallet(room);

    await reconnect(room);
    await expectWallet(room);
    expect(shown(room, 'cannonNode/cannon/jifen/label')).toBe(String(room.seat.multiple * rate));
  });

  // The slower line takes longer than the 200 ms between shots, so the client must count shots
  // that the server hasn't answered yet. Five shots at 50 take 285 down to 35, which no longer
  // pays for 50. The multiple falls to 30, one more shot leaves 5, and that buys nothing.
  it.each([0, 450])('spends the last coins and not one more, %d ms from the server', async latencyMs => {
    const room = await sitDownAtRate();
    room.seat.changeMultiple(50);
    await room.game.quiet();
    setScore(room, 285);
    room.game.network.latencyMs = latencyMs;
    const declared = vi.spyOn(seatOf(room).bankruptcy, 'declare');
    press({ isAutoFire: true });
    await room.game.step(8000);

    // Five at 50, then one at 30.
    expect([shots(room).length, room.seat.multiple, room.game.player.wallet.score]).toEqual([6, 30, 5]);
    // Automatic fire is still on for the rest of the eight seconds, yet bankruptcy may be declared
    // just once.
    expect(declared).toHaveBeenCalledOnce();
    await expectWallet(room);
  });

  // A multiple of 100 can't be paid from 45, so it has to fall to 40. The remaining 5 shows that
  // just one of the two taps was charged.
  it('shoots on after a cut that left the multiple above the score', async () => {
    const room = await sitDown();
    room.seat.changeMultiple(100);
    setScore(room, 45);
    await reconnect(room);
    await room.game.tap({ x: 500, y: 400 });
    await room.game.step(1000);
    await room.game.tap({ x: 500, y: 400 });
    await room.game.quiet();
    expect([room.seat.multiple, room.game.player.wallet.score]).toEqual([40, 5]);
  });
});

it('fires once for a tap, towards it, and not for one below the fire line or on a button', async () => {
  const room = await sitDown();
  for (const target of [{ x: 900, y: 30 }, 'lBtn', { x: 868, y: 324 }]) {
    await room.game.tap(target);
    await room.game.step(300);
  }
  expect(shots(room)).toHaveLength(1);
  // Angles count from the horizontal and come out a full turn lower here, so 45 degrees reads as
  // -315.
  expect(seatOf(room).mpCannon?.angle).toBeCloseTo(45 - 360);
  const [{ bulletx: x, bullety: y }] = shots(room);
  expect(distance({ x, y }, ConstantVals.CANNON_BASEPOS)).toBeCloseTo(120);
});

it.each([
  ['PT01', 300],
  ['PT42', 50],
])('counts every press of the buttons of %s on a line of %i ms', async (skin, latencyMs) => {
  const { game, seat } = await sitDown();
  game.player.record.customSkins = ['1', '6'];
  putOn(game.world, game.player, skin);
  await game.step(300);
  game.network.latencyMs = latencyMs;
  // Three presses up and one down lead from 10 over 20, 30 and 40 back to 30. On the 300 ms line
  // they come faster than the answers, so a late answer must not undo a newer press.
  for (const button of ['rBtn', 'rBtn', 'rBtn', 'lBtn']) {
    await game.tap(game.get(button).worldPosition);
    await game.step(130);
  }
  await game.quiet();
  expect(seat.multiple).toBe(30);
});

it('keeps its pace, which quick bullets double, a speed push raises and a slow-down stretches', async () => {
  const room = await sitDown();
  const interval = async () => 2000 / (await shotsWithin(room, 2000));
  // Without this the cap on bullets in flight could slow the fire, and the test would measure the
  // cap instead of the clock.
  vi.spyOn(room.bullets, 'bulletCountMaxStatus').mockReturnValue(false);
  press();
  // A precision of -2 allows a difference of less than 50, so anything between 150 and 250 ms
  // passes.
  expect(await interval()).toBeCloseTo(200, -2);
  events.emit(ConstantVals.CALL_CHANGE_FIRE_SPEED, { chairId: room.chairId, isQuickBullet: true });
  expect(await interval()).toBeLessThan(120);
  await room.game.push(CmdCode.CANNON_SPEED, buildProto.CannonSpeedResp, { speed: 50 });
  expect(await interval()).toBeLessThan(120);
  events.emit(ConstantVals.CALL_CHANGE_FIRE_SPEED, { chairId: room.chairId, isQuickBullet: false });
  // A push of 50 raises five shots a second to 7.5, which is one every 133 ms.
  expect(Math.abs((await interval()) - 1000 / 7.5)).toBeLessThan(10);
  events.emit(ConstantVals.CALL_CHANGE_FIRE_SPEED, { chairId: room.chairId, isQuickBullet: false, ratioTime: 2 });
  // The bound is twice the plain 200 ms, not twice the 133 ms from before: the speed push must not
  // shorten a stretched interval.
  expect(await interval()).toBeGreaterThanOrEqual(400);
});

// Ten seconds hold 50 shots at the plain pace, 52 at 4% and 65 at 30%. Small steps show whether
// the clock carries its remainder over: at 60 frames a second, 192 ms rounded up to whole frames
// is 200 ms again, and 4% would gain nothing.
it('fires faster by each per cent that a season promises', async () => {
  const room = await sitDown();
  vi.spyOn(room.bullets, 'bulletCountMaxStatus').mockReturnValue(false);
  press();
  for (const speed of [0, 4, 8, 16, 30]) {
    await room.game.push(CmdCode.CANNON_SPEED, buildProto.CannonSpeedResp, { speed });
    const shots = await shotsWithin(room, 10_000);
    expect(Math.abs(shots - 50 * (1 + speed / 100)), `${shots} shots at ${speed}%`).toBeLessThanOrEqual(1);
  }
});

it('stays banned until every feature has lifted its own ban, and auto fire outlasts both ban and finger', async () => {
  const room = await sitDown();
  press({ isAutoFire: true });
  // Lifting the finger, with no word about automatic fire, must leave it running.
  events.emit(ConstantVals.STOPFIRE, AHEAD);
  ban(room, true);
  ban(room, true, 'missile');
  // During a ban this stop by itself doesn't end automatic fire, as the shots after the last lift
  // show. The same event at the end, with no ban in force, does.
  events.emit(ConstantVals.STOPFIRE, { isAutoFire: false });
  // Lifts the nameless ban only. The one named 'missile' still holds, hence no shots.
  ban(room, false);
  expect(await shotsWithin(room, 1000)).toBe(0);
  ban(room, false, 'missile');
  expect(await shotsWithin(room, 1000)).toBeGreaterThan(3);
  events.emit(ConstantVals.STOPFIRE, { isAutoFire: false });
  expect(await shotsWithin(room, 1000)).toBe(0);
});

it.each<[string, (room: Room) => unknown]>([
  ['the player', ({ game }) => game.tap('autoDoFish')],
  ['a skill', () => stopsAutoFire.forEach(event => events.emit(event, { isAutoFire: false }))],
])('never fires on with its switch off, though %s ended automatic fire during a ban', async (_, end) => {
  const room = await sitDown();
  await room.game.tap('autoDoFish');
  expect(await shotsWithin(room, 1000)).toBeGreaterThan(3);
  ban(room, true);
  await end(room);
  ban(room, false);
  // Checks switch and cannon together: the switch must read as off, and no shot may leave once the
  // ban is gone.
  expect([layers.buttons()?.autoFireOver, await shotsWithin(room, 1000)]).toEqual([true, 0]);
});

// Each pair holds the prices of two shots in a row. The rate of 3 counts only in a fury, where 10
// becomes 30. The wing's free shot covers the first shot alone, while the crab's cannon keeps both
// free.
it.each<[string, (room: Room) => void, number[]]>([
  ['as usual', () => {}, [10, 10]],
  ['in a fury', () => events.emit(ConstantVals.CHANGE_SKILL_STATUS, { skillId: 205, isInUse: true }), [30, 30]],
  ['with a free shot of the wing', room => events.emit(WingCommonConfig.notifyWingFreeBullet, room.chairId), [0, 10]],
  ["with the crab's cannon", room => events.emit(ConstantVals.ARMEDCRAB_NOTIFY_TIME_START, room.chairId, true), [0, 0]],
])('prices shots %s', async (_, arrange, prices) => {
  const room = await sitDown();
  GameUtil.globalDataInfo.scoreRate = 3;
  arrange(room);
  for (const price of prices) {
    const before = GameUtil.userInfo.lUserScore;
    // `checkScore` also takes the price when it says yes, so the score is read before and after
    // it.
    expect(seatOf(room).checkScore()).toBe(true);
    expect(before - GameUtil.userInfo.lUserScore).toBe(price);
  }
});

it('leaves the aim to a lock skill, and in a powerful run shoots only at a locked fish', async () => {
  const room = await sitDown();
  const { game, chairId } = room;
  const special = vi.spyOn(room.bullets, 'specialBullet');
  // The test does the locking.
  game.get(SkillPowerful).enabled = false;
  // With the lock status on, the rotation event sets the aim. The later press points straight up,
  // yet the barrel must stay at 135 degrees.
  events.emit(ConstantVals.CALL_CHANGE_LOCKING_SKILL_STATUS, { chairId, status: true });
  events.emit(ConstantVals.CALL_CANNON_ROTATION, { chairId, point: { x: 268, y: 324 } });
  await game.push(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, {
    id: '206',
    uid: game.player.record.id,
  });
  await game.quiet();
  press();
  // The powerful run has begun but no fish is locked, so holding fire sends nothing.
  expect(await shotsWithin(room, 500)).toBe(0);
  expect(seatOf(room).mpCannon?.angle).toBeCloseTo(135 - 360);

  const fish = await room.place(12, AHEAD);
  events.emit(ConstantVals.CALL_SET_LOCK_FISH, { chairId, lockFishId: fish.fishId, fish });
  await game.step(250);
  expect(special).toHaveBeenCalled();

  // The end of the same skill on the other chair must leave this seat's run alone.
  events.emit(ConstantVals.SKILL_TIME_OVER_STOPSKILL, { skillId: 206, chairId: room.chairIdOther });
  expect(seatOf(room).getMyPowerfulStatus(chairId)).toBe(true);
  events.emit(ConstantVals.SKILL_TIME_OVER_STOPSKILL, { skillId: 206, chairId });
  expect(seatOf(room).getMyPowerfulStatus(chairId)).toBe(false);
});

it('fires again after its last beans went to a fish that had just been caught', async () => {
  const room = await sitDown();
  const { sea } = room.seat.room;
  setScore(room, room.seat.multiple);
  const { fishId } = await room.place(12, AHEAD);
  // The fish goes from the server's sea only, so the client still shoots at one that the server no
  // longer knows.
  sea.remove(sea.find(fishId)!);
  press();
  await room.game.step(1000);
  expect(seatOf(room).cannonBankRuptcyView?.node.active).toBe(false);
  press();
  await room.game.step(300);
  // The score covered a single shot, so a second one needs the price of the first back.
  expect(shots(room).length).toBeGreaterThan(1);
});

// The score is used up while the catch is still on its way over a 150 ms line. Bankruptcy must
// wait for that answer, and automatic fire must then go on without another press.
it('fires on by itself when the last shot that it could pay for catches something', async () => {
  const room = await sitDown();
  room.game.network.latencyMs = 150;
  setScore(room, room.seat.multiple);
  room.setLuck(true);
  await room.place(12, AHEAD);
  const declared = vi.spyOn(seatOf(room).bankruptcy, 'declare');
  press({ isAutoFire: true });
  await room.game.step(3000);
  expect(declared).not.toHaveBeenCalled();
  expect(await shotsWithin(room, 1000)).toBeGreaterThan(0);
});

it('stops at the cheapest shot after a row of presses, and goes round to the dearest only by a press of its own', async () => {
  const room = await sitDown();
  const { cannonMulti } = seatOf(room).enterRoomResp;
  const reduce = async (wait: number) => {
    events.emit(ConstantVals.CALL_ADD_OR_REDUCE_MULTIPLE, { addORReduce: false });
    await room.game.step(wait);
  };
  // Two presses more than the list has entries, so the bottom is reached from any start and
  // pressed again there. At 150 ms apart they count as one row and must not wrap round.
  for (let press = 0; press < cannonMulti.length + 2; press++) await reduce(150);
  expect(room.seat.multiple).toBe(cannonMulti[0]);
  // The pause ends the row, so the next press stands alone and may go from the first entry to the
  // last.
  await room.game.step(1000);
  await reduce(500);
  expect(room.seat.multiple).toBe(cannonMulti.at(-1));
});
