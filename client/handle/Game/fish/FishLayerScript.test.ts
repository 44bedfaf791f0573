/*
 * Checks the layer that holds a room's fish: the tests push server messages or call the layer
 * directly, step the game's time in milliseconds, then look at which ids remain and where they
 * are. The room is 1136 by 640 units around the centre (568, 320), and a plain crossing runs from
 * x = -200 to x = 1336. Chair 0 sees heights mirrored, so y becomes 640 - y. Several tests first
 * set fields of the global `GameUtil` objects, and that must happen before the push that is judged
 * by them.
 */
import { isInRoom } from '@game/common/fish/curve';
import { FISHNAMETYPE, SHIP_SWEEPS_MS } from '@game/common/fish/kinds';
import { SCENE_FORMATIONS } from '@game/server/room/formations';
import {
  buildProto,
  CmdCode,
  type Draft,
  type GameServerArrayFish,
  type GameServerBossFishInfo,
  type GameServerFishArrayInfo,
} from '@game/common/proto';
import type { PingView } from '@game/client/net/PingView';
import { ConstantVals, PauseFishRunType } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { appState, clock, distance, events } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { describe, expect, it } from 'vitest';
import { FishLayerScript } from './FishLayerScript';
import { Path } from './path/Path';
import { startRoom } from '@game/tests/harness/room';
import { startSea } from '@game/tests/harness/sea';

type Sea = Awaited<ReturnType<typeof startSea>>;
const { FishArrayType: Type } = buildProto;

/**
 * A precision of -1.3 allows a difference of 10^1.3 / 2, so just under 10 units each way. That
 * absorbs the few steps by which a moving fish may be ahead or behind.
 */
const near = (x: number, y: number) => ({ x: expect.closeTo(x, -1.3), y: expect.closeTo(y, -1.3) });
/**
 * Ids count from 1 in list order, and the row is spread last, so it can replace the id, the kind
 * or the speed.
 */
const members = (...rows: Draft<GameServerArrayFish>[]) =>
  rows.map((row, i) => ({ fishid: i + 1, fishType: 1, fishspeed: 100, ...row }));
/**
 * Uses the same reason each time, and a fish keeps its reasons in a set: two freezes leave one
 * entry there, which a single resume removes.
 */
const freeze = (value: boolean) =>
  events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value, type: PauseFishRunType.FROZEN });

/**
 * Several entries go out in one message, which matters for rings: they are timed against the other
 * rings of the same message.
 */
async function pushFormation({ game }: Sea, ...gameServerFishArrayInfo: Draft<GameServerFishArrayInfo>[]) {
  await game.push(CmdCode.GAMESERVER_PUSHFISHONEARRAY, buildProto.GameServerFishArrayResp, { gameServerFishArrayInfo });
  await game.step(50);
}

/**
 * The configuration goes first, then the fish with id 9. A `fishid` in `config` changes only the
 * configuration's id, so a test can make the two differ.
 */
async function pushBoss(sea: Sea, fishType: number, config: Draft<GameServerBossFishInfo>) {
  await sea.game.push(CmdCode.GAME_SERVER_PUSH_BOSS_FISH, buildProto.GameServerBossFishInfo, { fishid: 9, ...config });
  await sea.pushFish({ fishid: 9, fishType, fishpath: -1 });
}

// Kind 70, released as standing, must be found only as the big boss, and kind 69 only as the
// ordinary one. Destroying the layer's node must forget the big boss too.
it("knows the server's bosses, the big one apart, for as long as the room stands", async () => {
  const { game, seat } = await startRoom();
  seat.room.spawner.releaseBoss({ kind: 70, isStanding: true, seconds: 90, info: { totalBlood: 500, uid: 5 } });
  seat.room.spawner.releaseBoss({ kind: 69, info: { firstTalk: '来呀' } });
  await game.until(() => GameUtil.getBossInfo(69));
  expect(GameUtil.getBossInfo()).toMatchObject({ firstTalk: '来呀' });
  expect(GameUtil.getBigBossInfo()).toMatchObject({ totalBlood: 500, uid: 5, liveTime: 90 });
  game.get(FishLayerScript).node.destroy();
  await game.until(() => GameUtil.getBigBossInfo() === null);
});

