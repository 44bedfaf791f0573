import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Animation, Component } from '@game/engine';

/** On the animated node of an award view. Its clip calls it to rest, and at the end to close the view. */
export class RunLightScript extends Component {
  pause(): void {
    this.node.component(Animation).stop();
  }

  aniEnd(): void {
    this.node.active = false;
    if (this.node.name === 'dova_congratulations1') closeViews(ViewConstantVals.DRAGONTREASURERESULT);
    if (this.node.name === 'yqs_gxhd_1') closeViews(ViewConstantVals.MONEYTREEAWARD);
  }
}
