import { ConstantVals } from '../ConstantVals';
import { BackpackItemInfo } from '../records/BackpackItemInfo';
import { propCatalogue } from '../records/propCatalogue';

const NEVER_USABLE = new Set([100082, 100557, 100558]);

export function setItemInfoByID(propId: number, info: BackpackItemInfo): void {
  propCatalogue.set(propId, info);
}

/** A blank record, which the catalogue doesn't keep, for an unknown prop. */
export function getItemInfoForID(propId: number): BackpackItemInfo {
  return propCatalogue.get(propId) ?? new BackpackItemInfo();
}

function textOf(propId: number, field: 'sName' | 'sDesc'): string {
  if (propId === ConstantVals.PROPDATA_LUCKYSCORE) return ConstantVals.SCORE_NAME;
  return propCatalogue.get(propId)?.[field] ?? '未知物品';
}

export function getPropNameForId(propId: number): string {
  return textOf(propId, 'sName');
}

export function getPropDescForId(propId: number): string {
  return textOf(propId, 'sDesc');
}

/** False for props that are never offered for use. */
export function checkItemCanUse(propId: number): boolean {
  return !NEVER_USABLE.has(propId);
}
