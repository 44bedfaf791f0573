/*
 * Splits the ranking between a podium and a list. The number of bound podium nodes decides where
 * the list begins, so both parts follow from cupNode.
 */
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { GameUtil } from '@game/client/util/GameUtil';
import type { ActRankPage } from '@game/common/proto';
import { bindAll, Node, Sprite } from '@game/engine';
import { CommonRankPage } from '../kit/CommonRankPage';
import { Activity446SubMsgMap, Activity446ViewEnum } from './Activity446Data';

/** The first three stand on a podium, and the list begins with the fourth. */
export class Activity446Rank extends CommonRankPage {
  cupNode = bindAll(Node);

  protected page = Activity446SubMsgMap[Activity446ViewEnum.RANK];

  /**
   * With three places on the podium, five players leave two rows, and three or fewer leave none.
   */
  protected override rowsOf({ rankList }: ActRankPage) {
    return rankList.slice(this.cupNode.length);
  }

  protected override initView(data: ActRankPage): void {
    super.initView(data);
    // A place nobody holds shows "nothing" in place of the portrait, and turns back if the ranking
    // shrinks.
    this.cupNode.forEach((step, place) => {
      const winner = data.rankList.at(place);
      step.get('nothing').active = !winner;
      step.get('touxiang').active = Boolean(winner);
      if (!winner) return;
      step.component(newRankItem).initRankInfo(winner, false);
      GameUtil.newLoadHead(this, step.get('touxiang/icon_mask/icon', Sprite), winner.avatar);
    });
  }
}
