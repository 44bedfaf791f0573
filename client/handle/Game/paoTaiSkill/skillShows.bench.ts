import '@game/engine/testing';
import { PerformanceObserver } from 'node:perf_hooks';
import { setImmediate } from 'node:timers/promises';
import { prepareClient } from '@game/app/prepareClient';
import { registerArt } from '@game/app/registerArt';
import { registerContent } from '@game/app/registerContent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { CANNON_SKILLS } from '@game/common/data/cannonSkills';
import { ROUTES } from '@game/common/fish/paths';
import { ORDINARY_SPECIES } from '@game/common/fish/species';
import { events, log } from '@game/engine';
import { type Benchmark, median, timeWork } from '@game/tests/benchmark';
import { Game } from '@game/tests/harness/Game';
import { readSheets } from '@game/tools/art/readManifest';
import { STAGED_SKILLS } from './CannonSkillData';

const FISH = 200;
/** Slow enough that few of them reach the end of their paths. */
const SPEED = 30;
const SHOW_MS = 9000;
const FINALISTS = 6;
const ROUNDS = 5;

/** The cue by which the robot uses a skill, and the number that the cue takes. */
type Use = [cue: string, code: number];

log.info = () => {};
registerContent();
registerArt(readSheets());
await prepareClient();
const game = new Game({ scenario: 'skinSkills' });

/** What the server took of the present frame: it shares this process, but not a player's device. */
let serverMs = 0;

const asServer =
  <Args extends unknown[]>(work: (...args: Args) => void) =>
  (...args: Args): void => {
    const start = performance.now();
    work(...args);
    serverMs += performance.now() - start;
  };

function clockTheServer({ server, world }: Game): void {
  const [connect, wait] = [server.connect, world.clock.setTimeout.bind(world.clock)];
  Object.assign(world.clock, { setTimeout: (work: () => void, ms: number) => wait(asServer(work), ms) });
  server.connect = peer => {
    const { receive, closed } = connect(peer);
    return { receive: asServer(receive), closed };
  };
}

clockTheServer(game);
await game.login();
await game.enterRoom();
await game.step(3000);
const seat = game.world.rooms.seatOf(game.player)!;

/** Mostly small fry, as in a formation. */
function fillSea({ sea, spawner } = seat.room): void {
  for (let n = sea.fish.length; n < FISH; n++) {
    const { kind } = ORDINARY_SPECIES[n % 4 ? n % 5 : (n / 4) % ORDINARY_SPECIES.length];
    spawner.release(kind, [ROUTES[n % ROUTES.length].lanes[n % 5]], SPEED);
  }
}

/** The collector's pauses. Most of what it clears away here is the server's, so a frame isn't charged with them. */
const pauses: PerformanceEntry[] = [];
new PerformanceObserver(list => pauses.push(...list.getEntries())).observe({ entryTypes: ['gc'] });

const pausedBetween = (start: number, end: number): number =>
  pauses
    .filter(({ startTime }) => startTime >= start && startTime < end)
    .reduce((sum, { duration }) => sum + duration, 0);

async function worstFrame([cue, code]: Use): Promise<number> {
  fillSea();
  // As a shot does, or the room would send the player away.
  events.emit(ConstantVals.CUTDOWNINIT);
  await game.step(1000);
  game.world.scenarios.cue(cue, game.player, code);
  const frames = [];
  for (let ms = 0; ms < SHOW_MS; ms += 1000 / 60) {
    serverMs = 0;
    const start = performance.now();
    const work = (await timeWork(() => game.step())) - serverMs;
    frames.push({ start, end: performance.now(), work });
  }
  // The pauses are told of only after the work is done.
  await setImmediate();
  const times = frames.map(({ start, end, work }) => work - pausedBetween(start, end));
  pauses.length = 0;
  return Math.max(...times);
}

function allUses(): Use[] {
  const offered = game.world.rooms.skills.listFor(seat, false).map(({ id }) => Number(id));
  const common = offered.filter(id => !CANNON_SKILLS.some(skill => skill.id === id));
  return [
    ...common.map((id): Use => ['the robot uses a skill', id]),
    ...STAGED_SKILLS.map(({ id, stage }): Use => ['the robot uses a skin skill', 10 * id + stage]),
  ];
}

export const measure: Benchmark = async () => {
  const uses = allUses();
  for (const use of uses) await worstFrame(use);
  const tried = [];
  for (const use of uses) tried.push({ use, times: [await worstFrame(use)] });
  const finalists = tried.toSorted((a, b) => b.times[0] - a.times[0]).slice(0, FINALISTS);
  for (let round = 0; round < ROUNDS; round++)
    for (const { use, times } of finalists) times.push(await worstFrame(use));
  // The first time chose them, and so says too much.
  const [heaviest] = finalists
    .map(({ use: [, code], times }) => ({ code, ms: median(times.slice(1)) }))
    .sort((a, b) => b.ms - a.ms);
  await game.end();
  return [
    {
      what: `the worst frame of the heaviest of ${uses.length} skill shows over ${FISH} fish, ${heaviest.code}`,
      value: heaviest.ms,
      unit: 'ms',
      aim: 4,
    },
  ];
};
