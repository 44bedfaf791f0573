/*
 * Checks how fish are hit, held, drawn, caught and used again, in a real sea with a clock that the
 * tests step. startSea gives the game, the fish layer and helpers that put a fish at rest or on a
 * path. Tests of looks reach into a fish's nodes by name, and those of movement compare places
 * before and after a step. The last group mounts its own nodes to test circles that ride on bones.
 */
import { RARE_KINDS } from '@game/common/fish/rarities';
import { FIGURE_KINDS } from '@game/common/fish/figures';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SPECIES } from '@game/common/fish/species';
import { PauseFishRunType } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events, Skeleton, SwimMesh, WHITE } from '@game/engine';
import { mount } from '@game/engine/testing';
import { describe, expect, it } from 'vitest';
import { BulletCollisionType, FishCollisionType } from './collision/CollisionData';
import type { Fish } from './Fish';
import { FishSpineCollisions1 } from './FishSpineCollisions1';
import { Path } from './path/Path';
import { SpineFish } from './SpineFish';
import { startSea } from '@game/tests/harness/sea';

/**
 * Has to be a radius that the hit test knows: 16 fails below even in the middle of a fish.
 */
const RADIUS = 15;
const HERE = { x: 500, y: 300 };
const isHitAt = (fish: Fish, x: number, y: number, type = BulletCollisionType.Default) =>
  fish.hitTest({ x, y }, RADIUS, type);

describe('the hit test', () => {
  it('counts a touch of the very edge, with known radii only', async () => {
    const crab = await (await startSea()).standing(10, HERE);
    // A touch 55 from the fish's middle counts, 15 of it being the bullet's own radius. At 55.1
    // the two no longer meet.
    expect(isHitAt(crab, 555, 300)).toBe(true);
    expect(isHitAt(crab, 555.1, 300)).toBe(false);
    expect(crab.hitTest(HERE, 16, BulletCollisionType.Default)).toBe(false);
  });

  it('follows the picture of a fish that swims to the left', async () => {
    // The speed of 0 keeps the whale at the start of its path, though turned to the left.
    const whale = await (await startSea()).swim(21, Path.through(HERE, { x: -400, y: 300 }), 0);
    // Its head circle lies at (127, 24), with a radius of 53.
    expect({ head: isHitAt(whale, 373, 390), gap: isHitAt(whale, 373, 240) }).toEqual({ head: true, gap: false });
  });

  it('narrows to the focus circle, the weak circle or the circles of a stage', async () => {
    const whale = await (await startSea()).standing(21, HERE);
    // Three points on different parts of the body, so that each way of narrowing leaves another
    // one.
    const parts = () => [412, 510, 640].map(x => isHitAt(whale, x, 320));
    whale.isLocked = true;
    expect(parts()).toEqual([false, true, false]);
    whale.isLocked = false;
    // 0 is a real circle here, so "no weak circle" can't be tested as a falsy value.
    whale.weakCircleId = 0;
    expect(parts()).toEqual([true, false, false]);
    // The weak circle is still set, which shows that the circles of a stage go before it.
    whale.worldBossCrsPos = whale.getWorldBossCirclesPos([2]);
    expect(parts()).toEqual([false, false, true]);
  });

  it('needs a bullet of a matching class, and a living fish', async () => {
    const fish = await (await startSea()).standing(10, HERE);
    const { Default, HouYiGong, HitAll } = BulletCollisionType;
    fish.setCollision(FishCollisionType.YuHuangDaDi);
    expect([Default, HouYiGong, HitAll].map(type => isHitAt(fish, 500, 300, type))).toEqual([false, true, true]);
    // Even the class that hits everything misses once the death has begun.
    fish.pretreatmentDie();
    expect(isHitAt(fish, 500, 300, HitAll)).toBe(false);
  });
});

