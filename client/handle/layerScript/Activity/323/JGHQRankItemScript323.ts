/*
 * Fills one row of the regions' ranking. The count and the share arrive as finished text, while
 * the name is looked up here from the region's id.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Label, Sprite } from '@game/engine';
import { GuoQingView323 } from './GuoQingDefine323';
import { showPlace } from './showPlace';

interface RegionRow {
  rank: number;
  areaId: number;
  strCount: string;
  /** The region's share of the jackpot. */
  buff: string;
}

export class JGHQRankItemScript323 extends ResourceKeepComponent {
  spr_rank = bind(Sprite);
  lb_rank = bind(Label);
  lb_name = bind(Label);
  lb_zhufu_num = bind(Label);
  lb_buff = bind(Label);

  setData(row?: RegionRow): void {
    // Without a record the row keeps its former content.
    if (!row) return;
    const { rank, areaId, strCount, buff } = row;
    showPlace(this, rank, this.spr_rank, this.lb_rank, GameUtil.addStrSpace(String(rank), true));
    // Ids count from 1 and the names from 0, so region 3 takes the name at index 2.
    this.lb_name.string = GameUtil.addStrSpace(GuoQingView323.AreaName[areaId - 1], true);
    this.lb_zhufu_num.string = GameUtil.addStrSpace(strCount, true);
    this.lb_buff.string = GameUtil.addStrSpace(buff, true);
  }
}
