import type { Samples } from '@game/assets/Sample';
import { ConstantVals } from '@game/client/util/ConstantVals';

export const samples: Samples = {
  hall: { loggedIn: true, scene: ConstantVals.HALLSCENENAME },
};
