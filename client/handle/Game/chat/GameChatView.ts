/*
 * Lists the messages that the room's chat layer keeps and sends what is typed on the selected
 * channel. News comes as an event without content; the view then reads the layer's list from where
 * it left off and adds the rows one after another along a chain of promises. Text leaves the box
 * once it is sent, and the row appears only when the server sends the message back. Minimising
 * hides the nodes instead of closing the view, so its listeners, rows and draft live on.
 */
import { layers } from '@game/client/handle/Game/layers';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { SentWords } from '@game/client/util/Components/sentWords';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { LONGEST_CHAT_TEXT } from '@game/common/data/chat';
import { NO_CLUB } from '@game/common/data/clubs';
import { buildProto, type ChatReq, type ChatResp, CmdCode, type DeskMate, type Draft } from '@game/common/proto';
import { act, bind, EditBox, events, Layout, Node, type Prefab, ScrollView, Sprite } from '@game/engine';
import { _clubChannelId, _deskChannelId, CHANNELS, checkDeskAndRoomSendLimit } from './channels';
import { GameChatItemView } from './GameChatItemView';
import { removeChatIcon } from './openChat';

/**
 * The two heights at which the drop-down rests; they are also the only record of whether it is
 * open.
 */
export const DROP_DOWN_Y = { open: 0, closed: -100 };
const DROP_DOWN_SECONDS = 0.1;
const ROWS_IN_VIEW = 4;

const SHRINK = act.parallel(act.moveTo(0.2, { x: 100, y: -251 }), act.scaleTo(0.2, 0.01));
const GROW = act.parallel(act.moveTo(0.2, { x: 0, y: 0 }), act.scaleTo(0.2, 1));

/** The room's chat: the list of what was said, and the line to write in. Minimised, it goes on receiving. */
export class GameChatView extends WebsocketComponent {
  p_editBox = bind(EditBox);
  p_scrollView = bind(ScrollView);
  p_type = bind(Sprite);
  p_popLayout = bind(Node);
  p_layout = bind(Layout);
  p_emptyHint = bind(Node);

  private _selectChannel: number = _deskChannelId;
  private readonly _emojiNodeArray: Prefab[] = [];
  private sentWords!: SentWords;
  /**
   * The very object from the layer's list, since it is looked up there by identity.
   */
  private lastListed?: ChatResp;
  /**
   * The end of the chain of rows still being made; each new row is hung on behind it.
   */
  private listing: Promise<void> = Promise.resolve();

  override onLoad(): void {
    this.sentWords = new SentWords(this, this.p_editBox, CmdCode.GAME_SERVER_SEND_FACE);
    events.on(ConstantVals.GAME_CHAT_NEW_MESSAGE, this.listNewMessages, this);
    events.on(ConstantVals.GAME_CHAT_SELECT_EMOJI, ({ data }) => (this.p_editBox.string += data), this);
    // The back key closes a minimised chat too, and its icon would then lead nowhere.
    this.whenDestroyed(removeChatIcon);
    // Catches up on what was said before the view opened, for which no event will come. sentWords
    // must exist by now, as listing reports each sender to it.
    this.listNewMessages();
  }

  sendClick(): void {
    const msg = this.p_editBox.string;
    // The channel is checked again here, and before the text, so its refusal is the one shown when
    // both are at fault.
    const refusal = checkDeskAndRoomSendLimit(this._selectChannel) ?? faultOf(msg);
    if (refusal) return briefTip(refusal);
    this.sendGameMsg(CmdCode.GAME_SERVER_SEND_FACE, buildProto.ChatReq, requestFor(this._selectChannel, msg));
    this.sentWords.clearBox();
  }

  async typeSelectClick(_event: unknown, data: string): Promise<void> {
    const channel = Number(data);
    // The number comes from the button as a string; one without an entry in CHANNELS would make
    // the limit check throw.
    if (!(channel in CHANNELS)) return;
    // The club depends on the server's answer about membership, not on the level and vip limits.
    if (channel === _clubChannelId) return this.selectClub();
    const refusal = checkDeskAndRoomSendLimit(channel);
    if (refusal) briefTip(refusal);
    else this.select(channel);
  }

  /** Does nothing while the drop-down moves. */
  popSelectClick(): void {
    const { open, closed } = DROP_DOWN_Y;
    const { y } = this.p_popLayout;
    if (y !== open && y !== closed) return;
    this.p_popLayout.run(act.moveTo(DROP_DOWN_SECONDS, { x: 0, y: y === open ? closed : open }));
  }

  emojiClick(): void {
    void PopLayerManger.popView(ViewConstantVals.GAMECHATEMOJIVIEW, null, null, 0);
  }

