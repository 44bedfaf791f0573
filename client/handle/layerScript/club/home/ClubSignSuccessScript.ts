/*
 * Builds the success text from the info the popup was opened with: a white greeting, then the
 * three award texts in red, parted by spaces. Without data the text is left alone.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, RichText } from '@game/engine';
import { ClubNotice } from '../ClubNotice';
import { red, white } from '../texts';
import { signAwardTexts } from './ClubSignLayerScript';

/** Tells what the sign-in gave. */
export class ClubSignSuccessScript extends ClubNotice {
  tipRich = bind(RichText);

  override start(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.CLUBSIGNSUCC);
    if (!data) return;
    this.tipRich.string = white('恭喜您,成功领取俱乐部签到奖励!<br/>签到奖励:') + red(signAwardTexts(data).join(' '));
  }
}
