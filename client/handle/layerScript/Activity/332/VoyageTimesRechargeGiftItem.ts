import { RechargeGiftItem } from '../314/RechargeGiftItem';

/** An award for the tickets that were spent. */
export class VoyageTimesRechargeGiftItem extends RechargeGiftItem {
  protected override caption = '累计消耗';
  protected override unit = '点券';
}
