/*
 * Checks what the client asks of the server, and what it shows at once, when shots, cannon skills
 * and missiles touch fish. Each test starts a room, places fish of chosen kinds at fixed spots,
 * and sets off the action through the fish layer or an event. It then reads the decoded requests
 * that the game sent. The expected ids tell which fish count: those in view, living, marked, or
 * not yet claimed.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { type Room, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, vi } from 'vitest';
import type { Fish } from '../fish/Fish';

const MIDDLE = { x: 568, y: 320 };
const ASIDE = { x: 200, y: 500 };
const OUTSIDE = { x: -900, y: 320 };

const idsOf = (...fishes: Fish[]) => fishes.map(fish => fish.fishId);
const ordinary = ({ game }: Room) => game.sent(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishReq);
const special = ({ game }: Room) =>
  game.sent(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishReq);
/**
 * The launch event carries the strike as `call`. A test runs it by hand, and so decides what
 * happens while the missile flies.
 */
const strikeOf = (launches: unknown[][]) => (launches[0][0] as { call(): void }).call;

describe('a catch request', () => {
  it('is settled by the first touched fish that is in view', async () => {
    const room = await startRoom();
    const { place, fishLayer, chairId } = room;
    const [gone, plain] = [await place(5, OUTSIDE), await place(5, MIDDLE)];
    const [oneAll, red] = [await place(29, MIDDLE), await place(63, MIDDLE)];
    const [child1, child2] = [await place(1, ASIDE), await place(2, ASIDE)];
    await place(1, OUTSIDE);

    // Three lists leave two requests. `gone` alone sends nothing; in the second list it is skipped
    // and `plain` is claimed with its own position. The third list gives the special request for
    // `red`, whose children are the fish of kinds 1 and 2 in view, without the kind 1 outside.
    for (const touched of [[gone], [gone, plain, oneAll], [oneAll, plain, red]])
      fishLayer.pushCatch(1, touched, chairId);
    expect(ordinary(room)).toMatchObject([{ fishId: idsOf(plain), fishX: 568, fishY: 320 }]);
    expect(special(room)).toMatchObject([{ specialFishId: red.fishId, fishId: idsOf(child1, child2) }]);
  });

  it('for a bomb covers the living beyond the screen too, but no other bomb', async () => {
    const room = await startRoom();
    const { place } = room;
    const [bomb, far, dead] = [await place(28, MIDDLE), await place(3, OUTSIDE), await place(3, ASIDE)];
    await place(28, ASIDE);
    // Set by hand, so that the fish keeps its place in the room and the flag alone can keep it out
    // of the request.
    dead.isDie = true;
    room.fishLayer.pushCatch(1, [bomb], room.chairId);
    expect(special(room)).toMatchObject([{ specialFishId: bomb.fishId, fishId: idsOf(far) }]);
  });
});

// The last two columns are the expected calls of `runHitStatus` and whether the body moves. They
// are independent: kinds 62 and 71 move without a flash.
it.each([
  ['the own hit', true, 12, 1, true],
  ["the other seat's hit", false, 12, 0, false],
  ['a hit on a red fish', true, 62, 0, true],
  ['a hit on the ship', true, 71, 0, true],
])('flashes and moves a fish, or not, for %s', async (_, isMine, kind, flashes, flinches) => {
  const { game, place, fishLayer, chairId, chairIdOther } = await startRoom();
  const fish = await place(kind, MIDDLE);
  const flash = vi.spyOn(fish, 'runHitStatus');
  const strike = { bulletId: 1, bulletRadius: 20, bulletCollisionType: 1, chairId: isMine ? chairId : chairIdOther };
  // The strike is aimed at the first circle of the fish's hit box, whose offset is added to the
  // fish's position. A kind without circles would throw here instead of passing unhit.
  const [{ x, y }] = fish.fishBox?.circles ?? [];
  fishLayer.getFishHitTestList([], strike, { x: MIDDLE.x + x, y: MIDDLE.y + y });
  expect(flash).toHaveBeenCalledTimes(flashes);
  await game.step(40);
  // '1,0' is scale 1 and angle 0, the fish at rest. Reading it again later also catches a flinch
  // that never ends.
  const bearing = () => [fish.flesh?.scale, fish.flesh?.angle].join();
  expect(bearing() !== '1,0').toBe(flinches);
  await game.step(300);
  expect(bearing()).toBe('1,0');
});

