import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, events, host, Label, Node, Sprite } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { SPIN } from './LoadDataLayer';

export const CLOSE_LOAD_LAYERS = 'closeResLoadLayer';

const GIVE_UP_AFTER_SECONDS = 31;

/** Shows how far a view's load has come; when it fails or drags on, offers to reload the game or to give up. */
export class ResLoadLayer extends ResourceKeepComponent {
  p_loadNode = bind(Node);
  p_loadEndNode = bind(Node);
  p_loading = bind(Sprite);
  resourceLabel = bind(Label);

  override onLoad(): void {
    const offerToGiveUp = () => this.setNodeVisible(true);
    events.on(CLOSE_LOAD_LAYERS, this.cancelClick, this);
    events.on(ConstantVals.RESOURCE_LOADING_SHOW_REFRESH, offerToGiveUp, this);
    this.scheduleOnce(offerToGiveUp, GIVE_UP_AFTER_SECONDS);
    this.p_loading.node.run(SPIN);
    this.setNodeVisible(false);
  }

  setTips(text: string): void {
    this.resourceLabel.string = text;
  }

  setNodeVisible(showsGiveUp: boolean): void {
    this.p_loadEndNode.active = showsGiveUp;
    this.p_loadNode.active = !showsGiveUp;
  }

  reloadClick(): void {
    host.reload();
  }

  cancelClick(): void {
    this.node.destroy();
  }
}
