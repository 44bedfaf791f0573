import type { Player } from '../accounts/Player';
import { DAY_MS } from '../calendar/days';
import type { Field } from '../company/Company';
import type { EventKit } from './event';
import { prizeAt, type Prizes, rank, sendPrize } from './rank';

interface Contest {
  key?: string;
  points(player: Player): number;
  /** What the made-up players have reached at the end. */
  rivals: Field;
  /** The points that it takes to be listed; 1 unless said. */
  least?: number;
  prizes: Prizes;
}

/** How much of their points the rivals have when a run begins. */
const HEAD_START = 0.2;

/** An event's ranking, whose prizes come by mail when it ends. Its `page` is an `ActRankPage`. */
export function contest(kit: EventKit, { key, points, rivals, prizes, least = 1 }: Contest) {
  const { occasion, world } = kit;

  function progress(): number {
    const share = (occasion.secondsLeft() * 1000) / ((occasion.runOf()?.days ?? 1) * DAY_MS);
    return 1 - (1 - HEAD_START) * share;
  }

  const measure = (player: Player) => (points(player) >= least ? points(player) : 0);
  const board = rank(kit, { key, measure, rivals, progress, period: () => occasion.runOf()?.firstDay ?? 0 });

  kit.when('runEnds', (player, ended) => {
    if (ended === occasion && measure(player) > 0)
      sendPrize(world, player, occasion.plan.name, board(player).own?.rank, prizes);
  });

  function page(player: Player) {
    const { top, own } = board(player);
    const rankList = top.map(row => ({ ...row, points: row.value, awards: prizeAt(row.rank, prizes) }));
    const unlisted = { rank: -1, nickname: player.record.nickname, points: points(player), awards: [] };
    return {
      rankList,
      myRank: rankList.find(row => row.rank === own?.rank) ?? unlisted,
      remainSeconds: occasion.secondsLeft(player),
    };
  }

  return { page };
}
