/*
 * Receives the room's chat for as long as the layer lives, keeps the messages whose content
 * parses, and shows the desk mate's in a bubble. An open chat view is not called but told by an
 * event that carries no message; it then reads chatMessage itself, so a message must be in the
 * list before the event goes out. The task commands only feed two ids, from which the place of the
 * top node is worked out.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, type ChatResp, CmdCode } from '@game/common/proto';
import { bind, events, log, Node } from '@game/engine';
import { _deskChannelId } from './channels';
import { readContent } from './chatContent';
import { GameChatTipsView } from './GameChatTipsView';
import { GameChatView } from './GameChatView';
import { openChat } from './openChat';

const MOST_OLDER_MESSAGES = 80;
export const TOP_X = { duringTask: 166, afterTask: 302 };

/** Keeps what was said while the player is in the room, and shows the desk mate's words as they come. */
export class GameChatLayer extends WebsocketComponent {
  p_top = bind(Node);
  p_topTipsView = bind(Node);
  p_chatBtn = bind(Node);
  /** The messages, oldest first. */
  chatMessage: ChatResp[] = [];

  /**
   * Zero stands for no task heard of yet.
   */
  private _infoTaskId = 0;
  private _awardTaskId = 0;

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_SERVER_CHAT_RECEIVE, buildProto.ChatResp, this.reciveChatReceive);
    this.listen(CmdCode.GAME_TASK_INFO, buildProto.GameTaskItem, this.reciveChatTaskInfo);
    this.listen(CmdCode.GAME_TASK_QUERY, buildProto.GameTaskItem, this.reciveChatTaskInfo);
    this.listen(CmdCode.GAME_TASK_AWARD, buildProto.GameTask2AwardResp, this.reciveChatTaskAward);
    events.on(ConstantVals.GAME_CHAT_SHOW_VIEW, this.notifyChatShowView, this);
    this.p_chatBtn.active = GameUtil.getFeatureShow('feature_game_liaotianyincang');
  }

  chatClick(): void {
    openChat();
  }

  private reciveChatReceive(message: ChatResp): void {
    // Checked before the new message is added, so the list settles at 81: with 81 in it, one goes
    // and one comes.
    if (this.chatMessage.length > MOST_OLDER_MESSAGES) this.chatMessage.shift();
    const isReadable = isJson(message.content);
    // The player's own words come back from the server as well; they are listed but get no bubble.
    const isFromDeskMate = message.channel === _deskChannelId && message.fromUid !== GameUtil.userInfo.dwUserID;
    // A voice message is announced in fixed words, so its content need not parse; a text has
    // nothing to show unless it does.
    const hasTip = isReadable || message.type !== ConstantVals.GAME_CHAT_MESSAGETYPE_TEXT;
    if (isFromDeskMate && hasTip) this.showTip(message);
    if (isReadable) this.chatMessage.push(message);
    events.emit(ConstantVals.GAME_CHAT_NEW_MESSAGE);
    events.emit(ConstantVals.GAME_NOTIFY_CHAT_REDPOINT);
  }

  private showTip(message: ChatResp): void {
    this.checkPos();
    this.p_topTipsView.active = true;
    this.p_topTipsView.component(GameChatTipsView).showTips(tipOf(message));
    events.emit(ConstantVals.GAME_PRIZEPOOL_HIDE);
  }

  private reciveChatTaskInfo({ taskId }: { taskId: number }): void {
    this._infoTaskId = taskId;
    this.checkPos();
  }

  private reciveChatTaskAward({ taskId }: { taskId: number }): void {
    this._awardTaskId = taskId;
    this.checkPos();
  }

  private checkPos(): void {
    // Until a task is known, the node stays where the scene put it.
    if (this._infoTaskId === 0) return;
    // With task 90 under way and none claimed, 90 > 0 gives 166; once 90 is claimed, 90 > 90 fails
    // and gives 302, until a task with a higher id comes.
    this.p_top.x = this._infoTaskId > this._awardTaskId ? TOP_X.duringTask : TOP_X.afterTask;
  }

  private notifyChatShowView(): void {
    void PopLayerManger.getPopView(ViewConstantVals.GAMECHATVIEW)?.getComponent(GameChatView)?.viewMin(true);
  }
}

function tipOf({ type, content }: ChatResp): string {
  if (type === ConstantVals.GAME_CHAT_MESSAGETYPE_TEXT) return readContent(content).msg;
  return type === ConstantVals.GAME_CHAT_MESSAGETYPE_AUDIO ? '这是一条语音内容' : '';
}

/**
 * Tells only that the content parses, not that it holds the right members; readContent sees to
 * those.
 */
function isJson(content: string): boolean {
  try {
    JSON.parse(content);
    return true;
  } catch (error) {
    log.warn('message errot:', error);
    return false;
  }
}
