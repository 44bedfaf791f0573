import { ResKeeper } from '@game/client/res/ResKeeper';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { SpawnOptions } from '@game/client/res/spawn';
import { Animation, assets, type Node, Prefab, WORLD_CENTRE } from '@game/engine';

/** What a show calls when its time has come: to fly the coins, to open the wheel. */
export type ShowCall = (() => unknown) | null | undefined;

export function callEach(...calls: ShowCall[]): void {
  for (const call of calls) call?.();
}

/** Puts shows on the window-effect layer, in the middle unless told otherwise. A named show replaces its namesake. */
export class ShowStage {
  constructor(private readonly layer: () => Node) {}

  /** The show itself holds its pictures, which are large: they go when it ends. */
  async open(path: string, options: SpawnOptions = {}): Promise<Node | null> {
    const layer = this.layer();
    const loader = layer.addComponent(ResourceKeepComponent);
    const setup = (show: Node) => {
      if (options.name) this.close(options.name);
      show.addComponent(ResKeeper).cacheAsset(assets.get(path, Prefab) as Prefab);
      return options.setup?.(show);
    };
    const show = await loader.spawn(path, { parent: layer, at: WORLD_CENTRE, ...options, setup });
    loader.destroy();
    return show;
  }

  /** Ends a show as if it had played out, since a win may wait for that. */
  close(name: string): void {
    const show = this.layer().child(name);
    show?.getComponent(Animation)?.stop();
    show?.destroy();
  }
}
