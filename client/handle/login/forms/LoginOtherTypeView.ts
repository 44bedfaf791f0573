import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** The dialog of further ways to log in. No host offers them yet, and a touch says so. */
export class LoginOtherTypeView extends ResourceKeepComponent {
  click(): void {
    void ResourceLoadUtil.openTipsSml('敬请期待', { time: 2, isShielding: false });
  }

  close(): void {
    PopDataLayer.of(this).close();
  }
}
