/*
 * Lists the views of login and real-name checks by folder and file, and ties to some of them the
 * type of the data they are opened with. The one table serves twice: its values are there at run
 * time, and its type is merged into the shared ViewTable at the end.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { AntiAddictionData } from './gates/AntiAddictionTip';
import type { TipData } from './account/realName/RealNameAuthTip';
import type { Point } from '@game/engine';
import type { AccountCard } from '@game/client/sdk/HostSdk';
import type { AccountMergeInfo } from '@game/common/proto';
import type { HallLoginFrozenResp } from '@game/common/proto';

export const views = {
  ...viewsIn('fish/login', {
    ACCOUNTFREEZE: typed<HallLoginFrozenResp | undefined>('accountFreeze'),
    ACCOUNTMERGEVIEW: typed<AccountMergeInfo[] | undefined>('accountMergeView'),
    AccountSaveImgView: typed<(AccountCard & { pos?: Point }) | undefined>('accountSaveImgView'),
    AGREECHOICETIPVIEW: 'agreeChoiceTipView',
    AGREEREADVIEW: typed<string | undefined>('agreeReadView'),
    AGREETIPVIEW: 'agreeTipView',
    BACKLOGINBINDPHONETIPS: 'backLoginBindPhoneTips',
    FITAGEVIEW: 'fitAgeView',
    LOGINOTHERTYPEVIEW: 'denglufangshi',
    LOGINPUBLICWECHATVIEW: 'loginPublicWechatView',
  }),
  ...viewsIn('fish/realName', {
    REALNAME: typed<{ enterType?: string } | undefined>('realName'),
    REALNAMETIP: typed<TipData | undefined>('realNameTip'),
    ANTIADDICTIONTIP: typed<AntiAddictionData | undefined>({ file: 'antiAddictionTip', stacks: true }),
  }),
};

type Views = typeof views;
/**
 * Declaration merging adds the keys of the table to ViewTable, so a view added above needs no
 * second entry here. The block exists for the type checker alone and leaves nothing at run time.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
