import { propRecordOf } from '@game/common/data/catalogue';
import { PackState, PassState } from '@game/common/data/claims';
import { type Award, PropId } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import { type Family, type Give, giveToWallet, merged } from './awards';
import { mailLeftovers } from './leftovers';
import { type NumberedPack, packs } from './packs';
import { pricesFor } from './prices';
import { refundRest } from './refund';
import { withoutDoubles } from './wardrobe';

interface Line {
  awardsAt(level: number): readonly Award[];
  /** The pack that unlocks the line. */
  pack?: NumberedPack;
  /** Whether the player meets the line's other conditions, such as a VIP level. */
  isFor?(player: Player): boolean;
}

/** A prop that raises the level when the player uses it. */
interface Fuel {
  id: number;
  exp: number;
  /** Counts what the player has used, unless the pass goes by what was spent. Returns what it pays besides. */
  onUsed?(player: Player, count: number): readonly Award[];
}

interface Pass extends Family {
  levels: number;
  expPerLevel: number;
  exp(player: Player): number;
  /** A prop that raises the level. What a player has left at the end still raises his, if it takes him to the next. */
  fuel?: Fuel;
  /** The free line, and up to two more. */
  lines: readonly Line[];
  /** A pack that unlocks all lines at once. */
  bundle?: NumberedPack;
  give?: Give;
}

