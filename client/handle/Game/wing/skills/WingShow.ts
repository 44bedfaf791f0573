import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { type Node, type Point, Prefab } from '@game/engine';

const RES = '/fish/game/wing/res/';

export const baseOf = (chairId: number): Point =>
  GameUtil.isMyChair(chairId) ? ConstantVals.CANNON_BASEPOS : ConstantVals.CANNON_TOPBASEPOS;

/** The recycled nodes of one of a show's prefabs. */
class PiecePool {
  private nodes?: MyNodePool;

  constructor(
    private readonly name: string,
    private readonly maxSize: number,
  ) {}

  /** False when its prefab can't be loaded. */
  async load(owner: ResourceKeepComponent): Promise<boolean> {
    const prefab = this.nodes ? null : await owner.load(`${RES}skill/${this.name}`, Prefab);
    if (prefab) this.nodes ??= new MyNodePool({ prefab, maxSize: this.maxSize });
    return this.nodes !== undefined;
  }

  /** Puts a piece on the stage for as long as `play` takes. */
  async stage(parent: Node, at: Point, play: (node: Node) => Promise<unknown>): Promise<void> {
    if (!this.nodes) return;
    const node = this.nodes.get();
    node.position = at;
    await play(parent.addChild(node));
    this.nodes.put(node);
  }

  destroy(): void {
    this.nodes?.destroy();
  }
}

/** The show of a wing's skill. Its pieces load when it first plays, and are recycled. */
export abstract class WingShow extends ResourceKeepComponent {
  private readonly pools: PiecePool[] = [];

  override onDestroy(): void {
    for (const pool of this.pools) pool.destroy();
  }

  protected poolOf(prefab: string, maxSize: number): PiecePool {
    const pool = new PiecePool(prefab, maxSize);
    this.pools.push(pool);
    return pool;
  }

  /** False when a piece can't be loaded, or the room was left meanwhile. */
  protected async init(): Promise<boolean> {
    const loaded = await Promise.all(this.pools.map(pool => pool.load(this)));
    return this.isValid && loaded.every(Boolean);
  }

  protected sound(name: string): void {
    MusicManger.playEffectAt(`${RES}sound/${name}`);
  }
}
