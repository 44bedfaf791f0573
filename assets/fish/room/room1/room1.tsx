/*
 * Builds the `room1` picture from the shared emblem, tinted light green.
 */
import { FourSymbolsEmblem } from '../parts/FourSymbolsEmblem';

export default <FourSymbolsEmblem name="room1" light="#9ff5d8" />;
