import { SYMBOL_ROOMS } from '@game/common/data/fourSymbols';
import { priceInWords, type RoomKind } from '@game/common/data/rooms';
import { type RoomRules, turnedAway } from '../room/RoomRules';

interface SymbolRoom extends RoomRules {
  minVip: number;
}

const withDoor = (room: RoomKind & { minVip: number }): SymbolRoom => ({
  ...room,
  admit({ record }) {
    if (record.vip < room.minVip) throw turnedAway(`进入${room.name}需要VIP${room.minVip}级`);
  },
});

/** The room's name and its conditions, such as "青龙闹海(VIP1，携带50万，每炮5000起)", for texts that send everybody there. */
export const nameWithTerms = (room: SymbolRoom): string => `${room.name}(VIP${room.minVip}，${priceInWords(room)})`;

/** The two four-symbols rooms. `features/room/fourSymbols.ts` opens them and smelts their elements. */
export const AZURE_ROOM = withDoor(SYMBOL_ROOMS.AzureDragon);
export const FINCH_ROOM = withDoor(SYMBOL_ROOMS.RoseFinch);
