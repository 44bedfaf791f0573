/*
 * Offers the strip as a prefab, with view type 0.
 */
import { PowerStrip } from './parts/PowerStrip';

export default <PowerStrip />;
