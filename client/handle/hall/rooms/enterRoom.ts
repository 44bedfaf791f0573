import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { session } from '../shorthands';

/** Logs into a room behind the wait layer, which the reply or the refusal takes away. */
export async function enterRoom(serverId: number, gameType: number, roomName?: string): Promise<void> {
  // The login manager would drop the request without a word, and the layer would stay.
  if (session().bSendGameLgin || !session().unlockResp) return;
  await ResourceLoadUtil.openLoadLayer();
  LoginManger.sendGameLgin(serverId, gameType, roomName);
}
