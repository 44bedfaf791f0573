import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/342', {
  ACTIVITY_342: { file: 'yxxlh_MainView', name: 'YuanXiaoXiLeHui' },
  ACTIVITY_342_EXCHANGE: { file: 'yxxlh_ExchangeView', name: 'Yxxlh_Exchange' },
  ACTIVITY_342_RULE: { file: 'yxxlh_RuleView', name: 'Yxxlh_Rule' },
  ACTIVITY_342_MAKE_GIFT: { file: 'make_gift_view', name: 'Yxxlh_Make_Gift' },
  ACTIVITY_342_MAKE_TANGYUAN: { file: 'make_sub_view', name: 'Yxxlh_Make_TANGYUAN' },
  ACTIVITY_342_ANSWER: { file: 'guessReddle_view', name: 'Yxxlh_Answer' },
  ACTIVITY_342AD: { file: 'adNode', name: 'YuanXiaoXiLeHuiAD' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
