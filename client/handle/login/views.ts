import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = {
  ...viewsIn('fish/login', {
    ACCOUNTFREEZE: 'accountFreeze',
    ACCOUNTMERGEVIEW: 'accountMergeView',
    AccountSaveImgView: 'accountSaveImgView',
    AGREECHOICETIPVIEW: 'agreeChoiceTipView',
    AGREEREADVIEW: 'agreeReadView',
    AGREETIPVIEW: 'agreeTipView',
    BACKLOGINBINDPHONETIPS: 'backLoginBindPhoneTips',
    FITAGEVIEW: 'fitAgeView',
    LOGINOTHERTYPEVIEW: 'loginOtherTypeView',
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
