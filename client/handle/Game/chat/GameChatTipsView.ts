/*
 * Shows a text in a bubble that pops up, hides after five seconds, and opens the chat when asked
 * to. The node is only switched off, not destroyed, so one bubble serves message after message.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { RichTextImg } from '@game/client/util/chatText/RichTextImg';
import { act, bind, Button, ease, rgb } from '@game/engine';
import { openChat } from './openChat';

const SHOWN_SECONDS = 5;
const TEXT_SCALE = 0.55;
const POP = act.sequence(act.scaleTo(0, 0.7), act.scaleTo(0.2, 1, ease.backOut));

/** The bubble with the desk mate's latest message. */
export class GameChatTipsView extends ResourceKeepComponent {
  p_label = bind(RichTextImg);
  p_btn = bind(Button);

  showTips(text: string): void {
    this.p_label.str = text;
    this.p_label.fontColor = rgb(255, 255, 255);
    this.p_label.initStr();
    this.p_label.node.scale = TEXT_SCALE;
    this.node.run(POP);
    // Without this, a message that comes four seconds after another would be hidden by the earlier
    // timer after one second.
    this.unschedule(this.closeClikc);
    this.scheduleOnce(this.closeClikc, SHOWN_SECONDS);
  }

  closeClikc(): void {
    this.node.active = false;
  }

  openGmaeChatView(): void {
    this.closeClikc();
    openChat();
  }
}
