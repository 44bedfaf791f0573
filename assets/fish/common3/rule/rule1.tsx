/*
 * Exports the shared rule view at the large panel size.
 */
import { panelSizes } from '@game/assets/theme';
import { RuleView } from '@game/assets/widgets/parts/rules';

export default <RuleView name="rule1" size={panelSizes.large} />;
