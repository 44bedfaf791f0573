/*
 * At load, takes its state from the manager by the keys in its node's name. After that, a refresh
 * event whose key occurs in that name makes it look at the dot nodes themselves.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindOptional, events, log, Node } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { RedPointManager } from './RedPointManager';
import { RedPointScript } from './RedPointScript';

/** A dot that is on while any dot under `p_childerNode` is. Its node's name lists their keys, joined by "|". */
export class RedPointRootScript extends ResourceKeepComponent {
  p_childerNode = bindOptional(Node);

  override onLoad(): void {
    log.info('onload red point = ', this.node.name);
    this.node.active = this.node.name.split('|').some(key => RedPointManager.getRedPointByKey(key));
    events.on(ConstantVals.NOTIFY_REDPOINTREFRESH, this.onRedPointChanged, this);
  }

  override onDestroy(): void {
    super.onDestroy();
    log.info('end red point = ', this.node.name);
  }

  private onRedPointChanged(key: string): void {
    if (!this.node.name.includes(key) || !this.node.parent || !this.p_childerNode) return;
    // The manager draws a dot's node before it raises that key's event, so the node is current
    // here. First-show dots count while they wait for their click, even if their stored state is
    // off.
    this.node.active = this.p_childerNode.getComponentsInChildren(RedPointScript).some(dot => dot.node.active);
  }
}
