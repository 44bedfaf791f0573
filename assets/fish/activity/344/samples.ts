/*
 * Declares the samples of event 344, pairing each view with the data it opens with where it needs
 * some.
 */
import type { Samples } from '@game/assets/Sample';
import { Act344Config } from '@game/client/handle/layerScript/Activity/344/Activity344Data';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';
import { props } from '@game/common/props/activity344';

const { ACTIVITY_344 } = ViewConstantVals;
const { TASK, RULE } = Act344Config.SubView;
/**
 * Partly done, at 20 of 50, so the progress display has something between empty and full to show.
 */
const task = { taskId: 1, name: '捕获50条鱼', doneCount: 20, needCount: 50, status: 2 };

export const samples: Samples = {
  act344: { scenario: '344', view: ACTIVITY_344 },
  /** The same event with a page to each gift. */
  act344Paged: {
    scenario: '344',
    // The spread comes first so that this path wins over one held in ACTIVITY_344.
    show: () => open({ ...ACTIVITY_344, path: 'fish/activity/344/prefabs/344Main' }),
  },
  act344Task: {
    scenario: '344',
    view: TASK,
    // The task message is built only when this function is called.
    data: () => ({
      task: [buildProto.XingYunBbbTask.create({ task, doneCount: 1, maxCount: 3 })],
      welfAward: { id: props.BALL.id, count: 2 },
      welfState: 0,
    }),
  },
  act344Rule: { view: RULE, data: () => '1. 消耗1个幸运足球可对一个礼包射门。' },
};
