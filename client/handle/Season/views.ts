/*
 * Builds one table of the seasons' pop-up views and adds its type to the client's common
 * `ViewTable`. Each `viewsIn` call covers one prefab folder, and the spreads join the groups into
 * a single object. An entry is a bare file name, an object with further options, or either of
 * these inside `typed`, which states the data that the view is opened with.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { LzsScoreInfoResp, SnLinChongPageResp } from '@game/common/proto';

/**
 * Keys must differ across all groups, since a later spread silently replaces an earlier entry with
 * the same key. The season in a key doesn't tell the folder: `SEASON_4_GXRANK` lies under
 * season_1. Nor does `name` have to match the key: `SEASON_4_SENDGX` carries the name of the rank
 * view.
 */
export const views = {
  ...viewsIn('fish/Season/final_result', {
    SEASON_1_LZSSETTLEMENT: { file: 'final_result_lzs', isBanner: true },
    SEASON_1_LNZSETTLEMENT: 'final_result_lnz',
    SEASON_1_GYNSETTLEMENT: 'final_result_gyn',
    SEASON_1_LCSETTLEMENT: { file: 'final_result_lc', isBanner: true },
    SEASON_2_PJL: 'final_result_pjl',
    SEASON_2_XMQ: 'final_result_xmq',
    SEASON_2_WDL: 'final_result_wdl',
    SEASON_2_WS: 'final_result_ws',
    SEASON_2_WP: 'final_result_wp',
    SEASON_2_BH: 'final_result_beh',
  }),
  ...viewsIn('fish/Season/season_1', {
    SEASON_1_ENTRANCE: 'season_New_ActEntrance',
    SEASON_1_ESCORTCARGO: 'season_Express',
    SEASON_4_GXRANK: typed<{ camp: number }>('season4GxRank'),
    SEASON_4_SENDGX: typed<{ camp: number; maxGongXun: number; duihuan: number }>({
      file: 'season4SendGx',
      name: 'SEASON_4_GXRANK',
    }),
    SEASON_4_GXHELP: typed<string>('season4GxHelp'),
  }),
  ...viewsIn('fish/Season/praysGift/prefabs', {
    SEASON_1_PRAYSGIFT: 'season_PraysGift',
    SEASON_1_PRAYSGIFTRANK: 'season_Rank',
    SEASON_1_PRAYSGIFTRULE: 'season_Rule',
    SEASON_1_PRAYSGIFTENTRANCE: 'season_Entrance',
  }),
  ...viewsIn('fish/Season/match3Play/prefabs', {
    SEASON_1_MATCH3MAIN: typed<SnLinChongPageResp | undefined>({
      file: 'match3Main',
      name: 'SEASON_1_PRAYSGIFTRULE',
      banEscKey: true,
    }),
    SEASON_1_MATCH3JBP: 'jbp',
  }),
  ...viewsIn('fish/Season/lzsPlay/lzs_play', { SEASON_1_LZSPLAY: typed<LzsScoreInfoResp>('lzs_play') }),
  ...viewsIn('fish/Season/season_2', {
    SEASON_2_DRINKENTRANCE: 'xzdy/season_drinkEntrance',
    SEASON_2_DRINK: 'xzdy/season_drink',
    SEASON_2_KUAIHUOLIN: { file: 'khl/KuaiHuoLinView', name: 'SEASON_2_KHL' },
  }),
  ...viewsIn('fish/Season/season_3', {
    SEASON_3_GIFT: 'season3Gift',
    SEASON_3_SGMLENTRANCE: 'sangumaolu/season3_SgmlEntrance',
    SEASON_3_SGMLMAIN: 'sangumaolu/season3_Sgml_Main',
  }),
  ...viewsIn('fish/Season/season_3/final_result', {
    SEASON_3_LB: 'final_result_lb',
    SEASON_3_GY: 'final_result_gy',
    SEASON_3_ZF: 'final_result_zf',
  }),
  ...viewsIn('fish/Season/season_4/freeselectgift', { SEASON_4_SELECTFREEGIFT: 'freeSelectGiftMain' }),
  ...viewsIn('fish/Season/season_4/wzzl', {
    SEASON_4_WZZLENTRANCE: 'season4_wzzl_entrance',
    SEASON_4_WZZLMAIN: 'season4_wzzl_main',
    SEASON_4_WZZLRULE: typed<string>('season4_wzzl_rule'),
    SEASON_4_HEROCARD_VIEW: typed<{ cards: readonly { id: number }[] }>({
      file: 'season4HeroCardView',
      name: 'SEASON_4_HEROCARD',
    }),
    SEASON_4_SELECTHERO: typed<{ id?: number; pos?: number } | undefined>('season4SelectView'),
    SEASON_4_DRAWRULE: typed<string>('season4DrawRule'),
  }),
  ...viewsIn('fish/Season/season_4/final_result', { SEASON_4_CC: 'final_result_cc', SEASON_4_SMY: 'final_result_smy' }),
  ...viewsIn('fish/Season/season_1005', { SEASON_5_PRE: 'season5preMain' }),
  ...viewsIn('fish/Season/season_5', { SEASON_5_FIRESHIP: 'season5_fireship' }),
  ...viewsIn('fish/Season/season_6', { SEASON_6_MAIN: 'season6_Main', SEASON_6_JNMJ: 'season6_Jnmj' }),
  ...viewsIn('fish/Season/season_6/result', {
    SEASON_6_ZJ: 'final_result_zj',
    SEASON_6_LB: 'final_result_lb',
    SEASON_6_DZ: 'final_result_dz',
  }),
};

/**
 * Taken from the value, so a new entry above is typed without a second edit. The alias is needed
 * because an interface can't extend a `typeof` expression directly.
 */
type Views = typeof views;
/**
 * Merges these keys into the interface of the other module. This concerns types alone and puts
 * nothing into a table at run time.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
