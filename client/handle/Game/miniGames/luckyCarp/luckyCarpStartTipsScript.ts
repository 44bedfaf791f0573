/*
 * Puts the choice to the player under a ten-second countdown. Betting closes the popup with the
 * result true; declining, or letting the time run out, calls holdSeat(false), cashes out and only
 * then closes, without a result.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, RichText } from '@game/engine';
import { countDownIn } from '../countDownIn';
import { holdSeat } from '../TablePlayLayer';
import { cashOut } from './cashOut';
import { views } from './views';

/** Bet the catch, or take it as it is. */
export class luckyCarpStartTipsScript extends WebsocketComponent {
  p_multipleLb = bind(Label);
  p_cutDowntipsLb = bind(RichText);

  private hasGivenUp = false;

  private get view() {
    return PopDataLayer.of(this, views.LUCKCARPSTARTTIPSVIEW);
  }

  override onLoad(): void {
    this.p_multipleLb.string = this.view.data.tips;
    countDownIn(this.node, this.p_cutDowntipsLb, { seconds: 10, words: '放弃翻倍', atZero: () => this.closeClick() });
  }

  startGame(): void {
    if (!this.hasGivenUp) this.view.close(true);
  }

  async closeClick(): Promise<void> {
    if (this.hasGivenUp) return;
    // Set before the await, so a second tap or the countdown can't cash out twice, and startGame
    // does nothing while the cash-out runs.
    this.hasGivenUp = true;
    holdSeat(false);
    await cashOut(this);
    this.view.close();
  }
}
