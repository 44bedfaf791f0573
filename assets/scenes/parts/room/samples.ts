import type { Samples } from '@game/assets/Sample';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { clock, events } from '@game/engine';

/** Enters the newbie room as the hall does, for a sample that is `loggedIn`. */
export async function enterNewbieRoom(): Promise<unknown> {
  // Until then the game asks for no room. On a busy machine that takes long.
  while (!GameUtil.globalDataInfo.unlockResp) await clock.sleep(50);
  LoginManger.sendGameLgin(ROOM_KINDS[0].serverId, ConstantVals.GAME_TYPE_NORMAL);
  return new Promise(resolve => events.once(ConstantVals.ENTERGAMESCENEEVENT, resolve));
}

export const samples: Samples = { room: { loggedIn: true, show: enterNewbieRoom } };
