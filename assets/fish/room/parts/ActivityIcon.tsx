import { Icon, RedDot } from '@game/assets/theme';
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { call, type NodeProps, type TagProps } from '@game/engine';
import { Sway } from './Sway';

const SIDE = 88;
/** With this, an icon's ring is as large as those of the room's own buttons. */
export const ROOM_SIDE = 80;

type FaceProps = TagProps<'button'> & { picture?: string; side?: number };

/** A button whose "icon" sways now and then. */
export const IconFace = ({ picture, side = SIDE, children, ...props }: FaceProps) => (
  <button name="btnNode" size={[side, side]} {...props}>
    {children}
    <Icon picture={picture} side={side}>
      <Sway />
    </Icon>
    <RedDot at={[28, 32]} active={false} />
  </button>
);

/** The icon of an activity or a group, for the side columns of hall and room. */
export const ActivityIcon = ({ picture, children, ...props }: NodeProps & { picture?: string }) => (
  <node size={[SIDE, SIDE]} {...props}>
    <HallActIconListScript newYearBgNode="newYearBg" iconBtn="btnNode" iconSp="icon" redPointNode="redDot" />
    <IconFace picture={picture} onClick={call(HallActIconListScript, 'onClickIcon')}>
      <sprite name="newYearBg" spriteFrame="fish/room/act_Icon/newYearGround" at={[0, 8]} active={false} />
    </IconFace>
    {children}
  </node>
);
