import { Option } from '@game/common/data/activity447';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { goldMissiles, silverMissiles } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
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
  4: score(8000),
  5: silverMissiles(1),
  6: goldMissiles(1),
};

/** A board on which two dragons of one level become one of the next. */
export function merging(kit: EventKit): Play {
  const cost = amountOf(props.CALL.id)(1);
  const held = (player: Player) => player.wallet.count(props.CALL.id);
  /** The levels of its cells, 0 for an empty one. */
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

  mailLeftovers(kit, undefined, player => {
    const { levels } = boardOf(player);
    // What is worth nothing yet merges as far as it goes.
    let merged = 0;
    for (let level = 1; level < LEAST_TO_EXCHANGE; level++)
      merged = Math.floor((merged + levels.filter(it => it === level).length) / 2);
    const due = [...levels, ...Array<number>(merged).fill(LEAST_TO_EXCHANGE)].flatMap(level => WORTH[level] ?? []);
    levels.fill(0);
    return due;
  });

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
