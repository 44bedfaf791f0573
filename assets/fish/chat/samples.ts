/*
 * Sets up chat scenes for viewing, mostly inside a newbie room. The helpers build server messages
 * and fire them into the client's own message handler, so they take the same path as real ones
 * from there on. The room samples log in, enter the room, wait, and then run their own
 * arrangement. The last two open a view directly instead.
 */
import { announceNoble } from '@game/assets/fish/HonourNoble/samples';
import type { Samples } from '@game/assets/Sample';
import { enterNewbieRoom } from '@game/assets/scenes/parts/room/samples';
import { openChat } from '@game/client/handle/Game/chat/openChat';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GAMECODE } from '@game/common/frame';
import { buildProto, type ChatResp, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import { assets, clock, events, scenes } from '@game/engine';

const SEATED_MS = 500;
const NEWS_UNDER_WAY_MS = 2500;

/**
 * NoInfer keeps the body from shaping T: the message type alone sets it, so a wrong field in the
 * body is a type error.
 */
function push<T>(cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
  HandleMsgPack.getHandleMsgPack().fire(MessageUtil.buildPbMessage(GAMECODE, cmd, 0, type.encode(body)));
}

function say(msg: string, more: Draft<ChatResp> = {}): void {
  // The text travels as JSON inside "content", under the key "msg".
  const message = { fromUid: 1, name: '海风小舟', vip: 3, channel: 1, content: JSON.stringify({ msg }) };
  // Fields in "more" come last and win, so a caller can replace the sender or even the whole
  // content.
  push(CmdCode.LOGIN_SERVER_CHAT_RECEIVE, buildProto.ChatResp, { ...message, ...more });
}

const inRoom = (arrange: () => unknown) => ({
  loggedIn: true,
  async show() {
    // Stored before the room is entered, so the value is already there while the room starts.
    GameUtil.setValForKey('game_notify_limitsatch', '1');
    await enterNewbieRoom();
    // Gives the room half a second to settle before messages come in.
    await clock.sleep(SEATED_MS);
    // An arrangement may be asynchronous; show() doesn't finish until it has.
    await arrange();
  },
});

export const samples: Samples = {
  /** Neither may cover the other. */
  roomChatAndNoble: inRoom(() => {
    say('一起打BOSS吧，我来锁定它#9');
    // Returned so that inRoom waits for it. Without a canvas only the chat message appears.
    if (scenes.canvas) return announceNoble(scenes.canvas, 1);
  }),
  roomChat: inRoom(() => {
    // Carries the player's own id and name, so the message comes from the player and not from the
    // default sender.
    const me = { fromUid: GameUtil.userInfo.dwUserID, name: GameUtil.userInfo.szNickName, vip: 0 };
    say('你好呀#1');
    say('一起打BOSS吧#9#21', me);
    // A long case: 20 characters of text, a name of 10 and a VIP level of two digits.
    say('这一条消息正好写满了二十个字一个也不少呢', { channel: 2, name: '名字很长的深海捕鱼王', vip: 12 });
    // The content given here replaces the one built from the empty text, so the message carries a
    // time and no "msg".
    say('', { type: 2, channel: 5, content: '{"time":5}' });
    // A colour tag that is never closed, to show what the chat makes of markup in a player's text.
    say('<color=#ff0000>好', me);
    say('#7#8');
    // Opened last, after the messages have been pushed.
    openChat();
  }),
  roomNotices: inRoom(async () => {
    const { GAME_NOTIFY_ICON_CHAT, GAME_NOTIFY_ICON_LIMIT, GAME_NOTIFY_ICON_MALL, GAME_NOTIFY_ICON_TASK } =
      ConstantVals;
    // The icons are added one by one, in the order of this list.
    for (const name of [GAME_NOTIFY_ICON_TASK, GAME_NOTIFY_ICON_MALL, GAME_NOTIFY_ICON_LIMIT, GAME_NOTIFY_ICON_CHAT]) {
      events.emit(ConstantVals.GAME_NOTIFY_ADD_ICON, { name });
    }
    // Ends 60,000 ms from now, so the notice is still running while the rest appears.
    push(CmdCode.GAME_SERVER_RED_PACK_INFO, buildProto.GameServerRedPackInfoResp, { endTime: clock.now() + 60_000 });
    push(CmdCode.PUSH_ACT_MSG, buildProto.BroadcastNews, { messagetype: 4, message: '红包雨马上开始！' });
    // Lets the broadcast get going before the next notices join it.
    await clock.sleep(NEWS_UNDER_WAY_MS);
    // The gift icon takes no list while it loads the icons of the server's own.
    while (assets.pendingCount > 0) await clock.sleep(SEATED_MS);
    say('哇，大鱼！#7');
    // Becomes a list of objects, such as { type: 346 }, as the message expects.
    const icons = [346, 347, 349].map(type => ({ type }));
    push(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, { left: true, icons });
    push(CmdCode.CHENG_JIU_PUSH_TITLE, buildProto.ChengJiuPushTitleResp, { nickname: '海风小舟', titleId: 1 });
    push(CmdCode.JI_SHA_HENG_FU, buildProto.JiShaHengFuResp, {
      killerName: '珊瑚海',
      fishType: 70,
      fishScore: 260_000,
    });
  }),
  emptyChat: { loggedIn: true, scene: ConstantVals.GAMESCENENAME, view: ViewConstantVals.GAMECHATVIEW },
  roomAdvice: {
    view: ViewConstantVals.SENIORROOMTIPSVIEW,
    // The tips travel as a JSON string of an array, and the second one carries its own colour
    // markup.
    data: () => ({
      tips: JSON.stringify(['您的实力已经超出新手房啦！', '<div fontcolor=#d9342b>百炮房</div>收获更大，要去看看吗？']),
      newRoomName: '百',
    }),
  },
};
