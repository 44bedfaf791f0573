/*
 * Gathers the views of many activities into one table, folder by folder, and adds their keys to
 * the client's type of known views. An entry is a bare file name, or an object where a name or the
 * singleton flag has to be given as well.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

/**
 * Keys must differ across all the folders, since a later spread silently replaces an earlier
 * entry. A key's number need not be its folder's: ACTIVITY_405 lies under 314, and ACTIVITY_415
 * under 414.
 */
export const views = {
  ...viewsIn('fish/activity/401', { ACTIVITY_401: 'WartermelonMainView' }),
  ...viewsIn('fish/activity/406', { ACTIVITY_406: 'BannanMainView' }),
  ...viewsIn('fish/activity/402', {
    ACTIVITY_402: { file: 'worshipMainView', name: 'ACTIVITY_402_MAIN' },
    ACTIVITY_403: 'worshipLv',
    ACTIVITY_404: 'worshipGift',
  }),
  ...viewsIn('fish/activity/314', { ACTIVITY_405: 'prefabs/duanwuMain' }),
  ...viewsIn('fish/activity/409', { ACTIVITY_409: '409MainView', ACTIVITY_409RULE: '409RuleView' }),
  ...viewsIn('fish/activity/411', { ACTIVITY_411: 'SnowMonsterMainView' }),
  ...viewsIn('fish/activity/410', {
    ACTIVITY_410: 'worldCupMainView',
    ACTIVITY_410_CARD: { file: 'playerCardView', name: 'ACTIVITY_410_card' },
    ACTIVITY_410_CHANGE: { file: 'changePlayerView', name: 'ACTIVITY_410_change' },
    ACTIVITY_410_RULE: { file: 'ruleView', name: 'ACTIVITY_410_rule' },
    ACTIVITY_410_TP: { file: 'breakthrough', name: 'ACTIVITY_410_Tp' },
  }),
  ...viewsIn('fish/activity/412', {
    ACTIVITY_412: 'nyx2024MainView',
    ACTIVITY_412_RULE: 'subView/ruleView',
    ACTIVITY_412_CHOOSE: 'subView/make_sub_view',
    ACTIVITY_412_SELECT: 'subView/selectRes',
    ACTIVITY_412_PORB: 'subView/probFormula',
    ACTIVITY_412AD: 'adNode',
    SSYX_RESULT: 'ssyx_result',
  }),
  ...viewsIn('fish/activity/413', { ACTIVITY_413: 'PeachMainView' }),
  ...viewsIn('fish/activity/414', {
    ACTIVITY_414: { file: '414Lv', name: 'ACTIVITY_414_LEVEL' },
    ACTIVITY_415: '414Gift',
  }),
  ...viewsIn('fish/activity/416', { ACTIVITY_416: 'JokerMainView', JOKER_SETTLEMENT: 'final_result_joker' }),
  ...viewsIn('fish/activity/417', { ACTIVITY_417: 'DragonTreasure' }),
  ...viewsIn('fish/activity/418', { ACTIVITY_418: 'BigRicherMainView' }),
  ...viewsIn('fish/activity/419', {
    ACTIVITY_419: { file: '419Main', singleton: true },
    ACTIVITY_419AD: 'adNode',
    ACTIVITY_419RUEL: 'rule',
  }),
};

/**
 * An interface can't extend a typeof directly, so the alias gives it a name to extend.
 */
type Views = typeof views;
/**
 * Merges the keys into ViewTable for the type checker alone. A view added above is typed without a
 * change here.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
