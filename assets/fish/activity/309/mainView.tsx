/*
 * Mounts the shared hub with the `festive` art folder as its look.
 */
import { FestivalHub } from './parts/FestivalHub';
import { festive } from './parts/look';

export default <FestivalHub look={festive} />;
