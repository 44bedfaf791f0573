import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Particles, Prefab, ProgressBar, RichText, Sprite } from '@game/engine';

/** The own cannon's energy bar, which its seat fills. */
export class EnergyRefreshScript extends ResourceKeepComponent {
  energyPro = bind(ProgressBar);
  maxPar = bind(Particles);
  tipSpr = bind(Sprite);
  tip = bind(RichText);

  /** Loads the show ahead. The server doesn't wait for it: what it catches after the skill's time would be lost. */
  getReady(play: readonly string[]): void {
    for (const path of play) void this.load(path, Prefab);
  }

  onClickDesc(): void {
    this.tipSpr.node.active = !this.tipSpr.node.active;
  }
}
