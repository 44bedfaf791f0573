/*
 * Gives the button on the right its badge, the one with the time.
 */
import { Badge } from '../parts/gear';

export default <Badge showsTime />;
