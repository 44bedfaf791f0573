import type { LoginServerGameRoomTypeItem } from '@game/common/proto';

/** One room type, just as the type list describes it. The hall rewrites older names to the current ones. */
export type ServerType = LoginServerGameRoomTypeItem;
