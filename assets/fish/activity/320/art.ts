/*
 * Supplies the board art of activity 320 and a gold captioned button in the size shared with claim
 * buttons.
 */
import { captioned } from '@game/assets/art';
import { crocodile } from '@game/assets/fish/fish/drawings/creatures';
import { CLAIM_SIZE } from '../centre/measures';
import { boardArt } from '../centre/pageArt';

export default {
  ...boardArt(320, ['累计消耗', '#2c7a4c', crocodile, 'wrapped-gift', 'ticket']),
  '/fish/activity/320/go': captioned('去商城', CLAIM_SIZE, 'gold'),
};
