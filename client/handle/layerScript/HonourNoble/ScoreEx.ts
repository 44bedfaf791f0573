/*
 * Shows what noble score can buy. Each time it is enabled it asks for the page of its own shelf,
 * and initView draws from the answer the score held and one row for each exchange.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { NobleOpt, NobleShelf } from '@game/common/data/nobles';
import type { NobleExchangePageRes } from '@game/common/proto';
import { bind } from '@game/engine';
import { HonourNobleEx } from './HonourNobleEx';

/** Noble score for goods. */
export class ScoreEx extends HonourNobleEx {
  myScore = bind(AwardIconComponent);

  protected pageType = NobleShelf.SCORE_GOODS;
  protected exchangeType = NobleOpt.SCORE_GOODS;

  override onEnable(): void {
    this.reqExchangePageInfo(this.pageType);
  }

  initView({ have, exchanges }: NobleExchangePageRes): void {
    this.myScore.setIcon(have?.id, have?.count);
    this.beanView.numItems = exchanges.length;
  }
}
