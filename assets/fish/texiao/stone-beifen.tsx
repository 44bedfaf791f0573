/*
 * A burst of twelve stones with the rubble's usual flight.
 */
import { Rubble } from './parts/sprays';

export default <Rubble burst={12} />;
