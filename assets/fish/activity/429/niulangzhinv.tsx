/*
 * Exposes the scene in which the two walkers meet.
 */
import { meeting } from './parts/walks';

export default meeting;
