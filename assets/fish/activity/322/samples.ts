/*
 * Lists sample openings of the 322 views, each with a view or prefab and, where needed, the data
 * it is opened with. Most name the scenario 322; the tips sample does without one.
 */
import type { Samples } from '@game/assets/Sample';
import { purple, RabbitViewConstants as Views } from '@game/client/handle/layerScript/Activity/322/RabbitConfig';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const rob = {
  totalScore: 2_000_000,
  totalTicket: 200,
  bulletCount: 30,
  cannonMulti: 100,
  totalWin: 0,
  beRobedUser: '月下听风',
  leftSec: 45,
};

/**
 * The callbacks confirm and rob are empty, so pressing those buttons has no effect beyond the
 * view. The rob scene's data function returns the same object each time, so changes to it would
 * carry over.
 */
export const samples: Samples = {
  rabbit: { scenario: '322', view: ViewConstantVals.ACTIVITY_322 },
  rabbitButton: { scenario: '322', prefab: 'fish/activity/322/rabbitButton' },
  rabbitTips: { view: Views.Tips, data: () => ({ str: purple('确定要退出掠夺吗?'), confirm() {} }) },
  rabbitRanks: { scenario: '322', view: Views.InfoLayer, data: () => ({ rob() {} }) },
  rabbitTasks: { scenario: '322', view: Views.TaskLayer },
  rabbitGifts: { scenario: '322', view: Views.GiftLayer },
  rabbitRob: { scenario: '322', view: Views.RobScene, data: () => rob },
};
