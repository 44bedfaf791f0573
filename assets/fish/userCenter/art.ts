/*
 * Supplies the pictures of the user centre: numbered switch icons, larger icons for the phone and
 * level pages, and small letterings for head tiles.
 */
import { icon, lettering, numbered, under } from '@game/assets/art';
import { NOBLE_NAMES } from '@game/common/data/nobles';

const condition = (text: string) => lettering(text, 18);

/**
 * Nested prefixes join as plain text, so `title_`, `vip` and 1 give `title_vip1`. The switch
 * numbers are used by the settings pages to pick an icon; renumbering them changes those rows.
 */
export default {
  ...under('/fish/userCenter/switch/', {
    1: icon('gear'),
    2: icon('musical-notes'),
    3: icon('collision'),
    4: icon('joystick'),
    5: icon('speaker-high-volume'),
    6: icon('sparkles'),
  }),
  ...under('/fish/userCenter/', {
    phone: icon('mobile-phone', '', 150),
    medal: icon('sports-medal'),
    trophy: icon('trophy'),
  }),
  ...under('/fish/personal_data/res/title_', {
    locked: condition('未解锁'),
    ...under(
      'vip',
      numbered(1, 4, level => condition(`VIP${level}`)),
    ),
    ...under(
      'noble',
      numbered(2, 6, rank => condition(NOBLE_NAMES[rank])),
    ),
  }),
};
