import { WingWingItem } from './WingWingItem';

/** A wing in the list of the exchange tab. Its highlight follows the selection, not what is worn. */
export class WingExchangeItem extends WingWingItem {
  protected override isHighlighted(isSelected: boolean): boolean {
    return isSelected;
  }
}
