/*
 * Collects the pictures shared by the room plays: a gift, one ring per tone and the icons of four
 * props.
 */
import {
  canvas,
  emoji,
  fromTable,
  oneByOne,
  ownSheet,
  sideButton,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/roomPlays';
import { caveToken, demonSword, fineFire, fireChest } from './things';

/**
 * The rings are side buttons made with a blank one-unit canvas and no caption, which leaves just
 * the frame. Prop icons are keyed by prop id.
 */
export default {
  ...under('fish/game/roomPlay/res/', ownSheet('gift', { gift: emoji('wrapped-gift', 80, { shadow: 2 }) })),
  ...oneByOne(
    under(
      'fish/game/roomPlay/ring/',
      fromTable(tones, (_, tone) => sideButton(canvas(1), '', tone as ToneName)),
    ),
  ),
  ...propIcons({
    [props.CAVE_TOKEN.id]: shiny(caveToken()),
    [props.DEMON_SWORD.id]: shiny(demonSword()),
    [props.FINE_FIRE.id]: shiny(fineFire()),
    [props.FINE_FIRE_PACK.id]: shiny(fireChest()),
  }),
};
