/*
 * Joins the centre's board art for 325 with the captioned picture that unfinished tasks show on
 * their button.
 */
import { captioned, under } from '@game/assets/art';
import { CLAIM_SIZE } from '../centre/measures';
import { boardArt } from '../centre/pageArt';
import { sharkKing } from './drawings';

export default {
  ...boardArt(325, ['王中王', '#8a2ac8', sharkKing, 'crown', 'crown']),
  ...under('/fish/activity/325/', { goOn: captioned('前往', CLAIM_SIZE, 'gold') }),
};
