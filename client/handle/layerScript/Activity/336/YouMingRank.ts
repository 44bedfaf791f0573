/*
 * Adapts the rank reply to `StandingRankPage`: `items` become the rows and `myRank` the player's
 * own entry, while drawing is left to the base class.
 */
import type { YouMingRankPageResp } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';
import { YouMiingShengDiSubMsgMap, YouMingShengDiSubContentIndex } from './YouMingShengDiConstanVals';

export class YouMingRank extends StandingRankPage<YouMingRankPageResp> {
  protected page = YouMiingShengDiSubMsgMap[YouMingShengDiSubContentIndex.Rank];
  protected override ranksListedOnly = true;

  protected rowsOf({ items }: YouMingRankPageResp) {
    return items;
  }

  protected ownOf({ myRank }: YouMingRankPageResp) {
    return myRank;
  }
}
