/*
 * Registers the views of two folders under short keys, some with the type of the data they take,
 * and merges those keys into the shared `ViewTable` interface for the type checker.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = {
  ...viewsIn('fish/userCenter', {
    USERCENTER: 'userCenter',
    BINDINGPHONE: 'bindingPhone',
    BINDINGPHONESUCC: 'bindingPhoneSuccess',
    CHANGENAME: typed<number | undefined>({ file: 'changeName', name: 'CHANGENAMEVIEW' }),
    LEVELANDVIPINT: 'levelAndVipInt',
    REPORTPEOPLEVIEW: 'reportPeopleView',
    SETTINGVIEW: 'settingView',
    WENJUANCHECKVIEW: 'wenjuanCheckView',
  }),
  ...viewsIn('fish/customService', {
    CUSTOMSERVICE800VIEW: 'customService800View',
    CUSTOMSERVICELOCK: typed<{ bindPhone: string; expire: number }>('customServiceLock'),
    CUSTOMSERVICEVIEW: 'custom_service',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  // Only an interface can merge with `ViewTable`, so the inferred type comes in through `extends`.
  interface ViewTable extends Views {}
}
