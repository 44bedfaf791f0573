/*
 * Lists the views of the season that can be opened as samples, each with the scenario, scene and
 * data it needs. The tabs of the season's centre share one view and differ in the index that `tab`
 * puts in their data, while the season 5 entries share a scenario and differ in their view.
 */
import type { Samples } from '@game/assets/Sample';
import { SeasonOneActEnum } from '@game/client/handle/Season/season_1/SeasonOneData';
import { Season5Config } from '@game/client/handle/Season/season_5/Season5Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/** A tab of the season's centre. */
const tab = (scenario: string, index: SeasonOneActEnum) => ({
  view: ViewConstantVals.SEASON_1_ENTRANCE,
  // A function that returns the bare index, where other samples return an object or a string.
  data: () => index,
  scenario,
  scene: 'Hall',
});
/**
 * Members of the enum, passed to `tab` as the index.
 */
const { SEASON_RANK, SEASON_EXCHANGE, SEASON_GIFT, SEASON_SGQY, SEASON_ZHSG, SEASON_WMZK } = SeasonOneActEnum;
/**
 * These are views in their own right, so they go into `view` and need no tab index.
 */
const { RANK, EXCHANGE, GIFT, SAN_GUO_QIYU, SEASON_LV } = Season5Config.SubViewConfig;
/**
 * Spread first in each entry, so that a field written after it would win.
 */
const inSeason5 = { scenario: 'season5', scene: 'Hall' };

/**
 * The scenario need not match the tab's season: the exchange tab uses season6 and the rank tab
 * season2.
 */
export const samples: Samples = {
  seasonRank: tab('season2', SEASON_RANK),
  seasonExchange: tab('season6', SEASON_EXCHANGE),
  seasonGifts: tab('season1', SEASON_GIFT),
  adventure: tab('adventure', SEASON_SGQY),
  meritWar: tab('meritWar', SEASON_ZHSG),
  plumTree: tab('plumTree', SEASON_WMZK),
  season5Rank: { ...inSeason5, view: RANK },
  season5Exchange: { ...inSeason5, view: EXCHANGE },
  season5Gifts: { ...inSeason5, view: GIFT },
  season5Adventure: { ...inSeason5, view: SAN_GUO_QIYU },
  seasonGrade: { ...inSeason5, view: SEASON_LV, data: () => ({ lv: 4 }) },
  meritDonation: {
    loggedIn: true,
    view: ViewConstantVals.SEASON_4_SENDGX,
    // Built anew on each call, so a view that changes its data leaves the next opening untouched.
    data: () => ({ camp: 2, maxGongXun: 1234, duihuan: 50 }),
  },
  meritRank: { scenario: 'meritWar', scene: 'Hall', view: ViewConstantVals.SEASON_4_GXRANK, data: () => ({ camp: 1 }) },
  meritHelp: { view: ViewConstantVals.SEASON_4_GXHELP, data: () => '1. 在赛季渔场每捕获1条鱼获得1点功勋。' },
};
