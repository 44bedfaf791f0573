/*
 * Describes sample states for the god of wealth game. The payload differs by view: the result
 * takes a number and the rule a text, and neither of those two needs the room.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { CannonPlayerCaiShenData as Data } from '@game/client/handle/Game/roomPlay/cannon/CannonPlayerCaiShenData';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const inRoom: Sample = { scenario: 'godOfWealth', scene: 'Game' };

export const samples: Samples = {
  wealthRoom: inRoom,
  wealthMain: { ...inRoom, view: ViewConstantVals.CANNONPLAYER_CAISHENMAIN },
  wealthResult: { loggedIn: true, view: Data.CAISHENXXLRESULT, data: () => 86_000 },
  wealthRule: { view: Data.CAISHENXXLRULE, data: () => '每颗红心可翻一次牌。' },
};
