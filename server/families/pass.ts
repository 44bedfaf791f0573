import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import { type Family, merged } from './awards';
import { type NumberedPack, packs } from './packs';

export const PassState = { CAN: 1, NOT: 2, GET: 3, CAN_LOCK: 4, NOT_LOCK: 5 } as const;

interface Line {
  awardsAt(level: number): readonly Award[];
  /** The pack that unlocks it. */
  pack?: NumberedPack;
  /** Whatever else it takes, such as a VIP level. */
  isFor?(player: Player): boolean;
}

interface Pass extends Family {
  levels: number;
  expPerLevel: number;
  exp(player: Player): number;
  /** The free line, and up to two more. */
  lines: readonly Line[];
}

/** A track of levels from 1, at which everybody starts. Its `info` serves as a `CmTxz1Info` and as a `CmTxz2Info`. */
export function pass(kit: Kit, { key = 'pass', per, levels, expPerLevel, exp, lines }: Pass) {
  const claimedBy = kit.state((): string[] => [], { key, per });
  const unlocks = packs(kit, { per, list: lines.flatMap(({ pack }) => pack ?? []) });
  const allLevels = Array.from({ length: levels }, (_, index) => index + 1);
  const levelOf = (player: Player) => Math.min(levels, 1 + Math.floor(exp(player) / expPerLevel));

  function isOpen(player: Player, line?: Line): boolean {
    if (!line || line.isFor?.(player) === false) return false;
    return !line.pack || kit.world.mall.bought(player, String(line.pack.id)) > 0;
  }

  /** For each level, a cell for each line. */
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

  /** Without a level, all that is due. */
  function claim(player: Player, level?: number): Award[] {
    const due = dueTo(player).filter(cell => !level || cell.level === level);
    if (due.length === 0) throw new Refusal('暂无可领取的奖励');
    const awards = merged(due.flatMap(cell => cell.awards));
    claimedBy(player).push(...due.map(cell => cell.name));
    player.wallet.give(...awards);
    return awards;
  }

  return { info, claim, packs: unlocks.rows, isDue: (player: Player) => dueTo(player).length > 0 };
}
