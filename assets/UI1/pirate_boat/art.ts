/*
 * Draws the pictures of the pirate ship's arrival: band, alarm glow, title and three plates.
 */
import { adjust, fromTable, lettering, plate, rect, under } from '@game/assets/art';

/**
 * The stops of `band` mirror each other around 0.5, so the gold lines at 0.225 and 0.775 frame it
 * evenly.
 */
export default under('UI1/pirate_boat/res/', {
  band: rect(
    [16, 160],
    [
      '#1a041000',
      '#1a041000 0.22',
      '#ffc928 0.225',
      '#4a0a1cf0 0.235',
      '#16082ef0 0.765',
      '#ffc928 0.775',
      '#1a041000 0.78',
    ],
  ),
  alarm: rect([142, 80], { radial: ['#ff202000', '#ff202000 0.6', '#ff202080'] }),
  title: adjust(lettering('幽灵海盗船来袭', 66, { fill: ['#ffffff', '#ffc928 0.5', '#f7501c'], edge: '#4a0a0a' }), {
    shadow: 4,
  }),
  ...under(
    'quality',
    fromTable({ 1: 'go', 2: 'purple', 3: 'gold' } as const, tone => plate(84, tone)),
  ),
});
