/*
 * Shows the four-symbols emblem as room7, in a golden light.
 */
import { FourSymbolsEmblem } from '../../parts/FourSymbolsEmblem';

export default <FourSymbolsEmblem name="room7" light="#ffd65a" />;
