/*
 * Draws one chat message into a row of the club chat's list. The chat view first hands over the
 * emoji prefabs and then calls setInfo, which sets the side, sender, time and content from the
 * message. The message's type decides whether the text or the voice part is visible, and whether a
 * click on the row gives a tip.
 */
import { readContent } from '@game/client/handle/Game/chat/chatContent';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { RichTextImg } from '@game/client/util/chatText/RichTextImg';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { briefTip } from '@game/client/util/tips/briefTip';
import type { LUChatItem } from '@game/common/proto';
import { bind, Label, Layout, Node, Prefab, Sprite, SpriteFrame } from '@game/engine';

export const VOICE_TIP = '此功能暂时无法使用';
const EDGE_X = 276;

/** One message of the club's chat: the player's own at the right, those of others at the left. */
export class ClubChatItemViewScript extends ResourceKeepComponent {
  p_spHead = bind(Sprite);
  p_nickName = bind(Label);
  p_spVip = bind(Sprite);
  p_lbMessageTime = bind(Label);
  /** The whole message, its upper line, the sender within that, and its lower line. */
  p_layoutA = bind(Layout);
  p_layoutB = bind(Layout);
  p_layoutC = bind(Layout);
  p_layoutD = bind(Layout);
  p_messageLayout = bind(Sprite);
  p_message = bind(RichTextImg);
  p_audioNode = bind(Node);
  p_lbAudioTime = bind(Label);
  p_bgSpriteFrame = bind(SpriteFrame);
  p_rightBgSpriteFrame = bind(SpriteFrame);

  /**
   * The chat view puts one array here that its rows share. It must be set before setInfo, which
   * hands it on to the rich text.
   */
  emojiNodeArray: Prefab[] = [];
  private chatType = 0;

  setInfo({ userId, nickname, faceIcon, vip, message, sendTimeSeconds, chatType }: LUChatItem): void {
    // The message carries seconds, while Date takes milliseconds. The hours shown below are those
    // of the device's time zone.
    const sendTime = new Date(sendTimeSeconds * 1000);
    // Stored before showContent runs, which chooses the visible part by it.
    this.chatType = chatType;
    this.takeSide(userId === GameUtil.userInfo.dwUserID);
    GameUtil.newLoadHead(this, this.p_spHead, faceIcon || '0');
    this.p_nickName.string = GameUtil.maskName(nickname);
    void this.loadSpriteFrame(GameUtil.vipBadge(vip), this.p_spVip);
    this.p_lbMessageTime.string = [sendTime.getHours(), sendTime.getMinutes(), sendTime.getSeconds()]
      .map(part => GameUtil.numberFillZeor(part))
      .join(':');
    this.showContent(message);
  }

  itemClick(): void {
    if (this.chatType === ConstantVals.GAME_CHAT_MESSAGETYPE_AUDIO) briefTip(VOICE_TIP);
  }

  private showContent(message: string): void {
    const [{ msg, time }, text] = [readContent(message), this.p_message];
    text.node.active = this.chatType === ConstantVals.GAME_CHAT_MESSAGETYPE_TEXT;
    // Whatever isn't text is shown as voice, so just one of the two parts is visible.
    this.p_audioNode.active = this.p_lbAudioTime.node.active = !text.node.active;
    this.p_lbAudioTime.string = `${time}"`;
    text.str = msg;
    text.emojiNodeArray = this.emojiNodeArray;
    text.initStr();
  }

  private takeSide(isMine: boolean): void {
    for (const layout of [this.p_layoutA, this.p_layoutB, this.p_layoutC, this.p_layoutD]) {
      layout.reverse = isMine;
      // An own message gets anchor 1 and x 276, one of another player anchor 0 and x -276. The
      // outer layout is thus pinned at its outer edge, and a longer message grows inward.
      layout.node.anchorX = Number(isMine);
    }
    this.p_layoutA.node.x = isMine ? EDGE_X : -EDGE_X;
    this.p_messageLayout.spriteFrame = isMine ? this.p_rightBgSpriteFrame : this.p_bgSpriteFrame;
  }
}
