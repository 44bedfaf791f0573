import { RoomTiles } from './parts/RoomTiles';

export default <RoomTiles returnMode="classic" />;
