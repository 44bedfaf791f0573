/*
 * Registers the event's views as samples, each with the data it needs to open alone.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity338SubViewConfig } from '@game/client/handle/layerScript/Activity/338/Activity_338_data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { DESC, RANK, RULE } = Activity338SubViewConfig;

/**
 * The advert gets the activity's id as its data. The rules sample has no scenario and brings its
 * text along as str.
 */
export const samples: Samples = {
  act338: { scenario: '338', view: ViewConstantVals.ACTIVITY_338 },
  act338Advert: { scenario: '338', view: ViewConstantVals.ACTIVITY_338AD, data: () => ({ activityInfo: { id: 338 } }) },
  act338Awards: { scenario: '338', view: DESC },
  act338Rank: { scenario: '338', view: RANK },
  act338Rule: { view: RULE, data: () => ({ str: '1. 年兽每逢整点与半点现身。' }) },
};
