/*
 * Exposes the hopping scene with the weaver as its walker.
 */
import { stroll } from './parts/walks';

export default stroll('weaver');
