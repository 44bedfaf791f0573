/**
 * The answer to a draw may be lost, with the line or without, or come when nobody hears it any more. The play is paid then,
 * and its prize lies in the backpack, but no view knows of it. So the player is told as soon as the server shows the
 * backpack again.
 */
import { isAskedAgain, LOGIN_COMMANDS, PAYS_UNASKED, ROOM_LOGIN_COMMANDS } from '@game/client/net/commandLists';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { firstEvent } from '@game/client/net/firstEvent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { userItemInfoMap } from '@game/client/util/backpack/holdings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { hasLoggedOut } from '@game/client/util/gameutil/account';
import { ANSWERS_LOST } from '@game/client/util/lostAnswers';
import type { PopViewEntry } from '@game/client/util/records/sessionShapes';
import { sessionState } from '@game/client/util/sessionState';
import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { score } from '@game/common/data/props';
import { events } from '@game/engine';

const SEAT_WAIT_MS = 10_000;

/** With what is in the bank, or whoever fetches his beans from there would be told that he has won them. */
const beansOwned = () => GameUtil.userInfo.serverScore + GameUtil.userInfo.lUserInsure;

const mayPay = (cmd: number) =>
  PAYS_UNASKED.has(cmd) || !(isAskedAgain(cmd) || LOGIN_COMMANDS.has(cmd) || ROOM_LOGIN_COMMANDS.has(cmd));

/** What a player has yet to be told. */
interface Untold {
  userId: number;
  beans: number | null;
  props: [id: number, count: number][];
  news: PopViewEntry[];
}

const loss = sessionState(() => ({
  /** What the player had as an answer was lost, until the backpack comes; NaN if nobody can tell what it lacks. */
  beans: null as number | null,
  /** He doesn't know whether he has paid. */
  isUnknown: false,
  endWait: () => {},
  /** Of the session before this one, in which he was thrown out. */
  left: null as Untold | null,
}));

/**
 * Whoever pressed again before he is told what the first press has brought would pay twice. While the line is down, its own
 * view keeps him from that.
 */
function keepWaiting(isBack = false): void {
  if (!loss.isUnknown || (!isBack && ConnectionManger.instance.getReConnectPopIsExist())) return;
  loss.endWait();
  loss.endWait = holdLoadLayer();
}

events.on(ConstantVals.RECONNECT_RUN, () => keepWaiting());
events.on(ConstantVals.LOGINSCUESS, () => {
  const { left } = loss;
  loss.left = null;
  if (left?.userId === GameUtil.userInfo.dwUserID) {
    loss.beans = left.beans;
    for (const prop of left.props) BackpackManager.setUserItemInfo(...prop);
    GameUtil.globalDataInfo.popViewList.push(...left.news);
  }
  keepWaiting(true);
});

/** Call it before the session is forgotten, and the result afterwards. Only whoever logs out has done with it himself. */
export function keepUntold(): () => void {
  const { userInfo, globalDataInfo } = GameUtil;
  const props = [...userItemInfoMap].map(([id, { nCnt }]): [number, number] => [id, nCnt]);
  const left = { userId: userInfo.dwUserID, beans: loss.beans, props, news: globalDataInfo.popViewList };
  return () => void (loss.left = hasLoggedOut() || globalDataInfo.bLoginOther ? null : left);
}

events.on(ANSWERS_LOST, (commands, isUnknown) => {
  if (!commands.some(mayPay)) return;
  loss.beans ??= beansOwned();
  if (isUnknown) {
    loss.isUnknown = true;
    keepWaiting();
  }
  // On a new line the server tells both by itself. What the backpack brings is told with the score that is known by then.
  if (!WebSocketUtil.getWebSocketUil().isLoggedIn) return;
  GameUtil.queryUserScore();
  GameUtil.sendQueryThinPackInfo();
});

/** Of these beans the player knows. Without a number nobody can tell how many they are, and he is told of props alone. */
export function leaveOutBeans(count = NaN): void {
  if (loss.beans !== null) loss.beans += count;
}

/** Call it with what the server says that the player owns, before that replaces what the client has been told. */
export async function tellUntoldGains(owned: readonly [id: number, count: number][]): Promise<void> {
  const { beans: known } = loss;
  loss.beans = null;
  loss.isUnknown = false;
  loss.endWait();
  // The backpack's view empties it before it asks.
  if (known === null || userItemInfoMap.size === 0) return;
  const props = owned.map(([id, count]) => ({ id, count: count - (userItemInfoMap.get(id)?.nCnt ?? 0) }));
  // In a room that has to be entered again, the score comes with the seat.
  const hasScore =
    !GameUtil.getIsRoomScene() ||
    WebSocketUtil.getWebSocketUil().hasStay ||
    (await firstEvent({ [ConstantVals.NOTIFY_CREATECANNONSUCESS]: true }, SEAT_WAIT_MS, false));
  const beans = hasScore ? beansOwned() - known : 0;
  GameUtil.tellAwards([score(beans), ...props]);
}
