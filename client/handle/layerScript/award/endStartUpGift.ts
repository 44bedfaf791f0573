import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';

/** Where the seven-day gift was one of the start-up pop-ups, the hall's advert follows it, once. */
export function endStartUpGift(): void {
  const state = GameUtil.globalDataInfo;
  if (!state.bFirstInSevenDayGift) return;
  state.bFirstInSevenDayGift = false;
  events.emit(ConstantVals.SHOWPOPUPURL);
}
