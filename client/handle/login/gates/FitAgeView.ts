import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Component } from '@game/engine';

/** Tells for which ages the game is meant. */
export class FitAgeView extends Component {
  clickClose(): void {
    PopDataLayer.of(this).close();
  }
}
