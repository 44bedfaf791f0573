/*
 * Lists sample states of the North Sea views by name, each with the view to open or the action
 * that shows it, and made-up data where the view needs some.
 */
import type { Samples } from '@game/assets/Sample';
import { enterBattle } from '@game/client/handle/Game/northSea/enterBattle';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';

const KRAKEN = { bossId: 1, serverId: 811 };
const VICTORY = { bossDie: true, killer: true, fishType: 195, rank: 2, damage: 864_000 };

export const samples: Samples = {
  northSeaList: { scenario: 'northSea', view: Views.NORTHSEAMONSTER_SELECT },
  northSeaBattle: { scenario: 'northSea', scene: 'Hall', show: () => enterBattle(KRAKEN) },
  northSeaResult: {
    view: Views.NORTHSEAMONSTER_RESULTTIPS,
    // Built inside a function, so the message is created when the sample asks for it.
    data: () => ({ resp: buildProto.PowerBossOverRes.create(VICTORY) }),
  },
  powerTipSale: {
    view: Views.NORTHSEAMONSTER_POWERTIPS,
    // The same view takes `buy` here and `power` in the next sample, so both shapes of data are
    // covered.
    data: () => ({ buy: { needPower: 5000, beforeSeconds: 300 } }),
  },
  powerTipArena: { view: Views.NORTHSEAMONSTER_POWERTIPS, data: () => ({ power: { power: 5000, addBullet: 40 } }) },
};
