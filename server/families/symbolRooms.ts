import { range } from '@game/common/range';
import { type RoomRules, turnedAway } from '../room/RoomRules';

interface SymbolRoom extends RoomRules {
  minVip: number;
}

function symbolRoom(serverId: number, name: string, minVip: number, leastMultiple: number): SymbolRoom {
  return {
    typeId: 9,
    serverId,
    name,
    minVip,
    minScore: 100 * leastMultiple,
    multiples: range(1, 10).map(step => step * leastMultiple),
    expRate: 4,
    admit({ record }) {
      if (record.vip < minVip) throw turnedAway(`进入${name}需要VIP${minVip}级`);
    },
  };
}

/** Such as "青龙闹海(需VIP1级)", for texts that send everybody there. */
export const nameWithTerms = ({ name, minVip }: SymbolRoom): string => `${name}(需VIP${minVip}级)`;

/** The two four-symbols rooms. `features/room/fourSymbols.ts` opens them and smelts their elements. */
export const AZURE_ROOM = symbolRoom(901, '青龙闹海', 1, 5000);
export const FINCH_ROOM = symbolRoom(902, '天命玄鸟', 2, 20_000);
