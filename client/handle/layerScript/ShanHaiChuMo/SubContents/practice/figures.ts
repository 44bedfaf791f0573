/*
 * Turns numbers, awards and costs into the labels and icons of nodes that exist already.
 * `showLines` and `showAwards` walk the children of a node and pair them with a list by index, so
 * the node decides how many entries can be seen. What `gainTexts` returns fits `showLines`, which
 * hides the line of a value of 0.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import type { Award, ShanHaiCost } from '@game/common/proto';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Label, type Node, Sprite } from '@game/engine';
import { shownCount } from '../../../Activity/awardText';
import { type Attributes, ShanHaiGetColor } from '../../ShanHaiConstanVals';

/**
 * `gainTexts` pairs these with the values by index, so the order must be that of `Attributes`:
 * [120, 0, 30] gives "+120攻击", "" and "+30生命".
 */
const ATTRIBUTE_NAMES = ['攻击', '防御', '生命'];

/**
 * Owning exactly the cost is enough: 5 of 5 is not short, 4 of 5 is.
 */
export const isShort = ({ ownedCount, costCount }: ShanHaiCost): boolean => ownedCount < costCount;

/** Such as "+120攻击", and an empty text for a value of 0. */
export const gainTexts = (values: Attributes): string[] =>
  values.map((value, index) => (value ? `+${value}${ATTRIBUTE_NAMES[index]}` : ''));

/** Writes into the labels below `parent` in order, and hides those that get no text. */
export function showLines(parent: Node, texts: readonly string[]): void {
  // Goes by the children, so texts beyond their number are dropped.
  parent.children.forEach((line, index) => {
    line.active = Boolean(texts[index]);
    line.component(Label).string = texts[index] ?? '';
  });
}

export function showAwards(row: Node, awards: readonly Award[], textOf: (count: number) => string): void {
  row.children.forEach((cell, index) => {
    // Past the end `at` gives undefined, and the spare cell is set without an id and with an empty
    // count, in place of what an earlier call left there.
    const award = awards.at(index);
    cell.component(AwardIconComponent).setIconCustomCount(award?.id, award ? textOf(shownCount(award)) : '');
  });
}

/** Fills a slot's "icon", "layout/have" and "layout/need". */
export function showCost(keeper: ResourceKeepComponent, slot: Node, cost: ShanHaiCost, describesOnTap = true): void {
  // Not awaited, so the two amounts are written at once, whenever the icon comes.
  void BackpackManager.setSpriteFrameForItemId(keeper, cost.itemId, slot.get('icon', Sprite), describesOnTap);
  const have = slot.get('layout/have', Label);
  have.string = `${getNumStrToInteger(cost.ownedCount)} `;
  have.node.color = ShanHaiGetColor(isShort(cost));
  slot.get('layout/need', Label).string = `/${getNumStrToInteger(cost.costCount)} `;
}
