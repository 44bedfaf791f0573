/*
 * Builds edition 401 of the shared bazaar and hands out its parts and enums under this activity's
 * names.
 */
import { editionOf } from '../bazaar/Edition';
import { Activity401RuleUrl } from '../bazaar/ruleViews';

export { BazaarPage as WartermelonSubContentIndex, BazaarState as WartemelonExchangeState } from '../bazaar/Edition';

export const edition = editionOf(401, Activity401RuleUrl);
export const { config: Activity401Config, redTypes: Activity401RedType, subMsgMap: WartermelonSubMsgMap } = edition;
