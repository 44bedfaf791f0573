import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ActivityChilderList } from '@game/client/util/constants/activities';
import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom, open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views, type ViewDescriptor, viewForKey } from '@game/client/util/views/ViewConstantVals';
import { XSHDView } from './247/XSHDDefine';

/** The older activities that hall and room both open by type. A newer one's view has the key "ACTIVITY_" and its type. */
const OLDER_VIEWS: Partial<Record<number, ViewDescriptor>> = {
  211: Views.QINLAOZHIFUVIEW,
  214: Views.WENJUANCHECKVIEW,
  216: Views.PROMISETREE,
  229: Views.NQDPSVIEW,
  230: Views.BULLETEGOGOGOLAYER,
  233: Views.COLLECTFIGHTVIEW,
  237: Views.INVESTMENTPLANVIEW,
  238: Views.MONEYTREE,
  240: Views.RICHMAN,
  247: XSHDView.MainView,
  300: Views.REDPACKCOMING,
  305: Views.TESTTREASURE,
  308: Views.LEVELUPWINAWARD,
  318: Views.BIGAWARDLOTTERY,
  321: Views.SEAGODROADMAINLAYER,
  407: Views.GAMEPASSCARD,
};

const HALL_ONLY = [230, 238, 240, 300];

export const isHallOnly = (type: number): boolean => HALL_ONLY.includes(type);

export const viewOfActivity = (type: number): ViewDescriptor | undefined =>
  OLDER_VIEWS[ActivityChilderList[type]?.parent ?? type] ?? viewForKey(`ACTIVITY_${type}`);

/** Opens an activity's own view. For one that no room can play it asks to go to the hall first, and answers 'asked'. */
export function openActivityView(type: number): 'opened' | 'asked' | 'none' {
  const view = viewOfActivity(type);
  if (!view) return 'none';
  if (isHallOnly(type) && isInRoom()) {
    void ResourceLoadUtil.openTipsTwo({
      str: '该活动无法在游戏内参加，请前往大厅操作!',
      okCall: () => openInHall(view),
    });
    return 'asked';
  }
  // The view of several activities begins with the one that was asked for.
  open(view, ActivityChilderList[type] && { type });
  return 'opened';
}

function openInHall(view: ViewDescriptor): void {
  GameUtil.globalDataInfo._backHallOpenActStr = view;
  GameUtil.gameBackHall();
}
