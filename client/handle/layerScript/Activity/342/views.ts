/*
 * Declares the views of this activity with their files, names and the type of data each is opened
 * with. The block at the end merges them into the shared table's type.
 */
import type { XiLeHuiMake, XiLeHuiPrize } from '@game/common/proto';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/342', {
  ACTIVITY_342: { file: 'yxxlh_MainView', name: 'YuanXiaoXiLeHui' },
  ACTIVITY_342AD: { file: 'adNode', name: 'YuanXiaoXiLeHuiAD' },
  ACTIVITY_342_RULE: typed<{ str: string }>({ file: 'yxxlh_RuleView', name: 'Yxxlh_Rule' }),
  /** Opened with the lantern's id. */
  ACTIVITY_342_ANSWER: typed<number>({ file: 'guessReddle_view', name: 'Yxxlh_Answer' }),
  ACTIVITY_342_MAKE_TANGYUAN: typed<XiLeHuiMake>({ file: 'make_sub_view', name: 'Yxxlh_Make_TANGYUAN' }),
  ACTIVITY_342_MAKE_GIFT: typed<XiLeHuiMake>({ file: 'make_gift_view', name: 'Yxxlh_Make_Gift' }),
  ACTIVITY_342_EXCHANGE: typed<XiLeHuiPrize>({ file: 'yxxlh_ExchangeView', name: 'Yxxlh_Exchange' }),
});

type Views = typeof views;
/**
 * This adds types only and runs nothing. Without it the compiler wouldn't know these keys in
 * ViewTable.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
