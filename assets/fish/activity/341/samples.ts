/*
 * Describes ready-made situations in which to show the event's views, each with the data its view
 * is opened with. The firework entry has no view and runs a function in the hall scene instead.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity341SubViewConfig } from '@game/client/handle/layerScript/Activity/341/Activity_341_data';
import { setOffSuperFirework } from '@game/client/handle/login/manager/setOffSuperFirework';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity341';

const { ACTIVITY_341, ACTIVITY_341AD, ACTIVITY_341_AWARD_PREVIEW } = ViewConstantVals;

/**
 * Counts run from 1 by position, so each prize shows a different amount. Both entries of the
 * preview share this one array.
 */
const pool = Object.values(props).map(({ id }, index) => ({ id, count: index + 1 }));

export const samples: Samples = {
  act341: { scenario: '341', view: ACTIVITY_341 },
  act341Advert: { scenario: '341', view: ACTIVITY_341AD, data: () => ({ activityInfo: { id: 341 } }) },
  act341Preview: { loggedIn: true, view: ACTIVITY_341_AWARD_PREVIEW, data: () => [{ award: pool }, { award: pool }] },
  act341Rule: { view: Activity341SubViewConfig.RULE, data: () => ({ str: '1. 每5个新春爆竹可祈愿一次。' }) },
  act341Firework: {
    loggedIn: true,
    scene: 'Hall',
    show: () => setOffSuperFirework('浪里白条'),
  },
};
