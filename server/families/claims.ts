import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import { answerWithAwards, type Family } from './awards';

export interface Goal {
  id: number;
  need: number;
  awards: readonly Award[];
}

export const ClaimStatus = { CLAIMABLE: 1, UNFINISHED: 2, CLAIMED: 3 } as const;

interface Claims<Row> extends Family {
  goals: readonly Row[];
  progress(player: Player, goal: Row): number;
  daily?: boolean;
}

/** Goals that each pay once when they are reached: tasks, milestones, the levels of a pass. */
export function claims<Row extends Goal>(kit: Kit, { key = 'claims', command, goals, progress, daily }: Claims<Row>) {
  const claimedBy = kit.state((): number[] => [], { key, per: daily ? 'day' : 'life' });

  function statusOf(player: Player, goal: Row) {
    if (claimedBy(player).includes(goal.id)) return ClaimStatus.CLAIMED;
    return progress(player, goal) >= goal.need ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED;
  }

  const rows = (player: Player) =>
    goals.map(goal => ({ ...goal, done: Math.min(progress(player, goal), goal.need), status: statusOf(player, goal) }));

  function claim(player: Player, id: number): readonly Award[] {
    const goal = goals.find(candidate => candidate.id === id);
    if (!goal || statusOf(player, goal) !== ClaimStatus.CLAIMABLE) throw new Refusal('奖励不可领取');
    claimedBy(player).push(id);
    player.wallet.give(...goal.awards);
    return goal.awards;
  }

  answerWithAwards(kit, command, claim);
  return { rows, claim };
}
