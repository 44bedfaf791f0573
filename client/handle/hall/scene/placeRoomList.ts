import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import type { Node } from '@game/engine';

/** Puts the room list of a hall mode into its area, once, behind a wait layer that goes whether the list comes or not. */
export async function placeRoomList(
  owner: ResourceKeepComponent,
  path: string,
  place: { parent: Node; name: string; done(): void },
): Promise<void> {
  const { parent, name, done } = place;
  await ResourceLoadUtil.openLoadLayer();
  if (!parent.child(name)) await owner.spawn(path, { parent, name, sameName: 'keep' });
  ResourceLoadUtil.closeLoadLayer();
  if (!parent.isValid) return;
  if (parent.child(name)) done();
  else ResourceLoadUtil.offerRetry(() => void placeRoomList(owner, path, place));
}
