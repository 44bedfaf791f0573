/*
 * Shows the text that was handed to the layer when it opened and closes on a click; the text comes
 * ready-made.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Component, Label } from '@game/engine';
import { BingXueViewConstantVals } from './BingXueConstanVals';

/** Tells how a snowman contest has ended. */
export class BingXueDaZuoZhanPkAward extends Component {
  label = bind(Label);

  override onLoad(): void {
    this.label.string = PopDataLayer.of(this, BingXueViewConstantVals.PKEndLayer).data;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
