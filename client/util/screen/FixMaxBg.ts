import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { host } from '@game/engine';
import { bMaxSize } from '../gameutil/device';

const ENLARGED = 1.1;
const WIDENED_ONLY = ['318bg', 'giftBg', 'IndianaMainBack'];

/** Enlarges a background to fill the extra-wide screen of a packaged app. */
export class FixMaxBg extends ResourceKeepComponent {
  override start(): void {
    if (!host.device.native || !bMaxSize()) return;
    this.node.scaleX = ENLARGED;
    this.node.scaleY = WIDENED_ONLY.includes(this.node.name) ? 1 : ENLARGED;
  }
}
