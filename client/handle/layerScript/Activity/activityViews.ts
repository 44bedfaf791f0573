import { MySdk } from '@game/client/sdk/MySdk';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ActivityChilderList } from '@game/client/util/constants/activities';
import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom, open, openWebPage } from '@game/client/util/shorthands';
import { ViewConstantVals as Views, type ViewDescriptor, viewForKey } from '@game/client/util/views/ViewConstantVals';
import { parseJson } from '@game/common/parseJson';
import type { LoginServerSideIcon } from '@game/common/proto';
import { log } from '@game/engine';
import { XSHDView } from './247/XSHDDefine';
import { Activity327ConstanVals } from './327/Activity327ConstanVals';

type Icon = Pick<LoginServerSideIcon, 'id' | 'extroinfo'>;

/**
 * What an activity opens, in the hall and in a room alike. Listed are the older ones and those that open in a way of
 * their own; a newer one's view has the key "ACTIVITY_" and its type.
 */
const OPENINGS: Partial<Record<number, ViewDescriptor | ((icon?: Icon) => unknown)>> = {
  11: Views.PLAYERRETURN,
  101: Views.TIMELIMITSALE,
  113: Views.DAYGIFT,
  211: Views.QINLAOZHIFUVIEW,
  214: Views.WENJUANCHECKVIEW,
  216: Views.PROMISETREE,
  218: Views.NEWPLAYERTHREEGIFT,
  220: openDownloadAward,
  221: Views.BINDINGPHONE,
  223: openNewVersion,
  229: Views.NQDPSVIEW,
  230: Views.BULLETEGOGOGOLAYER,
  231: Views.QQZONECOLLECTIONVIEW,
  232: Views.QQZONEVIPGIFTVIEW,
  233: Views.COLLECTFIGHTVIEW,
  234: icon => openWebPage(parseJson<{ shareUrl?: string }>(icon?.extroinfo)?.shareUrl, MySdk.ins.qzoneOpenUrl),
  235: icon => open(Views.GOODLUCKGIFTLAYERSCRIPT, { type: 235, id: icon?.id }),
  236: icon => open(Views.SEAGODGIFTLAYERSCRIPT, { type: 236, id: icon?.id }),
  237: Views.INVESTMENTPLANVIEW,
  238: Views.MONEYTREE,
  240: Views.RICHMAN,
  242: Views.ADDICONTODESK,
  246: Views.EGGTWISTERLAYER,
  247: XSHDView.MainView,
  300: Views.REDPACKCOMING,
  305: Views.TESTTREASURE,
  308: Views.LEVELUPWINAWARD,
  318: Views.BIGAWARDLOTTERY,
  321: Views.SEAGODROADMAINLAYER,
  327: Activity327ConstanVals.FESTIVAL11,
  346: () => GameUtil.popFirstChargeGiftView(),
  407: Views.GAMEPASSCARD,
  501: Views.NEWUSERSEVENDAYGIFT,
};

const HALL_ONLY = [230, 238, 240, 300];

export const isHallOnly = (type: number): boolean => HALL_ONLY.includes(type);

const openingOf = (type: number) =>
  OPENINGS[ActivityChilderList[type]?.parent ?? type] ?? viewForKey(`ACTIVITY_${type}`);

export function viewOfActivity(type: number): ViewDescriptor | undefined {
  const opening = openingOf(type);
  return typeof opening === 'function' ? undefined : opening;
}

/** Opens an activity's own view. For one that no room can play it asks to go to the hall first, and answers 'asked'. */
export function openActivityView(
  type: number,
  icon: Icon | undefined = GameUtil.getActInfoByType([type]).at(0),
): 'opened' | 'asked' | 'none' {
  const opening = openingOf(type);
  if (!opening) return 'none';
  if (typeof opening === 'function') {
    opening(icon);
  } else if (isHallOnly(type) && isInRoom()) {
    void ResourceLoadUtil.openTipsTwo({
      str: '该活动无法在游戏内参加，请前往大厅操作!',
      okCall: () => openInHall(opening),
    });
    return 'asked';
  } else {
    // The view of several activities begins with the one that was asked for.
    open(opening, ActivityChilderList[type] && { type });
  }
  return 'opened';
}

/**
 * Opens an activity of which only the type is known. If it has no view of its own, it is a page of the activity centre.
 */
export function openActivity(type: number): void {
  if (openActivityView(type) === 'none') open(Views.ACTIVITY, { type });
}

function openInHall(view: ViewDescriptor): void {
  GameUtil.leaveFor(() => {
    GameUtil.globalDataInfo._backHallOpenActStr = view;
    GameUtil.gameBackHall();
  });
}

function openNewVersion(): void {
  log.info('新版本下载......');
  open(Views.NEWDOWNLOAD);
}

function openDownloadAward(): void {
  if (!GameUtil.userInfo.mobilePhone) open(Views.BINDINGPHONE);
  else open(GameUtil.bWXApp() && !GameUtil.bHidePay() ? Views.WDANDROID : Views.WDXZH5);
}
