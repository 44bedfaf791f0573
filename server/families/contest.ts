import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { DAY_MS } from '../calendar/days';
import type { Field } from '../company/Company';
import type { EventKit } from './event';
import { rank } from './rank';

interface Contest {
  key?: string;
  points(player: Player): number;
  /** What the made-up players have reached at the end. */
  rivals: Field;
  /** The points that it takes to be listed; 1 unless said. */
  least?: number;
  /** From the top: the last place of each tier, and what its places win. */
  prizes: readonly (readonly [lastPlace: number, ...awards: Award[]])[];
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

  function prizeOf(place: number): Award[] {
    const [, ...awards] = prizes.find(([lastPlace]) => place <= lastPlace) ?? [];
    return awards;
  }

  kit.when('runEnds', (player, ended) => {
    const place = ended === occasion && measure(player) > 0 ? board(player).own?.rank : undefined;
    if (!place || prizeOf(place).length === 0) return;
    const { name } = occasion.plan;
    world.post.send(player, {
      title: `${name}排行奖励`,
      content: [`恭喜您在${name}中获得第${place}名！`],
      awards: prizeOf(place),
    });
  });

  function page(player: Player) {
    const { top, own } = board(player);
    const rankList = top.map(row => ({ ...row, points: row.value, awards: prizeOf(row.rank) }));
    const unlisted = { rank: -1, nickname: player.record.nickname, points: points(player), awards: [] };
    return {
      rankList,
      myRank: rankList.find(row => row.rank === own?.rank) ?? unlisted,
      remainSeconds: occasion.secondsLeft(player),
    };
  }

  return { page };
}
