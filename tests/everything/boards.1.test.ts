import { propNameOf } from '@game/common/data/catalogue';
import { score } from '@game/common/data/props';
import { ROOM_KINDS, SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { DAY_MS } from '@game/common/days';
import type { Player } from '@game/server/accounts/Player';
import type { Occasion } from '@game/server/calendar/Occasion';
import type { Measure } from '@game/server/calendar/Tally';
import { joinCamp } from '@game/server/families/camps';
import { ownBeansOf } from '@game/server/families/goods';
import { SEASON_ROOMS } from '@game/server/families/season';
import type { Kit } from '@game/server/feature';
import { dropsPerShot } from '@game/server/testing/dropsPerShot';
import { expect, test, vi } from 'vitest';
import { oneIn, SEEDS } from '../hardUse/seeds';
import { shareOf } from '../share';
import { EVENTS, isLasting, join, type Question } from './eventCommands';

interface Board {
  name: string;
  occasion?: Occasion;
  /** What the best of the made-up players has when the board ends. */
  best: number;
  valueOf(player: Player): number;
}

/** The boards of all servers so far. */
const boards = vi.hoisted((): Board[] => []);
vi.mock('@game/server/families/rank', async load => {
  const real = await load<typeof import('@game/server/families/rank')>();
  function rank(kit: Kit, plan: Parameters<typeof real.rank>[1]) {
    const { key = '', rivals = [], measure, period = () => kit.world.today() } = plan;
    boards.push({
      name: `${kit.name} ${key}`,
      occasion: kit.occasion,
      best: 'best' in rivals ? rivals.best : Math.max(...rivals),
      valueOf: player => measure(player, period()),
    });
    return real.rank(kit, plan);
  }
  return { ...real, rank };
});

/** Boards in steps: the first players of one rise to a harder one that night. */
const IS_STEP = /stage\d/;

type Joined = ReturnType<typeof join>;

/** Two hours of steady fire. */
const SHOTS_A_DAY = 2 * 60 * 60 * SHOTS_PER_SECOND;
/** So many shots are fired, and the day's others are counted like them. */
const FIRED = 600;
const MULTIPLE = 1000;
const FISH_KINDS = 13;
/** Fire doesn't count towards these: they come with a visit, or with what drops. */
const NOT_FIRED: readonly string[] = ['gained', 'spent', 'loginDays'] satisfies Measure[];

/** What fire has counted by now: the measure, the room and the kind, and the amount. */
function countFire({ server, peer, player }: Joined): [Measure, string, number][] {
  const { sea, spawner } = peer.seat.room;
  player.wallet.give(score(FIRED * MULTIPLE));
  for (let shot = 1; shot <= FIRED; shot++) {
    server.clock.advance(1000 / SHOTS_PER_SECOND);
    const [fish] = spawner.release((shot % FISH_KINDS) + 1, [0]);
    peer.fire(shot).hit(shot, fish.id).heard();
    sea.remove(fish);
  }
  return Object.entries(player.record.tally.day[0].value).flatMap(([measure, amounts = {}]) =>
    NOT_FIRED.includes(measure)
      ? []
      : Object.entries(amounts).map(([place, amount]): [Measure, string, number] => [
          measure as Measure,
          place,
          amount,
        ]),
  );
}

/** Gives a function that lets the player have what a day's fire counts and drops. */
function fisher(key: string, joined: Joined): () => void {
  const { world, peer, player } = joined;
  const { serverId } = key.startsWith('season') ? SEASON_ROOMS[0] : ROOM_KINDS[2];
  const { seat } = peer.enterRoom(serverId);
  seat.changeMultiple(MULTIPLE);
  const counted = countFire(joined);
  const [fish] = seat.room.spawner.release(1, [0]);
  world.rooms.leave(player);

  return () => {
    for (const [measure, place, amount] of counted) {
      const [room, kind] = place.split(':');
      world.tally.add(player, measure, Math.round((amount * SHOTS_A_DAY) / FIRED), {
        room: Number(room) || undefined,
        kind,
      });
    }
    const drops = world.drops.declared
      .filter(({ during, rooms }) => during?.isOpen(player) && rooms?.includes(serverId) !== false)
      .flatMap(drop => dropsPerShot(drop, fish, seat));
    player.wallet.give(...drops.map(({ id, count }) => ({ id, count: Math.round(count * SHOTS_A_DAY) })));
  };
}

/** The player gives up after so many questions that haven't raised him. */
const PATIENCE = 60;
const PATIENCE_AT_FIRST = 400;

/** Asks for anything, and again for what has raised the player, until nothing does. */
function climb({ ask, peer, dice }: Joined, heightNow: () => number, ways: Question[]): void {
  for (let idle = 0; idle < (ways.length > 0 ? PATIENCE : PATIENCE_AT_FIRST); idle++) {
    const before = heightNow();
    const known = ways.length > 0 && dice.chance(0.9) ? dice.pick(ways) : undefined;
    known?.put(peer);
    const question = known ?? ask();
    peer.heard();
    if (heightNow() <= before) continue;
    idle = 0;
    if (!known) ways.push(question);
  }
}

/** The prizes that the boards have sent the player although only their event could use them. */
const uselessPrizes = ({ record }: Player) =>
  record.mails
    .flatMap(({ title, awards }) => (title.includes('排行') ? awards : []))
    .filter(prize => !isLasting(prize.id) && ownBeansOf([prize]) > 0)
    .map(({ id }) => propNameOf(id));

/** The boards on which the player could rest halfway and still come first, and the prizes that come too late. */
function slipsOf(key: string, seed: number): string[] {
  const earlier = boards.length;
  const joined = join(key, seed);
  const { world, player } = joined;
  const event = world.calendar.occasions.find(it => it.key === key)!;
  const own = boards.slice(earlier).filter(({ occasion }) => occasion?.isOpen(player));
  const { days = 0 } = event.runOf(player) ?? {};
  if (own.length === 0 || days === Infinity) return [];

  joinCamp(world, player, 1);
  const fishForADay = fisher(key, joined);
  player.record.props = {};
  const ways: Question[] = [];
  for (let day = 1; day <= days / 2; day++) {
    if (day > 1) world.clock.leap(DAY_MS);
    fishForADay();
    climb(joined, () => own.reduce((sum, board) => sum + board.valueOf(player), 0), ways);
  }
  const decided = own.filter(board => !IS_STEP.test(board.name) && board.valueOf(player) >= board.best);

  world.clock.leap(event.secondsLeft(player) * 1000);
  world.today();
  return [...decided.map(({ name }) => name), ...uselessPrizes(player)].map(slip => `${key}: ${slip}`);
}

test.each(SEEDS)('no board is decided halfway, or pays with what ends with it, seed %i', { timeout: 300_000 }, seed => {
  expect(shareOf(oneIn(6, EVENTS), String).flatMap(key => slipsOf(key, seed))).toEqual([]);
});
