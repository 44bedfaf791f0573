/*
 * The glow where the laser hits, with both seats' looks.
 */
import { Burn } from './parts/laser';

export default <Burn />;
