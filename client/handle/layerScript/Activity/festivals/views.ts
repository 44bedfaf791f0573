/*
 * Lists the views of the events between 309 and 350, along with a folder of shared festival views,
 * and makes their keys known to the type of the common view table. Each call takes a folder and
 * the views in it, and the results are spread into one object. A key used twice would therefore
 * silently keep the later entry.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

/**
 * An entry is either just the path of its file within the folder, or an object that also sets a
 * name or marks the view as a singleton. Such names follow no common pattern: ACTIVITY_335 is
 * called NEZHAACTMAINLAYER and ACTIVITY_337 NEW_VERSION. Code that compares names should read them
 * from the entry rather than build them from the key.
 */
export const views = {
  ...viewsIn('/fish/activity/334', {
    ACTIVITY_334: { file: 'prefabs/bingxueMain', name: 'BingXueMainLayer', singleton: true },
  }),
  ...viewsIn('/fish/activity/335', {
    ACTIVITY_335: { file: 'prefabs/335MainView', name: 'NEZHAACTMAINLAYER', singleton: true },
  }),
  ...viewsIn('/fish/activity/336', {
    ACTIVITY_336: { file: 'prefabs/336MainView', name: 'YOUMINGSHENGDI', singleton: true },
    ACTIVITY_336AD: 'prefabs/336Ad',
  }),
  ...viewsIn('/fish/activity/337', { ACTIVITY_337: { file: 'prefabs/337MainView', name: 'NEW_VERSION' } }),
  ...viewsIn('fish/activity/338', {
    ACTIVITY_338: { file: 'nszj_MainView', name: 'NianShouZhuiJi' },
    ACTIVITY_338AD: { file: 'adNode', name: 'NianShouZhuiJiAD' },
  }),
  ...viewsIn('fish/activity/339', {
    ACTIVITY_339: 'prefabs/339MainView',
    ACTIVITY_339AD: 'prefabs/adNode',
    ACTIVITY_339RULE: 'prefabs/rule',
  }),
  ...viewsIn('fish/activity/340', { ACTIVITY_340: 'prefabs/340MainView', ACTIVITY_340RULE: 'prefabs/rule' }),
  ...viewsIn('fish/activity/341', {
    ACTIVITY_341: { file: 'bzqxc_MainView', name: 'BaoZhuQingXinChun' },
    ACTIVITY_341AD: { file: 'adNode', name: 'BaoZhuQingXinChunAD' },
    ACTIVITY_341_AWARD_PREVIEW: { file: 'bzqxc_AwardView', name: 'BaoZhuQingXinChunPreview' },
  }),
  ...viewsIn('fish/activity/342', {
    ACTIVITY_342: { file: 'yxxlh_MainView', name: 'YuanXiaoXiLeHui' },
    ACTIVITY_342_EXCHANGE: { file: 'yxxlh_ExchangeView', name: 'Yxxlh_Exchange' },
    ACTIVITY_342_RULE: { file: 'yxxlh_RuleView', name: 'Yxxlh_Rule' },
    ACTIVITY_342_MAKE_GIFT: { file: 'make_gift_view', name: 'Yxxlh_Make_Gift' },
    ACTIVITY_342_MAKE_TANGYUAN: { file: 'make_sub_view', name: 'Yxxlh_Make_TANGYUAN' },
    ACTIVITY_342_ANSWER: { file: 'guessReddle_view', name: 'Yxxlh_Answer' },
    ACTIVITY_342AD: { file: 'adNode', name: 'YuanXiaoXiLeHuiAD' },
  }),
  ...viewsIn('fish/activity/343', { ACTIVITY_343: { file: 'CarpJumpDoorMainView', name: 'CarpJumpDoor' } }),
  ...viewsIn('fish/activity/344', { ACTIVITY_344: 'prefabs/344MainView' }),
  ...viewsIn('fish/activity/345', { ACTIVITY_345: 'prefabs/345MainView', ACTIVITY_345AD: 'prefabs/adNode' }),
  ...viewsIn('fish/activity/347', { ACTIVITY_347: 'prefabs/347MainView' }),
  ...viewsIn('fish/activity/348', { ACTIVITY_348: 'prefabs/348MainView' }),
  ...viewsIn('fish/activity/349', { ACTIVITY_349: 'prefabs/349MainView' }),
  ...viewsIn('fish/activity/350', { ACTIVITY_350: 'prefabs/350MainView' }),
  ...viewsIn('fish/activity/309', { ACTIVITY_309: 'mainView', ACTIVITY_309NEW: 'newMainView' }),
  ...viewsIn('fish/activity/313', { ACTIVITY_313: 'mainView' }),
  ...viewsIn('fish/activity/314', { ACTIVITY_314: 'mainView' }),
  ...viewsIn('fish/activity/315', { ACTIVITY_315: 'mainView' }),
  ...viewsIn('fish/activity/322', { ACTIVITY_322: 'mainView' }),
  ...viewsIn('fish/activity/324', { ACTIVITY_324: 'mainView' }),
  ...viewsIn('fish/activity/332', { ACTIVITY_332: 'mainView' }),
  ...viewsIn('fish/activity/323', { ACTIVITY_323: { file: 'main_view_323', name: 'GUO_QING_VIEW_323' } }),
  ...viewsIn('fish/activity/festivals', {
    BIGAWARDLOTTERY: 'bigAwardLottery',
    LEVELUPWINAWARD: 'levelUpWinAward',
    LEVELUPWINAWARDRULE: 'levelUpWinAwardRule',
    TESTTREASURE: 'testTreasure',
    KPLJVIEW: 'kpljView',
    KPLJVIEW_GZ: 'kpljViewGz',
  }),
};

/**
 * An interface can't extend a typeof expression directly, so the type needs a name first.
 */
type Views = typeof views;
/**
 * Merges the keys into the existing interface, so a new entry above is typed without a change
 * here. This works at compile time only and puts nothing into the table at run time.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
