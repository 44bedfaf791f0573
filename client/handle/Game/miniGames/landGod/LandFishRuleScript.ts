import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';
import { countDownIn } from '../countDownIn';
import { views } from './views';

/** The rules before a player's first deal. Its data is called when it has gone. */
export class LandFishRuleScript extends ResourceKeepComponent {
  countDown = bind(RichText);

  override onLoad(): void {
    const { data: onDone } = PopDataLayer.of(this, views.LANDGODFISHRULEVIEW);
    this.whenDestroyed(() => onDone?.());
    countDownIn(this.node, this.countDown, { seconds: 5, words: '自动进入', atZero: () => this.close() });
  }

  close(): void {
    PopDataLayer.of(this).close();
  }
}
