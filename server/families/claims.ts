import { ClaimStatus } from '@game/common/data/claims';
import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import { type Family, merged, periodOf } from './awards';
import { mailLeftovers, mailParts, partOf } from './leftovers';

export interface Goal {
  id: number;
  need: number;
  awards: readonly Award[];
}

export { ClaimStatus };

export interface ClaimTerms extends Family {
  /** While this returns false, nothing can be claimed, though goals may be reached. */
  isOpen?(player: Player): boolean;
  /** Called when a goal's awards are mailed. Hands over what the goal brings besides, which no mail can carry. */
  onMailed?(player: Player, id: number): void;
}

interface Claims<Row> extends ClaimTerms {
  goals: readonly Row[];
  progress(player: Player, goal: Row): number;
  /**
   * Players pay for the turns that lead to the goals, so at the end the way to the next goal is worth its part. In a
   * list with several lines of goals, each line begins with a lower goal than the last.
   */
  isPaidFor?: boolean;
  /** The award with the player's bonus. The goal's row shows it, too. */
  grown?(player: Player, award: Award): Award;
  onClaimed?(player: Player, goal: Row): void;
}

/** Goals that each pay once when they are reached: milestones, and the ground of tasks. */
export function claims<Row extends Goal>(kit: Kit, plan: Claims<Row>) {
  const { key = 'claims', per, goals, progress, isOpen = () => true, onClaimed, onMailed } = plan;
  const { grown = (_player, award) => award } = plan;
  const claimedBy = kit.state((): number[] => [], { key, per });

  function statusOf(player: Player, goal: Row) {
    if (claimedBy(player).includes(goal.id)) return ClaimStatus.CLAIMED;
    return progress(player, goal) >= goal.need ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED;
  }

  const awardsOf = (player: Player, goal: Row) => goal.awards.map(award => grown(player, award));

  const dueTo = (player: Player) =>
    isOpen(player) ? goals.filter(goal => statusOf(player, goal) === ClaimStatus.CLAIMABLE) : [];

  function take(player: Player, due: readonly Row[]): Award[] {
    for (const goal of due) {
      claimedBy(player).push(goal.id);
      onClaimed?.(player, goal);
    }
    return merged(due.flatMap(goal => awardsOf(player, goal)));
  }

  function pay(player: Player, due: readonly Row[]): Award[] {
    if (due.length === 0)
      throw new Refusal(periodOf(kit, per) === 'life' ? Refusal.NOT_DUE : Refusal.NOT_DUE_OR_MAILED);
    const awards = take(player, due);
    player.wallet.give(...awards);
    return awards;
  }

  const takeAll = (player: Player) => take(player, dueTo(player));
  mailLeftovers(kit, per, player => {
    for (const { id } of dueTo(player)) onMailed?.(player, id);
    return takeAll(player);
  });

  function partOfWay(player: Player, goal: Row, index: number): Award[] {
    const before = goals[index - 1]?.need ?? 0;
    const from = before < goal.need ? before : 0;
    const done = progress(player, goal);
    const isNext = from < done && done < goal.need;
    return isNext ? partOf(awardsOf(player, goal), (done - from) / (goal.need - from)) : [];
  }
  if (plan.isPaidFor) mailParts(kit, per, player => goals.flatMap((goal, index) => partOfWay(player, goal, index)));

  return {
    rows: (player: Player) =>
      goals.map(goal => ({
        ...goal,
        awards: awardsOf(player, goal),
        done: Math.min(progress(player, goal), goal.need),
        status: statusOf(player, goal),
      })),
    claim: (player: Player, id: number) =>
      pay(
        player,
        dueTo(player).filter(goal => goal.id === id),
      ),
    claimAll: (player: Player) => pay(player, dueTo(player)),
    /** Pays for a goal that isn't reached yet. The caller takes the price. */
    finish: (player: Player, id: number) =>
      pay(
        player,
        goals.filter(goal => goal.id === id && statusOf(player, goal) === ClaimStatus.UNFINISHED),
      ),
    /** Marks everything that is due as claimed, and returns it. The caller hands it to the player. */
    takeAll,
    isDue: (player: Player) => dueTo(player).length > 0,
    areAllClaimed: (player: Player) => goals.every(goal => claimedBy(player).includes(goal.id)),
    /** Lets every goal pay once more. The caller resets the progress. */
    startAfresh: (player: Player) => void claimedBy(player).splice(0),
  };
}
