/*
 * Confirming emits SURE_COMPOSE without any data, because ComposeLayerScript keeps the order
 * itself; both buttons close the dialog.
 */
import { bind, Component, events, RichText } from '@game/engine';

export const SURE_COMPOSE = 'sureCompose';

/** Asks before the materials are spent. */
export class SureComposeScript extends Component {
  richLab = bind(RichText);

  onClickCancle(): void {
    this.node.destroy();
  }

  onClickSure(): void {
    events.emit(SURE_COMPOSE);
    this.node.destroy();
  }
}
