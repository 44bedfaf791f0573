import type { Award } from '@game/common/proto';
import type { Component, Node } from '@game/engine';
import type { Gain } from './awardLists';

interface ArtifactBonus {
  cid: string | number;
  originAwards: readonly Award[];
  sqGainAwards?: readonly Award[];
  pvGainiAwards?: readonly Award[];
}

/** The artifacts' own display. It calls back with each list that is to be shown, the final one last. */
interface BonusDisplay extends Component {
  setView(bonus: ArtifactBonus, show: (gains: Gain[]) => void, final: readonly Gain[]): void;
}

/** The bonus and its display, if an opener's record holds a bonus and there is something to play it. */
export function findBonus(record: unknown, holder: Node): { bonus: ArtifactBonus; display: BonusDisplay } | null {
  const bonus = record as ArtifactBonus | undefined;
  const display = holder.getComponent<BonusDisplay>('ShenQiAwardLayerBonus');
  const hasGains = Boolean(bonus?.sqGainAwards?.length || bonus?.pvGainiAwards?.length);
  return bonus?.cid && hasGains && display ? { bonus, display } : null;
}
