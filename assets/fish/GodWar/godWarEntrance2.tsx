/*
 * Sets up the shared room panel with Zeus's emblem in blue.
 */
import { RoomPanel } from './parts/RoomPanel';

export default <RoomPanel name="godWarEntrance2" emblem="zs" tone="blue" />;
