import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { BackpackItemInfo } from '@game/client/util/records/BackpackItemInfo';
import { PropId } from '@game/common/data/props';
import type { PackageItem } from '@game/common/proto';

const qualityOf = ({ id }: PackageItem) => BackpackManager.getItemInfoForID(id).nQuality;

export const bestFirst = (items: readonly PackageItem[]): PackageItem[] =>
  items.toSorted((a, b) => qualityOf(b) - qualityOf(a) || a.id - b.id);

/** Each is a cell that has to be drawn, and that the player has to scroll past. */
const MOST_FULL_STACKS = 50;

/**
 * The counts of an item's full stacks, and of the one that is left over, which also takes whatever there are too many
 * stacks of. An item without a limit is one stack.
 */
export function split({ count, stackable }: Pick<PackageItem, 'count' | 'stackable'>) {
  if (stackable < 1 || count <= stackable) return { full: [], rest: [count] };
  const full = Array<number>(Math.min(Math.floor(count / stackable), MOST_FULL_STACKS)).fill(stackable);
  const rest = count - full.length * stackable;
  return { full, rest: rest > 0 ? [rest] : [] };
}

function entryOf(item: PackageItem, nCnt: number, clickID = 0): BackpackItemInfo {
  return Object.assign(new BackpackItemInfo(), {
    nID: item.id,
    nCnt,
    clickID,
    nQuality: Number.parseInt(item.quantity, 10) || 0,
    nType: item.type,
    nItemType: item.itemtype,
    bNew: item.isnew,
    bFreqCanUse: item.freqcanuse,
    tGetTimeStr: `${item.tget}`,
    nValidData: item.validDay,
    expireTime: item.expireTime,
    nCanuse: Number(item.id === PropId.HAMMER && GameUtil.globalDataInfo.QQLOpen),
  });
}

/** The bag's stacks in their order. Props that have a place come before all others. */
export function stacksOf(items: readonly PackageItem[], places: Record<number, number>): BackpackItemInfo[] {
  const sorted = bestFirst(items);
  const placed = sorted.filter(({ id }) => id in places).toReversed();
  placed.sort((a, b) => places[a.id] - places[b.id]);
  return [...placed, ...sorted.filter(item => !placed.includes(item))].flatMap(item => {
    const { full, rest } = split(item);
    return [...rest.map(count => entryOf(item, count)), ...full.map((count, index) => entryOf(item, count, index + 1))];
  });
}

/** Takes from the prop's first stacks. One that lasts for days stays, and only loses its badge. */
export function spend(bag: BackpackItemInfo[], propId: number, count: number): void {
  const stacks = bag.filter(({ nID }) => nID === propId);
  if (stacks[0]?.nValidData > 0) return void (stacks[0].bFreqCanUse = false);
  for (const stack of stacks) {
    const taken = Math.min(count, stack.nCnt);
    count -= taken;
    stack.nCnt -= taken;
    if (stack.nCnt === 0) bag.splice(bag.indexOf(stack), 1);
  }
}

export function gain(bag: BackpackItemInfo[], item: PackageItem): void {
  const stack = bag.find(({ nID }) => nID === item.id) ?? entryOf(item, 0);
  if (!bag.includes(stack)) bag.push(stack);
  stack.nCnt += item.count;
  stack.bNew = true;
}
