/*
 * Draws one rosette and uses it for both the experience item and the task's entrance.
 */
import { icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/headBorders';

const rosette = icon('rosette');

export default {
  ...propIcons({ [props.BORDER_EXP.id]: rosette }),
  ...under('/fish/game/roomPlay/headBorderTask/', { icon: rosette }),
};
