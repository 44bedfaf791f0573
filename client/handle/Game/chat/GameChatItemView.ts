/*
 * Fills one row of the chat list from plain fields, which must be set before the node loads:
 * onLoad reads them once, and a later change shows nothing. Sender and content are filled in first
 * and the side is taken last, so that the layout is updated with the final texts in place.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { RichTextImg } from '@game/client/util/chatText/RichTextImg';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { briefTip } from '@game/client/util/tips/briefTip';
import { bind, Label, Layout, Node, type Prefab, Sprite, SpriteFrame } from '@game/engine';
import { _clubChannelId, _deskChannelId, _roomChannelId } from './channels';
import { readContent } from './chatContent';

/**
 * Own rows stand at x = 355, those of others at x = -355.
 */
const EDGE_X = 355;

/** One message in the chat's list: the player's own at the right, those of others at the left. */
export class GameChatItemView extends ResourceKeepComponent {
  p_layout = bind(Layout);
  p_typeSprite = bind(Sprite);
  p_vip = bind(Sprite);
  p_nickName = bind(Label);
  p_messageLayout = bind(Sprite);
  p_message = bind(Node);
  p_audioLayout = bind(Node);
  p_audioLabel = bind(Label);
  /** The bubble of other players' messages. */
  p_bgSpriteFrame = bind(SpriteFrame);
  p_tz = bind(SpriteFrame);
  p_fj = bind(SpriteFrame);
  p_jlb = bind(SpriteFrame);

  content = '';
  channelType = 0;
  nickName = '';
  vip = '0';
  messageType = 0;
  fromUid = '';
  emojiNodeArray: Prefab[] = [];

  override onLoad(): void {
    this.showSender();
    this.showContent();
    // The sender's id is kept as a string here, so the player's number is made one too; a strict
    // comparison of the two kinds would never match.
    this.takeSide(this.fromUid === `${GameUtil.userInfo.dwUserID}`);
  }

  itemClick(): void {
    if (this.messageType === ConstantVals.GAME_CHAT_MESSAGETYPE_AUDIO) briefTip('此功能暂时无法使用');
  }

  private showSender(): void {
    const badges: Partial<Record<number, SpriteFrame>> = {
      [_deskChannelId]: this.p_tz,
      [_roomChannelId]: this.p_fj,
      [_clubChannelId]: this.p_jlb,
    };
    // A channel without a badge clears the picture.
    this.p_typeSprite.spriteFrame = badges[this.channelType] ?? null;
    this.p_nickName.string = withoutMarks(this.nickName);
    void this.loadSpriteFrame(`/fish/cannon/cannonplis/gamevip_${this.vip}`, this.p_vip);
  }

  private showContent(): void {
    const { msg, time } = readContent(this.content);
    const isText = this.messageType === ConstantVals.GAME_CHAT_MESSAGETYPE_TEXT;
    this.p_message.active = isText;
    // Whatever is not text shows the audio part, but only a voice message gets its length: a time
    // of 5 reads 5".
    this.p_audioLayout.active = !isText;
    if (this.messageType === ConstantVals.GAME_CHAT_MESSAGETYPE_AUDIO) this.p_audioLabel.string = `${time}"`;
    if (!isText) return;
    const text = this.p_message.component(RichTextImg);
    text.str = msg;
    text.emojiNodeArray = this.emojiNodeArray;
    text.initStr();
  }

  private takeSide(isMine: boolean): void {
    // Own messages keep the bubble that the prefab came with.
    if (!isMine) this.p_messageLayout.spriteFrame = this.p_bgSpriteFrame;
    this.p_layout.reverse = isMine;
    // Anchored at its outer edge, a long message grows towards the middle of the list, whichever
    // side it is on.
    this.p_layout.node.anchorX = isMine ? 1 : 0;
    this.node.x = isMine ? EDGE_X : -EDGE_X;
    this.p_layout.updateLayout();
  }
}
