import { ClaimStatus, TaskState } from '@game/common/data/claims';
import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import { type Family, merged } from './awards';

export interface Goal {
  id: number;
  need: number;
  awards: readonly Award[];
}

export { ClaimStatus };

/** The same for the pages that count from 0. */
export const STATE_FROM_0 = {
  [ClaimStatus.UNFINISHED]: TaskState.Unfinished,
  [ClaimStatus.CLAIMABLE]: TaskState.Collectable,
  [ClaimStatus.CLAIMED]: TaskState.Collected,
};

interface Claims<Row> extends Family {
  goals: readonly Row[];
  progress(player: Player, goal: Row): number;
  onClaimed?(player: Player, goal: Row): void;
}

/** Goals that each pay once when they are reached: milestones, and the ground of tasks. */
export function claims<Row extends Goal>(kit: Kit, { key = 'claims', per, goals, progress, onClaimed }: Claims<Row>) {
  const claimedBy = kit.state((): number[] => [], { key, per });

  function statusOf(player: Player, goal: Row) {
    if (claimedBy(player).includes(goal.id)) return ClaimStatus.CLAIMED;
    return progress(player, goal) >= goal.need ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED;
  }

  const dueTo = (player: Player) => goals.filter(goal => statusOf(player, goal) === ClaimStatus.CLAIMABLE);

  function pay(player: Player, due: readonly Row[]): Award[] {
    if (due.length === 0) throw new Refusal(Refusal.NOT_DUE);
    for (const goal of due) {
      claimedBy(player).push(goal.id);
      player.wallet.give(...goal.awards);
      onClaimed?.(player, goal);
    }
    return merged(due.flatMap(goal => goal.awards));
  }

  return {
    rows: (player: Player) =>
      goals.map(goal => ({
        ...goal,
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
    isDue: (player: Player) => dueTo(player).length > 0,
    areAllClaimed: (player: Player) => goals.every(goal => claimedBy(player).includes(goal.id)),
    /** Lets every goal pay once more. Its progress is up to the caller. */
    startAfresh: (player: Player) => void claimedBy(player).splice(0),
  };
}
