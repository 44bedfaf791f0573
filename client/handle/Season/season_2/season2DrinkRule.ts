/*
 * Shows the rule text handed over when the view was opened, and closes through the same
 * PopDataLayer.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';

/** The drinks' rules. Without a text the prefab's own stays. */
export class season2DrinkRule extends WebsocketComponent {
  ruleContent = bind(RichText);

  override start(): void {
    const rule = PopDataLayer.of(this).data;
    // The data can be of any type, so it is checked before onGetRichText turns it into rich text.
    if (typeof rule === 'string' && rule) this.ruleContent.string = GameUtil.onGetRichText(rule);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
