/*
 * Offers the common prop cell under its own name, with a backing.
 */
import { PropCell } from '../parts/PropCell';

export default <PropCell name="tipsAward" spriteFrame="theme/cell" />;
