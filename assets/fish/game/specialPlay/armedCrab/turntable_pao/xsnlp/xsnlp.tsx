/*
 * Gives the power cannon its halo, with no settings of its own.
 */
import { Mark } from '../../parts/gear';

export default <Mark cannon="power" />;
