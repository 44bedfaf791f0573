/*
 * The spar roller with four windows, for four-digit counts.
 */
import { SparRoller } from '../parts/SparRoller';

export default <SparRoller places={4} />;
