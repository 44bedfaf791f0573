import {
  FourSymbolsEventConstants,
  FourSymbolsTag,
} from '@game/client/handle/Game/roomPlay/fourSymbols/FourSymbolsConstants';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, isInRoom, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { clock, events } from '@game/engine';

/** Where a task is done, as the server tells it: in any room, or in one of the four-symbols rooms. */
const _recommendNmae = { list: 0, ql: 1, zq: 2 } as const;
const TAGS: Partial<Record<number, string>> = {
  [_recommendNmae.ql]: FourSymbolsTag.AzureDragon,
  [_recommendNmae.zq]: FourSymbolsTag.RoseFinch,
};
/** How long the hall takes to turn to its page of these rooms. */
const PAGE_TURN_MS = 500;

export function goRoom(roomType: number): void {
  const tag = TAGS[roomType];
  const isThere = isInRoom() && (!tag || GameUtil._gameRoomName === tag.charAt(0));
  if (isThere) tell('已在房间中');
  else GameUtil.inHall(() => showRooms(tag));
}

/** Turns the hall to the four-symbols rooms, and enters the one with that tag. */
function showRooms(tag?: string): void {
  events.emit(ConstantVals.HALLROOMITEMCLICK, { type: 'fourSymbols' });
  if (!tag) return closeViews(ViewConstantVals.ACTIVITY);
  void ResourceLoadUtil.openLoadLayer();
  clock.setTimeout(() => {
    ResourceLoadUtil.closeLoadLayer();
    events.emit(FourSymbolsEventConstants.FourSymbolsEnteranRoom, tag);
  }, PAGE_TURN_MS);
}
