/*
 * Lists the screens of activity 448 as samples, each with its view and, where needed, a scenario
 * and opening data. The view for a new floor gets a protocol message built by the shared proto
 * code, not a plain object.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity448Config } from '@game/client/handle/layerScript/Activity/448/Activity448Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';

const { RULE, TIPS, DLDKNIMTIPS, WZQHANIMTIPS, BATTLEPASSGIFT } = Activity448Config.SubView;

export const samples: Samples = {
  act448: { scenario: '448', view: ViewConstantVals.ACTIVITY_448 },
  act448AD: { view: ViewConstantVals.ACTIVITY_448AD },
  act448Rule: { view: RULE, data: () => '1. 每日签到可获得彩花束。' },
  act448Tips: { view: TIPS, data: () => ({ str: '彩花束道具不足!' }) },
  act448UpFloor: { view: DLDKNIMTIPS, data: () => buildProto.HzyyhDldkPageResp.create({ icon: 1 }) },
  act448Blossom: { view: WZQHANIMTIPS },
  act448PassGift: {
    scenario: '448',
    view: BATTLEPASSGIFT,
    // Three packs, one for each node name that the pack window hands to its script.
    data: () => [1, 2, 3].map(() => [{ id: -1, count: 500_000 }]),
  },
};
