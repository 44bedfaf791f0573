/*
 * Sets `WingPage` up for the tab of wings that are sold directly: it lists the wing tag and shows
 * prices for entries whose `getFrom` is `buy`.
 */
import { CombatPowerConstantVals } from '@game/client/handle/layerScript/CombatPower/CombatPowerConstantVals';
import { WingCommonConfig, WingDataMap, WingMainSubContentIndex } from '../WingConstanVals';
import { WingPage } from './WingPage';

export class WingWingView extends WingPage {
  override subIndex = WingMainSubContentIndex.WING;

  protected readonly tag = WingDataMap.tagTypeList.wing;
  protected readonly offered = WingCommonConfig.buyTypeList.buy;
  protected override readonly powerView = CombatPowerConstantVals.viewType.cannonWing;
}
