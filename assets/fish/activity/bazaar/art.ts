import { circle, emoji, icon, layers, lettering, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/bazaars';
import { BAZAAR_TABS, SPRING } from './tabs';

const snowball = layers(
  circle(78, { radial: ['#ffffff', '#e4f6ff', '#9fd4f4'] }, { stroke: '#4a90c8', strokeWidth: 3 }),
  emoji('snowflake', 44, { opacity: 0.85 }),
);

export default {
  ...propIcons({
    [props.MELON.id]: icon('watermelon'),
    [props.MELON_JUICE.id]: icon('tropical-drink'),
    [props.BANANA.id]: icon('banana'),
    [props.COCONUT.id]: icon('coconut'),
    [props.SNOWBALL.id]: icon(snowball),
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
        [`chosen${index}`, lettering(text, 28, { fill: ['#fff6b0', '#ffb0cc'], edge: '#8a1f52' })],
      ]),
    ),
  ),
};
