import { score } from '@game/common/data/props';
import { DAY_MS, startOfDay } from '@game/common/days';
import type { Player } from '../accounts/Player';
import type { Occasion } from '../calendar/Occasion';
import type { Field } from '../company/Company';
import type { World } from '../core/World';
import type { Kit } from '../feature';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from './goods';
import { nobleRankWithId } from './nobleRanks';
import { prizeAt, type Prizes, rank, sendPrize, tiersOf } from './rank';

interface Contest {
  key?: string;
  /** Each day has a board of its own, with prizes at midnight. */
  daily?: boolean;
  points(player: Player): number;
  /** What the made-up players have reached at the end. The best have about what two hours of fire a day bring. */
  rivals: Field;
  /** The points that a player needs to be listed; 1 unless said. */
  least?: number;
  /** Prizes that grow, such as those from a pool, are a function. */
  prizes?: Prizes | (() => Prizes);
  /** Names the board in the mail; the event's name, unless said. */
  title?: string;
}

/** The winner of a week gets about as much as that week's tasks and plays pay. */
const USUAL_PRIZES: Prizes = [
  [1, goldMissiles(1), score(300_000), diamonds(200)],
  [3, silverMissiles(2), score(150_000), diamonds(100)],
  [10, silverMissiles(1), score(50_000)],
  [30, brassMissiles(1), score(10_000)],
];

/** How much of their points the rivals have when a run or a day begins, so that no board is ever bare. */
const HEAD_START = 0.2;

const withHeadStart = (elapsed: number) => HEAD_START + (1 - HEAD_START) * elapsed;

/** The share of their final points that the rivals have by now in a board of the whole run. */
export function runProgress(occasion: Occasion): number {
  const length = (occasion.runOf()?.days ?? 1) * DAY_MS;
  return withHeadStart(1 - (occasion.secondsLeft() * 1000) / length);
}

/** The share of their final points that the rivals have by now in a board of the day. */
export const dayProgress = ({ calendar }: World): number =>
  withHeadStart((calendar.now() - startOfDay(calendar.today())) / DAY_MS);

/** An event's ranking, whose prizes come by mail when it ends, or every night. Its `page` is an `ActRankPage`. */
export function contest(kit: Kit & { occasion: Occasion }, plan: Contest) {
  const { occasion, world } = kit;
  const { key, daily, points, rivals, prizes = USUAL_PRIZES, least = 1, title = occasion.plan.name } = plan;

  const prizesNow = () => (typeof prizes === 'function' ? prizes() : prizes);
  const measure = (player: Player) => (points(player) >= least ? points(player) : 0);
  const board = rank(kit, {
    key,
    measure,
    rivals,
    progress: () => (daily ? dayProgress(world) : runProgress(occasion)),
    period: () => (daily ? world.today() : (occasion.runOf()?.firstDay ?? 0)),
  });

  function settle(player: Player): void {
    if (measure(player) > 0) sendPrize(world, player, title, board(player).own?.rank, prizesNow());
  }

  if (daily)
    kit.when('dayEnds', () => world.accounts.players.filter(player => occasion.isOpen(player)).forEach(settle));
  else kit.when('runEnds', (player, ended) => ended === occasion && settle(player));

  /** Left out for a player without a rank, whose line shows no badge. */
  const badgeOf = (userId: number) => nobleRankWithId(world, userId) || undefined;

  function page(player: Player) {
    const { top, own } = board(player);
    const now = prizesNow();
    const rankList = top.map(row => ({
      ...row,
      points: row.value,
      awards: prizeAt(row.rank, now),
      nobleLv: badgeOf(row.userId),
    }));
    const { nickname } = player.record;
    const unlisted = { rank: -1, nickname, points: points(player), awards: [], nobleLv: badgeOf(player.id) };
    return {
      rankList,
      myRank: rankList.find(row => row.rank === own?.rank) ?? unlisted,
      remainSeconds: occasion.secondsLeft(player),
    };
  }

  /** For a page that has a row for each prize: the prize's first and last place, and the players who stand there. */
  function tiers(player: Player) {
    const { top } = board(player);
    return tiersOf(prizesNow()).map(({ first: begin, last: end, awards }) => ({
      begin,
      end,
      awards,
      players: top.slice(begin - 1, end),
    }));
  }

  return { page, tiers };
}
