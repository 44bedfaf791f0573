/*
 * Draws the customer service pictures; the three large ones are named after the buttons that show
 * them.
 */
import { icon, lettering, under } from '@game/assets/art';

const large = (glyph: string) => icon(glyph, '', 128);

export default under('/fish/custom_service/', {
  online: large('headphone'),
  phone: large('telephone'),
  feedback: large('memo'),
  'yjfk/tip01': icon('telephone-receiver'),
  'yjfk/tip01_3': icon('speech-balloon'),
  'res/wz_sdbj': lettering('锁定本机', 26),
  'res/wz_jsbj': lettering('解锁本机', 26),
});
