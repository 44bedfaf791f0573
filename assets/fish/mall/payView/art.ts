/*
 * Draws the two payment pictures that paySelectTypeView looks up by button name.
 */
import { emoji, under } from '@game/assets/art';

export default under('/fish/mall/payView/', {
  wx: emoji('speech-balloon', 104),
  ali: emoji('credit-card', 104),
});
