import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, Label } from '@game/engine';

/** Three reels that come to rest on a fish's multiple. */
export class FishMermaidEffectView extends ResourceKeepComponent {
  p_labelAray = bindAll(Label);
  /** The digits, from the left. Set before the view is added. */
  scoreArray: readonly string[] = [];

  override onLoad(): void {
    this.p_labelAray.forEach((label, index) => (label.string = this.scoreArray[index] ?? label.string));
  }
}
