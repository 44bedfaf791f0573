import type { Sample, Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

const selecting = (type: number): Sample => ({ scenario: 'centre', view: Views.ACTIVITY, data: () => ({ type }) });

export const samples: Samples = {
  centre: selecting(22),
  centreCountDown: selecting(25),
  centreEmpty: { loggedIn: true, view: Views.ACTIVITY },
  centreInNotices: { scenario: 'centre', view: Views.NOTICEVIEW, data: () => ({}) },
};
