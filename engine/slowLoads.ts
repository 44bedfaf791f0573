import { assets } from './assets/assets';
import { clock } from './core/clock';
import { Prefab } from './prefab/Prefab';

/** For tests: how long a file that isn't there yet takes to arrive, as on a phone's first visit. 0 is at once. */
export const slowLoads = { ms: 0 };

/** The files on their way, by path. Several come at a time, and each comes once. */
const arrivals = new Map<string, Promise<void>>();

/** How many files are on their way. They count as loads in flight, but only the clock brings them. */
export const lateLoadCount = (): number => arrivals.size;

/** Whether files are on their way, or may soon be. */
export const areLoadsLate = (): boolean => slowLoads.ms > 0 || arrivals.size > 0;

/** How deep the load is in prefabs. What a prefab names comes with it, so every load takes equally long. */
let depth = 0;
const { from } = Prefab;
Prefab.from = (...args) => {
  depth++;
  const prefab = from(...args);
  depth--;
  return prefab;
};

const load = assets.load.bind(assets);
assets.load = async (path, kind, progress) => {
  if (slowLoads.ms > 0 && depth === 0 && !assets.get(path, kind)) await arrivalOf(path);
  return load(path, kind, progress);
};

function arrivalOf(path: string): Promise<void> {
  const underWay = arrivals.get(path);
  if (underWay) return underWay;
  const arrival = assets.track(clock.sleep(slowLoads.ms)).finally(() => arrivals.delete(path));
  arrivals.set(path, arrival);
  return arrival;
}
