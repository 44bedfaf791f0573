/*
 * Lists the sample scenes for previewing the achievement screens.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * The first two open the same view in the same scenario; only the second passes data, the number
 * 1.
 */
export const samples: Samples = {
  titles: { scenario: 'achievements', view: ViewConstantVals.CHENGJIUMAINVIEW },
  achievements: { scenario: 'achievements', view: ViewConstantVals.CHENGJIUMAINVIEW, data: () => 1 },
  abilityPanel: { prefab: 'fish/achievement/abilityPanel' },
  combatPower: { scenario: 'achievements', view: ViewConstantVals.COMBATPOWERVIEW },
};
