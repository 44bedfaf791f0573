import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Node } from '@game/engine';
import { AssetRelease } from '../fish/factory/AssetRelease';
import { getFishPerPath } from '../fish/factory/fishFactory';

/** These would act as if the fish were in the room. */
const SCRIPTS = ['Fish', 'fish112', 'EmperorsVoice'];

/** Shows a living fish of the kind, as large as the holder, for as long as the owner lives. */
export function showFishCopy(owner: ResourceKeepComponent, kind: number, holder: Node): Promise<Node | null> {
  AssetRelease.instance.addRetainFish(kind);
  owner.whenDestroyed(() => AssetRelease.instance.delRetainFish(kind));
  return owner.spawn(getFishPerPath(kind).path, {
    parent: holder,
    setup(copy) {
      for (const script of SCRIPTS) copy.getComponent(script)?.destroy();
      copy.child('badge')?.destroy();
      copy.scale = Math.min(holder.width / copy.width, holder.height / copy.height);
    },
  });
}
