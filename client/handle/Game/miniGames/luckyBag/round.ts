import { GameUtil } from '@game/client/util/GameUtil';

/** The session's record of the running round. It outlives the scene, and is replaced when a round begins. */
export const round = () => GameUtil.globalDataInfo._qmfdInfo;

export const leaveRound = (): void => GameUtil.gameBackHall();
