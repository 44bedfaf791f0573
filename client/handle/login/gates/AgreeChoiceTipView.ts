/*
 * Offers a choice between accepting and refusing the agreement, with links to both of its texts.
 * Accepting only emits an event, while refusing ends the game on a native device and elsewhere
 * just closes the dialog.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events, host } from '@game/engine';

/** Asks for the agreement outright, where the host requires that. */
export class AgreeChoiceTipView extends ResourceKeepComponent {
  showUserAgree(): void {
    void PopLayerManger.popView(ViewConstantVals.AGREEREADVIEW, 'ys');
  }

  hideUserAgree(): void {
    void PopLayerManger.popView(ViewConstantVals.AGREEREADVIEW, 'yh');
  }

  sureBtn(): void {
    // AgreeNodeScript listens for this, ticks its box and stores the tick, so the dialog itself
    // saves nothing.
    events.emit(ConstantVals.AGREE_READ_END);
    this.closeAgreeChoiceTipView();
  }

  /** A packaged app must not run without the agreement. */
  cancleBtn(): void {
    if (host.device.native) MySdk.ins.endGame();
    this.closeAgreeChoiceTipView();
  }

  closeAgreeChoiceTipView(): void {
    PopDataLayer.of(this).close();
  }
}
