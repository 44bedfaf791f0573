import type { BackpackItemInfo } from '@game/client/util/records/BackpackItemInfo';

export enum Operation {
  ShiYong,
  HeCheng,
  ChuShou,
  ZengSong,
}

export interface Slot {
  operation: Operation;
  isEnabled: boolean;
}

const OPERATIONS = [Operation.ShiYong, Operation.HeCheng, Operation.ChuShou, Operation.ZengSong];
const SLOTS = 2;

/** The left and the right button of a prop. Where fewer than two are allowed, the first forbidden ones fill the gap. */
export function slotsFor({ nCanuse, nCanCompose, nSell, nBinding }: BackpackItemInfo, isLucky: boolean): Slot[] {
  const allowed = [isLucky ? 1 : nCanuse, nCanCompose, nSell, nBinding].map(Boolean);
  const allowedFirst = OPERATIONS.toSorted((a, b) => Number(allowed[b]) - Number(allowed[a]));
  const shown = isLucky ? [Operation.ShiYong, Operation.ChuShou] : allowedFirst.slice(0, SLOTS).sort((a, b) => a - b);
  return shown.map(operation => ({ operation, isEnabled: allowed[operation] }));
}
