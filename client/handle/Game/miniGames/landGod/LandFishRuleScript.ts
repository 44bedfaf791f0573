/*
 * Closes the rules by itself after a countdown of 5 seconds; the card table waits for this before
 * it goes on with its first deal.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';
import { countDownIn } from '../countDownIn';

/** The rules before a player's first deal. */
export class LandFishRuleScript extends ResourceKeepComponent {
  countDown = bind(RichText);

  override onLoad(): void {
    countDownIn(this.node, this.countDown, { seconds: 5, words: '自动进入', atZero: () => this.close() });
  }

  close(): void {
    PopDataLayer.of(this).close();
  }
}
