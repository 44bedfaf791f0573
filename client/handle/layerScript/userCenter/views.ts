import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = {
  ...viewsIn('fish/userCenter', {
    USERCENTER: { file: 'userCenter', singleton: true },
    BINDINGPHONE: 'bindingPhone',
    BINDINGPHONESUCC: 'bindingPhoneSuccess',
    CHANGENAME: { file: 'changeName', name: 'CHANGENAMEVIEW' },
    LEVELANDVIPINT: 'levelAndVipInt',
    REPORTPEOPLEVIEW: 'reportPeopleView',
    SETTINGVIEW: { file: 'settingView', singleton: true },
    WENJUANCHECKVIEW: 'wenjuanCheckView',
  }),
  ...viewsIn('fish/customService', {
    CUSTOMSERVICE800VIEW: 'customService800View',
    CUSTOMSERVICELOCK: 'customServiceLock',
    CUSTOMSERVICEVIEW: 'customServiceView',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
