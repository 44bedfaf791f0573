import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, events, host, Label, Node, Sprite } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { SPIN } from './LoadDataLayer';

export const CLOSE_LOAD_LAYERS = 'closeResLoadLayer';

/** Shows how far a view's load has come; when it fails or drags on, offers to reload the game or to give up. */
export class ResLoadLayer extends ResourceKeepComponent {
  p_loadNode = bind(Node);
  p_loadEndNode = bind(Node);
  p_loading = bind(Sprite);
  resourceLabel = bind(Label);

  /** Whole seconds: the offer comes once more than these have passed. */
  private readonly _maxAwaitTime = 30;

  override onLoad(): void {
    const offerToGiveUp = () => this.setNodeVisible(true);
    events.on(CLOSE_LOAD_LAYERS, this.cancelClick, this);
    events.on(ConstantVals.RESOURCE_LOADING_SHOW_REFRESH, offerToGiveUp, this);
    this.scheduleOnce(offerToGiveUp, this._maxAwaitTime + 1);
    // A player who is back online tries again by touching the same thing.
    events.on(ConstantVals.LOGINSCUESS, () => this.p_loadEndNode.active && this.cancelClick(), this);
    this.p_loading.node.run(SPIN);
    this.setNodeVisible(false);
  }

  setTips(text: string): void {
    this.resourceLabel.string = text;
  }

  setNodeVisible(showsGiveUp: boolean): void {
    this.p_loadEndNode.active = showsGiveUp;
    this.p_loadNode.active = !showsGiveUp;
    if (showsGiveUp) this.node.opacity = 255;
  }

  reloadClick(): void {
    // Without a network, a browser would show its error page in place of the game. The dialog says to look after it.
    if (host.networkKind() !== 'none') host.reload();
  }

  cancelClick(): void {
    this.node.destroy();
  }
}
