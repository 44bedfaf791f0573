import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, RichText } from '@game/engine';
import { endChat } from '../chat/endChat';
import { ClubView } from '../ClubView';
import { asTyped, red, white } from '../texts';

/** The words before and after the name. */
const WORDS = {
  join: ['您已加入', '俱乐部'],
  quit: ['您已退出', '俱乐部'],
  remove: ['您已将', '从俱乐部中踢出'],
  bremove: ['您已被', '从俱乐部中踢出'],
};

/** Tells that somebody has joined or left a club. */
export class ClubJoinSuccessScript extends ClubView {
  tipLab = bind(RichText);

  private type = '';

  override start(): void {
    const { clubName, type } = PopDataLayer.of(this, ViewConstantVals.CLUBJOINFASTTIP).data ?? {};
    if (!clubName || !type) return;
    const [before, after] = WORDS[type];
    this.type = type;
    this.tipLab.string = white(before) + red(asTyped(clubName) + after);
    // A minimised chat would go on showing the club that the player has left.
    if (type === 'quit' || type === 'bremove') endChat();
  }

  onClickSure(): void {
    if (this.type === 'join') open(ViewConstantVals.CLUBINFO);
    this.onClickClose();
  }
}
