import type { LoginServerGameServerRoom } from '@game/common/proto';

/** One room of a game server, just as the room list describes it. Its scores are in the server's units. */
export type RoomInfo = LoginServerGameServerRoom;
