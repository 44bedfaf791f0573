import * as act from '../actions/act';
import { Node } from '../core/Node';
import { snapshots } from '../core/snapshots';
import { Sprite } from './Sprite';

const FADE = act.sequence(act.fadeOut(0.1), act.destroySelf());

/** Lets a picture of the node fade away in its place. The node itself may go or be hidden at once. */
export function leaveAfterimage(node: Node): void {
  const still = node.parent && node.activeInHierarchy ? snapshots.hold(node) : null;
  if (!still) return;
  const { x, y, width, height } = still.place;
  const image = new Node('afterimage');
  image.position = node.toParent({ x: x + width / 2, y: y + height / 2 });
  image.setScale(node.scaleX, node.scaleY);
  image.addComponent(Sprite, { spriteFrame: still.frame }).whenDestroyed(still.forget);
  node.parent?.addChild(image, node.zIndex);
  image.run(FADE);
}
