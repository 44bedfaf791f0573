/*
 * Feeds the inherited ranking page with the listed rows and the player's own record, giving both
 * the snowman's level under the name points.
 */
import type { BingXueRankItem, BingXueRankPageResp } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';
import { BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';

const recordOf = (item: BingXueRankItem) => ({ ...item, points: item.snowManLevel });

export class BingXueRankLayer extends StandingRankPage<BingXueRankPageResp> {
  protected page = BingXueSubMsgMap[BingXueSubContentIndex.Rank];
  protected override ranksListedOnly = true;

  protected rowsOf({ itemList }: BingXueRankPageResp) {
    return itemList.map(recordOf);
  }

  /**
   * Without a record of the player, the empty value is passed on unconverted.
   */
  protected ownOf({ myRank }: BingXueRankPageResp) {
    return myRank && recordOf(myRank);
  }
}
