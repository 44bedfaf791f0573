/*
 * Lists sample openings of the wish views, with the arguments a view needs given as a function, so
 * that each call builds a fresh object.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

/**
 * The rule sample names no scenario.
 */
export const samples: Samples = {
  wishingTree: { scenario: '216', view: Views.PROMISETREE },
  wishingOpen: { scenario: '216', view: Views.PROMISETREEOPENWISH, data: () => ({ wishType: 0 }) },
  wishingReset: { scenario: '216', view: Views.PROMISETREERESET, data: () => ({ wishType: 0, wishCnt: 2 }) },
  wishingRule: {
    view: Views.PROMISETREERULE,
    data: () => ({ type: 'promiseTree', ruleStr: '1. 每天四个愿望各可许一次。' }),
  },
};