describe('pushed fish', () => {
  // The same path seen from both chairs: 640 - 300 = 340. The fish covers the 768 units from -200
  // to the centre in six seconds, so it reaches 1336 after twelve and is gone at 12.05. Its note
  // outlives it under its id, with the place where it left.
  it.each([
    [1, 300],
    [0, 340],
  ])('cross the room of chair %i at the height %i and leave a note', async (chairId, y) => {
    const { game, layer, swim, ids } = await startSea(chairId);
    const fish = await swim(1);
    await game.step(6000);
    expect(fish.getPostion()).toEqual(near(568, y));
    await game.step(6050);
    expect([ids(), layer.fishNode.children]).toEqual([[], []]);
    expect(layer.propFishAry.get(1)).toMatchObject({ fishType: 1, fishPos: near(1336, y) });
  });

  // Covers a double within one message and one in a later message, two unknown kinds and an
  // unknown path. Counting the children as well as the ids catches a node that was built but never
  // registered.
  it('leave no trace when doubled, of an unknown kind or on an unknown path', async () => {
    const { layer, pushFish, ids } = await startSea();
    await pushFish({ fishid: 1 }, { fishid: 1 }, { fishid: 2, fishType: 999 }, { fishid: 3, fishpath: 9999 });
    await pushFish({ fishid: 1 }, { fishid: 4, fishType: 250 });
    expect(ids()).toEqual([1]);
    expect(layer.fishNode.children).toHaveLength(1);
  });

  it.each([
    ['the sea is cleared', (layer: FishLayerScript) => layer.clearAllFish()],
    ['the room is left', (layer: FishLayerScript) => layer.node.destroy()],
  ])('do not arrive when %s while they are built', async (_when, end) => {
    const { layer, ids } = await startSea();
    // The promises are deliberately not awaited yet: the end has to fall between the request and
    // the finished node. Both must then resolve to null instead of adding a fish to a cleared or
    // destroyed layer.
    const arriving = [1, 70].map(kind => layer.addFishForPathToUi(kind, null, 100, 1, kind, 0));
    end(layer);
    expect([await Promise.all(arriving), ids()]).toEqual([[null, null], []]);
  });

  // The server's rank of 50 for kind 3 beats that fish's own multiple of 3. The others fall back
  // on their multiples: 20 for the second fish, and 1 for the third, which names none.
  it('are drawn by their worth unless the server ranks their kind', async () => {
    const { layer, pushFish } = await startSea();
    GameUtil.globalDataInfo.fishZIndex = { 3: 50 };
    await pushFish({ fishid: 1, fishType: 3, fishMultiples: 3 }, { fishid: 2, fishMultiples: 20 }, { fishid: 3 });
    expect(layer.fishNode.drawOrder.map(node => node.zIndex)).toEqual([1, 20, 50]);
  });

  // The single step after the return must make up for four seconds. At speed 32 the slow fish has
  // moved 128 units, from -200 to -72. At 512 the other would have moved 2048, more than the 1536
  // of the whole crossing, so it has left.
  it('catch up after a stay in the background', async () => {
    const { game, swim, ids } = await startSea();
    const slow = await swim(1, undefined, 32);
    await swim(1, undefined, 512);
    appState.hidden = true;
    await game.step(4000);
    appState.hidden = false;
    await game.step();
    expect([ids(), slow.getPostion()]).toEqual([[1], near(-72, 300)]);
  });

  // The listener is attached before the pushes so that it hears every ban event. Two pushes must
  // yield one event, since the first already clears `bFishArrayIng`.
  it('end the wait of a player who entered during a formation, once', async () => {
    const { game, pushFish } = await startSea();
    const bans = game.heard(ConstantVals.CALL_SET_CANNON_FIRE_BAN);
    GameUtil.globalDataInfo.bFishArrayIng = true;
    await game.open(ViewConstantVals.INFISHARRAYVIEW);
    await pushFish({ fishid: 1 });
    await pushFish({ fishid: 2 });
    expect([GameUtil.globalDataInfo.bFishArrayIng, game.find('inFishArrayView')]).toEqual([false, undefined]);
    expect(bans).toEqual([[{ status: false, name: 'wave', chairId: 1 }]]);
  });

  // Entering the instance must empty the sea of the fish already there, and then refuse both ways
  // in: a server push and a direct call, which answers null.
  it('stay out of the private boss instance', async () => {
    const { layer, pushFish, ids } = await startSea();
    await pushFish({ fishid: 1 });
    GameUtil.userInfo.CannonExtra = true;
    events.emit(ConstantVals.CANNON_IN_EXTRA, true);
    await pushFish({ fishid: 2 });
    expect([await layer.addFishForPathToUi(3, null, 1, 1, 1, 0), ids()]).toEqual([null, []]);
  });

  // The second fish is not awaited, so the freeze begins while it is still being built. Had it
  // missed the freeze, it would have swum on for five seconds and be far ahead of the first.
  it('stand still in a frozen sea also when their picture comes later', async () => {
    const { game, layer, pushFish, fishOf } = await startSea();
    await pushFish({ fishid: 1 });
    layer.addFishToUi({}, 2, 0, 100, 1, 1, 0, [], 1);
    freeze(true);
    await game.step(5000);
    freeze(false);
    await game.step(100);
    const [before, after] = [fishOf(1), fishOf(2)].map(fish => fish.node.position);
    expect(distance(before, after)).toBeLessThan(20);
  });

  // No resume is sent, so the freezes must run out by themselves. The second begins at 8 seconds
  // and must still hold at 16, when the first is over; by 19 seconds the fish must have moved
  // again.
  it('stand still until the last of two freezes has ended', async () => {
    const { game, swim } = await startSea();
    const fish = await swim(1);
    const { position } = fish.node;
    for (let i = 0; i < 2; i++) {
      freeze(true);
      await game.step(8000);
    }
    expect(distance(fish.node, position)).toBeLessThan(5);
    await game.step(3000);
    expect(distance(fish.node, position)).toBeGreaterThan(20);
  });

  // Of two fish at the same place, only the one that came after the ship's sweep time may survive,
  // although the clearing itself is called later than both arrivals.
  it('stay when they have come after the ship’s own time, however late its banner drives the others away', async () => {
    const { game, layer, standing, ids } = await startSea();
    await standing(1, { x: 10, y: 320 });
    layer.createSmallBoss(99, 40, 1, FISHNAMETYPE.PIRATESSHIP, 0);
    await game.step(SHIP_SWEEPS_MS + 100);
    const { fishId } = await standing(1, { x: 10, y: 320 });
    layer.clearAllFishAnimation();
    await game.step(2100);
    expect(ids()).toEqual([fishId]);
  });

  // The fish starts at the left edge, so fleeing across the centre takes it out on the right: past
  // 1336 after 1.9 seconds, and removed by 2.1.
  it('flee across the centre before the ship', async () => {
    const { game, layer, standing, ids } = await startSea();
    const fish = await standing(1, { x: 10, y: 320 });
    layer.clearAllFishAnimation();
    await game.step(1900);
    expect(fish.node.x).toBeGreaterThan(1336);
    await game.step(200);
    expect(ids()).toEqual([]);
  });
});

