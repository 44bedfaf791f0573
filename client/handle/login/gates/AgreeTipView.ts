import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/** Reminds a player who tried to log in without ticking the agreement. Its result is true if he agrees right here. */
export class AgreeTipView extends ResourceKeepComponent {
  onClickBtnRead(_: unknown, page: string): void {
    void PopLayerManger.popView(ViewConstantVals.AGREEREADVIEW, page);
  }

  onClickBtnAgree(): void {
    PopDataLayer.of(this).close(true);
  }

  onClickBtnOk(): void {
    this.onClickBtnClose();
  }

  onClickBtnClose(): void {
    PopDataLayer.of(this).close();
  }
}
