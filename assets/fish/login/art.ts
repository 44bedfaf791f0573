/*
 * Draws the login dialogs' emblems as emoji over a golden glow, keyed by the path under which
 * views ask for them, such as fish/login/phone.
 */
import { adjust, emoji, fromTable, glow, layers, under } from '@game/assets/art';

const SIDE = 124;

const EMBLEMS = {
  frozen: emoji('locked', SIDE),
  phone: emoji('mobile-phone', SIDE),
  chat: emoji('speech-balloon', SIDE, { tint: '#4fcf5a' }),
  card: emoji('identification-card', SIDE, { at: [0, 12] }),
  gift: emoji('wrapped-gift', SIDE),
};

export default under(
  '/fish/login/',
  fromTable(EMBLEMS, emblem => layers(glow(180, '#ffd24a', { opacity: 0.7 }), adjust(emblem, { shadow: true }))),
);
