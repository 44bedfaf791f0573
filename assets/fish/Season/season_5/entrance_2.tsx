/*
 * Shows the season's icon that leads to the fire ship view.
 */
import { SeasonIcon } from '../public/parts/SeasonIcon';
import { look } from './fire/parts/look';

export default <SeasonIcon picture={`${look}/look/icon`} view="SEASON_5_FIRESHIP" />;
