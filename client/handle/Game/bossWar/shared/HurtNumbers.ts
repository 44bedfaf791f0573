import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, type Action, bind, Label, type Node, type Prefab } from '@game/engine';

const START = { x: 70, y: 8 };
const TOP = 600;

export abstract class HurtNumber extends ResourceKeepComponent {
  p_hurt = bind(Label);
}

/** How a number pops up to `peak` times its size, and then rises while it fades. */
export const flightOf = (peak: number, popSeconds: number, riseSeconds: number): Action =>
  act.sequence(
    act.scaleTo(popSeconds, peak),
    act.scaleTo(0.08, 1),
    act.parallel(act.moveTo(riseSeconds, { x: START.x, y: TOP }), act.fadeOut(0.6)),
  );

/** The damage of the player's own hits. Each prefab has a pool, in which a node's name tells whether it is free. */
export abstract class HurtNumbers extends WebsocketComponent {
  protected abstract readonly flight: Action;

  private readonly _runningTag = '1';
  private readonly _overTag = '0';
  private readonly pools = new Map<Prefab, Node[]>();

  protected takeNumber(prefab: Prefab): Node {
    const pool = this.pools.get(prefab) ?? [];
    const free = pool.find(({ name }) => name === this._overTag);
    if (free) return free;
    const node = this.node.addChild(prefab.instantiate());
    this.pools.set(prefab, [...pool, node]);
    return node;
  }

  protected async fly(node: Node, damage: number): Promise<void> {
    node.component(HurtNumber).p_hurt.string = `-${damage}`;
    Object.assign(node, { name: this._runningTag, position: START, scale: 0.01, opacity: 255, active: true });
    await node.perform(this.flight);
    Object.assign(node, { name: this._overTag, active: false });
  }
}
