/*
 * Lists views of the event to be opened as samples, each with the scenario that supplies its state
 * and, where the view takes arguments, a function that makes them.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity429Config } from '@game/client/handle/layerScript/Activity/429/Act429Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * The views come from the event's own configuration, so a sample follows it when a view there
 * changes.
 */
const { RULE, TASK, BATTLEPASS, BATTLEPASSTIPS, RANK, QUEQIAO, GIFT, LOTTERY } = Activity429Config.ViewConfig;

/**
 * The pass tips open with an empty award list, and the rule text needs no scenario.
 */
export const samples: Samples = {
  act429: { scenario: '429', view: ViewConstantVals.ACTIVITY_429 },
  act429Rule: { view: RULE, data: () => ({ str: '1. 消耗同心结可帮助牛郎前进。' }) },
  act429PassTips: { scenario: '429', view: BATTLEPASSTIPS, data: () => ({ dj: 42900, awardInfo: [] }) },
  act429Meeting: { scenario: '429', view: QUEQIAO },
  act429Hunt: { scenario: '429', view: LOTTERY },
  act429Task: { scenario: '429', view: TASK },
  act429Pass: { scenario: '429', view: BATTLEPASS },
  act429Gift: { scenario: '429', view: GIFT },
  act429Rank: { scenario: '429', view: RANK },
};
