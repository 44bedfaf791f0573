/*
 * Decides what opens when an activity's icon is tapped. `opensThroughTable` tells whether a type
 * takes the table's way; `openFromTable` handles such a tap, and `openOutsideTable` opens the view
 * of any other type, or else the activity centre. A row of the table is either a view to open or a
 * function that receives the whole tap.
 */
import { Activity327ConstanVals } from '@game/client/handle/layerScript/Activity/327/Activity327ConstanVals';
import { viewOfActivity } from '@game/client/handle/layerScript/Activity/activityViews';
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

/** The types that only the hall opens, or that it opens in a way of its own. */
const TYPE_TABLE: Partial<Record<number, ViewDescriptor | ((tap: IconTap) => void)>> = {
  11: Views.PLAYERRETURN,
  101: Views.TIMELIMITSALE,
  113: Views.DAYGIFT,
  218: Views.NEWPLAYERTHREEGIFT,
  [DOWNLOAD_AWARD]: openDownloadAward,
  221: Views.BINDINGPHONE,
  223: openNewVersion,
  231: Views.QQZONECOLLECTIONVIEW,
  232: Views.QQZONEVIPGIFTVIEW,
  // The page's address travels inside the JSON text of `extroinfo`, and may be absent; the SDK's
  // own address is passed along as well.
  234: ({ extroinfo }) => openWebPage(parseJson<{ shareUrl?: string }>(extroinfo)?.shareUrl, MySdk.ins.qzoneOpenUrl),
  235: ({ type, aId }) => open(Views.GOODLUCKGIFTLAYERSCRIPT, { type, id: aId }),
  236: ({ type, aId }) => open(Views.SEAGODGIFTLAYERSCRIPT, { type, id: aId }),
  242: Views.ADDICONTODESK,
  246: Views.EGGTWISTERLAYER,
  308: ({ type }) => open(Views.LEVELUPWINAWARD, { actType: type }),
  327: Activity327ConstanVals.FESTIVAL11,
  346: () => GameUtil.popFirstChargeGiftView(),
  501: Views.NEWUSERSEVENDAYGIFT,
};

const keyedView = (type: number) => viewForKey(`ACTIVITY_${type}`);

/**
 * A type missing from the set still qualifies if a view is registered under its key, such as
 * `ACTIVITY_999` for 999.
 */
export const opensThroughTable = (type: number): boolean => TABLE_TYPES.has(type) || keyedView(type) !== undefined;

export function openFromTable(tap: IconTap): void {
  // While payment is hidden, each type but the download award leads to the share gift, whatever
  // its row says.
  if (isPayHidden() && tap.type !== DOWNLOAD_AWARD) return open(Views.SHAREGIFT);
  // Type 110, for one, is in `TABLE_TYPES` but has no row, so its view comes from
  // `viewOfActivity`. If that finds none either, the tap does nothing.
  const row = TYPE_TABLE[tap.type] ?? viewOfActivity(tap.type);
  if (typeof row === 'function') row(tap);
  else if (row) open(row);
}

/** What has no view of its own is a page of the activity centre. */
export function openOutsideTable(type: number): void {
  const view = viewOfActivity(type);
  if (view) open(view);
  else open(Views.ACTIVITY, { type });
}

function openNewVersion(): void {
  log.info('新版本下载......');
  open(Views.NEWDOWNLOAD);
}

function openDownloadAward(): void {
  // The award needs a phone number on record, so a user without one is sent to the binding view
  // first.
  if (!GameUtil.userInfo.mobilePhone) open(Views.BINDINGPHONE);
  else open(GameUtil.bWXApp() && !GameUtil.bHidePay() ? Views.WDANDROID : Views.WDXZH5);
}
