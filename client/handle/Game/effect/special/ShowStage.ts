import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { SpawnOptions } from '@game/client/res/spawn';
import { type Node, WORLD_CENTRE } from '@game/engine';

/** What a show calls when its time has come: to fly the coins, to open the wheel. */
export type ShowCall = (() => unknown) | null | undefined;

export function callEach(...calls: ShowCall[]): void {
  for (const call of calls) call?.();
}

/** Puts shows on the window-effect layer, in the middle unless told otherwise. A named show replaces its namesake. */
export class ShowStage {
  constructor(
    private readonly keeper: ResourceKeepComponent,
    private readonly layer: () => Node,
  ) {}

  open(path: string, options: SpawnOptions = {}): Promise<Node | null> {
    const sameName = options.name ? 'replace' : undefined;
    return this.keeper.spawn(path, { parent: this.layer(), at: WORLD_CENTRE, sameName, ...options });
  }

  close(name: string): void {
    this.layer().child(name)?.destroy();
  }
}
