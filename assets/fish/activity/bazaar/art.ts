/*
 * Supplies the bazaars' pictures: an icon for each of their eight goods, and lettered tab names
 * for the spring edition.
 */
import { icon, lettering, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/bazaars';
import { snowballs } from './scenes';
import { BAZAAR_TABS, SPRING } from './tabs';

/**
 * The lettering is numbered by position in `BAZAAR_TABS`, and the hub asks for the same `plain`
 * and `chosen` names, so renaming them or changing the numbering has to be done in both places.
 */
export default {
  ...propIcons({
    [props.MELON.id]: icon('watermelon'),
    [props.MELON_JUICE.id]: icon('tropical-drink'),
    [props.BANANA.id]: icon('banana'),
    [props.COCONUT.id]: icon('coconut'),
    [props.SNOWBALL.id]: icon(snowballs()),
    [props.CARROT.id]: icon('carrot'),
    [props.PEACH.id]: icon('peach'),
    [props.BLOSSOM.id]: icon('cherry-blossom'),
  }),
  // In spring the tabs' names are pictures: plain, and in bloom for the chosen one.
  ...under(
    `${SPRING}/tabs/`,
    Object.fromEntries(
      BAZAAR_TABS.flatMap((text, index) => [
        [`plain${index}`, lettering(text, 27, { fill: '#ffffff', edge: '#7a1f4a' })],
        [`chosen${index}`, lettering(text, 28, { fill: ['#ffffff', '#ffe8f0'], edge: '#d02a70' })],
      ]),
    ),
  ),
};
