import { Icon, RedDot } from '@game/assets/theme';
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { call, type NodeProps, type TagProps } from '@game/engine';
import { Sway } from './Sway';

const SIDE = 88;

type FaceProps = TagProps<'button'> & { picture?: string };

/** A button whose "icon" sways now and then. */
export const IconFace = ({ picture, children, ...props }: FaceProps) => (
  <button name="btnNode" size={[SIDE, SIDE]} {...props}>
    {children}
    <Icon picture={picture} side={SIDE}>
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
