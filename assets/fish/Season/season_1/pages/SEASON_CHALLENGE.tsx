/*
 * Serves the shared challenge page as this season's own, unchanged.
 */
import { challengePage } from '../../public/parts/challengePage';

export default challengePage;
