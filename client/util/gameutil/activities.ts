import { buildProto, CmdCode, type LoginServerSideIcon } from '@game/common/proto';
import { gameState } from './gameState';
import { tellLoginServer } from './send';

/** The right side's icons, then the left side's. */
function iconLists(): LoginServerSideIcon[][] {
  return [gameState._activityIconList, gameState.globalDataInfo.leftRightActResp.left?.icons ?? []];
}

/** Pairs each running activity with the view of every request for its type. */
export function getActInfo<View>(requests: readonly { type: number; viewName: View }[]) {
  return iconLists()
    .flat()
    .flatMap(data => requests.filter(({ type }) => type === data.type).map(({ viewName }) => ({ data, viewName })));
}

/** For each type, its first icon on either side. */
export function getActInfoByType(types: readonly number[]): LoginServerSideIcon[] {
  return types.flatMap(type => iconLists().flatMap(icons => icons.find(icon => icon.type === type) ?? []));
}

export function getActIsOpen(type: number): boolean {
  return getActInfoByType([type]).length > 0;
}

export function getActRedPoint(type: number | string): boolean {
  return gameState.globalDataInfo.getActRedPoint().get(Number(type)) ?? false;
}

export function setActTypeClickInfo(type: number | string, isClicked: boolean): void {
  gameState.globalDataInfo.getActClickInfo().set(Number(type), isClicked);
}

export function queryActIconList(left: boolean): void {
  tellLoginServer(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsReq, { left });
}

export function sendActQuery(activeid: number): void {
  tellLoginServer(CmdCode.LOGIN_SERVER_ACTIVITY_QUERY, buildProto.LoginServerQueryDaliyActivityReq, { activeid });
}

/** Stands for all activities in a red-point request. */
export const ALL_ACTIVITIES = -1;

/** Asks for the red points of one activity type, or of all. */
export function sendNewRedPointReq(type = ALL_ACTIVITIES): void {
  gameState.globalDataInfo.reqNewRPActType = String(type);
  tellLoginServer(CmdCode.RED_POINT_QUERY, buildProto.RedPointReq, { type });
}
