/*
 * Gives four props of activity 233 their pictures, looked up by the prop's id.
 */
import { icon } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity233';

export default propIcons({
  [props.SHELL.id]: icon('spiral-shell'),
  [props.CORAL.id]: icon('coral'),
  [props.PEARL.id]: icon('oyster'),
  [props.AMPHORA.id]: icon('amphora'),
});
