/*
 * Gives the shared rule view its own name and title.
 */
import { FeatureRuleView } from '@game/assets/widgets/parts/rules';

export default <FeatureRuleView name="nobleRule" title="贵族规则" />;
