/*
 * Builds the bazaar edition for activity 411 and passes its parts on under this activity's own
 * names.
 */
import { editionOf } from '../bazaar/Edition';
import { Activity411RuleUrl } from '../bazaar/ruleViews';

export { BazaarPage as SnowMonsterSubContentIndex, BazaarState as SnowMonsterExchangeState } from '../bazaar/Edition';

export const edition = editionOf(411, Activity411RuleUrl, { namesMoney: false });
export const { config: Activity411Config, redTypes: Activity411RedType, subMsgMap: SnowMonsterSubMsgMap } = edition;
