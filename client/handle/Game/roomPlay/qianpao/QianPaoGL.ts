/*
 * Formats the text that the view was opened with as rich text and shows it until the close button
 * is clicked.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';
import { QIANPAO_GAILV } from './QianPaoFudaiView';

/** The lucky bag's chances, in the server's words. */
export class QianPaoGL extends ResourceKeepComponent {
  content = bind(RichText);

  override start(): void {
    // QianPaoFudaiView passes its page's propDesc, so nothing is requested here.
    this.content.string = GameUtil.onGetRichText(PopDataLayer.of(this, QIANPAO_GAILV).data);
  }

  clickCloseCb(): void {
    closeViews(QIANPAO_GAILV);
  }
}
