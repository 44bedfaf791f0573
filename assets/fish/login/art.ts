import { emoji, fromTable, glow, layers, under } from '@game/assets/art';

const EMBLEMS = {
  frozen: 'locked',
  phone: 'mobile-phone',
  chat: 'speech-balloon',
  card: 'identification-card',
  gift: 'wrapped-gift',
};

export default under(
  '/fish/login/',
  fromTable(EMBLEMS, name => layers(glow(180, '#ffd24a', { opacity: 0.7 }), emoji(name, 124, { shadow: true }))),
);
