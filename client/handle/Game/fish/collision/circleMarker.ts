import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Node, Sprite } from '@game/engine';

export const CIRCLE_MARKER = 'displayFishBox';
const RING = { picture: '/fish/common1/011', radius: 50 };

/** For developers: draws a collision circle on a fish or a bullet. */
export function addCircleMarker(owner: ResourceKeepComponent, { x = 0, y = 0, r = 0 }): void {
  const marker = owner.node.addChild(new Node(CIRCLE_MARKER));
  marker.setPosition(x, y);
  marker.scale = r / RING.radius;
  void owner.loadSpriteFrame(RING.picture, marker.addComponent(Sprite));
}
