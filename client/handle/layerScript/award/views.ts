/*
 * Registers the award views under the names by which they are opened, each with its prefab file
 * and the type of data it takes. The declaration at the end merges them into the shared table of
 * views, so the names and data types are derived from this one object.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Gain } from './awardLists';
import type { BigAward } from './AwardType1';
import type { OpenedPackage } from './OpenItemScript';
import type { Purchase } from './PaySuccessLayerScript';
import type { AwardViewData } from '@game/client/util/gameutil/awards';

/**
 * Where the type includes undefined, a view may be opened without data, and its script has to cope
 * with that.
 */
export const views = {
  ...viewsIn('fish/common3/award1', { AWARDTYPE1: typed<BigAward>({ file: 'award', stacks: true }) }),
  ...viewsIn('fish/award', {
    AWARDANI: typed<readonly Gain[] | undefined>({ file: 'awardAni', stacks: true }),
    OPENAWARDLAYER: typed<AwardViewData | undefined>({ file: 'openAwardLayer', stacks: true }),
    OPENITEM: typed<OpenedPackage | undefined>({ file: 'openItem', stacks: true }),
    PAYSUCCESS: typed<Purchase>({ file: 'paySuccess', stacks: true }),
    VIPLEVELUPLAYERVIEW: typed<{ respData: Uint8Array | null } | undefined>({
      file: 'vipLevelUpLayerView',
      stacks: true,
    }),
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
