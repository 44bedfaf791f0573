import type { CannonWingUpgradeCannon } from '@game/common/proto';
import { bind, Component, Label, Node } from '@game/engine';
import { loadCannon } from '../../cannon/loadCannon';
import { WingDataMap } from '../WingConstanVals';

const getCannonID = (mallId: string): number => Number(mallId.replace('PT', '')) || -1;

/** Shows a cannon without bullet and net. An id without a number shows nothing. */
export function showCannon(preview: loadCannon, id: string, stage: number): void {
  const kind = getCannonID(id);
  if (kind > 0) void preview.loadCannon(kind, stage, false);
}

/** A cannon in the star page's list. */
export class CannonStarRow extends Component {
  lock = bind(Node);
  guang = bind(Node);
  starLv = bind(Label);
  cannonName = bind(Label);
  cannon = bind(loadCannon);

  show({ id, stage, star, unlock }: CannonWingUpgradeCannon, isChosen: boolean): void {
    this.lock.active = !unlock;
    this.guang.active = isChosen;
    this.starLv.string = String(star);
    this.cannonName.string = WingDataMap.cannonWingMall[id]?.name ?? '';
    showCannon(this.cannon, id, stage);
  }
}
