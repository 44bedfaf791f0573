import { WingCommonConfig, WingDataMap, WingMainSubContentIndex } from '../WingConstanVals';
import { WingPage } from './WingPage';

/** The wings that are had for props. Here the selection doesn't follow what is worn. */
export class WingExchangeView extends WingPage {
  override subIndex = WingMainSubContentIndex.EXCHANGE;

  protected readonly tag = WingDataMap.tagTypeList.exchange;
  protected readonly offered = WingCommonConfig.buyTypeList.exchange;

  protected override selectionAfter(): string {
    return super.selectionAfter({ itemList: [] });
  }
}
