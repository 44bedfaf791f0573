import { CheckBoxItem } from '@game/client/util/Components/choice/CheckBoxItem';
import type { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import type { NoviceCard, NoviceDayDraw } from '@game/common/proto';

/** Ticks today's box, or the last. */
export function chooseToday(boxes: CheckBoxList, dayOfToday: number): void {
  boxes.defaultIndex = Math.max(1, Math.min(dayOfToday, boxes.itemList.length)) - 1;
}

/** Lets the player choose among the days that have begun. */
export function openDays(boxes: CheckBoxList, daysBegun: number): void {
  boxes.itemList.forEach((box, index) => (box.component(CheckBoxItem).disabled = index >= daysBegun));
}

/** A day's cards by their slots. */
export const cardsOf = ({ rewardInfo: cards }: NoviceDayDraw): (NoviceCard | null)[] =>
  cards ? [cards.haiDao, cards.haiWang, cards.longGong] : [];

export const hasCardIn = (day: NoviceDayDraw, status: number): boolean =>
  cardsOf(day).some(card => card?.status === status);
