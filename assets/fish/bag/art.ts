/*
 * Draws the icons of the backpack's props, keyed by prop id, and the pictures that the bag's
 * screens load from "fish/bag/res". Both sets are merged into one table, in which a later entry
 * would replace an earlier one with the same key.
 */
import { circle, emoji, icon, layers, lettering, path, tones, under } from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/backpack';

const pearl = layers(
  emoji('oyster', 88),
  circle(34, { radial: ['#ffffff', '#ffe3f4 0.6', '#c9a8e8'] }, { stroke: '#8f6bb8', strokeWidth: 1, at: [2, -2] }),
);

/**
 * "into" points upwards, because the compose screen places the result above its materials.
 */
export default {
  ...propIcons({
    [props.SHELL.id]: icon('spiral-shell'),
    [props.CORAL.id]: icon('coral'),
    [props.PEARL.id]: shiny(pearl),
    [props.BEAN_POUCH.id]: icon('money-bag'),
    [props.DRIFT_BOTTLE.id]: shiny(emoji('bottle-with-popping-cork', 84, { hue: 60 })),
  }),
  ...under('/fish/bag/res/', {
    give: emoji('wrapped-gift', 40),
    into: path([56, 44], 'M28 3 53 26H39V41H17V26H3Z', [tones.gold.top, tones.gold.bottom], {
      stroke: tones.gold.edge,
    }),
    ring: circle(170, 'none', { stroke: tones.gold.rim, strokeWidth: 5 }),
    delivered: lettering('恭喜获得', 64, { tone: 'gold' }),
  }),
};