// `die` has to make the node active again, because the actions that end a death do not run on a
// hidden one. The remaining child would otherwise stay for good.
it('a fish that is caught while a show hides it is gone in the end', async () => {
  const { game, layer, swim } = await startSea();
  const fish = await swim(1);
  layer.setFishActiveByState(false);
  fish.die(0);
  layer.popFishForFishId(fish.fishId, true);
  await game.step(4000);
  expect(layer.fishNode.children).toEqual([]);
});

describe('formations', () => {
  it('a file enters a body length apart, its last fish first', async () => {
    const sea = await startSea();
    // At speed 48 a body length takes about a second. The checks fall at 0.05, 1.1, 2.15 and 3.2
    // seconds, so one more fish is awake at each.
    const fishArray = members({}, {}, {}).map(member => ({ ...member, fishspeed: 48 }));
    await pushFormation(sea, { fishArrayType: Type.FISHARRAYTYPEONE, fishArrayPath: 0, fishArray });
    for (const awake of [[], [3], [3, 2], [3, 2, 1]]) {
      expect(sea.layer.fishArray.filter(fish => fish.node.active).map(fish => fish.fishId)).toEqual(awake);
      await sea.game.step(1050);
    }
  });

  // The five frozen seconds must not count: fish 3 woke before them, and fish 2 follows only after
  // another 1.05 seconds of moving sea.
  it('a file waits as long as the sea is frozen', async () => {
    const sea = await startSea();
    const fishArray = members({}, {}, {}).map(member => ({ ...member, fishspeed: 48 }));
    await pushFormation(sea, { fishArrayType: Type.FISHARRAYTYPEONE, fishArrayPath: 0, fishArray });
    const awake = () => sea.layer.fishArray.filter(fish => fish.node.active).map(fish => fish.fishId);
    await sea.game.step(1050);
    freeze(true);
    await sea.game.step(5000);
    freeze(false);
    expect(awake()).toEqual([3]);
    await sea.game.step(1050);
    expect(awake()).toEqual([3, 2]);
  });

  // A ring of one fish sends it straight to the right at speed 100. After four seconds the first
  // is about 400 units from the centre, near 970, and the second, three seconds younger, about
  // 100, near 670. The third is due at six seconds, so clearing at four must cancel it.
  it('rings burst three seconds apart, and none after the sea was cleared', async () => {
    const sea = await startSea();
    const ring = (fishid: number) => ({ fishArrayType: Type.FISHARRAYTYPETHREE, fishArray: members({ fishid }) });
    await pushFormation(sea, ring(1), ring(2), ring(3));
    await sea.game.step(4000);
    expect(sea.layer.getFishWorldPostion()).toEqual([near(970, 320), near(670, 320)]);
    sea.layer.clearAllFish();
    await sea.game.step(3000);
    expect(sea.ids()).toEqual([]);
  });

  const circling = { circleX: 568, circleY: 250, radius: 200, fishAngle: 30 };
  // The last item is the number of seconds after the push by which the shape's fish must have
  // left.
  const SHAPES: [string, Draft<GameServerFishArrayInfo>, number][] = [
    ['file', { fishArrayType: Type.FISHARRAYTYPEONE, fishArrayPath: 64, fishArray: members({}) }, 20],
    [
      'wall',
      { fishArrayType: Type.FISHARRAYTYPETWO, fishDirection: 2, fishArray: members({ fishX: 1200, fishY: 90 }) },
      15,
    ],
    [
      'circles',
      { fishArrayType: Type.FISHARRAYTYPEFORE, fishArray: members(circling, { ...circling, fishType: 62 }) },
      16,
    ],
    [
      'darts',
      { fishArrayType: Type.FISHARRAYTYPEFIVE, fishArray: members({ fishX: 90, fishY: 90, fishAngle: 90 }) },
      17,
    ],
    ['crossings', { fishArrayType: Type.FISHARRAYTYPESENVEN, fishDirection: 3, fishArray: members({ fishX: 90 }) }, 47],
  ];

  it.each(SHAPES)(
    '%s: both seats see the same fish, each from its side, until it leaves',
    async (_name, entry, seconds) => {
      const sea = await startSea();
      const seen = [];
      // Both seats use the same sea and the same ids, so the first seat's fish must be gone before
      // the second push; otherwise they would count as doubles.
      for (const chairId of [1, 0]) {
        GameUtil.userInfo.chairId = chairId;
        await pushFormation(sea, entry);
        await sea.game.step(4000);
        seen.push(sea.fishOf(1).getPostion());
        await sea.game.step((seconds - 4) * 1000);
        expect(sea.ids()).toEqual([]);
      }
      // Near the middle line a height and its mirror image are almost equal, so the next check
      // would prove nothing there.
      expect(Math.abs(seen[0].y - 320)).toBeGreaterThan(30);
      expect(seen[1]).toEqual(near(seen[0].x, 640 - seen[0].y));
    },
  );
});

