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
  /** While it says no, nothing can be claimed, though goals may be reached. */
  isOpen?(player: Player): boolean;
  /** Hands over what else a goal brings, and no mail can carry, as its awards are mailed. */
  onMailed?(player: Player, id: number): void;
}

interface Claims<Row> extends ClaimTerms {
  goals: readonly Row[];
  progress(player: Player, goal: Row): number;
  /**
   * Turns that cost something lead to the goals. At the end the way to the next one is worth its part. Where there are
   * several lines of goals, each begins with a lower one.
   */
  isPaidFor?: boolean;
  /** What an award comes to for this player, with his bonus. He reads it in the goal's row, too. */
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
    /** Pays for a goal that isn't reached yet. What that costs is up to the caller. */
    finish: (player: Player, id: number) =>
      pay(
        player,
        goals.filter(goal => goal.id === id && statusOf(player, goal) === ClaimStatus.UNFINISHED),
      ),
    /** Marks all that is due as claimed. How it gets to the player is up to the caller. */
    takeAll,
    isDue: (player: Player) => dueTo(player).length > 0,
    areAllClaimed: (player: Player) => goals.every(goal => claimedBy(player).includes(goal.id)),
    /** Lets every goal pay once more. Its progress is up to the caller. */
    startAfresh: (player: Player) => void claimedBy(player).splice(0),
  };
}
