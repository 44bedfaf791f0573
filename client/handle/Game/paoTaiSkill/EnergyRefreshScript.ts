import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Particles, ProgressBar, RichText, Sprite } from '@game/engine';

/** The own cannon's energy bar, which its seat fills. */
export class EnergyRefreshScript extends ResourceKeepComponent {
  energyPro = bind(ProgressBar);
  maxPar = bind(Particles);
  tipSpr = bind(Sprite);
  tip = bind(RichText);

  onClickDesc(): void {
    this.tipSpr.node.active = !this.tipSpr.node.active;
  }
}
