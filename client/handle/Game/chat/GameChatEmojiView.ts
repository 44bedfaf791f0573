/*
 * Turns a tap on a face into that face's text code, sends the code out as an event and closes the
 * picker. The chat that listens adds it to its own box, so this view needs to know nothing of the
 * box.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { emojiCode } from '@game/client/util/chatText/emojiCodes';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';

/** The faces to pick from, for the room's chat and the club's. */
export class GameChatEmojiView extends ResourceKeepComponent {
  override onLoad(): void {
    const background = this.node.parent;
    if (background) background.zIndex = ConstantVals.CLUBCHATVIEWZINDEX;
  }

  click(_event: unknown, number: string): void {
    events.emit(ConstantVals.GAME_CHAT_SELECT_EMOJI, { data: emojiCode(Number(number)) });
    this.close();
  }

  close(): void {
    // The same view serves two pop-ups and does not know which one it is in, so both names are
    // closed.
    PopLayerManger.closeView(ViewConstantVals.GAMECHATEMOJIVIEW);
    PopLayerManger.closeView(ViewConstantVals.CLUBCHATEMOJIVIEW);
  }
}
