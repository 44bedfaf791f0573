import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Award, DragonCost, DragonPool } from '@game/common/proto';
import { bind, bindAll, Node, Sprite, SpriteFrame } from '@game/engine';
import { DragonPlay } from './DragonPlay';

/** A play that shows what can be won in it, the special awards first. */
export abstract class PoolPlay<Data extends { cost: DragonCost | null }> extends DragonPlay<Data> {
  /** Its children are the cells of the pool. */
  p_node = bind(Node);
  /** The frames of a plain and of a special award. */
  p_spf = bindAll(SpriteFrame);
  p_useNode = bind(AwardIconComponent);
  p_costNodes = bind(AwardIconComponent);

  protected _awardPool: readonly Award[] = [];

  protected abstract poolOf(data: Data): DragonPool | null;

  protected initView(data: Data): void {
    const { superAward = [], normalAward = [] } = this.poolOf(data) ?? {};
    this._awardPool = [...superAward, ...normalAward];
    this.p_node.children.forEach((cell, index) => {
      const award = this._awardPool.at(index);
      cell.component(Sprite).spriteFrame = this.p_spf[Number(index < superAward.length)];
      cell.component(AwardIconComponent).setIcon(award?.id, award?.count, true);
    });
    const { id, count, myCount } = data.cost ?? {};
    this.p_useNode.setIconCustomCount(id, String(myCount));
    this.p_costNodes.setIconCustomCountPrefix(id, count, { prefix: 'x' });
  }
}
