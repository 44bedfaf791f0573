import { randomA2B, rnd } from '@game/client/util/math/draws';
import { act, type Action, ease, type Point } from '@game/engine';

const RING_RADIUS = 100;
const HOP_SECONDS = 0.3;

const rise = (height: number) => act.moveBy(HOP_SECONDS, { x: 0, y: height }, ease.quadOut);
const fall = (height: number) => act.moveBy(HOP_SECONDS, { x: 0, y: -height }, ease.quadIn);
const BOUNCE = act.sequence(act.parallel(act.scaleTo(HOP_SECONDS, 1), rise(100)), fall(100), rise(70), fall(70));

/** Where piece `index` of `count` appears: in a loose ring around the fish. */
export function goldPlace(fish: Point, index: number, count: number): Point {
  const radians = ((index * Math.floor(360 / count) + rnd(-45, 45)) * Math.PI) / 180;
  return { x: fish.x - RING_RADIUS * Math.cos(radians), y: fish.y - RING_RADIUS * Math.sin(radians) };
}

/** A piece waits, bounces twice and jumps into the prize pool. */
export function goldJourney(target: Point): Action {
  return act.sequence(act.delay(randomA2B(0.3, 1)), BOUNCE, act.jumpTo(0.5, target, 50));
}
