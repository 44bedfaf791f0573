/*
 * Shows the shared list of rooms in the look of season 6.
 */
import { seasonLook } from '@game/common/data/seasons';
import { SeasonRoomList } from '../../public/parts/SeasonRoomList';

export default <SeasonRoomList look={seasonLook(6)} />;
