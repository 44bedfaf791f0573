/*
 * Shows one badge at a time for a single seat, replacing the former one and dropping any that
 * finishes loading too late.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Node } from '@game/engine';
import { CannonData, type CannonStateEnum } from '../CannonData';

const INSET = 25;

/** The badge over one seat that tells where its player is. */
export class StateBadge {
  private node: Node | null = null;
  private changes = 0;

  constructor(
    private readonly owner: ResourceKeepComponent,
    private readonly isBottom: boolean,
  ) {}

  async show(state: CannonStateEnum, anchor: Node): Promise<void> {
    const change = ++this.changes;
    const badge = CannonData.instance.cannonStateConfig[state];
    this.node?.destroy();
    if (!badge) return;
    const at = { x: 0, y: this.isBottom ? INSET : -INSET };
    const node = await this.owner.spawn(badge.path, { parent: anchor, name: badge.name, at, zIndex: 1 });
    // If a second call comes while the first still loads, changes is 2 and the first, holding 1,
    // destroys its own node.
    if (change === this.changes) this.node = node;
    else node?.destroy();
  }
}
