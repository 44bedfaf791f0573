/*
 * Builds one table of views out of groups that share a folder, each entry naming a file there and,
 * where needed, options such as banner, stacking or blocking the escape key. The type of that
 * table is then merged into the shared view table, so the entries are known wherever views are
 * opened by name.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

/**
 * The groups are spread into one object, so a key must be unique across all of them: a repeated
 * one would silently replace the earlier entry. `typed` states the data a view is opened with; for
 * GOLDFISHTIP that may be undefined.
 */
export const views = {
  ...viewsIn('/fish/game/final_result', {
    FISH173_FINALRESULT: 'final_result_173',
    FISH184_FINALRESULT: 'final_result_184',
    FISH185_FINALRESULT: 'final_result_185',
    FISH186_FINALRESULT: 'final_result_186',
    FISH190_FINALRESULT: 'final_result_190',
    FISH191_FINALRESULT: 'final_result_191',
    FISH192_FINALRESULT: 'final_result_192',
    FISH193_FINALRESULT: 'final_result_193',
    FISH194_FINALRESULT: 'final_result_194',
    FISH209_FINALRESULT: 'final_result_209',
    FISH211_FINALRESULT: 'final_result_211',
    FISH212_FINALRESULT: 'final_result_212',
    FISH213_FINALRESULT: 'final_result_213',
    FISH214_FINALRESULT: 'final_result_214',
    FISH215_FINALRESULT: 'final_result_215',
    FISH216_FINALRESULT: 'final_result_216',
    FISH217_FINALRESULT: 'final_result_217',
    FISH218_FINALRESULT: 'final_result_218',
    FISH219_FINALRESULT: 'final_result_219',
    FISH220_FINALRESULT: 'final_result_220',
    FISH221_FINALRESULT: 'final_result_221',
    FISH222_FINALRESULT: 'final_result_222',
    FINALRESULT_ICEFIREQUEEN: 'final_result_queen',
  }),
  ...viewsIn('/fish/Season/season_5/result', {
    FISH187_FINALRESULT: 'final_result_187',
    FISH188_FINALRESULT: 'final_result_188',
  }),
  ...viewsIn('fish/MeCha/result', {
    FISH181_FINALRESULT: 'mecha_result_181',
    FISH182_FINALRESULT: 'mecha_result_182',
    FISH183_FINALRESULT: 'mecha_result_183',
  }),
  ...viewsIn('/fish/game/nianshouTips', { NIANSHOUTIPS: { file: 'nianshouTips', isBanner: true } }),
  ...viewsIn('fish/game/fishTips', {
    FISHBOSSDIETIPSVIEW: typed<{ nickName: string; fishType: number }>({ file: 'fishBossDieTipsView', isBanner: true }),
    GOLDFISHBAOJIANG: typed<{ score?: number; fishType: number }>({
      file: 'goldFishBaojiang',
      stacks: true,
      isBanner: true,
    }),
    GOLDFISHTIP: typed<{ name?: string; score?: number; fishType?: number } | undefined>({
      file: 'goldFishTip',
      isBanner: true,
    }),
    NEZHATIPS: { file: 'nezhaTips', isBanner: true },
    POKERFISHANI: typed<{ cardList: string[]; userScore: number }>({ file: 'pokerFishAni', banEscKey: true }),
  }),
};

/**
 * An interface can extend a named type but not a `typeof` expression, hence this alias. A new
 * entry above reaches the merged table without a second declaration.
 */
type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
