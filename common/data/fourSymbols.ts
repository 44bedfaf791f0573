import { type RoomKind, tenSteps } from './rooms';

const symbolRoom = (
  serverId: number,
  name: string,
  minVip: number,
  leastShot: number,
): RoomKind & { minVip: number } => ({
  typeId: 9,
  serverId,
  name,
  minVip,
  minScore: 100 * leastShot,
  multiples: tenSteps(leastShot),
  expRate: 4,
});

/** The two rooms behind the doors of the four symbols. */
export const SYMBOL_ROOMS = {
  AzureDragon: symbolRoom(901, '青龙闹海', 1, 5000),
  RoseFinch: symbolRoom(902, '天命玄鸟', 2, 20_000),
};
