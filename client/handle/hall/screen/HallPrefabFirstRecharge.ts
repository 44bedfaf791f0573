import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';

const Y = { usual: 14.6, belowTripleBadge: -1 };

/** The first-recharge badge, which makes room for the badge of a triple recharge. */
export class HallPrefabFirstRecharge extends ResourceKeepComponent {
  override onLoad(): void {
    events.on(ConstantVals.NOTIFY_REDPOINTREFRESH, this.makeRoom, this);
  }

  private makeRoom(key: string, isOn: boolean): void {
    if (key === 'payThree') this.node.y = isOn ? Y.belowTripleBadge : Y.usual;
  }
}
