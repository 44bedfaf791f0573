/*
 * Exports the season's icon that names the SEASON_2_KUAIHUOLIN view.
 */
import { SeasonIcon } from '../public/parts/SeasonIcon';
import { look } from './khl/parts/look';

export default <SeasonIcon picture={`${look}/look/icon`} view="SEASON_2_KUAIHUOLIN" />;
