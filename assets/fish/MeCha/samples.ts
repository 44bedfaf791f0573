/*
 * Lists the states in which the mecha campaign can be shown on its own, each under a key of its
 * own. Most build on the shared room sample and add a view, while the wheel and the rules bring
 * just their view and data.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { MeChaConfig } from '@game/client/handle/MeCha/MeChaData';
import { MeChaWorldMap } from '@game/client/handle/MeCha/MeChaWorldMap';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';

const { FIT, KILL_GIFT, PASS_CARD, LOTTLY, RULE, WORLD_MAP } = MeChaConfig.subViewConfing;
/**
 * Entries spread this first and then override it, as mechaSelect does with its scenario.
 */
const inRoom: Sample = { scenario: 'mecha', scene: 'Game', room: 1201 };

export const samples: Samples = {
  mechaRoom: inRoom,
  mechaMain: { ...inRoom, view: ViewConstantVals.MECHA_MAIN },
  mechaSelect: { ...inRoom, scenario: 'mechaChoice', view: ViewConstantVals.MECHA_SELECT },
  mechaPass: { ...inRoom, view: PASS_CARD },
  mechaKillPacks: { ...inRoom, view: KILL_GIFT },
  mechaFit: { ...inRoom, view: FIT },
  mechaWheel: { view: LOTTLY, data: () => ({ result: 5 }) },
  mechaRule: { view: RULE, data: () => '1. 消耗燃料让机甲行进。' },
  mechaMap: {
    prefab: WORLD_MAP.path,
    // This prefab has no view entry, so the map's script is filled by hand with a made-up page
    // message.
    show: node =>
      node
        .component(MeChaWorldMap)
        .initView(buildProto.MechaMapPage.create({ area: 3, monterName: '霜冠冰兽', monsterId: 4, level: 2 })),
  },
};
