import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = {
  ...viewsIn('fish/common3/award1', { AWARDTYPE1: 'award' }),
  ...viewsIn('fish/award', {
    AWARDANI: 'awardAni',
    OPENAWARDLAYER: 'openAwardLayer',
    OPENITEM: 'openItem',
    PAYSUCCESS: 'paySuccess',
    VIPLEVELUPLAYERVIEW: 'vipLevelUpLayerView',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
