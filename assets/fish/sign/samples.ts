/*
 * Sample entries for the sign-in pages and the success popup. The seven-day page copies the SIGN
 * view settings and replaces just the path, so it opens another prefab with otherwise equal
 * options.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';

const signed = {
  awards: [score(1000)],
  firstRechargeStatus: 0,
  currentVipAwardMulti: 2,
  nearestVipAwardMulti: 3,
  nearestHasMultiVipLevel: 6,
};

export const samples: Samples = {
  signIn: { scenario: 'signIn', view: ViewConstantVals.SIGN },
  signedIn: { scenario: 'signIn', view: ViewConstantVals.SIGNSUCC, data: () => signed },
  sevenDaySign: { loggedIn: true, view: { ...ViewConstantVals.SIGN, path: 'fish/sign/sevenDaySign' } },
};
