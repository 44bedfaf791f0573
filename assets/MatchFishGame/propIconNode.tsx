/*
 * Lays out a coin on a glow with its count at the lower right, for MatchFishIconItemView to reach
 * by name.
 */
import { Glow, Icon, Outlined, RIGHT } from '@game/assets/theme';
import { MatchFishIconItemView } from '@game/client/handle/fishRace/MatchFishIconItemView';

export default (
  <node name="propIconNode">
    <MatchFishIconItemView p_icon="icon" p_count="count" />
    <Glow size={[130, 130]} />
    <Icon picture="theme/coin" side={72} />
    <Outlined name="count" fontSize={26} anchor={RIGHT} at={[38, -26]} />
  </node>
);