/** A track of levels from 1, at which everybody starts. Its `info` serves as a `CmTxz1Info` and as a `CmTxz2Info`. */
export function pass(
  kit: Kit,
  { key = 'pass', per, levels, expPerLevel, exp, fuel, lines, bundle, give = giveToWallet }: Pass,
) {
  const claimedBy = kit.state((): string[] => [], { key, per });
  const singles = lines.flatMap(({ pack }) => pack ?? []);
  const has = (player: Player, pack?: NumberedPack) =>
    pack !== undefined && kit.world.mall.bought(player, String(pack.id)) > 0;
  /** Nobody pays for a line twice: a player with the bundle can't buy a single pack, and the other way round. */
  const isRuledOut = (player: Player, pack: NumberedPack) =>
    pack === bundle ? singles.some(single => has(player, single)) : has(player, bundle);
  const onSale = bundle ? [...singles, bundle] : singles;
  const guarded = (pack: NumberedPack): NumberedPack => ({
    ...pack,
    check(player) {
      if (isRuledOut(player, pack)) throw new Refusal('该战令已解锁');
    },
  });
  const unlocks = packs(kit, { per, list: onSale.map(guarded) });
  const allLevels = Array.from({ length: levels }, (_, index) => index + 1);
  const levelAt = (points: number) => Math.min(levels, 1 + Math.floor(points / expPerLevel));
  const levelOf = (player: Player) => levelAt(exp(player));

  /** How much fuel the player needs to reach a level. */
  const fuelTo = (player: Player, level: number) =>
    fuel ? Math.max(0, Math.ceil(((level - 1) * expPerLevel - exp(player)) / fuel.exp)) : 0;
  /** How much fuel the player can use: none beyond the last level. */
  const usable = (player: Player) => (fuel ? Math.min(player.wallet.count(fuel.id), fuelTo(player, levels)) : 0);
  const levelAhead = (player: Player) => levelAt(exp(player) + (fuel ? fuel.exp * usable(player) : 0));

  function use(player: Player, count = usable(player)): readonly Award[] {
    if (!fuel || count === 0) return [];
    player.wallet.take({ id: fuel.id, count });
    return fuel.onUsed?.(player, count) ?? [];
  }

  function isOpen(player: Player, line?: Line): boolean {
    if (!line || line.isFor?.(player) === false) return false;
    return !line.pack || has(player, line.pack) || has(player, bundle);
  }

  /** The cells of the track: one for each level and line. */
  function cellsOf(player: Player) {
    const [reached, claimed] = [levelOf(player), claimedBy(player)];
    const open = lines.map(line => isOpen(player, line));
    return allLevels.map(level =>
      lines.map((line, index) => {
        const [name, awards] = [`${index}:${level}`, line.awardsAt(level)];
        const [can, not] = open[index] ? [PassState.CAN, PassState.NOT] : [PassState.CAN_LOCK, PassState.NOT_LOCK];
        const unclaimed = level <= reached && awards.length > 0 ? can : not;
        return { name, level, awards, state: claimed.includes(name) ? PassState.GET : unclaimed };
      }),
    );
  }

  const dueTo = (player: Player) =>
    cellsOf(player)
      .flat()
      .filter(cell => cell.state === PassState.CAN);

  function info(player: Player) {
    const curLevel = levelOf(player);
    return {
      curLevel,
      nextLevel: Math.min(levels, curLevel + 1),
      curExp: curLevel === levels ? expPerLevel : exp(player) % expPerLevel,
      needExp: expPerLevel,
      lb1State: Number(isOpen(player, lines[1])),
      lb2State: Number(isOpen(player, lines[2])),
      libaoId: lines[1]?.pack?.id,
      awardInfo: cellsOf(player).map(([free, first, second]) => ({
        level: free.level,
        lb0state: free.state,
        lb0awards: free.awards,
        lb1state: first?.state,
        lb1awards: first?.awards,
        lb2state: second?.state,
        lb2awards: second?.awards,
      })),
    };
  }

  function take(player: Player, due: ReturnType<typeof dueTo>): Award[] {
    claimedBy(player).push(...due.map(cell => cell.name));
    return merged(
      withoutDoubles(
        kit.world,
        player,
        due.flatMap(cell => cell.awards),
      ),
    );
  }

  /** Claims what is due for one level, or for all levels. */
  function claim(player: Player, level?: number): Award[] {
    const due = dueTo(player).filter(cell => !level || cell.level === level);
    if (due.length === 0) throw new Refusal('暂无可领取的奖励');
    const awards = take(player, due);
    give(player, awards);
    return awards;
  }

  // An award that no wallet holds loses its meaning when the pass ends, so it isn't mailed.
  const isLasting = ({ id }: Award) => id === PropId.SCORE || propRecordOf(id) !== undefined;
  mailLeftovers(
    kit,
    per,
    player => [...use(player, fuelTo(player, levelAhead(player))), ...take(player, dueTo(player)).filter(isLasting)],
    fuel ? [fuel.id] : [],
  );

  refundRest(kit, {
    per,
    packs: onSale,
    gainsOf(player) {
      const paidLines = lines.filter(line => line.pack && isOpen(player, line));
      const reached = allLevels.slice(0, levelOf(player));
      return paidLines.flatMap(line => reached.flatMap(level => line.awardsAt(level)));
    },
  });

  if (fuel)
    kit.when('oneMore', (answer, player, propId) => {
      if (propId === fuel.id && player.wallet.count(propId) >= fuelTo(player, levels))
        answer.obstacle = '已足够抵达最高等级';
    });

  /** The two texts of a pack: what it unlocks, and why to buy it. */
  function textsOf(player: Player, pack: NumberedPack) {
    if (pack !== bundle) return { awardDesc: `解锁${pack.name}奖励`, priceDesc: '一次解锁，整期有效' };
    const apart = singles.reduce((sum, { price }) => sum + price, 0);
    const saved = pricesFor(kit.world, player).text(apart - pack.price);
    return { awardDesc: '解锁全部奖励', priceDesc: `合购立省${saved}` };
  }

  /** The page fits a `CmTokenLibaoPage`. */
  function packPage(player: Player) {
    const stateOf = (pack: NumberedPack) => {
      if (has(player, pack) || (pack !== bundle && has(player, bundle))) return PackState.BOUGHT;
      return isRuledOut(player, pack) ? PackState.RULED_OUT : PackState.ON_SALE;
    };
    return { libaos: onSale.map(pack => ({ libaoId: pack.id, state: stateOf(pack), ...textsOf(player, pack) })) };
  }

  return {
    info,
    claim,
    packPage,
    packs: unlocks.rows,
    isDue: (player: Player) => dueTo(player).length > 0,
    /** How much fuel the player can use, the level that he would reach with it, and the function that uses it. */
    usable,
    levelAhead,
    use,
  };
}
