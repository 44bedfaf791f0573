/*
 * Layers a gold ray burst, a ring, a bubble and a gently floating icon into one node. The script
 * finds the parts by node name, so its strings and those names must change together.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { colors, Icon } from '@game/assets/theme';
import { Activity102ItemScript } from '@game/client/handle/Game/miniGames/luckyBag/Activity102ItemScript';
import { pictureOf } from '../parts/look';

export default (
  <node name="paopao">
    <Activity102ItemScript fuDaiSp="icon" lightSp="light" p_circleSp="ring" />
    <sprite name="light" spriteFrame="theme/rays" color={colors.gold} size={[170, 170]} />
    <sprite name="ring" spriteFrame={pictureOf('halo')} />
    <sprite name="bubble" spriteFrame={pictureOf('bubble')} />
    <Icon side={74}>
      <Float seconds={1.4} />
    </Icon>
  </node>
);
