/*
 * Fills one row of a match's award table with the places it covers and their prize.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type * as Proto from '@game/common/proto';
import { bind, Label } from '@game/engine';

/** What some places of a match win. */
export class MatchAwardItemView extends ResourceKeepComponent {
  p_rank = bind(Label);
  p_content = bind(Label);

  show({ rankBegin, rankEnd, prizedesp }: Proto.MatchPrize): void {
    // A prize for place 4 alone reads 第4名, one for places 4 to 6 reads 第4名 -- 6.
    this.p_rank.string = rankBegin === rankEnd ? `第${rankBegin}名` : `第${rankBegin}名 -- ${rankEnd}`;
    this.p_content.string = ` ${prizedesp.replaceAll('\n', ' ')}`;
  }
}
