/*
 * Draws one reward, its icon over a glow and rays that turn once in four seconds, and gives
 * AwardItemAniScript the icon and the count.
 */
import { Glow, Icon, Rays, Title } from '@game/assets/theme';
import { AwardItemAniScript } from '@game/client/handle/layerScript/award/AwardItemAniScript';

export default (
  <node name="club_jiangli_dh">
    <AwardItemAniScript cntLab="count" iconSp="icon" />
    <Glow size={[240, 240]} />
    <Rays size={[260, 260]} degreesPerSecond={90} />
    <Icon side={104} />
    <Title name="count" fontSize={34} at={[0, -62]} />
  </node>
);
