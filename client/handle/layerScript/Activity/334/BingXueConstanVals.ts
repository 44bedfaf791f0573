import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { BingXueBattlePkResp, BingXueLevelAward } from '@game/common/proto';

/** The views of the ice-snow event. Its pages are apart, since the first screen's script holds this table. */
export const BingXueViewConstantVals = {
  ...viewsIn('fish/activity/334/prefabs', {
    RuleLayer: typed<{ msg: string }>({ file: 'bingxue_rule_view', name: 'BingXue_RULE_LAYER' }),
    PKLayer: typed<{ challenger: boolean; resp: BingXueBattlePkResp }>({
      file: 'bingxue_pk_view',
      name: 'BingXue_PK_LAYER',
    }),
    PKLevelLayer: typed<readonly BingXueLevelAward[]>({
      file: 'bingxue_pkaward_view',
      name: 'BingXue_PKAward_LAYER',
    }),
    PKEndLayer: typed<string>({ file: 'bingxue_pkend_view', name: 'BingXue_PKEND_LAYER' }),
    ElkAwardLayer: typed<string>({ file: 'bingxue_elkRule_view', name: 'BingXue_ELKAWARD_LAYER' }),
  }),
  334: 334,
};
