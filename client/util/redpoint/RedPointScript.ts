import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { log } from '@game/engine';
import { RedPointManager } from './RedPointManager';

/** Makes its node the red dot of the key that the node is named after. */
export class RedPointScript extends ResourceKeepComponent {
  override start(): void {
    log.info('start red point = ', this.node.name);
    this.node.active = false;
    RedPointManager.putNodeByKey(this.node.name, this.node);
  }
}
