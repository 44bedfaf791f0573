import { viewsIn } from '@game/client/util/views/viewsIn';

/** The pursuit battle's side views. */
export const Activity338SubViewConfig = viewsIn('fish/activity/338', {
  DESC: { file: 'nszj_DescView', name: 'Activity_338_DESC' },
  RANK: { file: 'nszj_RankView', name: 'Activity_338_RANK' },
  RULE: { file: 'nszj_RuleView', name: 'Activity_338_RULE' },
});