describe('bosses', () => {
  // Chair 0 sees the configured height 200 as 440. While it roams, the boss must keep 80 units
  // from the edges: x from 80 to 1056, y from 80 to 560. At the end 800 units from the centre is
  // surely outside, as a corner is only about 652 away.
  it('enter after their announcement, roam the room and leave', async () => {
    const sea = await startSea(0);
    await pushBoss(sea, 73, { fishOutDelay: 2000, liveTime: 30, x: 100, y: 200, angle: 0.5 });
    await sea.game.step(6800);
    expect(sea.ids()).toEqual([]);
    await sea.game.until(() => sea.ids().length, 400);
    const { node } = sea.fishOf(9);
    expect(node.position).toEqual(near(100, 440));
    for (let second = 0; second < 24; second++) {
      await sea.game.step(1000);
      expect(Math.max(Math.abs(node.x - 568) - 488, Math.abs(node.y - 320) - 240)).toBeLessThan(1);
    }
    await sea.game.step(12_000);
    expect(Math.hypot(node.x - 568, node.y - 320)).toBeGreaterThan(800);
  });

  // The configuration carries id 8 and the fish id 9, so the fish finds none of its own.
  it('do not enter without a configuration', async () => {
    const sea = await startSea();
    await pushBoss(sea, 73, { fishid: 8, liveTime: 30 });
    await sea.game.step(6000);
    expect(sea.ids()).toEqual([]);
  });

  // `event` names the expected outcome. With NOTIFYCREATESHIP a path is handed over at once, with
  // NOTIFYPLAYSHIPANIMATION only the arrival is announced, and undefined means that neither
  // happens.
  it.each([
    { age: 30, isLit: false, event: 'NOTIFYCREATESHIP' },
    { age: 1, isLit: false, event: 'NOTIFYPLAYSHIPANIMATION' },
    { age: 30, isLit: true, event: undefined },
  ])('a ship of $age seconds, lamp $isLit: $event', async ({ age, isLit, event }) => {
    const sea = await startSea();
    const now = Math.round(clock.now() / 1000);
    const timerSyncer = { timestamp: () => now, getData: () => ({}), sendTimeSync() {} };
    GameUtil.globalDataInfo.timerSyncer = timerSyncer as unknown as PingView;
    const paths: (Path | null)[] = [];
    // Records the path instead of building a ship, and answers null as for a fish that did not
    // arrive. It must be in place before the push.
    sea.layer.addFishForPathToUi = async (_id, path) => (paths.push(path), null);
    const arrivals = sea.game.heard(ConstantVals.NOTIFYPLAYSHIPANIMATION);
    sea.layer.isLowHightFalg = isLit;
    await pushBoss(sea, 71, {
      createAt: (now - age) * 1000,
      liveTime: 100,
      extraSecondsToLive: 20,
      fishOutDelay: 5000,
    });
    await sea.game.step(600);
    expect(arrivals).toHaveLength(event === 'NOTIFYPLAYSHIPANIMATION' ? 1 : 0);
    const ship = { pathType: Path.BIGBOSS, bossPathLiveTime: 85, bigBossMoveTime: expect.closeTo(now + 93.6) };
    // An empty list matches only an empty list, so the other two cases also prove that no path was
    // asked for.
    expect(paths).toMatchObject(event === 'NOTIFYCREATESHIP' ? [ship] : []);
  });
});

