import { MySdk } from '@game/client/sdk/MySdk';
import { Component } from '@game/engine';

/** Hides its node on the QQ-zone host: again at the start, in case its view has shown it meanwhile. */
export class QzoneHideButtonScript extends Component {
  override onLoad(): void {
    if (MySdk.ins.getIsQzone()) this.node.active = false;
  }

  override start(): void {
    this.onLoad();
  }
}
