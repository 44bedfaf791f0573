/*
 * Fills a leaderboard from one page reply. The overrides tell RankPage which command to use, where
 * the rows and the player's own record are and which node is the own line, and showRecord writes a
 * record of either kind.
 */
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { buildProto, CmdCode, type ShenHaiTanXianRank, type ShenHaiTanXianRankInfoResp } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { RankPage } from '../kit/RankPage';
import { hoursText } from './Activity408Data';

const PLACES_WITH_MEDAL = 3;

/** Who has been at sea the longest. */
export class Activity_408_rank extends RankPage<ShenHaiTanXianRankInfoResp, ShenHaiTanXianRank> {
  myRankNode = bind(Node);

  protected page = { cmdCode: CmdCode.SHTX_RANK_INFO, resp: buildProto.ShenHaiTanXianRankInfoResp };

  protected get ownLine() {
    return this.myRankNode;
  }

  protected rowsOf({ ranks }: ShenHaiTanXianRankInfoResp) {
    return ranks;
  }

  protected ownOf({ myRank }: ShenHaiTanXianRankInfoResp) {
    return myRank;
  }

  protected override showRecord(node: Node, { rank, nick, time, awards }: ShenHaiTanXianRank, isOwn: boolean): void {
    // In the list, ranks 1 to 3 pass false and rank 4 passes true; the own line passes true at
    // every rank.
    const showsNumber = isOwn || rank > PLACES_WITH_MEDAL;
    // A time of zero doesn't go through hoursText and reads '0'.
    node.component(newRankItem).initRankItemInfo(rank, nick, time ? hoursText(time) : '0', awards, showsNumber);
  }
}
