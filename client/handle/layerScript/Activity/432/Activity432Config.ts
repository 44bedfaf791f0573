import { viewsIn } from '@game/client/util/views/viewsIn';

/** The province tour. */
export const Activity432Config = {
  SubView: viewsIn('fish/activity/432', { SelectGoType: { file: 'act432SelectGoType', name: 'act432SelectGoType' } }),
};
