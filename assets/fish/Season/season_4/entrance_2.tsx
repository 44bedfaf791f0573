/*
 * Pairs the gift page's own icon picture with the key of its view.
 */
import { SeasonIcon } from '../public/parts/SeasonIcon';
import { look } from './freeselectgift/parts/look';

export default <SeasonIcon picture={`${look}/look/icon`} view="SEASON_4_SELECTFREEGIFT" />;
