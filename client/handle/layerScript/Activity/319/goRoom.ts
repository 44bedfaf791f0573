import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, isInRoom, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';

/** Where a task is done, as the server tells it: in any room, or in one of the four-symbols rooms. */
const _recommendNmae = { list: 0, ql: 1, zq: 2 } as const;
/** By place, a room's kind and the jump that leads there. */
const ROOMS: Partial<Record<number, { kind: string; jump: number }>> = {
  [_recommendNmae.ql]: { kind: '青', jump: 13 },
  [_recommendNmae.zq]: { kind: '天', jump: 14 },
};

export function goRoom(place: number): void {
  const room = ROOMS[place];
  if (isInRoom() && (!room || GameUtil._gameRoomName === room.kind)) return tell('已在房间中');
  if (room) return void GameUtil.gotoRoom(room.jump);
  events.emit(ConstantVals.HALLROOMITEMCLICK, { type: 'fourSymbols' });
  closeViews(ViewConstantVals.ACTIVITY);
}
