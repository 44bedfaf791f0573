/*
 * Measures a pass in which each bullet is tested against a whole layer of fish and hits none, both
 * in time and in heap growth. The scenes are built before the clock starts, and each becomes a
 * closure that repeats the same pass, so placing fish and bullets is not part of the figures. The
 * closures are timed side by side first, then run again one by one for their bytes.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { DESIGN, Node, type Point, random } from '@game/engine';
import { type Benchmark, type Finding, timeSideBySide } from '@game/tests/benchmark';
import { BulletCollisionType } from '../fish/collision/CollisionData';
import { Fish } from '../fish/Fish';
import { FishLayerScript } from '../fish/FishLayerScript';
import { NO_LOCK, type Shot } from './hitTests';
import { probeAt } from './targets';

/**
 * Only the middle load has an aim for its time; the other two are reported without one.
 */
const LOADS = [
  { bullets: 20, fish: 60 },
  { bullets: 60, fish: 200, aimMs: 0.3 },
  { bullets: 120, fish: 500 },
];

/** Mostly small fry, as in a formation. */
const KINDS = [1, 1, 1, 2, 2, 2, 3, 3, 4, 4, 5, 5, 6, 7, 8, 9, 10, 12, 15, 18];
const PASSES = 200;

const SHOT: Shot = {
  bulletId: 1,
  bulletRadius: ConstantVals.BulletRadius[1],
  bulletCollisionType: BulletCollisionType.Default,
  chairId: 0,
  isAndroid: false,
  lockFishId: NO_LOCK,
};

const anywhere = (): Point => ({ x: random.between(0, DESIGN.width), y: random.between(0, DESIGN.height) });

function swimmer(): Fish {
  const node = new Node();
  node.position = anywhere();
  node.angle = random.between(0, 360);
  return node.addComponent(Fish, { fishType: random.pick(KINDS) });
}

/** All bullets fly between the fish, since one that hits leaves the pass. */
function hitPass(bulletCount: number, fishCount: number): () => void {
  const layer = new Node().addComponent(FishLayerScript);
  layer.fishArray.push(...Array.from({ length: fishCount }, swimmer));
  const bullets: Node[] = [];
  while (bullets.length < bulletCount) {
    const at = Object.assign(new Node(), { position: anywhere() });
    // Uses the radius and collision type of the shot, or a bullet could still hit during the pass.
    // A place that touches a fish is thrown away and another drawn.
    if (layer.fishArray.some(fish => fish.hitTest(probeAt(at), SHOT.bulletRadius, SHOT.bulletCollisionType))) continue;
    bullets.push(at);
  }
  return () => {
    for (let i = 0; i < bullets.length; i++) layer.hitTest(SHOT, bullets[i]);
  };
}

/** The median of single calls, since a collection during a call hides what it allocated. */
function bytesPerCall(job: () => void): number {
  const growths = Array.from({ length: PASSES }, () => {
    const before = process.memoryUsage().heapUsed;
    job();
    return process.memoryUsage().heapUsed - before;
  });
  // Of 200 sorted growths this is item 100, the upper of the two middle ones.
  return growths.toSorted((a, b) => a - b)[PASSES / 2];
}

export const measure: Benchmark = () => {
  // Has to come before the scenes are built, since they draw their places, angles and kinds from
  // this generator.
  random.seed(1);
  const passes = LOADS.map(({ bullets, fish }) => hitPass(bullets, fish));
  const times = timeSideBySide(passes, 20);
  // What an empty job seems to allocate is the cost of measuring, and is taken off each result
  // below.
  const ownBytes = bytesPerCall(() => {});
  return LOADS.flatMap(({ bullets, fish, aimMs }, i): Finding[] => {
    const what = `the hit pass of ${bullets} bullets over ${fish} fish`;
    return [
      { what, value: times[i], unit: 'ms', aim: aimMs },
      { what: `${what} allocates`, value: bytesPerCall(passes[i]) - ownBytes, unit: 'bytes', aim: 0 },
    ];
  });
};
