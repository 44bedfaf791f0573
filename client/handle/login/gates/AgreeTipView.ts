import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Button } from '@game/engine';

/** Reminds a player who tried to log in without ticking the agreement. */
export class AgreeTipView extends ResourceKeepComponent {
  btn_ok = bind(Button);
  btn_close = bind(Button);

  onClickBtnOk(): void {
    this.onClickBtnClose();
  }

  onClickBtnClose(): void {
    PopDataLayer.of(this).close();
  }
}
