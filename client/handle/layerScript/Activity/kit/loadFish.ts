import { FishDescription } from '@game/client/handle/Game/fish/FishDescription';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Node } from '@game/engine';

/** Puts a fish of that kind into a node, as an ornament. It throws no shadow, which would stain a page's paper. */
export function loadFish(page: ResourceKeepComponent, holder: Node, kind: number): void {
  void page.loadPreToNode(FishDescription.getFishPerPath(kind).path, holder).then(fish => {
    const shadow = fish?.find('stance/fish_0s');
    if (shadow) shadow.active = false;
  });
}
