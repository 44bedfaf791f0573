import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** The dialog of further ways to log in. No host offers them yet, and a touch says so. */
export class LoginOtherTypeView extends ResourceKeepComponent {
  click(): void {
    briefTip('敬请期待');
  }

  close(): void {
    PopDataLayer.of(this).close();
  }
}
