/*
 * Shows the ranking and, above or beside it, the player's own place. The base class stores each
 * reply before it calls refreshUI, which sets the number of rows; renderEvent then fills a row by
 * its index from that stored reply, so the rows and the data agree in length.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import type { HuaDanRankPageResp } from '@game/common/proto';
import { bind, Label, List, Node, Prefab, Sprite } from '@game/engine';
import { ActType } from './GuoQingDefine323';
import { GuoQingPage323 } from './GuoQingPage323';
import { GuoQingPaiHangItem323 } from './GuoQingPaiHangItem323';
import { showProps } from './PropItemScript';
import { showPlace } from './showPlace';

export class GuoQingPaiHang323 extends GuoQingPage323<HuaDanRankPageResp> {
  rank_item_list = bind(List);
  /** The player's own line. */
  lb_rank = bind(Label);
  spr_rank = bind(Sprite);
  lb_name = bind(Label);
  lb_jifen = bind(Label);
  /** Shown when the own place brings nothing. */
  lb_jiangli = bind(Label);
  lay_my_Reward = bind(Node);
  pre_prop = bind(Prefab);

  protected readonly actType = ActType.GUO_QING_PAI_HANG;

  renderEvent(row: Node, index: number): void {
    if (!this.data) return;
    const { rank, nickname: name, points, awards } = this.data.itemList[index];
    const jifen = GameUtil.formatNumberThousands(points);
    row.component(GuoQingPaiHangItem323).setData({ rank, name, jifen, awards });
  }

  protected refreshUI({ myRank, itemList }: HuaDanRankPageResp): void {
    // A reply without an own place leaves the line as it was.
    if (myRank) this.showOwnLine(myRank);
    this.rank_item_list.numItems = itemList.length;
  }

  private showOwnLine({ rank, nickname, points, awards }: NonNullable<HuaDanRankPageResp['myRank']>): void {
    // A rank of -1 means that the player is not in the ranking and gives a text of its own; 12
    // gives "12".
    showPlace(this, rank, this.spr_rank, this.lb_rank, rank === -1 ? '未上榜' : String(rank));
    this.lb_name.string = GameUtil.addStrSpace(nickname, true);
    this.lb_jifen.string = GameUtil.addStrSpace(GameUtil.formatNumberThousands(points), true);
    this.lb_jiangli.node.active = awards.length === 0;
    this.lay_my_Reward.active = awards.length > 0;
    // toReversed works on a copy, so the stored reply keeps its order however often the line is
    // drawn.
    showProps(this.lay_my_Reward, this.pre_prop, awards.toReversed());
  }
}
