/*
 * Shows the season icon with the picture from the bagua look.
 */
import { look } from '@game/assets/fish/Season/season_3/bagua/parts/look';
import { SeasonIcon } from '@game/assets/fish/Season/public/parts/SeasonIcon';

export default <SeasonIcon picture={`${look}/look/icon`} view="" />;
