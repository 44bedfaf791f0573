import { XSHDView } from '@game/client/handle/layerScript/Activity/247/XSHDDefine';
import { Activity327ConstanVals } from '@game/client/handle/layerScript/Activity/327/Activity327ConstanVals';
import { Activity329ViewConstantVals } from '@game/client/handle/layerScript/Activity/329/Activity329ViewConstantVals';
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views, type ViewDescriptor, viewForKey } from '@game/client/util/views/ViewConstantVals';
import { parseJson } from '@game/common/parseJson';
import { log } from '@game/engine';
import { isPayHidden, open, openWebPage } from '@game/client/util/shorthands';

/** A tap on an activity's icon. */
export interface IconTap {
  type: number;
  aId?: number;
  extroinfo?: string;
}

const DOWNLOAD_AWARD = 220;

const TABLE_TYPES = new Set([
  11, 101, 110, 113, 211, 214, 216, 218, 220, 221, 223, 229, 230, 231, 232, 233, 235, 236, 237, 239, 240, 242, 246, 300,
  308, 315, 321, 324, 327, 329, 335, 336, 337, 338, 339, 340, 341, 342, 343, 344, 345, 346, 348, 401, 402, 403, 404,
  405, 407, 411, 412, 413, 417, 421, 501,
]);

/** The older types; the view of a newer one has the key "ACTIVITY_" and its type. */
const TYPE_TABLE: Partial<Record<number, ViewDescriptor | ((tap: IconTap) => void)>> = {
  11: Views.PLAYERRETURN,
  101: Views.TIMELIMITSALE,
  113: Views.DAYGIFT,
  211: Views.QINLAOZHIFUVIEW,
  214: Views.WENJUANCHECKVIEW,
  216: Views.PROMISETREE,
  218: Views.NEWPLAYERTHREEGIFT,
  [DOWNLOAD_AWARD]: openDownloadAward,
  221: Views.BINDINGPHONE,
  223: openNewVersion,
  229: Views.NQDPSVIEW,
  230: Views.BULLETEGOGOGOLAYER,
  231: Views.QQZONECOLLECTIONVIEW,
  232: Views.QQZONEVIPGIFTVIEW,
  233: Views.COLLECTFIGHTVIEW,
  234: ({ extroinfo }) => openWebPage(parseJson<{ shareUrl?: string }>(extroinfo)?.shareUrl, MySdk.ins.qzoneOpenUrl),
  235: ({ type, aId }) => open(Views.GOODLUCKGIFTLAYERSCRIPT, { type, id: aId }),
  236: ({ type, aId }) => open(Views.SEAGODGIFTLAYERSCRIPT, { type, id: aId }),
  237: Views.INVESTMENTPLANVIEW,
  240: Views.RICHMAN,
  242: Views.ADDICONTODESK,
  246: Views.EGGTWISTERLAYER,
  300: Views.REDPACKCOMING,
  308: ({ type }) => open(Views.LEVELUPWINAWARD, { actType: type }),
  321: Views.SEAGODROADMAINLAYER,
  327: Activity327ConstanVals.FESTIVAL11,
  329: Activity329ViewConstantVals.MAIN,
  346: () => GameUtil.popFirstChargeGiftView(),
  407: Views.GAMEPASSCARD,
  501: Views.NEWUSERSEVENDAYGIFT,
};

/** Outside the table, and yet with a view of their own. */
const OWN_VIEWS: Partial<Record<number, ViewDescriptor>> = {
  238: Views.MONEYTREE,
  247: XSHDView.MainView,
  305: Views.TESTTREASURE,
  318: Views.BIGAWARDLOTTERY,
};

const keyedView = (type: number) => viewForKey(`ACTIVITY_${type}`);

export const opensThroughTable = (type: number): boolean => TABLE_TYPES.has(type) || keyedView(type) !== undefined;

export function openFromTable(tap: IconTap): void {
  if (isPayHidden() && tap.type !== DOWNLOAD_AWARD) return open(Views.SHAREGIFT);
  const row = TYPE_TABLE[tap.type] ?? keyedView(tap.type);
  if (typeof row === 'function') row(tap);
  else if (row) open(row);
}

/** What has no view of its own is a page of the activity centre. */
export function openOutsideTable(type: number): void {
  const view = OWN_VIEWS[type];
  if (view) open(view);
  else open(Views.ACTIVITY, { type });
}

function openNewVersion(): void {
  log.info('新版本下载......');
  open(Views.NEWDOWNLOAD);
}

function openDownloadAward(): void {
  if (!GameUtil.userInfo.mobilePhone) open(Views.BINDINGPHONE);
  else open(GameUtil.bWXApp() && !GameUtil.bHidePay() ? Views.WDANDROID : Views.WDXZH5);
}
