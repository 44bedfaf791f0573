/*
 * Shows the escort's icon as a season entrance, tied to its view by key.
 */
import { SeasonIcon } from '../public/parts/SeasonIcon';
import { look } from './escort/parts/look';

export default <SeasonIcon picture={`${look}/look/icon`} view="SEASON_1_ESCORTCARGO" />;
