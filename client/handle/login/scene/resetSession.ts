/*
 * Puts the client back to its state before a login: stored flags, connection state, the login
 * fields and the records on GameUtil. What keepUntold holds back is the exception, so it brackets
 * the other steps.
 */
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { GlobalDataInfo } from '@game/client/util/records/GlobalDataInfo';
import { UserInfo } from '@game/client/util/records/UserInfo';
import { endSession } from '@game/client/util/sessionState';
import { host } from '@game/engine';
import { LoginManger } from '../LoginManger';
import { keepUntold } from '../manager/untoldGains';

const FESTIVAL_RED_POINTS = ['CreditReward', 'DailyTask', 'DoubleFestival', 'LuckyDraw', 'Recharge'];

/** Forgets all of the last player, so that the next starts clean. */
export function resetSession(): void {
  // Called before anything is cleared. The function it returns runs last, when the new records are
  // in place and endSession is done.
  const keepForHim = keepUntold();
  resetStorage();
  resetConnection();
  LoginManger.passportID = '';
  LoginManger._bOnGetRealNameAlertResp = false;
  LoginManger.bShowFirstPop = false;
  GameUtil.gameType = ConstantVals.GAME_TYPE_NORMAL;
  // The records are replaced, not emptied, so code that holds on to an old one still sees the last
  // player. The advert lock is set after the swap, or it would go with the old record.
  GameUtil.userInfo = new UserInfo();
  GameUtil.globalDataInfo = new GlobalDataInfo();
  // Adverts wait until the hall has had its say.
  GameUtil.globalDataInfo._popViewAdListLock = true;
  endSession();
  keepForHim();
}

function resetStorage(): void {
  // The name DailyTask, for example, empties the key DF2020_DailyTaskRedPoint.
  for (const name of FESTIVAL_RED_POINTS) host.storage.setItem(`DF2020_${name}RedPoint`, '');
  host.storage.removeItem(ConstantVals.NEWUSERFIRSTLOGIN);
  host.storage.removeItem('bNeedRestart');
  LocalDataManager.resetSwitchControl();
  LocalDataManager.initSwitchControl();
}

function resetConnection(): void {
  WebSocketUtil.getWebSocketUil().clearErrorNetMessage();
  WebSocketUtil.clearLoginReadCmd();
  GameUtil.setRemoteWebSockUrl();
  const connection = ConnectionManger.instance;
  connection.curentSceneName = ConstantVals.LONGINSCENENAME;
  connection.isConnectioningLogin = false;
  connection.isConnectioningGame = false;
  connection.istry = false;
}
