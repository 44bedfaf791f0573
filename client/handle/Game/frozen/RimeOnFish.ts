import { bind, Component, type Node, Prefab } from '@game/engine';
import type { Fish } from '../fish/Fish';
import { layers } from '../layers';

/** How much of a fish's length its rime covers. */
const COVER = 0.9;
/** So many fish get their rime in one frame: it spreads over the sea, and no frame makes all of it. */
const GROWN_A_FRAME = 6;

/** Rime on each fish while the ice holds the room. It goes with the fish. */
export class RimeOnFish extends Component {
  rime = bind(Prefab);

  private readonly rimes = new Map<Fish, Node>();

  override update(): void {
    const living = new Set(layers.fish()?.livingFish);
    for (const [fish, rime] of this.rimes) {
      if (living.has(fish)) continue;
      rime.destroy();
      this.rimes.delete(fish);
    }
    const bare = [...living].filter(fish => !this.rimes.has(fish));
    for (const fish of bare.slice(0, GROWN_A_FRAME)) this.grow(fish);
    for (const [fish, rime] of this.rimes) rime.position = this.node.fromWorld(fish.node.worldPosition);
  }

  private grow(fish: Fish): void {
    const rime = this.node.addChild(this.rime.instantiate());
    rime.scale = (COVER * Math.max(fish.node.width, fish.node.height)) / rime.width;
    this.rimes.set(fish, rime);
  }
}
