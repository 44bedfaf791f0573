/*
 * Plays short-lived effects: coin bursts, award icons that fly to a target, and delayed sounds.
 * The coin functions all end in `playOnce`, which loads an animation on behalf of a keeper
 * component, attaches it and destroys it when it has run. Award drops are instantiated from a
 * prefab that the caller already holds, and their icons and labels are filled in while they are
 * already on their way.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Award } from '@game/common/proto';
import { Animation, clock, Label, type Node, type Point, type Prefab, Sprite } from '@game/engine';
import { BackpackManager } from '../BackpackManager';
import { getRandomArbitrary, rnd } from '../math/draws';
import { PropmultManager } from '../PropmultManager';
import type { Effect } from '../sound/Effect';
import { MusicManger } from '../sound/MusicManger';
import { loadFor } from './nodes';

const FLASH = 'Neweff/b1';
const COINS = 'Neweff/coinboom2';
const DEFAULT_BURSTS = 8;

/**
 * The arguments are half extents: (500, 100) gives x from -500 to 500 and y from -100 to 100.
 */
function pointWithin(x: number, y: number): Point {
  return { x: getRandomArbitrary(-x, x), y: getRandomArbitrary(-y, y) };
}

/**
 * Resolves when the animation has started, not when it has ended, so the coins of `showCoinEff`
 * don't wait for the flash to finish. Does nothing if the parent is gone or the load yields
 * nothing.
 */
async function playOnce(keeper: ResourceKeepComponent, parent: Node, path: string, position: Point): Promise<void> {
  const animation = parent.isValid ? await loadFor(keeper, parent, path, Animation) : null;
  if (!animation) return;
  parent.addChild(animation.node).position = position;
  void animation.perform().then(() => animation.node.destroy());
}

/** A flash with coins flying out of it. */
export async function showCoinEff(keeper: ResourceKeepComponent, parent: Node, position: Point): Promise<void> {
  await playOnce(keeper, parent, FLASH, position);
  await playOnce(keeper, parent, COINS, position);
}

/** Coins somewhere across the middle of the screen. */
export function showDieEff(keeper: ResourceKeepComponent, parent: Node): Promise<void> {
  return playOnce(keeper, parent, COINS, pointWithin(500, 100));
}

/** A series of coin bursts all over the keeper's node. Times are in seconds. */
export function showBomRandomCoin(
  keeper: ResourceKeepComponent,
  [least, most]: readonly number[] = [],
  { startT = 3, interval = 0.5 } = {},
): void {
  // No range gives 8 bursts, and a single number serves as both bounds.
  const bursts = least === undefined ? DEFAULT_BURSTS : rnd(least, most ?? least);
  for (let burst = 0; burst < bursts; burst++) {
    // With the defaults and 8 bursts, the first comes after 3 seconds and the last after 3 + 7 ×
    // 0.5 = 6.5.
    keeper.scheduleOnce(() => showCoinEff(keeper, keeper.node, pointWithin(500, 200)), startT + burst * interval);
  }
}

/** Lets each award appear within `range` of the parent's origin and fly to `target`. */
export function createDropProp(
  keeper: ResourceKeepComponent,
  parent: Node,
  prefab: Prefab,
  awards: readonly Award[],
  range: Point,
  target: Point,
): void {
  if (!keeper.isValid) return;
  for (const award of awards) {
    const drop = prefab.instantiate();
    // Not awaited, so a slow icon holds up neither this drop nor the next. The glows are still
    // switched off before the drop joins the parent, because that part runs before the first
    // await.
    void drawDrop(keeper, drop.get('drop_diamond'), award);
    const flight = drop.getComponent('FallIconItemView');
    if (flight) Object.assign(flight, { dx: target.x, dy: target.y, bGameTask: true });
    drop.setPosition(rnd(-range.x, range.x), rnd(-range.y, range.y));
    drop.scale = 1;
    drop.getComponent(Animation)?.play();
    parent.addChild(drop);
  }
}

/**
 * Looks up the label before the icon loads and checks it afterwards, since the drop may have been
 * destroyed in between. The number shown is multiplied: a count of 2 with a multiplier of 10 reads
 * x20.
 */
async function drawDrop(keeper: ResourceKeepComponent, body: Node, { id, count }: Award): Promise<void> {
  for (const glow of ['bag_drop_l', 'bag_drop_l2']) body.get(glow).active = false;
  const label = body.get('lb', Label);
  await BackpackManager.setSpriteFrameForItemId(keeper, id, body.get('bag_20000', Sprite));
  if (label.isValid)
    label.string = `${BackpackManager.getPropNameForId(id)}x${count * PropmultManager.getPropMultByID(id)}`;
}

export function playSoundEffectByID(effect: Effect, delaySeconds = 0): void {
  clock.setTimeout(() => MusicManger.playEffectById(effect), delaySeconds * 1000);
}
