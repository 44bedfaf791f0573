/*
 * Derives the rule views of four events from their numbers: 401 is named ACTIVITY_401_rule, and
 * rulePathOf supplies its path.
 */
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { type EnergyType, rulePathOf } from '@game/common/data/energyPlays';

const ruleOf = (type: EnergyType): ViewDescriptor<string> => ({
  name: `ACTIVITY_${type}_rule`,
  path: rulePathOf(type),
});

export const Activity401RuleUrl = ruleOf(401);
export const Activity406RuleUrl = ruleOf(406);
export const Activity411RuleUrl = ruleOf(411);
export const Activity413RuleUrl = ruleOf(413);