describe('a fish', () => {
  it('moves again only when the last reason to stop is gone', async () => {
    const { game, swim } = await startSea();
    const fish = await swim(1);
    // Holds or releases for one reason, then tells whether the fish gets on within 100 ms.
    const moves = async (value: boolean, type: PauseFishRunType) => {
      events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value, type });
      const { x } = fish.node;
      await game.step(100);
      return fish.node.x > x;
    };
    const { FROZEN, WING } = PauseFishRunType;
    // The awaits run in order: after FROZEN is released, WING alone still holds the fish.
    expect([await moves(true, FROZEN), await moves(true, WING), await moves(false, FROZEN)]).not.toContain(true);
    expect(await moves(false, WING)).toBe(true);
  });

  it('catches up with the server’s when a show has held it on this screen only, and not once it is caught', async () => {
    const { game, swim } = await startSea();
    const [free, held, caught] = [await swim(1), await swim(1), await swim(1)];
    // Held one by one and not through the event, so that the free fish swims on as the measure.
    for (const fish of [held, caught]) fish.operationFishMove(true, PauseFishRunType.WING);
    caught.pretreatmentDie();
    // Counts the gap in steps of 48, rounded.
    const lengthsBehind = () => [held, caught].map(({ node }) => Math.round((free.node.x - node.x) / 48));
    await game.step(1500);
    expect(lengthsBehind()).toEqual([4, 4]);
    held.operationFishMove(false, PauseFishRunType.WING);
    await game.step(600);
    // At 4 steps in 1500 ms, 2100 ms make about 5.6, which rounds to 6 for the caught fish. The
    // held one has made up its whole gap within the 600 ms.
    expect(lengthsBehind()).toEqual([0, 6]);
  });

  it('rests far outside, and is on its way again before anybody sees it', async () => {
    const { game, swim } = await startSea();
    // 200 is the speed per second, which makes 10 for a step of 50 ms.
    const { node } = await swim(1, Path.through({ x: -900, y: 300 }, { x: 500, y: 300 }), 200);
    const steps = { outside: new Set<number>(), inSight: new Set<number>() };
    for (let time = 0; time < 6000; time += 50) {
      const { x } = node;
      await game.step(50);
      // Sorted by where the step began. Rounding keeps tiny errors from making extra entries in
      // the sets.
      steps[x < -110 ? 'outside' : 'inSight'].add(Math.round(node.x - x));
    }
    // A step of 0 proves the rest outside. In sight there may be nothing but even steps of 10, so
    // neither a halt nor a jump to catch up.
    expect(steps.outside).toContain(0);
    expect([...steps.inSight]).toEqual([10]);
    // -900 + 6 × 200 = 300: the rest has cost no way. The precision of -1.5 allows a difference of
    // about 16.
    expect(node.x).toBeCloseTo(300, -1.5);
  });

  it('keeps its back up and its shadow below through a U-turn', async () => {
    const { game, swim } = await startSea();
    const turn = Path.through({ x: -200, y: 540 }, { x: 1150, y: 640 }, { x: 1150, y: 0 }, { x: -200, y: 110 });
    const { node } = await swim(5, turn, 200);
    // Looks 2 seconds after the start, on the way to the right, and 7 seconds later, on the way
    // back.
    for (const [ms, heading] of [
      [2000, 1],
      [7000, -1],
    ]) {
      await game.step(ms);
      // A point ahead of the fish in its own space shows which way it faces in the world.
      expect(Math.sign(node.toWorld({ x: 10, y: 0 }).x - node.x)).toBe(heading);
      // Turning by half a circle alone would bring this point below the fish.
      expect(node.toWorld({ x: 0, y: 10 }).y).toBeGreaterThan(node.y);
      // The shadow stays about 43 below in the world, to within 1.6, whichever way the fish heads.
      expect(node.get('fish5_0s').worldPosition.y - node.y).toBeCloseTo(-43, -0.5);
    }
  });

  it('stays flushed and lit while hits follow each other, but not its shadow', async () => {
    const { game, swim } = await startSea();
    const fish = await swim(3);
    const colours = () => ['fish3_0', 'fish3_0s'].map(name => fish.node.get(name).color);
    // Hits 100 ms apart come before the flush of the last one ends, so it must be renewed and not
    // flicker.
    for (let hit = 0; hit < 5; hit++) {
      fish.runHitStatus();
      await game.step(100);
    }
    const glow = fish.node.get('fish3_0/hitGlow');
    // The shadow, whose name ends in "s", keeps its white.
    expect([...colours(), glow.active, glow.opacity]).toEqual([0xff5000, WHITE, true, 255]);
    await game.step(400);
    expect([...colours(), glow.active]).toEqual([WHITE, WHITE, false]);
  });

  it('leaves the speech of a boss as it is when he is hit', async () => {
    const { game, swim } = await startSea();
    const boss = await swim(FISHNAMETYPE.OCTOPUS);
    await game.step(200);
    const colours = () => ['boxNode', 'boxNode/labelNode', 'fish70_0'].map(name => boss.node.get(name).color);
    // The bubble and its text have colours of their own, so they are compared with these and not
    // with white.
    const [bubble, text] = colours();
    boss.runHitStatus();
    await game.step(150);
    expect(colours()).toEqual([bubble, text, 0xff5000]);
    await game.step(600);
    expect(colours()).toEqual([bubble, text, WHITE]);
  });

  it('blinks at rest, and snaps its jaws under fire', async () => {
    const { game, swim } = await startSea();
    const shark = await swim(16);
    const [lids, jaws] = ['lids', 'jaws'].map(part => shark.node.get(`fish16_0/${part}`));
    // Looks every 50 ms for 6 seconds and remembers whether the lids or the jaws have shown at
    // least once. The same span serves both cases, so that a blink missing under fire is no matter
    // of too short a wait.
    const watch = async (isHit: boolean) => {
      const seen = { blinks: false, bites: false };
      for (let time = 0; time < 6000; time += 50) {
        if (isHit) shark.runHitStatus();
        await game.step(50);
        seen.blinks ||= lids.active;
        seen.bites ||= jaws.active;
      }
      return seen;
    };
    expect(await watch(false)).toEqual({ blinks: true, bites: false });
    expect(await watch(true)).toEqual({ blinks: false, bites: true });
  });

  it('is stiff while it is held, and struggles if it is caught then', async () => {
    const { game, swim } = await startSea();
    const tiger = await swim(203);
    const leg = tiger.node.get('fish203_0/nearFore');
    // How far the leg turns in 100 ms, whichever way.
    const stride = async () => {
      const before = leg.angle;
      await game.step(100);
      return Math.abs(leg.angle - before);
    };
    expect(await stride()).toBeGreaterThan(1);
    tiger.operationFishMove(true, PauseFishRunType.FROZEN);
    // One step lets the hold take effect before the measuring starts.
    await game.step();
    expect(await stride()).toBe(0);
    tiger.die(0);
    await game.step(100);
    // The fish is still held as FROZEN, but its death has to move the body all the same.
    expect(tiger.node.get('fish203_0').angle).not.toBe(0);
  });

  it('comes out of its pool as good as new', async () => {
    const { game, layer, swim } = await startSea();
    const first = await swim(8, Path.through({ x: 1300, y: 300 }, { x: -200, y: 300 }));
    const body = first.node.get('fish8_0');
    // Kept from before the freeze, to compare with the rate in the second life.
    const { rate } = body.component(SwimMesh);
    // Leaves as many traces as it can on the object before it returns to the pool: a hold, a death
    // and the flush of a hit.
    first.operationFishMove(true, PauseFishRunType.FROZEN);
    first.die(0);
    await game.step(700);
    first.runHitStatus();
    layer.popFishForFishId(first.fishId, true);
    await game.step(300);

    const second = await swim(8);
    await game.step(1000);
    // If this weren't the same object, the checks below would say nothing about the cleaning.
    expect(second).toBe(first);
    expect(second.node).toMatchObject({ scaleY: 1, opacity: 255, y: 300 });
    // The second fish is placed by its own path, with no trace of the way the first one swam.
    expect(second.node.x).toBeCloseTo(-72, -1);
    expect(body).toMatchObject({ scale: 1, opacity: 255, color: WHITE });
    expect(body.get('hitGlow').active).toBe(false);
    expect(body.component(SwimMesh).rate).toBeCloseTo(rate);

    // What held it in its last life holds it no more.
    for (const isHeld of [true, false]) second.operationFishMove(isHeld, PauseFishRunType.WING);
    // A FROZEN left from the first life would keep this true, as releasing WING takes away just
    // that one reason.
    expect(second.follower?.isStop).toBe(false);
  });

  it('of any kind without a show of its own is gone soon after its death', async () => {
    const { game, layer, swim } = await startSea();
    // Figures and rare kinds are left out, since they have shows of their own that may last
    // longer.
    const kinds = [...SPECIES.keys()].filter(kind => !FIGURE_KINDS.has(kind) && !RARE_KINDS.has(kind));
    for (const kind of kinds) await swim(kind);
    for (const fish of layer.livingFish) {
      fish.playDieAnim();
      fish.die(0);
      layer.popFishForFishId(fish.fishId, true);
    }
    await game.step(500);
    // Half a second later the nodes are still there, so that the death can be seen. After 4 more
    // seconds none may be left.
    expect(layer.fishNode.children).toHaveLength(kinds.length);
    await game.step(4000);
    expect(layer.fishNode.children).toEqual([]);
  });

  it('has last words for the own seat only', async () => {
    const { game, swim } = await startSea();
    const voices = () => game.sounds.effects.filter(path => path.includes('fish8die'));
    for (const chairId of [0, 1]) {
      (await swim(8)).die(chairId);
      await game.step(100);
      // The own seat is 1, so the seat's number is also the count expected: no voice after seat 0,
      // and one after seat 1.
      expect(voices()).toHaveLength(chairId);
    }
  });

  it('in a bubble holds its small fish', async () => {
    const { node } = await (await startSea()).swim(51);
    expect(node.find('childrenNode/fish10')).not.toBeNull();
    expect(node.width).toBe(145);
  });
});

