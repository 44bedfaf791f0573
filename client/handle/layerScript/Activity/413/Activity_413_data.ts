/*
 * Builds the edition of event 413 once and hands out its parts under this event's own names.
 */
import { editionOf } from '../bazaar/Edition';
import { Activity413RuleUrl } from '../bazaar/ruleViews';

export { BazaarPage as PeachSubContentIndex, BazaarState as PeachExchangeState } from '../bazaar/Edition';

export const edition = editionOf(413, Activity413RuleUrl, { timeCaption: '活动时间:', countUnit: '次' });
export const { config: Activity413Config, redTypes: Activity413RedType, subMsgMap: PeachSubMsgMap } = edition;
