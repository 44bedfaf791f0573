import { MySdk } from '@game/client/sdk/MySdk';
import { ActivityChilderList } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isOn } from '@game/client/util/shorthands';
import { parseJson } from '@game/common/parseJson';
import { log } from '@game/engine';

/** A running activity, as the server lists it. */
export interface CentreRow {
  type: number;
  /** 0 for a parent that stands in for its children. */
  id: number;
  extroinfo: string;
}

export interface PagePlan {
  path: string;
  /** The centre asks about the activity, and the page comes with the answer. */
  isQueried: boolean;
}

export const Type = { dragonTreasure: 106, redPackRain: 210, privateRoom: 215, qzoneGift: 227 };

/** The page of each of these is "/fish/activity/N/NNode". */
const QUERIED = [
  7, 8, 16, 17, 22, 23, 25, 203, 207, 208, 209, 210, 211, 212, 214, 215, 222, 224, 225, 226, 227, 229, 230, 233, 238,
  240, 300, 305,
];
const OPENED_AT_ONCE = [102, 105, 106, 111, 117, 216, 217, 310];

/** Adverts, and pages that talk to the server themselves. They open at once too. */
const _idPathMap: Partial<Record<number, string>> = {
  116: '/fish/activity/116_new/116node',
  311: '/fish/activity/311/SpecialDiscount',
  316: '/fish/activity/316/316MainLayer',
  317: '/fish/activity/317/317MainLayer',
  318: '/fish/activity/318/prefabs/318AdLayer',
  319: '/fish/activity/319/prefabs/319Node',
  320: '/fish/activity/320/MainLayer',
  323: '/fish/activity/323/323node',
  325: '/fish/activity/325/325Node',
  327: '/fish/activity/327/prefabs/327Ad',
  328: 'fish/activity/328/actNode',
  331: '/fish/activity/331/actdtNode',
  333: '/fish/activity/333/prefabs/activity333ViewMain',
  334: '/fish/activity/334/prefabs/adNode',
  335: '/fish/activity/335/prefabs/adNode',
  408: '/fish/activity/408/adNode',
  425: '/fish/activity/425/adNode',
  430: '/fish/activity/430/430Node',
  443: '/fish/activity/443/adNode',
};

const showsTreasureRank = ({ type, extroinfo }: CentreRow) =>
  type === Type.dragonTreasure && parseInt(extroinfo, 10) >= 2;

/** Nothing for a type that the centre doesn't show. */
export function pageOf(row: CentreRow): PagePlan | undefined {
  const { type } = row;
  const ownPath = _idPathMap[type];
  if (ownPath) return { path: ownPath, isQueried: false };
  if (showsTreasureRank(row)) return { path: '/fish/activity/106/1062Node', isQueried: true };
  const isQueried = QUERIED.includes(type);
  return isQueried || OPENED_AT_ONCE.includes(type)
    ? { path: `/fish/activity/${type}/${type}Node`, isQueried }
    : undefined;
}

/** Whether something waits for the player on any page of the centre, as the server's red points say. */
export const hasDuePage = (): boolean =>
  [...GameUtil.globalDataInfo.getActRedPoint()].some(
    ([type, isDue]) => isDue && pageOf({ type: Number(type), id: 0, extroinfo: '' }) !== undefined,
  );

export function rowPictureOf(row: CentreRow, state: 'normal' | 'select'): string {
  const isQzoneGift = row.type === Type.qzoneGift && MySdk.ins.getIsQzone();
  return `/fish/activity/res/${state}${showsTreasureRank(row) ? 1 : ''}_${isQzoneGift ? '17_qq' : row.type}`;
}

export function parseRows(json: string): CentreRow[] {
  const rows = parseJson<(Partial<CentreRow> | null)[]>(json);
  if (!Array.isArray(rows)) return [];
  return rows.map(row => ({ type: Number(row?.type), id: Number(row?.id), extroinfo: String(row?.extroinfo ?? '') }));
}

/** In the server's order, below one row for each parent whose children are listed. */
export function shownRows(listed: readonly CentreRow[]): CentreRow[] {
  const parents = new Set(listed.flatMap(({ type }) => ActivityChilderList[type]?.parent ?? []));
  return [...[...parents].map(type => ({ type, id: 0, extroinfo: '' })), ...listed.filter(isShown)];
}

function isShown(row: CentreRow): boolean {
  const isSwitchedOff = row.type === Type.privateRoom && !isOn('room_privateroom_btn');
  if (isSwitchedOff) log.info('私人房卡隐藏了啊!...');
  return !isSwitchedOff && pageOf(row) !== undefined;
}
