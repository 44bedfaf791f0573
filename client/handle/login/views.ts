import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = {
  ...viewsIn('fish/login', {
    ACCOUNTFREEZE: 'accountFreeze',
    ACCOUNTMERGEVIEW: 'accountMergeView',
    AccountSaveImgView: 'accountSaveImgView',
    AGREECHOICETIPVIEW: 'agreeChoiceTipView',
    AGREEREADVIEW: { file: 'agreeReadView', singleton: true },
    AGREETIPVIEW: { file: 'agreeTipView', singleton: true },
    BACKLOGINBINDPHONETIPS: 'backLoginBindPhoneTips',
    FITAGEVIEW: 'fitAgeView',
    LOGINOTHERTYPEVIEW: 'denglufangshi',
    LOGINPUBLICWECHATVIEW: 'loginPublicWechatView',
  }),
  ...viewsIn('fish/realName', {
    REALNAME: 'realName',
    REALNAMETIP: 'realNameTip',
    ANTIADDICTIONTIP: 'antiAddictionTip',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
