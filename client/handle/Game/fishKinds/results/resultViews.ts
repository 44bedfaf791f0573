import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';

type ViewKey = keyof typeof ViewConstantVals;

const NUMBERED = [
  173, 181, 182, 183, 184, 185, 186, 187, 188, 190, 191, 192, 193, 194, 209, 211, 212, 213, 214, 215, 216, 217, 218,
  219, 220, 221, 222,
] as const;

/** By kind: the key of the view that shows the player what its catch has won. */
export const RESULT_VIEWS: ReadonlyMap<number, ViewKey> = new Map<number, ViewKey>([
  [117, 'SEASON_1_GYNSETTLEMENT'],
  [118, 'SEASON_1_LNZSETTLEMENT'],
  [129, 'RABBITAWARD'],
  [131, 'SEASON_2_PJL'],
  [132, 'SEASON_2_XMQ'],
  [133, 'SEASON_2_WDL'],
  [134, 'SEASON_2_WS'],
  [135, 'SEASON_2_BH'],
  [136, 'SEASON_2_WP'],
  [149, 'GODWAR_RESULT_HMDR'],
  [150, 'GODWAR_RESULT_WRJL'],
  [151, 'GODWAR_RESULT_YDN'],
  [152, 'GODWAR_RESULT_MDS'],
  [153, 'GODWAR_RESULT_AD'],
  [154, 'GODWAR_RESULT_ZS'],
  [155, 'SSYX_RESULT'],
  [156, 'SEASON_3_LB'],
  [157, 'SEASON_3_GY'],
  [158, 'SEASON_3_ZF'],
  [168, 'FINALRESULT_ICEFIREQUEEN'],
  [169, 'JOKER_SETTLEMENT'],
  [174, 'SEASON_4_CC'],
  [175, 'SEASON_4_SMY'],
  [189, 'GQHC_RESULT'],
  [196, 'SEASON_6_ZJ'],
  [197, 'SEASON_6_LB'],
  [200, 'SEASON_6_DZ'],
  ...NUMBERED.map(kind => [kind, `FISH${kind}_FINALRESULT`] as const),
]);

/** Their views take a callback beside the score. */
export const WHEEL_AFTER_RESULT: ReadonlySet<number> = new Set([156, 157, 158, 168, 169]);

/** The view stacks, since two fish of a kind may die together. The player shoots on beneath it. */
export function resultViewOf(kind: number): ViewDescriptor {
  const key = RESULT_VIEWS.get(kind);
  if (!key) throw new Error(`Fish kind ${kind} has no result view`);
  return { ...ViewConstantVals[key], stacks: true, isBanner: true };
}
