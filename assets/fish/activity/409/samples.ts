/*
 * Lists ready-made openings of event 409's views, each keyed by a sample name. An entry names its
 * view and, where given, the scenario '409' or a function that makes the view's data.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity409ConstantVals } from '@game/client/handle/layerScript/Activity/409/Activity409ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { markedBeans } from '@game/common/markedBeans';

const { ttlshView, ftysView, yqldzView, jqzllbView, axzgnView, rankView, probDesc } = Activity409ConstantVals;

export const samples: Samples = {
  act409: { scenario: '409', view: ViewConstantVals.ACTIVITY_409 },
  act409Rule: { view: ViewConstantVals.ACTIVITY_409RULE, data: () => ({ str: '1. 每次敲打果树消耗1把金果槌。' }) },
  act409Sign: { scenario: '409', view: ttlshView },
  act409Market: { scenario: '409', view: ftysView },
  act409Tree: { scenario: '409', view: yqldzView },
  act409Packs: { scenario: '409', view: jqzllbView },
  act409Tasks: { scenario: '409', view: axzgnView },
  act409Rank: { scenario: '409', view: rankView },
  act409Chances: {
    view: probDesc,
    // One prize a line: name, count and chance. This view takes a plain string, while the rule
    // view above takes an object with `str`.
    data: () => `黄金弹头x1: 0.5%\n幸运豆x${markedBeans(50_000)}: 1%\n白银弹头x1: 1.49%`,
  },
};
