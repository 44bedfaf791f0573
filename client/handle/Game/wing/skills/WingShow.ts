import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { type Node, type Point, Prefab } from '@game/engine';

const RES = '/fish/game/wing/res/';

export const baseOf = (chairId: number): Point =>
  GameUtil.isMyChair(chairId) ? ConstantVals.CANNON_BASEPOS : ConstantVals.CANNON_TOPBASEPOS;

/** The show of a wing's skill. Its pieces load when it first plays, and are recycled. */
export abstract class WingShow<Piece extends string> extends ResourceKeepComponent {
  /** The names of its prefabs. */
  protected abstract readonly pieces: readonly Piece[];
  protected abstract readonly poolSize: number;

  private readonly pools = new Map<Piece, MyNodePool>();

  override onDestroy(): void {
    for (const pool of this.pools.values()) pool.destroy();
  }

  /** False when a piece can't be loaded, or the room was left meanwhile. */
  protected async init(): Promise<boolean> {
    const missing = this.pieces.filter(piece => !this.pools.has(piece));
    await Promise.all(
      missing.map(async piece => {
        const prefab = await this.load(`${RES}skill/${piece}`, Prefab);
        if (prefab && !this.pools.has(piece)) this.pools.set(piece, new MyNodePool({ prefab, maxSize: this.poolSize }));
      }),
    );
    return this.isValid && this.pools.size === this.pieces.length;
  }

  /** Puts a piece on the stage for as long as `play` takes. */
  protected async stage(piece: Piece, parent: Node, at: Point, play: (node: Node) => Promise<unknown>): Promise<void> {
    const pool = this.pools.get(piece);
    if (!pool) return;
    const node = pool.get();
    node.position = at;
    await play(parent.addChild(node));
    pool.put(node);
  }

  protected sound(name: string): void {
    MusicManger.playEffectAt(`${RES}sound/${name}`);
  }
}
