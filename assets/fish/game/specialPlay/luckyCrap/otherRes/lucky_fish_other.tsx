/*
 * Marker with the red carp, saying that the doubling is on.
 */
import { Marker } from '../../parts/pieces';
import { ART } from '../parts/places';

export default <Marker name="lucky_fish_other" figure={`${ART}redCarp`} text="锦鲤翻倍中…" />;
