/*
 * Sets up the shared room panel with Odin's emblem in orange.
 */
import { RoomPanel } from './parts/RoomPanel';

export default <RoomPanel name="godWarEntrance1" emblem="ad" tone="orange" />;
