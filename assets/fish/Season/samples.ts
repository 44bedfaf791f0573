/*
 * Describes ready-made situations for the season's views: each names a view, the scenario and
 * scene to run it in and, for some, a function that supplies the view's data. The first two are
 * made by `centre`, which turns a season's number into its scenario, and the rest share
 * `inSeason`.
 */
import type { Samples } from '@game/assets/Sample';
import { SeasonActConfig, SeasonOneActEnum } from '@game/client/handle/Season/season_1/SeasonOneData';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/seasons';
import { buildProto } from '@game/common/proto';

const { SEASON_ZHANLIN, SEASON_CHALLENGE } = SeasonOneActEnum;

/** The centre of a season, on one of its tabs. */
const centre = (id: number, tab: SeasonOneActEnum) => ({
  view: ViewConstantVals.SEASON_1_ENTRANCE,
  // The centre's data is the bare tab, while the entries below that have data build a whole
  // message.
  data: () => tab,
  scenario: `season${id}`,
  scene: 'Hall',
});
/**
 * Spread first in each entry, so a field written after it, such as another scenario, would win.
 */
const inSeason = { scenario: 'season6', scene: 'Hall' };
const QUICK_COST = [
  { id: PropId.TICKET, count: 3 },
  { id: props.COIN.id, count: 60 },
];

export const samples: Samples = {
  seasonPass: centre(1, SEASON_ZHANLIN),
  seasonTasks: centre(3, SEASON_CHALLENGE),
  seasonPassTasks: { ...inSeason, view: SeasonActConfig.SEASON_NEW_TASK },
  seasonPassLevels: { ...inSeason, view: SeasonActConfig.SEASON_ZHANLING_LEVEL },
  seasonPassLines: { ...inSeason, view: SeasonActConfig.SEASON_ZHANLING_VIP },
  seasonLevelUp: {
    ...inSeason,
    view: SeasonActConfig.SEASON_ZHANGLING_UPLV,
    data: () => buildProto.PushZhanLingLevelUp.create({ level: 12 }),
  },
  seasonQuickFinish: {
    ...inSeason,
    view: SeasonActConfig.SEASON_CHALLENGE_FINISH,
    // The cost has two entries, so the view is seen with more than one price.
    data: () => buildProto.SeasonTaskQuickCostResp.create({ count: 300, cost: QUICK_COST }),
  },
  seasonWeekLock: {
    ...inSeason,
    view: SeasonActConfig.SEASON_CHALLENGE_LOCK,
    data: () => buildProto.SeasonWeekUnlock.create({ week: 2, unlock: [{ id: props.WEEK_KEY.id, count: 1 }] }),
  },
  seasonPropTips: { ...inSeason, view: SeasonActConfig.SEASON_USE_PROP_TIPS },
};
