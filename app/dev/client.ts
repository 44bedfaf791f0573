import { LoginManger } from '@game/client/handle/login/LoginManger';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { clock, events } from '@game/engine';

export { PopLayerManger } from '@game/client/util/views/PopLayerManger';
export { prepareClient } from '../prepareClient';

const PATIENCE_MS = 20_000;
const POLL_MS = 50;
/** How long to wait for the answers to the questions that follow a login or a room's start. */
const FIRST_ANSWERS_MS = 400;

function eventOrFailure(name: string, failure: string): Promise<void> {
  return new Promise((resolve, reject) => {
    events.once(name, () => resolve());
    clock.setTimeout(() => reject(new Error(failure)), PATIENCE_MS);
  });
}

/** Logs in as a guest, without the welcome and login scenes. */
export async function logIn(): Promise<void> {
  MySdk.ins.init();
  await Promise.all([eventOrFailure(ConstantVals.LOGINSCUESS, 'The login did not succeed'), LoginManger.guestLogin()]);
  await clock.sleep(FIRST_ANSWERS_MS);
}

/** Until the server has told what the player has unlocked, the game asks for no room. On a busy machine that takes long. */
async function unlockedModules(): Promise<void> {
  while (!GameUtil.globalDataInfo.unlockResp) await clock.sleep(POLL_MS);
}

/** The way that the game itself changes scenes. */
export async function enterScene(name: string, room = ROOM_KINDS[0].serverId): Promise<void> {
  const loaded = eventOrFailure(ConstantVals.SCENE_LOADED + name, `The scene "${name}" did not load`);
  const isRoom = name === ConstantVals.GAMESCENENAME;
  if (isRoom) {
    await Promise.race([loaded, unlockedModules()]);
    LoginManger.sendGameLgin(room, ConstantVals.GAME_TYPE_NORMAL);
  } else GameUtil.gotoScene(name);
  await loaded;
  if (isRoom) await clock.sleep(FIRST_ANSWERS_MS);
}
