/*
 * Fills a rich text with the `msg` of the popup's data once, on load, and closes the popup on
 * click.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';

/** A rule view whose text comes in an object. */
export class MessageRule extends ResourceKeepComponent {
  ruleRich = bind(RichText);

  override onLoad(): void {
    // The popup must be opened with data, since destructuring undefined throws.
    const { msg } = PopDataLayer.of(this).data as { msg: string };
    this.ruleRich.string = GameUtil.onGetRichText(msg);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