  audioClick(): void {
    briefTip('此功能暂时无法使用！');
  }

  minClick(): void {
    void this.viewMin(false);
  }

  closeClick(): void {
    PopLayerManger.closeView(ViewConstantVals.GAMECHATVIEW);
  }

  async viewMin(isShown: boolean): Promise<void> {
    // Ends a movement still under way, so that shrinking and growing do not pull at the same node.
    this.node.stopAllActions();
    // Growing needs the node visible from the start, while shrinking hides it only at the end,
    // after the movement has been seen.
    if (isShown) this.setShown(true);
    await this.node.perform(isShown ? GROW : SHRINK);
    if (isShown) return this.scrollTopBottom();
    this.setShown(false);
    events.emit(ConstantVals.GAME_NOTIFY_ADD_ICON, { name: ConstantVals.GAME_NOTIFY_ICON_CHAT });
  }

  private setShown(isShown: boolean): void {
    this.node.active = isShown;
    if (this.node.parent) this.node.parent.active = isShown;
  }

  private async selectClub(): Promise<void> {
    const club = await this.askLoginData(CmdCode.GET_LABOUR_UNION, buildProto.LabourUnionInfo);
    // Without an answer, neither branch runs and the channel stays as it was.
    if (club?.id === NO_CLUB) briefTip('您当前没有俱乐部，请先加入');
    else if (club) this.select(_clubChannelId);
  }

  private select(channel: number): void {
    this._selectChannel = channel;
    void this.loadSpriteFrame(CHANNELS[channel].button, this.p_type);
    this.popSelectClick();
  }

  /** Counts from the last listed message, not from an index: the kept list loses its oldest. */
  private listNewMessages(): void {
    const kept = layers.chat()?.chatMessage ?? [];
    // If 81 messages are kept and the last listed was at index 80, a new one shifts it to 79, and
    // the slice from 80 holds just the new one. If it has been dropped altogether, indexOf gives
    // -1 and the slice starts at 0, with everything kept.
    for (const message of kept.slice(this.lastListed ? kept.indexOf(this.lastListed) + 1 : 0)) {
      this.lastListed = message;
      this.sentWords.noteHeard(message.fromUid);
      this.p_emptyHint.active = false;
      // Rows are made asynchronously; waiting for the one before keeps them in the order of the
      // messages.
      this.listing = this.listing.then(() => this.getNewMessageItem(message));
    }
  }

  private async getNewMessageItem({ content, channel, name, vip, type, fromUid }: ChatResp): Promise<void> {
    // The view may have been closed while earlier rows were being made.
    if (!this.isValid) return;
    const fields = { content, channelType: channel, nickName: name, messageType: type };
    const item = await this.spawnScript('fish/chat/gameChatItem', GameChatItemView, {
      parent: this.p_layout.node,
      // The row reads its fields in onLoad, so they have to be set here and not after the spawn.
      // The ids become strings because the row compares them as such.
      setup: it =>
        Object.assign(it, fields, { vip: `${vip}`, fromUid: `${fromUid}`, emojiNodeArray: this._emojiNodeArray }),
    });
    if (item) this.scrollTopBottom();
  }

  private scrollTopBottom(): void {
    if (this.p_layout.node.children.length <= ROWS_IN_VIEW) return;
    // The layout takes in the new row first, or the end scrolled to would be the old one.
    this.p_layout.updateLayout();
    this.p_scrollView.scrollToBottom();
  }
}

function faultOf(text: string): string | null {
  // The length counts UTF-16 units, so a character outside the basic plane counts as two.
  if (text.length > LONGEST_CHAT_TEXT) return `最大只能输入${LONGEST_CHAT_TEXT}个字符！`;
  return text ? null : '不能发送空内容！';
}

function requestFor(channel: number, msg: string): Draft<ChatReq> {
  const { chairId, chairIdOther } = GameUtil.userInfo;
  const [mine, other] = [chairId, chairIdOther].map(chair => GameUtil.globalDataInfo.siteDownRespInfo.get(chair));
  // An empty seat adds nothing, so a player alone at the desk is the only mate.
  const players = [mine, other].flatMap(seat => seat?.gameserver ?? []);
  const mates = players.map(({ dwUserID: uid, loginServerId }): DeskMate => ({ uid, loginServerId }));
  return {
    mates,
    channel,
    type: ConstantVals.GAME_CHAT_MESSAGETYPE_TEXT,
    content: JSON.stringify({ msg }),
    gameServerId: LoginManger.lastServerid,
    roomType: mine?.roomtype,
  };
}
