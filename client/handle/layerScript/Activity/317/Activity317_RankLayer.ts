/*
 * Fills a rank popup from the reply with which it was opened, so it sends no request of its own.
 * The player's line goes to a separate row, and the listed lines become new rows in the order in
 * which they came. Both pass their score through floorPoints, so that the figures are cut alike.
 */
import { MedalRankLayer } from '@game/client/handle/Game/roomPlay/MedalRankLayer';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Node, Prefab } from '@game/engine';
import { ViewConstantVals_317 } from './Activity317_Constant';
import { floorPoints } from './floorPoints';

/**
 * Goes to showOwn with the own row. It doesn't limit the list, which gets a row for each line of
 * the reply.
 */
const LAST_PLACE = 20;

/** The rank of the boss fights. */
export class Activity317_RankLayer extends MedalRankLayer {
  rankItemPrefab = bind(Prefab);
  rankContent = bind(Node);
  ownRow = bind(Node);

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals_317.RankLayer);
  }

  override onLoad(): void {
    const { score, myRank, myReward, rankingList } = this.view.data;
    const own = { rank: myRank, nickname: GameUtil.userInfo.szNickName, points: floorPoints(score), awards: myReward };
    this.showOwn(this.ownRow, own, LAST_PLACE);
    for (const line of rankingList)
      this.setRankItem(this.rankContent.addChild(this.rankItemPrefab.instantiate()), {
        ...line,
        points: floorPoints(line.score),
      });
  }

  clickClose(): void {
    this.view.close();
  }
}
