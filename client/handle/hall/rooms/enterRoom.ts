import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { GameUtil } from '@game/client/util/GameUtil';

/** Logs into a room behind the wait layer, which the reply or the refusal takes away. */
export async function enterRoom(serverId: number, gameType: number, roomName?: string): Promise<void> {
  // The login manager would drop the request without a word, and the layer would stay.
  if (GameUtil.globalDataInfo.bSendGameLgin || !GameUtil.globalDataInfo.unlockResp) return;
  await ResourceLoadUtil.openLoadLayer(null, offerAnotherTry);
  LoginManger.sendGameLgin(serverId, gameType, roomName);
}

const offerAnotherTry = () => void ResourceLoadUtil.openTipsSml('当前网络存在延迟,请重试!', { isShielding: false });
