import { viewsIn } from '@game/client/util/views/viewsIn';

/** The challenge tells how to get pearls, the gift how the pool is shared, and the score what becomes of leftovers. */
export const Activity453Config = {
  SubView: viewsIn('fish/activity/453/subView', {
    SIGN: { name: 'ACT_453_SIGN', file: 'act453Sign' },
    CHALLENGE: { name: 'ACT_453_CHALLENGE', file: 'act453Challenge' },
    GIFT: { name: 'ACT_453_GIFT', file: 'act453Gift' },
    SCORE: { name: 'ACT_453_SCORE', file: 'act453Score' },
  }),
};
