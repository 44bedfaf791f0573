import { viewsIn } from '@game/client/util/views/viewsIn';

export const Activity453Config = {
  SubView: viewsIn('fish/activity/453/subView', {
    SIGN: { name: 'ACT_453_SIGN', file: 'act453Sign' },
    GIFT: { name: 'ACT_453_GIFT', file: 'act453Gift' },
  }),
};
