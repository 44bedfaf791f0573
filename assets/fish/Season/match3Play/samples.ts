/*
 * Pairs three of the season's views with sample data to open them with. The data is given as
 * functions, so it is built when asked for and not when the module loads.
 */
import type { Samples } from '@game/assets/Sample';
import { sampleGame } from '@game/client/handle/Game/miniGames/match3/XXLMapUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';

/**
 * The map travels as a JSON string inside the message. The numbers agree with each other: 700
 * blood less 300 damage leaves 400, and a rage of 12 out of 12 is a full bar.
 */
const page = () =>
  buildProto.SnLinChongPageResp.create({
    mapData: JSON.stringify(sampleGame()),
    itemList: Array.from({ length: 12 }, () => ({ gaoBlood: 400, damage: 300, nowRage: 12, fishMulti: 18 })),
    gaoMaxBlood: 700,
    linMaxRage: 12,
  });

/**
 * The bowl needs no data, and the settlement takes a bare number instead of a message.
 */
export const samples: Samples = {
  heroFight: { view: Views.SEASON_1_MATCH3MAIN, data: page },
  heroBowl: { view: Views.SEASON_1_MATCH3JBP },
  heroSettlement: { view: Views.SEASON_1_LCSETTLEMENT, data: () => 326_000 },
};
