/*
 * Default-exports a side entrance element for activity 451, dressed with its look path.
 */
import { SideEntrance } from '../kit/parts/entrance';
import { look } from './parts/look';

export default <SideEntrance look={look} type={451} />;
