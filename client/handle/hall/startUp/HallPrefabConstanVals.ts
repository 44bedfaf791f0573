import { ACTIVITYADNAME as Festival, ACTIVITYNAME as Activity } from '@game/client/util/ConstantVals';
import { ViewConstantVals as Views, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';

/** The kinds of login award that the hall asks for, and the view of each. */
export const AdPopQueryInfo = [{ type: 1, viewName: Views.FIRSTRECHARGELOGINAWARD }];

/** The advert that a running activity shows after a login. */
export const ACTIVITY_ADVERTS = (
  [
    [Activity.REDPACKCOMING, Views.REDPACKCOMINGAD],
    [Activity.RICHMAN, Views.RICHMANAD],
    [Activity.NEZHA, Views.ACTIVITY_335],
    [Activity.YOUMING, Views.ACTIVITY_336AD],
    [Activity.PACKAGEDOWNLOAD, Views.ACTIVITY_337],
    [Festival.NIANSHOU, Views.ACTIVITY_338AD],
    [Festival.GUOXINNIAN, Views.ACTIVITY_339AD],
    [Festival.BAOZHUYINGXINCHUN, Views.ACTIVITY_341AD],
    [Festival.YUANXIAO, Views.ACTIVITY_342AD],
    [Festival.XIAJIDAZUOZHAN, Views.ACTIVITY_345AD],
    [Festival.XQYYNYX, Views.ACTIVITY_412AD],
    [Festival.FUTUJNHUA, Views.ACTIVITY_419AD],
    [Festival.DUANWU23, Views.ACTIVITY_422AD],
    [Festival.JINQIUCUZHI, Views.ACTIVITY_431AD],
    [Festival.JIAJIELFT, Views.ACTIVITY_432AD],
    [Festival.SHUANGDAN, Views.ACTIVITY_445AD],
    [Festival.ZHOUNIANQING, Views.ACTIVITY_446AD],
    [Festival.XINNINAHUODONG2023, Views.ACTIVITY_447AD],
    [Festival.CCYYH, Views.ACTIVITY_448AD],
  ] as const
).map(([type, viewName]) => ({ type, viewName }));

/** Some activities greet with their own view, which learns by itself that they are over. */
export const GREETING_VIEWS: readonly ViewDescriptor[] = [Views.ACTIVITY_335, Views.ACTIVITY_337];
