import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Gain } from './awardLists';
import type { BigAward } from './AwardType1';
import type { OpenedPackage } from './OpenItemScript';
import type { Purchase } from './PaySuccessLayerScript';
import type { AwardViewData } from '@game/client/util/gameutil/awards';

export const views = {
  ...viewsIn('fish/common3/award1', { AWARDTYPE1: typed<BigAward>('award') }),
  ...viewsIn('fish/award', {
    AWARDANI: typed<readonly Gain[] | undefined>('awardAni'),
    OPENAWARDLAYER: typed<AwardViewData | undefined>('openAwardLayer'),
    OPENITEM: typed<OpenedPackage | undefined>('openItem'),
    PAYSUCCESS: typed<Purchase>('paySuccess'),
    VIPLEVELUPLAYERVIEW: typed<{ respData: Uint8Array | null } | undefined>('vipLevelUpLayerView'),
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
