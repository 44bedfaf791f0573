import { emoji, ownSheet, under } from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/roomPlays';
import { caveToken, demonSword, fineFire, fireChest } from './things';

export default {
  ...under('fish/game/roomPlay/res/', ownSheet('gift', { gift: emoji('wrapped-gift', 80, { shadow: 2 }) })),
  ...propIcons({
    [props.CAVE_TOKEN.id]: shiny(caveToken()),
    [props.TOWER_SWORD.id]: shiny(demonSword('#ffd86a')),
    [props.FINE_FIRE.id]: shiny(fineFire()),
    [props.FINE_FIRE_PACK.id]: shiny(fireChest()),
  }),
};
