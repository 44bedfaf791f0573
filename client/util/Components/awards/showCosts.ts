import { getNumStrKeepPointTwo as short } from '@game/client/util/math/amounts';
import { type Node, RichText } from '@game/engine';
import { AwardIconComponent } from './AwardIconComponent';

interface Cost {
  id: number;
  count: number;
  /** What the player has of it. */
  myCount: number;
}

/** Fills a row of `CostCell`s with all that a press takes, so that none of it comes as a surprise. */
export function showCosts(row: Node, costs: readonly Cost[]): void {
  row.children.forEach((cell, index) => {
    const cost = costs.at(index);
    cell.component(AwardIconComponent).setIconCustomCount(cost?.id, '');
    if (!cost) return;
    const held = `<color=${cost.myCount < cost.count ? '#FF0000' : '#FFF000'}>${short(cost.myCount)}</c>`;
    cell.get('cnt_richText', RichText).string = `${held}<color=#FFFFFF>/${short(cost.count)}</c>`;
  });
}