it('locks on to the touched fish, keeps it, or else picks the best in view', async () => {
  const { place, fishLayer, chairId } = await startRoom();
  expect(fishLayer.getSwitchToHighestFish()).toBeNull();
  const [small, big] = [await place(1, MIDDLE), await place(18, ASIDE)];
  // Kind 24 stands out of view, so that it must not be picked in place of `big`.
  await place(24, OUTSIDE);
  expect(fishLayer.lockingTouchHitTest(MIDDLE, chairId)).toBe(small);
  expect(fishLayer.lockingTouchHitTest({ x: 1000, y: 100 }, chairId)).toBeNull();
  expect(fishLayer.getSwitchToHighestFish(small)).toBe(small);
  expect(fishLayer.getSwitchToHighestFish()).toBe(big);
});

it("claims what a cannon skill's tick covers, each fish once in a play if the skill says so", async () => {
  const room = await startRoom();
  const [under, far] = [await room.place(5, MIDDLE), await room.place(5, OUTSIDE)];
  const tick = (skillId: number, isOneTimes: number) =>
    events.emit(ConstantVals.PAOTAI_SKILL_CATCH_FISH, {
      skillId,
      isOneTimes,
      chairId: room.chairId,
      touchPos: MIDDLE,
      bodyR: 100,
    });
  // Five ticks give three requests. After the first 113 has claimed `under`, neither the second
  // 113 nor 119 may claim it again. Clearing the record lets 113 claim it once more. Skill 140
  // comes without the once-only flag, and its request also names `far`, well beyond the radius of
  // 100.
  for (const skillId of [113, 113, 119]) tick(skillId, 1);
  events.emit(ConstantVals.PAOTAI_CLEAR_RECORD_FISHID);
  tick(113, 1);
  tick(140, 0);
  expect(ordinary(room).map(({ bulletId, fishId }) => [bulletId, fishId])).toEqual([
    [-113, idsOf(under)],
    [-113, idsOf(under)],
    [-140, idsOf(under, far)],
  ]);
});

describe('a missile', () => {
  it('over the whole screen names the fish of its kinds that were in view at the launch', async () => {
    const room = await startRoom();
    const { game, place, chairId } = room;
    const skillId = ConstantVals.SKILL_NUCLEARMISSILE;
    const propId = GameUtil.getSkillPropId(skillId) ?? 0;
    BackpackManager.setUserItemInfo(propId, 3);
    const fishId = idsOf(await place(1, MIDDLE), await place(2, ASIDE));
    await Promise.all([place(3, MIDDLE), place(1, OUTSIDE)]);
    const launches = game.heard(ConstantVals.SKILL_MISSILE_READY_PLAYANIM);

    events.emit(ConstantVals.SKILL_MISSILE_FIRE_FISH_SEND, { skillId, chairId, allFish: [1, 2] });
    // The launch costs one prop at once, 3 to 2, but nothing is asked of the server until the
    // strike.
    expect([special(room), BackpackManager.getUserItemCount(propId)]).toEqual([[], 2]);
    // One target leaves and a new fish of the same kind appears during the flight. The request
    // must still carry the two ids taken at the launch.
    room.fishLayer.popFishForFishId(fishId[0]);
    await place(1, MIDDLE);
    strikeOf(launches)();
    expect(special(room)).toMatchObject([{ bulletId: -skillId, specialFishId: 0, fishId }]);
  });

  it('that is aimed flies at a marked fish only', async () => {
    const room = await startRoom();
    const { game, chairId } = room;
    const fish = await room.place(12, MIDDLE);
    const callOffs = game.heard(ConstantVals.MISSILE_UNLOCK_SCREEN_SELECT);
    const launches = game.heard(ConstantVals.SKILL_MISSILE_FIRE_PLAYANIM);
    const touch = () => events.emit(ConstantVals.CHECK_TOUCH_HIT_FISH, { ...MIDDLE, chairId, isMissileTouch: true });
    // The same touch is made twice. With no mark on the fish it calls the missile off; with the
    // mark it launches, and the mark goes back to 0.
    touch();
    fish.missileSkillId = ConstantVals.SKILL_BRASSMISSILE;
    touch();
    strikeOf(launches)();
    expect([callOffs.length, fish.missileSkillId]).toEqual([1, 0]);
    expect(game.sent(CmdCode.SKILL_USE_BOMB_LOCK_FISH, buildProto.UseBombLockFish)).toMatchObject([
      { id: `${fish.fishId}` },
    ]);
    expect(ordinary(room)).toMatchObject([{ bulletId: -ConstantVals.SKILL_BRASSMISSILE, fishId: idsOf(fish) }]);
  });
});
