/*
 * Shows the rules of activity 443 in the shared rule view.
 */
import { FeatureRuleView } from '@game/assets/widgets/parts/rules';

export default <FeatureRuleView name="act443Rule" />;
