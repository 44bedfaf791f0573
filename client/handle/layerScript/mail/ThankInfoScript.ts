/*
 * Shows the details of a gift that were handed over when the dialog opened, and reports a yes
 * through an event. It sends nothing to the server itself: whoever listens to SURETHINKINFO does
 * that.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Label, bind, events } from '@game/engine';

/** Asks the giver to confirm who gets what. */
export class ThankInfoScript extends ResourceKeepComponent {
  idLab = bind(Label);
  nameLab = bind(Label);
  propLab = bind(Label);
  cntLab = bind(Label);
  leftCntLab = bind(Label);

  override start(): void {
    const {
      id = '',
      name = '',
      propName = '',
      count: amount = '',
      leftCount = 0,
    } = PopDataLayer.of(this, ViewConstantVals.THANKINFOLAYER).data;
    this.idLab.string = id;
    this.nameLab.string = name;
    this.propLab.string = propName;
    this.cntLab.string = amount;
    this.leftCntLab.string = `${leftCount}`;
  }

  onClickSure(): void {
    // Only this path emits the event. A plain cancel closes the view without it, and so nothing is
    // given.
    events.emit(ConstantVals.SURETHINKINFO);
    this.onClickCancel();
  }

  onClickCancel(): void {
    closeViews(ViewConstantVals.THANKINFOLAYER);
  }
}
