/*
 * Keeps the club chat's messages in memory, draws them in a list and sends what the player types.
 * Messages arrive as single pushes or as paged history. While a history load runs, pushes are held
 * back and merged after it; otherwise they are appended at once. Minimising only deactivates the
 * background, so the view goes on receiving, and showView brings it back. After a new login a
 * visible view reloads at once, a hidden one when it is shown again.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { SentWords } from '@game/client/util/Components/sentWords';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { LONGEST_CHAT_TEXT } from '@game/common/data/chat';
import { buildProto, CmdCode, type LUChatItem } from '@game/common/proto';
import { bind, EditBox, events, Label, List, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { CLUBCHATHIDETIPS } from '../events';
import { ClubChatItemViewScript, VOICE_TIP } from './ClubChatItemViewScript';
import { endChat } from './endChat';

/**
 * No message id is compared, so equal texts from one sender within the same second count as one
 * message when a history is merged.
 */
const isSame = (a: LUChatItem, b: LUChatItem) =>
  a.userId === b.userId && a.sendTimeSeconds === b.sendTimeSeconds && a.message === b.message;

/** The club's chat. Minimised, it lives on and keeps listening. */
export class ClubChatViewScript extends ClubView {
  p_scrollView = bind(List);
  p_editBox = bind(EditBox);
  p_nodeNotReadMsg = bind(Node);
  p_lbNotReadLabel = bind(Label);

  private readonly messages: LUChatItem[] = [];
  /** What is pushed while the history loads, which may hold it too. */
  private early: LUChatItem[] | null = null;
  /** The line was lost while it was minimised. */
  private isOutdated = false;
  private savedOffset = 0;
  private sentWords!: SentWords;
  private readonly emojiNodeArray: Prefab[] = [];

  override onLoad(): void {
    this.node.opacity = 0;
    this.sentWords = new SentWords(this, this.p_editBox, CmdCode.LABOUR_UNION_CHAT_SEND_MSG);
    this.listen(CmdCode.LABOUR_UNION_CHAT_BROADCAST, buildProto.LUChatItem, this.receive);
    events.on(ConstantVals.GAME_CHAT_SELECT_EMOJI, ({ data }) => (this.p_editBox.string += data), this);
    events.on(ConstantVals.LOGINSCUESS, this.catchUp, this);
    events.on(ViewConstantVals.CLUBCHATVIEW.name, this.onClosed, this);
    events.emit(CLUBCHATHIDETIPS);
    void this.loadHistory();
  }

  renderEvent(node: Node, index: number): void {
    const row = node.component(ClubChatItemViewScript);
    row.emojiNodeArray = this.emojiNodeArray;
    row.setInfo(this.messages[index]);
  }

  sendClick(): void {
    const msg = this.p_editBox.string;
    if (msg.length > LONGEST_CHAT_TEXT) return briefTip('最大只能输入20个字符！');
    if (msg.length < 1) return briefTip('不能发送空内容！');
    // The text travels as JSON under msg, the field that the row shows. Nothing is added to the
    // list here: the player's own message appears once it comes from the server.
    this.sendLoginMsg(CmdCode.LABOUR_UNION_CHAT_SEND_MSG, buildProto.LUSendChatReq, {
      chatType: ConstantVals.GAME_CHAT_MESSAGETYPE_TEXT,
      message: JSON.stringify({ msg }),
    });
    this.sentWords.clearBox();
  }

  emojiClick(): void {
    void PopLayerManger.popView(ViewConstantVals.CLUBCHATEMOJIVIEW, undefined, null, 0, true);
  }

  audioClick(): void {
    if (!GameUtil._bShowSmlTips) briefTip(VOICE_TIP);
  }

  minClick(): void {
    this.showView(false);
    GameUtil.setClubChatState(true);
    // ClubChatLayerScript answers this by showing its bubble, which it spawns the first time.
    events.emit(ConstantVals.CLUBCHATSHOWTIPS);
  }

  closeClick(): void {
    void ResourceLoadUtil.openTipsTwo({ str: '是否确定关闭当前聊天？', okCall: endChat });
  }

