/*
 * Makes the three coloured prop masks, one prefab for each colour, importing their builder on
 * demand.
 */
import { prefabSeries } from '@game/assets/prefabSeries';

export default prefabSeries(
  ['green', 'purple', 'yellow'] as const,
  colour => `fish/common3/propFrame/icon_mask_${colour}`,
  async colour => (await import('./parts/QualityMask')).qualityMask(colour),
);
