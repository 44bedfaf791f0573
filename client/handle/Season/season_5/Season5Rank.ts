import { GameUtil } from '@game/client/util/GameUtil';
import { type ActRankItem, buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { SeasonPlayRank } from '../plays/SeasonPlayRank';

/** The rank of the straw boats, with a podium. */
export class Season5Rank extends SeasonPlayRank {
  /** Each child is a place with an "icon" and a "name". */
  cupNode = bind(Node);

  override onLoad(): void {
    this.listen(CmdCode.SEASON_CCJJ_RANK_PAGE, buildProto.ActRankPage, ({ rankList, myRank }) => {
      this.showRanks(rankList, myRank);
      this.initCupNode(rankList);
    });
    this.sendGameMsg(CmdCode.SEASON_CCJJ_RANK_PAGE);
  }

  initCupNode(ranks: readonly ActRankItem[]): void {
    this.cupNode.children.forEach((place, index) => {
      const winner = ranks.at(index);
      place.get('name', Label).string = winner?.nickname ?? '';
      const head = place.get('icon', Sprite);
      if (winner) GameUtil.newLoadHead(this, head, winner.avatar);
      else head.spriteFrame = null;
    });
  }
}
