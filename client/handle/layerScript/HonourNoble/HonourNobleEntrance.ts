import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, events, Node } from '@game/engine';
import { HonourNobleConfig } from './HonourNobleConfig';

/** A noble button for any prefab: it opens the centre and shows its red point. */
export class HonourNobleEntrance extends Component {
  nobleNode = bind(Node);
  icon = bind(Node);
  rpNode = bind(Node);

  override onLoad(): void {
    events.on(HonourNobleConfig.Event.NOBLE_RP, this.initNobleRp, this);
  }

  initNobleRp(isRed: boolean): void {
    this.rpNode.active = isRed;
  }

  clickNobleIconCb(): void {
    open(ViewConstantVals.HONOUR_NOBLE);
  }
}
