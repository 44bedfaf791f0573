/*
 * Fills a popup's rich text with the rules passed in when it was opened. Loading picks the view
 * for the player's camp and finds the RichText inside it; start, which runs after onLoad, writes
 * the text there, or does nothing when no such label was found.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Node, RichText } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';

/** The rules, which the hub hands over. */
export class GodWarRule extends WebsocketComponent {
  private _view: Node | null = null;
  private _content?: RichText | null;

  override onLoad(): void {
    this._view = GodWarDataConfig.showViewByType(this.node, GameUtil.userInfo.Camp);
    this._content = this._view?.getComponentInChildren(RichText);
  }

  override start(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.GODWAR_RULE);
    if (this._content) this._content.string = GameUtil.onGetRichText(data);
  }

  clickClose(): void {
    PopDataLayer.of(this).close();
  }
}