  notReadMsg(): void {
    this.p_scrollView.scrollView.scrollToOffset({ y: this.savedOffset }, 0.3);
    this.p_nodeNotReadMsg.active = false;
  }

  showView(show: boolean, unread?: number): void {
    const [background, { scrollView }] = [this.node.parent ?? this.node, this.p_scrollView];
    background.active = show;
    if (!show) return;
    background.zIndex = ConstantVals.CLUBCHATVIEWZINDEX;
    // Must be read before the jump to the bottom, or the unread banner would lead back to the
    // bottom itself.
    this.savedOffset = scrollView.offset.y;
    scrollView.scrollToBottom();
    this.p_nodeNotReadMsg.active = Boolean(unread);
    this.p_lbNotReadLabel.string = `${unread ?? 0}条未读消息`;
    events.emit(CLUBCHATHIDETIPS);
    // Comes after the background is active again: catchUp tests activeInHierarchy, and on a hidden
    // view it would only set the mark anew.
    if (this.isOutdated) this.catchUp();
  }

  /** By its button, the back key or another view. A minimised one keeps its bubble. */
  private onClosed(): void {
    if (this.node.activeInHierarchy) GameUtil.setClubChatState(false);
  }

  /** The player waits for the history, so a minimised chat asks for it only as it comes back. */
  private catchUp(): void {
    this.isOutdated = !this.node.activeInHierarchy;
    if (!this.isOutdated) void this.loadHistory();
  }

  /** Again after each reconnection: what is said while the line is down isn't pushed. */
  private async loadHistory(): Promise<void> {
    // The new array is also the mark of this load. If another load starts meanwhile, it puts its
    // own array in place, and the older one sees the difference after its wait and leaves the list
    // alone.
    const early: LUChatItem[] = (this.early = []);
    const history = await this.fetchHistory();
    if (this.early !== early) return;
    this.early = null;
    // The view is invisible until its first history.
    if (!history && this.node.opacity === 0) return endChat();
    const missed: LUChatItem[] = [];
    // With A and B in the list, a history of A, B, C and early pushes C, D, only C and D are
    // added. A and B are known already, and the second C is caught because missed is searched too.
    // A failed reload counts as an empty history, so the early pushes still get in.
    for (const item of [...(history ?? []), ...early])
      if (![...this.messages, ...missed].some(known => isSame(known, item))) missed.push(item);
    this.append(missed);
    this.node.opacity = 255;
  }

  /** Null when a page fails to come. */
  private async fetchHistory(): Promise<LUChatItem[] | null> {
    const { LABOUR_UNION_GET_CHAT_LIST: cmd } = CmdCode;
    const history: LUChatItem[] = [];
    // The starting total of 1 lets the first page be asked for; its reply brings the real total.
    // With a total of 3, pages 1, 2 and 3 are fetched one after the other, which keeps their
    // order. A total of 0 ends the loop after the first.
    for (let [pageNum, totalPage] = [1, 1]; pageNum <= totalPage; pageNum++) {
      const page = await this.askLoginData(cmd, buildProto.LUChatListResp, buildProto.LUChatListReq, { pageNum });
      if (!page) return null;
      history.push(...page.chatItemList);
      totalPage = page.totalPage;
    }
    return history;
  }

  private receive(item: LUChatItem): void {
    if (this.early) this.early.push(item);
    else this.append([item]);
  }

  /** A minimised list stays where it was read, which is where the unread banner leads back to. */
  private append(items: LUChatItem[]): void {
    for (const { userId } of items) this.sentWords.noteHeard(userId);
    // The push returns the new length, which becomes the list's row count. The array has to grow
    // first, because renderEvent reads the messages by index.
    this.p_scrollView.numItems = this.messages.push(...items);
    if (this.node.activeInHierarchy) this.p_scrollView.scrollView.scrollToBottom();
  }
}

/**
 * Adds the class to the engine's table of named components for the type checker; at run time it
 * does nothing.
 */
declare module '@game/engine' {
  interface NamedComponents {
    ClubChatViewScript: ClubChatViewScript;
  }
}