it('each scene change sweeps the directed sea and opens with a formation that stays a while', async () => {
  const game = await startGame({ director: true });
  await game.login();
  await game.enterRoom();
  await game.step(3000);
  const layer = game.get(FishLayerScript);
  const bans = game.heard(ConstantVals.CALL_SET_CANNON_FIRE_BAN);

  // Goes on in the same room, so each change has to sweep away the formation that the previous one
  // brought.
  for (let scene = 0; scene < SCENE_FORMATIONS.length; scene++) {
    const old = layer.fishArray.map(fish => fish.fishId);
    game.world.rooms.seatOf(game.player)?.room.director.changeScene();
    await game.step(2000);
    // Two seconds in, the old fish must no longer count as living, though they may still be in
    // `fishArray`; that list is checked 2.5 seconds later, when the fire ban must have ended too.
    expect(layer.livingFish.map(fish => fish.fishId).filter(id => old.includes(id))).toEqual([]);
    expect(bans.at(-1)).toMatchObject([{ status: true }]);
    await game.step(2500);
    expect(layer.fishArray.filter(fish => old.includes(fish.fishId))).toEqual([]);
    expect(bans.at(-1)).toMatchObject([{ status: false }]);
    await game.step(14_000);
    // At 18.5 seconds after the change, more than 20 fish must still be inside the room, so a
    // formation that merely rushes through fails. The message tells which scene it was.
    expect(layer.getFishWorldPostion().filter(isInRoom).length, `scene ${scene}`).toBeGreaterThan(20);
  }
});
