/*
 * Shows the season's second entrance, an icon that stands for the view SEASON_6_JNMJ.
 */
import { SeasonIcon } from '../public/parts/SeasonIcon';
import { silk } from './parts/look';

export default <SeasonIcon picture={`${silk}/look/icon`} view="SEASON_6_JNMJ" />;
