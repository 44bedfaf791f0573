import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Purchase } from './PaySuccessLayerScript';
import type { AwardViewData } from '@game/client/util/gameutil/awards';

export const views = {
  ...viewsIn('fish/common3/award1', { AWARDTYPE1: 'award' }),
  ...viewsIn('fish/award', {
    AWARDANI: 'awardAni',
    OPENAWARDLAYER: typed<AwardViewData | undefined>('openAwardLayer'),
    OPENITEM: 'openItem',
    PAYSUCCESS: typed<Purchase>('paySuccess'),
    VIPLEVELUPLAYERVIEW: 'vipLevelUpLayerView',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
