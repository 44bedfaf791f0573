/*
 * Names the wing's configurations and gives each its loader.
 */
import { loadWingConfig, loadWingMall, WingCommonConfig } from './WingConstanVals';

export const systemConfigs = {
  [WingCommonConfig.cannon_wing_config]: loadWingConfig,
  cannon_wing_mall_config: loadWingMall,
};
