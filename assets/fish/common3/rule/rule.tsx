/*
 * Exports the shared rule view at its default size.
 */
import { RuleView } from '@game/assets/widgets/parts/rules';

export default <RuleView name="rule" />;
