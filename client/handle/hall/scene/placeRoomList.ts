import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { showIn } from '@game/client/res/showIn';
import type { Node } from '@game/engine';

/**
 * Puts the room list of a hall mode into its area, in the place of another one, behind a wait layer that goes whether the
 * list comes or not.
 */
export async function placeRoomList(
  owner: ResourceKeepComponent,
  path: string,
  place: { parent: Node; name: string; done(): void },
): Promise<void> {
  const { parent, name, done } = place;
  const release = holdLoadLayer();
  await showIn(owner, parent, path, { name });
  release();
  if (!parent.isValid) return;
  if (parent.child(name)) done();
  else ResourceLoadUtil.offerRetry(() => void placeRoomList(owner, path, place));
}