describe('circles on bones', () => {
  // Places relative to the fish: the head far to the right, the tail near its middle.
  const bones = [<node name="head" at={[900, 0]} />, <node name="tail" at={[-100, 50]} />];

  it('ride along, and the lock point takes the first bone in sight', async () => {
    const { game, layer } = await startSea();
    const node = await mount(
      <node at={[500, 300]}>
        <Skeleton />
        <FishSpineCollisions1 fishType={211} ske="." bones={['head', 'tail']} reticleBones={['head', 'tail']} />
        <node name={ConstantVals.FISHFOCUSENODE} />
        {bones}
      </node>,
      layer.fishNode,
    );
    const dragon = node.component(FishSpineCollisions1);
    await game.step();
    // From (500, 300) the head stands at x = 1400, out of sight but still open to a hit. The lock
    // point passes it over, though it is named first, and takes the tail at (400, 350).
    expect([isHitAt(dragon, 1400, 300), dragon.getLockFishPosition()]).toEqual([true, { x: 400, y: 350 }]);
    // Lifts the tail out of sight as well. Its circle must leave the old place with it, and the
    // fish no longer counts as on the screen.
    node.get('tail').y = 900;
    await game.step();
    expect(isHitAt(dragon, 400, 350)).toBe(false);
    expect(dragon.inScreen).toBe(false);
  });

  it('leave out a missing bone, and no lock narrows them', async () => {
    const { game, layer } = await startSea();
    const node = await mount(
      <node>
        <Skeleton />
        <SpineFish collisionRadius={30} boneNames='["tail","wing","head"]' focuseBoneName="tail" />
        <node name={ConstantVals.FISHFOCUSENODE} />
        {bones}
      </node>,
      layer.fishNode,
    );
    const fish = node.component(SpineFish);
    fish.isLocked = true;
    await game.step(100);
    // The point is the tail's (-100, 50) seen from (568, 320). It follows the missing name's
    // neighbour in the list, so leaving out "wing" hasn't upset the others.
    expect([isHitAt(fish, 468, 370), fish.getPostion()]).toEqual([true, { x: 468, y: 370 }]);
    // The missing bone is logged and not thrown, and the test names that message as expected.
    game.log.expectError(/No bone "wing"/);
  });
});
