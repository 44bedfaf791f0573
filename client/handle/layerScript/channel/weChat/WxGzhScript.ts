import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** Points to the public account where WeChat allows no payment. */
export class WxGzhScript extends ResourceKeepComponent {
  colseEvetn(): void {
    PopDataLayer.of(this).close();
  }
}
