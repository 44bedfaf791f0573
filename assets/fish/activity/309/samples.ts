/*
 * Registers samples for the entry button, opened as a prefab, and for both hub views, the second
 * with `isNew` in its data.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act309Entry: { scenario: '309', prefab: 'fish/activity/309/entryButton' },
  act309: { scenario: '309', view: ViewConstantVals.ACTIVITY_309 },
  act309New: { scenario: '309new', view: ViewConstantVals.ACTIVITY_309NEW, data: () => ({ isNew: true }) },
};
