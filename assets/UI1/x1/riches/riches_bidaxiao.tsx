/*
 * Shows the shared riches scene with the title for `carp`.
 */
import { Riches } from '../../parts/Riches';

export default <Riches look="carp" />;
