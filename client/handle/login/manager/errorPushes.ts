import { askActivityIcons, closeViews, isInRoom } from '@game/client/util/shorthands';
import { SystemMessage } from '@game/common/data/news';
import { SAVINGS_ADVICE } from '@game/common/savingsAdvice';
import { clock, events, scenes, type TimerHandle } from '@game/engine';
import { buildProto, CmdCode, ErrorCode, type ErrorMsg } from '@game/common/proto';
import { isAnswerOutdated } from '@game/client/net/questions';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { TipsLayerOne } from '@game/client/util/tips/TipsLayerOne';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { push, type Push } from './push';
import { liftEntryGuard, returnToSeat } from './roomEntry';

/** The command whose refusals are never shown. */
const SILENT_COMMAND = 2962;
const REMINDER_MS = 1000;
const ROOM_LOGINS: readonly number[] = [CmdCode.GAMESERVER_LOGIN_BYPHONE, CmdCode.LITTLE_GAME_LOGIN];

const isEntryRefused = ({ errorcode, cmd }: ErrorMsg) =>
  errorcode === ErrorCode.ENTER_ROOM_REFUSED || ROOM_LOGINS.includes(cmd);

let sessionEndReminder: TimerHandle | undefined;

/** Refusals and messages of the server. */
export const errorPushes: Push[] = [
  push(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, (error, manager, ext) => {
    events.emit(ConstantVals.SERVER_ERROR, error);
    // The game has asked this question by itself, so the player hears no refusal.
    if (ext?.check) return;
    ResourceLoadUtil.closeLoadLayer();
    if (isEntryRefused(error)) liftEntryGuard();
    const staysInRoom = error.cmd === CmdCode.GAMESERVER_LOGIN_BYPHONE && returnToSeat(manager);
    (REACTIONS[error.errorcode] ?? showError)(error, staysInRoom);
  }),
  push(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp, ({ type, message }) => {
    if (!message) return;
    const str = PlatformAPI.instance.moneyConversionReplaceStr(message);
    if (type === SystemMessage.shortTip) void ResourceLoadUtil.openTipsSml(str, { time: 5, isShielding: false });
    if (type === SystemMessage.dialog) void ResourceLoadUtil.openTips({ str });
  }),
];

/**
 * What each code sets off; any other code only shows its message. `staysInRoom` is true if another room has refused the
 * player, and he keeps his seat in this one.
 */
const REACTIONS: Partial<Record<number, (error: ErrorMsg, staysInRoom: boolean) => void>> = {
  [ErrorCode.ENTER_ROOM_REFUSED]: (error, staysInRoom) => {
    // A reconnection must stop asking for a room that has ended meanwhile.
    events.emit(ConstantVals.LOGINGAMEROOMCLOSE);
    showError(error, staysInRoom);
  },
  [ErrorCode.ACTIVITY_ICONS_STALE]: error => {
    askActivityIcons();
    // A player who has turned to another event meanwhile needn't hear that the first one is over.
    if (!isAnswerOutdated()) showError(error);
  },
  [ErrorCode.POWER_BOSS_ERROR]: ({ msg }, staysInRoom) =>
    onRoomClosed(msg, staysInRoom ? undefined : () => GameUtil.gameBackHall()),
  [ErrorCode.ENTER_BOSS_BOOM_FAIL]: ({ msg }, staysInRoom) =>
    onRoomClosed(msg, staysInRoom ? undefined : () => GameUtil.gotoScene(ConstantVals.HALLSCENENAME)),
  [ErrorCode.PHONE_BIND_REQUIRED]: () => void PopLayerManger.popView(ViewConstantVals.BINDINGPHONE),
  [ErrorCode.ANTI_ADDICTION_FORBID_LOGIN]: ({ msg }) => {
    closeViews(ViewConstantVals.ANTIADDICTIONTIP);
    void PopLayerManger.popView(ViewConstantVals.ANTIADDICTIONTIP, { code: -2, msg, countDown: 0 });
  },
  [ErrorCode.USER_LOGIN_OTHER]: error => WebSocketUtil.getWebSocketUil().outlivesStrayLogin() || endSession(error),
  [ErrorCode.SYS_SESSION_EXPIRY]: endSession,
  [ErrorCode.ARENA_UNLOCK_ITEM_LOW]: () =>
    void PopLayerManger.popView(ViewConstantVals.ARENAUNLOCKTIPSVIEW, { resp: null, type: 3 }),
  [ErrorCode.USER_DEF_ERROR]: error => {
    if (error.cmd !== CmdCode.CANNON_WING_EXCHANGE) return showError(error);
    GameUtil.openMallFor(ConstantVals.PROPDATA_GIFTID);
  },
};

function showError({ cmd, msg }: ErrorMsg, staysInRoom = false): void {
  const isAnsweredByItsEvent = msg.includes(ConstantVals.ACTIVITY431ERRORSTR);
  if (cmd === SILENT_COMMAND || isAnsweredByItsEvent) return;
  // Without a seat the room is a dead end.
  const isSeatless =
    cmd === CmdCode.GAMESERVER_ENTERROOM_BYMOBILE ||
    cmd === CmdCode.GAME_SERVER_MATCH_SIT_DOWN ||
    cmd === CmdCode.LITTLE_GAME_SITDOWN ||
    (cmd === CmdCode.GAMESERVER_LOGIN_BYPHONE && isInRoom() && !staysInRoom);
  if (msg.endsWith(SAVINGS_ADVICE) && !isSeatless) return GameUtil.offerSavings(msg);
  const leave = isSeatless ? () => GameUtil.gameBackHall() : undefined;
  // Once more afterwards: the request's wait layer may still have been on its way when the refusal came.
  void ResourceLoadUtil.openTips({ str: msg, okCall: leave, cannel: leave }).then(() =>
    ResourceLoadUtil.closeLoadLayer(),
  );
}

function onRoomClosed(str: string, okCall?: () => void): void {
  events.emit(ConstantVals.LOGINGAMEROOMCLOSE);
  void ResourceLoadUtil.openTips({ str, okCall, cannel: okCall });
}

function endSession({ msg }: ErrorMsg): void {
  GameUtil.globalDataInfo.bLoginOther = true;
  events.emit(ConstantVals.GAMEFIRECUTDOWNCLOSE);
  WebSocketUtil.getWebSocketUil().closeConnection();
  const leave = () => {
    sessionEndReminder?.cancel();
    WebSocketUtil.getWebSocketUil().closeConnection();
    GameUtil.gotoScene(ConstantVals.LONGINSCENENAME);
  };
  const tell = () => void ResourceLoadUtil.openTips({ str: msg, okCall: leave, cannel: leave, closeLoading: true });
  tell();
  // The tip is the only way on, and a change of scene takes it away. So it comes again.
  sessionEndReminder?.cancel();
  sessionEndReminder = clock.setInterval(() => {
    if (!GameUtil.globalDataInfo.bLoginOther) sessionEndReminder?.cancel();
    else if (!scenes.current?.getComponentInChildren(TipsLayerOne)) tell();
  }, REMINDER_MS);
}
