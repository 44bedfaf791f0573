import { WingCommonConfig, WingDataMap, WingMainSubContentIndex } from '../WingConstanVals';
import { gearIdOf } from './cannonWingCommonFunc';
import { WingPage } from './WingPage';

/** The wings that are had for props. Here the selection doesn't follow what is worn. */
export class WingExchangeView extends WingPage {
  override subIndex = WingMainSubContentIndex.EXCHANGE;

  protected readonly tag = WingDataMap.tagTypeList.exchange;
  protected readonly offered = WingCommonConfig.buyTypeList.exchange;

  protected override selectionAfter(): string {
    const asked = this._shopList.findIndex(entry => gearIdOf(entry) === WingCommonConfig.curSelectWingID);
    WingCommonConfig.curSelectWingID = '';
    if (asked < 0) return super.selectionAfter();
    if (!this.p_list.getItemByListId(asked)) this.p_list.scrollTo(asked);
    return this._shopList[asked].id;
  }
}
