import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Component } from '@game/engine';

/** Tells a player who has no chance left to sign out of turn how to get one. */
export abstract class SignShortageTips extends Component {
  /** Opens the shop for what brings a chance. */
  protected abstract goShopping(): void;

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickGoToCb(): void {
    this.clickCloseCb();
    this.goShopping();
  }
}
