/*
 * Mounts the same shared hub, with the `joyful` art folder instead.
 */
import { FestivalHub } from './parts/FestivalHub';
import { joyful } from './parts/look';

export default <FestivalHub look={joyful} />;
