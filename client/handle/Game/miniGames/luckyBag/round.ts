import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { GameUtil } from '@game/client/util/GameUtil';

/** The session's record of the running round. It outlives the scene, and is replaced when a round begins. */
export const round = () => GameUtil.globalDataInfo._qmfdInfo;

export async function joinRound(): Promise<void> {
  await ResourceLoadUtil.openLoadLayer();
  GameUtil.gotoQMFD();
}

export const leaveRound = (): void => GameUtil.gameBackHall();
