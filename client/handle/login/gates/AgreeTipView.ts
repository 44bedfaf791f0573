import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** Reminds a player who tried to log in without ticking the agreement. */
export class AgreeTipView extends ResourceKeepComponent {
  onClickBtnOk(): void {
    this.onClickBtnClose();
  }

  onClickBtnClose(): void {
    PopDataLayer.of(this).close();
  }
}
