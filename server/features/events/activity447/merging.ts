import { Option } from '@game/common/data/activity447';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { multiplied } from '../../../families/awards';
import type { EventKit } from '../../../families/event';
import { goldMissiles, silverMissiles } from '../../../families/goods';
import { mailLeftovers, partOf } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import type { Play } from './Play';

const CELLS = 9;
const TOP_LEVEL = 6;
const LEAST_TO_EXCHANGE = 3;
/** What a call brings, by its level. A dragon is worth twice as much as one of the level below, and a little more. */
const CALLED = [
  { level: 1, weight: 80 },
  { level: 2, weight: 17 },
  { level: 3, weight: 3 },
];
const WORTH: Record<number, Award> = {
  3: score(3500),
  4: score(7250),
  5: silverMissiles(1),
  6: goldMissiles(1),
};

/** A board on which two dragons of one level become one of the next. */
export function merging(kit: EventKit): Play {
  const cost = amountOf(props.CALL.id)(1);
  const held = (player: Player) => player.wallet.count(props.CALL.id);
  /** The level of the dragon in each cell, or 0 for an empty cell. */
  const boardOf = kit.state(() => ({ levels: Array.from({ length: CELLS }, () => 0) }), { key: 'dragons' });

  function call(player: Player): Award[] {
    const { levels } = boardOf(player);
    const free = levels.indexOf(0);
    if (free < 0) throw new Refusal('没有空位了，请先合成或兑换神龙');
    player.wallet.take(cost);
    levels[free] = kit.world.dice.weighted(CALLED).level;
    return [];
  }

  function merge(player: Player, way: number): Award[] {
    const { levels } = boardOf(player);
    const [from, to] = [Math.floor(way / 10), way % 10];
    const level = levels[from];
    if (from === to || !level || level !== levels[to]) throw new Refusal('只有相同等级的神龙才能合成');
    if (level === TOP_LEVEL) throw new Refusal('已至最大等级');
    levels[from] = 0;
    levels[to] = level + 1;
    return [];
  }

  function exchange(player: Player, cell: number): Award[] {
    const { levels } = boardOf(player);
    const award = (levels[cell] ?? 0) >= LEAST_TO_EXCHANGE && WORTH[levels[cell]];
    if (!award) throw new Refusal('该神龙不可兑换');
    levels[cell] = 0;
    player.wallet.give(award);
    return [award];
  }

  /** Merges all dragons as far as they go. Those that are too small to be exchanged pay as a part of a larger one. */
  function takeStakes(player: Player): Award[] {
    const { levels } = boardOf(player);
    const counts = Array.from({ length: TOP_LEVEL + 1 }, (_, level) => levels.filter(it => it === level).length);
    for (let level = 1; level < TOP_LEVEL; level++) {
      counts[level + 1] += Math.floor(counts[level] / 2);
      counts[level] %= 2;
    }
    levels.fill(0);
    return counts.flatMap((count, level) => {
      if (level === 0 || count === 0) return [];
      if (level < LEAST_TO_EXCHANGE) return partOf([WORTH[LEAST_TO_EXCHANGE]], 2 ** (level - LEAST_TO_EXCHANGE));
      return multiplied(WORTH[level], count);
    });
  }

  mailLeftovers(kit, undefined, takeStakes);

  kit.page(CmdCode.DRAGON_COMPARE_PAGE, buildProto.DragonNewYearComparePageRes, player => ({
    exchange: Object.entries(WORTH).map(([level, award]) => ({ id: Number(level), award })),
    cost: { ...cost, myCount: held(player) },
    card: boardOf(player).levels.flatMap((count, id) => (count > 0 ? { id, count } : [])),
  }));

  return {
    isDue: player => held(player) > 0 && boardOf(player).levels.includes(0),
    turns: { [Option.CALL]: call, [Option.MERGE]: merge, [Option.EXCHANGE]: exchange },
  };
}
