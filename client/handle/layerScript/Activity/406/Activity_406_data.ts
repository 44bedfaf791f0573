/*
 * Builds edition 406 of the shared bazaar and hands out its parts under this activity's names.
 */
import { editionOf } from '../bazaar/Edition';
import { Activity406RuleUrl } from '../bazaar/ruleViews';

export { BazaarPage as BannanSubContentIndex, BazaarState as BannanExchangeState } from '../bazaar/Edition';

export const edition = editionOf(406, Activity406RuleUrl);
export const { config: Activity406Config, redTypes: Activity406RedType, subMsgMap: BannanSubMsgMap } = edition;
