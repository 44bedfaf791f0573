/*
 * Measures how long the slowest event's view takes to open in the hall. While the module loads, it
 * starts one game with the activity types of a test server's calendar, and opens each event's view
 * once to keep those that do open. `measure` then times these on that same game, ends it, and
 * reports the one with the highest median.
 */
import '@game/engine/testing';
import { prepareClient } from '@game/app/prepareClient';
import { registerArt } from '@game/app/registerArt';
import { registerContent } from '@game/app/registerContent';
import { viewOfActivity } from '@game/client/handle/layerScript/Activity/activityViews';
import { ActivityAtLeftTop, ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { type ViewDescriptor, viewForKey } from '@game/client/util/views/ViewConstantVals';
import { assets, log } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { TestServer } from '@game/server/testing/TestServer';
import { readSheets } from '@game/tools/art/readManifest';
import { type Benchmark, median, timeWork } from './benchmark';
import { Game } from './harness/Game';

const ROUNDS = 5;

interface Event {
  type: number;
  view: ViewDescriptor;
}

/** The work of client and server together, until the hub has its answers. */
async function open(game: Game, { view }: Event): Promise<number> {
  const ms = await timeWork(() => game.open(view));
  // Outside the measured time, so that neither the closing nor this step counts towards the
  // opening.
  PopLayerManger.closeAllPopView();
  await game.step(500);
  return ms;
}

log.info = () => {};
registerContent();
registerArt(readSheets());
await prepareClient();
const activities = new TestServer().game.world.calendar.activities.map(({ type }) => type);
const game = new Game({ scenario: { ...VETERAN, activities } });
await game.login();
await game.goTo(ConstantVals.HALLSCENENAME);
await game.step(3000);
const events = activities.flatMap((type): Event[] => {
  // The name in `ActivityAtLeftTop` is tried first; `viewOfActivity` is asked only if that key
  // leads to no view.
  const view = viewForKey(ActivityAtLeftTop[type]?.name ?? '') ?? viewOfActivity(type);
  return view && assets.exists(view.path) ? [{ type, view }] : [];
});
const opened: Event[] = [];
// A few open only in a room, or once something has happened.
for (const event of events) if (await open(game, event).catch(() => null)) opened.push(event);

export const measure: Benchmark = async () => {
  const times = opened.map((): number[] => []);
  // The events take turns, so that none is measured before the others have warmed up what they share.
  for (let round = 0; round < ROUNDS; round++)
    for (const [index, event] of opened.entries()) times[index].push(await open(game, event));
  // The medians are taken before the sort, while `index` still fits both `opened` and `times`. Of
  // 30, 31, 33, 40 and 90 ms the 33 counts, so one slow round does not decide the order.
  const hubs = opened.map((event, index) => ({ ...event, ms: median(times[index]) }));
  hubs.sort((a, b) => b.ms - a.ms);
  await game.end();
  const [{ type, ms }] = hubs;
  return [{ what: `opening the slowest of ${hubs.length} events, ${type}`, value: ms, unit: 'ms', aim: 50 }];
};
