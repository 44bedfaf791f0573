import { look } from '@game/assets/fish/activity/427/parts/look';
import { Sway } from '@game/assets/fish/room/parts/Sway';
import { Icon, RedDot } from '@game/assets/theme';
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call } from '@game/engine';

const SIDE = 112;

/** The lists give it no size, so it takes that of its button, which a room's list adopts by the name "btn". */
export default (
  <layout name="enterance_427">
    <HallActIconListScript newYearBgNode="newYearBg" iconBtn="btn" iconSp="icon" redPointNode="ACT_427" />
    <button name="btn" size={[SIDE, SIDE]} onClick={call(HallActIconListScript, 'onClickIcon')}>
      <sprite name="newYearBg" spriteFrame="fish/room/act_Icon/newYearGround" scale={1.25} active={false} />
      <Icon picture={`${look}/look/icon`} side={SIDE}>
        <Sway />
      </Icon>
      <RedDot name="ACT_427" at={[36, 40]} scale={1.25}>
        <RedPointScript />
      </RedDot>
    </button>
  </layout>
);
