// Importing this module stops the clock: from then on time passes only by `step`.
import './headless';
import { assets } from './assets/assets';
import { clock } from './core/clock';
import { appState, events } from './core/events';
import { phases } from './core/frame';
import { lerp, type Point } from './core/geometry';
import { Node } from './core/Node';
import { stage } from './core/stage';
import { middleOf } from './input/hits';
import { touch } from './input/touch';
import type { Element } from './prefab/elements';
import { Prefab } from './prefab/Prefab';
import { areLoadsLate, lateLoadCount } from './slowLoads';

export { slowLoads } from './slowLoads';

export const FRAME_MS = 1000 / 60;

let now = Date.UTC(2026, 5, 15, 4);
clock.source = { now: () => now, wakeAt() {} };

/** Steps take turns: two at once would both move the clock, in an order that hangs on how fast the loads come. */
let lastStep = Promise.resolve();

const nextTask = () => new Promise(resolve => setImmediate(resolve));

/** Lets promises go on and loads arrive, while no time passes. */
export async function settle(): Promise<void> {
  await nextTask();
  while (assets.pendingCount > lateLoadCount()) {
    if (!areLoadsLate()) await assets.idle();
    await nextTask();
  }
}

/**
 * Lets that much time pass, frame by frame; one frame by default. A hidden page runs its free timers and no frames.
 * Longer frames play a slow machine, and make a long test short.
 */
export function step(ms = FRAME_MS, frameMs = FRAME_MS): Promise<void> {
  const run = () => runFrames(ms, frameMs);
  return (lastStep = lastStep.then(run, run));
}

async function runFrames(ms: number, frameMs: number): Promise<void> {
  await settle();
  for (let frames = Math.max(1, Math.round(ms / frameMs)); frames > 0; frames--) {
    // Rounded so that sixty frames are a second to the millisecond.
    await runTimersUntil(Math.round((now + frameMs) * 3) / 3);
    if (!appState.hidden) stage.frame(frameMs / 1000);
    await settle();
  }
}

/** Sets the wall clock, as if the machine had slept until then. */
export function setTime(time: number): void {
  now = time;
}

/** Builds an element and adds it to the running tree. The next touch may be meant for it. */
export async function mount(element: Element, parent: Node = stage.root): Promise<Node> {
  touch.noteSeen();
  return parent.addChild((await Prefab.from(element)).instantiate());
}

/** Touches a world point, or the middle of a node, as a finger would: whatever lies in front of it gets the touch. */
export async function tap(target: Node | Point): Promise<void> {
  const point = pointOf(target);
  touch.start(point);
  touch.end(point);
  await step();
}

/** Moves a finger by that much, a step in each frame. With `restMs` it stays before it lifts, so that nothing glides on. */
export async function drag(from: Node | Point, by: Point, { ms = 200, restMs = 0 } = {}): Promise<void> {
  const start = pointOf(from);
  const frames = Math.max(1, Math.round(ms / FRAME_MS));
  const at = (t: number) => ({ x: start.x + lerp(0, by.x, t), y: start.y + lerp(0, by.y, t) });
  touch.start(start);
  for (let frame = 1; frame <= frames; frame++) {
    touch.move(at(frame / frames));
    await step();
  }
  if (restMs > 0) await step(restMs);
  touch.end(at(1));
}

/** Turns the mouse's wheel towards oneself, which scrolls down. */
export const turnWheel = (over: Node | Point, y: number): void => touch.wheel(pointOf(over), { x: 0, y });

const pointOf = (target: Node | Point): Point => (target instanceof Node ? middleOf(target) : target);

/** What is alive now: the same before and after, if nothing leaked. */
export function census() {
  return {
    nodes: Node.liveCount,
    listeners: events.listenerCount + appState.listenerCount,
    freeTimers: clock.timerCount,
    runners: phases.update.size + phases.timers.size + phases.actions.size + phases.animations.size,
    references: assets.cached.reduce((sum, asset) => sum + asset.refCount, 0),
  };
}

async function runTimersUntil(end: number): Promise<void> {
  while (Math.ceil(clock.nextDue) <= end) {
    now = Math.max(now, Math.ceil(clock.nextDue));
    clock.runDueTimer();
    await settle();
  }
  now = end;
}
