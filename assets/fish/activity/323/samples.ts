/*
 * Registers three views of the event as samples, two of them under scenario 323 and the rules with
 * their own text.
 */
import type { Samples } from '@game/assets/Sample';
import { GuoQingView323 } from '@game/client/handle/layerScript/Activity/323/GuoQingDefine323';

const { MainView, RuleView, JGHQRankView } = GuoQingView323;

export const samples: Samples = {
  act323: { scenario: '323', view: MainView },
  act323Rule: { view: RuleView, data: () => '1. 用花灯祝福五大地区，地区的祝福值越高越明亮。' },
  act323Regions: { scenario: '323', view: JGHQRankView },
};
