/*
 * Supplies example data for opening this activity's views without playing it. Each entry names a
 * view and, where needed, a function that returns the data to open it with.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity440Config } from '@game/client/handle/layerScript/Activity/440/Activity440Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';

const { Rule, TIPS, POOL, RECORD } = Activity440Config.SubView;
const { GOLD_MISSILE, SILVER_MISSILE, SCORE, DIAMOND, LOCK, FREEZE, LAMP } = PropId;
/**
 * Seven awards of two pieces each; the tips sample takes slice(3, 5), which is DIAMOND and LOCK.
 */
const awards = [GOLD_MISSILE, SILVER_MISSILE, SCORE, DIAMOND, LOCK, FREEZE, LAMP].map(id => ({ id, count: 2 }));

export const samples: Samples = {
  act440: { scenario: '440', view: ViewConstantVals.ACTIVITY_440 },
  act440Rule: { view: Rule, data: () => '1. 每日签到、完成任务可获得投壶箭与羽觞。' },
  act440Tips: { loggedIn: true, view: TIPS, data: () => ({ pass: false, winCount: 2, awards: awards.slice(3, 5) }) },
  act440Pool: { loggedIn: true, view: POOL, data: () => awards },
  act440Record: { view: RECORD, data: () => ({ pass: false, bingos: [1, 1, 0], awards: [] }) },
};
