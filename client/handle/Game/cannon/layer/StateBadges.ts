/*
 * Keeps one badge for each side of the table. Every replacement waits for the promise before it,
 * so a badge that is still loading is also removed before its successor appears.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Node } from '@game/engine';
import { CannonData, type CannonStateEnum } from '../CannonData';

const INSET = 25;

/** The badges over the seats that tell where their players are. */
export class StateBadges {
  // Each side's latest badge, which may still be loading.
  private _bottomCannonStateNode?: Promise<Node | null>;
  private _topCannonStateNode?: Promise<Node | null>;

  constructor(private readonly owner: ResourceKeepComponent) {}

  show(state: CannonStateEnum, isBottom: boolean, anchor: Node): void {
    // The new promise is stored at once, before anything has loaded, so that a further call queues
    // behind this one.
    if (isBottom) this._bottomCannonStateNode = this.replace(this._bottomCannonStateNode, state, anchor, INSET);
    else this._topCannonStateNode = this.replace(this._topCannonStateNode, state, anchor, -INSET);
  }

  private async replace(old: Promise<Node | null> | undefined, state: CannonStateEnum, parent: Node, y: number) {
    (await old)?.destroy();
    const badge = CannonData.instance.cannonStateConfig[state];
    return badge ? this.owner.spawn(badge.path, { parent, name: badge.name, at: { x: 0, y }, zIndex: 1 }) : null;
  }
}
