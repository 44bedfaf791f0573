/*
 * Supplies the board pictures of activity 316 and its go button, whose key is the path that the
 * ticket page builds from the activity's number.
 */
import { captioned } from '@game/assets/art';
import { gamblerSeal } from '@game/assets/fish/fish/drawings/hunters';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';
import { CLAIM_SIZE } from '../centre/measures';
import { boardArt } from '../centre/pageArt';

/**
 * Passed on as a function, not as a finished drawing.
 */
const spender = () => gamblerSeal(skinOf('#ffb0c8', { back: '#e0608c', belly: '#fff0f4' }), '#3a2a7a');

export default {
  ...boardArt(316, ['每日消耗', '#c2407a', spender, 'admission-tickets', 'ticket']),
  '/fish/activity/316/go': captioned('去商城', CLAIM_SIZE, 'gold'),
};
