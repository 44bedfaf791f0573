/*
 * Fills one row of the ranking from a record whose score is already formatted text. A row can be
 * filled again for another player, as showProps hides the cells that are left over.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, Label, Node, Prefab, Sprite } from '@game/engine';
import { showProps } from './PropItemScript';
import { showPlace } from './showPlace';

interface PlayerRow {
  rank: number;
  name: string;
  jifen: string;
  awards: readonly Award[];
}

export class GuoQingPaiHangItem323 extends ResourceKeepComponent {
  spr_rank = bind(Sprite);
  lb_rank = bind(Label);
  lb_name = bind(Label);
  lb_jifen = bind(Label);
  lay_award = bind(Node);
  pre_prop = bind(Prefab);

  setData(row?: PlayerRow): void {
    if (!row) return;
    const { rank, name, jifen, awards } = row;
    showPlace(this, rank, this.spr_rank, this.lb_rank, GameUtil.addStrSpace(String(rank), true));
    this.lb_name.string = GameUtil.addStrSpace(name);
    // Takes the label and not the text, so the name has to be set before.
    GameUtil.onDealNickNameAddStar(this.lb_name);
    this.lb_jifen.string = GameUtil.addStrSpace(jifen, true);
    // The last award goes into the first cell: [A, B] is shown as B, A.
    showProps(this.lay_award, this.pre_prop, awards.toReversed());
  }
}
