/*
 * Lists sample states in which this event's views can be opened, each pairing a view with the
 * scenario, login state or opening data it needs.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity422SubViewConfig } from '@game/client/handle/layerScript/Activity/422/Activity422Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { ACT422_GIFT, ACT422_LEVELUP, ACT422_RANK, ACT422_ZW, ACT422_ZWGIFT } = Activity422SubViewConfig;

/**
 * The data must have the shape its view expects: the rank and level-up views take a bare number,
 * the others that have data take an object. It is given as a function, so a call builds a fresh
 * object.
 */
export const samples: Samples = {
  act422: { scenario: '422', view: ViewConstantVals.ACTIVITY_422 },
  act422Advert: { scenario: '422', view: ViewConstantVals.ACTIVITY_422AD },
  act422Rule: { view: ViewConstantVals.ACTIVITY_422RUEL, data: () => ({ str: '1. 完成任务可获得吃粽子次数。' }) },
  act422PartyPacks: { scenario: '422', view: ACT422_GIFT, data: () => ({ lb1State: 0, lb2State: 0 }) },
  act422Rank: { scenario: '422', view: ACT422_RANK, data: () => 2 },
  act422CheerPacks: { scenario: '422', view: ACT422_ZWGIFT },
  act422Cheer: { scenario: '422', view: ACT422_ZW, data: () => ({ team: 1, maxCount: 50 }) },
  act422LevelUp: { loggedIn: true, view: ACT422_LEVELUP, data: () => 6 },
};
