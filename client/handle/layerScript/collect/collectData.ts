import { NAMES_BY_MULTIPLE } from '@game/common/data/rooms';
export enum CollectedErrorType {
  NO_VIP = 1,
  NO_NEED,
  NO_TIMES,
  GO_TIPS,
}

/** By room id, which is the lowest multiple of an ordinary room. */
export const RoomName = new Map([
  ...NAMES_BY_MULTIPLE,
  [20_000, '竞技场'],
  [30_000, '比赛场'],
  [40_000, '私人场'],
  [50_000, '俱乐部-专属渔场'],
  [60_000, '俱乐部-BOSS之战'],
]);

export const _GO_ROOM_ID_LIMIT = 10_000;

declare module '@game/engine' {
  interface GlobalEvents {
    COLLECT_COMPOSE_REQ: [{ itemId: number; count: number }];
    collect_select_item: [index: number];
  }
}
