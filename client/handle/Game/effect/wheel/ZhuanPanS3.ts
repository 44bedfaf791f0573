import { FishDescription } from '@game/client/handle/Game/fish/FishDescription';
import { FishRecord } from '@game/client/handle/Game/fish/FishRecord';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { assets, bind, bindOptional, Node, Skeleton } from '@game/engine';

/** Lets the caught fish itself swim in a wheel. */
export class ZhuanPanS3 extends ResourceKeepComponent {
  /** Its children hold one kind each, and are named "fish" and the kind. */
  icon = bind(Node);
  /** Stands in for a kind that has no body to show. */
  emblem = bindOptional(Node);

  set Icon(fishType: number) {
    const name = `fish${fishType}`;
    const { path } = FishDescription.getFishPerPath(fishType);
    const holder = assets.exists(path) ? this.icon.child(name) : null;
    for (const child of this.icon.children) child.active = child === holder;
    if (this.emblem) this.emblem.active = !holder;
    if (holder?.children.length === 0) void this.fill(holder, path, `${name}run1`);
  }

  private async fill(holder: Node, path: string, clip: string): Promise<void> {
    // Without its script the fish is a picture only, deaf to what happens in the sea.
    const setup = (fish: Node) => fish.getComponent(FishRecord)?.destroy();
    const fish = await this.spawn(path, { parent: holder, name: 'fish', sameName: 'keep', setup });
    const skeleton = fish?.getComponent(Skeleton);
    if (skeleton?.hasAnimation(clip)) skeleton.setAnimation(0, clip, true);
  }
}
