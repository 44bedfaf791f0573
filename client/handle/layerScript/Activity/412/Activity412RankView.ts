/*
 * Feeds the base ranking page with the rows and the player's own line, and adds a panel for the
 * winner. `initView` lets the base class draw first, then fills the panel from the first row,
 * which also stays in the list.
 */
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { GameUtil } from '@game/client/util/GameUtil';
import type { YuanXiaoRankPage } from '@game/common/proto';
import { bind, Node, Sprite } from '@game/engine';
import { RankPage } from '../kit/RankPage';
import { Activity412SubMsgMap, Activity412ViewEnum } from './Activity412Data';

/** The best cooks. The very best has a panel above the list too. */
export class Activity412RankView extends RankPage<YuanXiaoRankPage> {
  firstRank = bind(newRankItem);
  myRank = bind(Node);

  protected page = Activity412SubMsgMap[Activity412ViewEnum.RANK];

  protected get ownLine() {
    return this.myRank;
  }

  protected rowsOf({ rankInfo }: YuanXiaoRankPage) {
    return rankInfo;
  }

  protected ownOf({ myRank }: YuanXiaoRankPage) {
    return myRank;
  }

  protected override initView(data: YuanXiaoRankPage): void {
    super.initView(data);
    const winner = data.rankInfo.at(0);
    // With nobody ranked, the panel keeps what it showed before.
    if (!winner) return;
    this.firstRank.initRankInfo(winner);
    GameUtil.newLoadHead(this, this.firstRank.node.get('touxiang/icon_mask/icon', Sprite), winner.avatar);
  }
}
