import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act348: { scenario: '348', view: ViewConstantVals.ACTIVITY_348 } };
