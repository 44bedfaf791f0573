import { type ButtonProps, colors, Glow, Icon, LEFT, Outlined, RIGHT } from '@game/assets/theme';
import { SignButton, Text, TextField, Toast, type ToneName, tones, typeSizes } from '@game/assets/theme';
import { Animation, type Children, type Clip, ease, type HandlerCall, type Pair, type TagProps } from '@game/engine';
import { iconOf } from './frame';

/** Every login view has its fields on one line and its main button on the next. */
export const FIELD_Y = -8;
export const START_Y = -128;
/** The places to the left and right of the main button. */
export const LEFT_OF_START: Pair = [-260, START_Y + 6];
export const RIGHT_OF_START: Pair = [260, START_Y + 6];

const BREATHE: Clip = {
  name: 'breathe',
  seconds: 1.8,
  loop: true,
  nodes: {
    label: {
      scale: [
        [0, 1],
        [0.9, 1.07, ease.sineInOut],
        [1.8, 1, ease.sineInOut],
      ],
    },
    glow: { opacity: [0, 110, 0] },
  },
};

/** The one button that a player can't miss. */
export const StartButton = ({ text, children, ...props }: ButtonProps & { text: string }) => (
  <button name="startBtn" size={[340, 96]} at={[0, START_Y]} autoGrey {...props}>
    <sprite name="plate" spriteFrame="fish/new_login/start" />
    <Glow size={[330, 90]} color={colors.white} blend="add" opacity={0} at={[0, 4]} />
    <Outlined name="label" text={text} fontSize={50} outline={tones.gold.ink} at={[0, 5]} />
    <Animation clips={[BREATHE]} playOnLoad />
    {children}
  </button>
);

/** A round picture with its name below; a touch on either counts. */
const NamedButton = ({ text, plate, children, ...props }: ButtonProps & { text: string; plate: string }) => (
  <button size={[88, 100]} anchor={[0.5, 0.6]} {...props}>
    <sprite name="plate" spriteFrame={plate} size={[72, 72]} />
    <Outlined name="label" text={text} fontSize={typeSizes.small} at={[0, -46]} />
    {children}
  </button>
);

type WayProps = ButtonProps & { icon: string; text: string; tone?: ToneName };

/** The button of a less common way to log in. */
export const WayButton = ({ icon, tone = 'blue', ...props }: WayProps) => (
  <NamedButton plate={`theme/disc-${tone}`} {...props}>
    <Icon picture={iconOf(icon)} at={[0, 1]} />
  </NamedButton>
);

export const WeChatButton = (props: ButtonProps) => (
  <WayButton name="wxBtn" icon="chat" tone="go" text="微信登录" at={RIGHT_OF_START} {...props} />
);

export const BackButton = (props: ButtonProps) => (
  <NamedButton name="backBtn" plate="theme/left" text="返回" at={LEFT_OF_START} {...props} />
);

export const SwitchButton = (props: ButtonProps) => (
  <WayButton name="switchBtn" icon="key" text="切换账号" at={LEFT_OF_START} {...props} />
);

type FieldProps = TagProps<'editBox'> & { caption: string };

/** An edit box with its caption to the left. */
export const Field = ({ caption, size = [230, 52], children, ...props }: FieldProps) => (
  <TextField size={size} maxLength={32} {...props}>
    <Outlined text={caption} anchor={RIGHT} at={[-size[0] / 2, 0]} />
    {children}
  </TextField>
);

/** Shows the chosen account in "account", or else says so in "hint", and opens the list of the others. */
export const AccountPicker = (props: ButtonProps) => (
  <button name="picker" spriteFrame="theme/field" size={[400, 56]} at={[0, FIELD_Y]} dips={false} {...props}>
    <Icon picture={iconOf('player')} side={32} at={[-168, 0]} />
    <Text name="account" font="font/body" fontSize={24} anchor={LEFT} at={[-140, 0]} size={[280, 40]} />
    <Text name="hint" fontSize={24} opacity={150} active={false} />
    <sprite name="arrow" spriteFrame="fish/new_login/arrowDown" at={[168, 0]} />
  </button>
);

interface AccountRowProps {
  onChoose: HandlerCall;
  onDelete: HandlerCall;
  children: Children;
}

/** One saved account; its label is "name". */
export const AccountRow = ({ onChoose, onDelete, children }: AccountRowProps) => (
  <button name="accountRow" spriteFrame="theme/row" size={[380, 46]} dips={false} onClick={onChoose}>
    <Text name="name" font="font/body" anchor={LEFT} at={[-166, 0]} size={[280, 40]} />
    <SignButton name="delete" sign="close" side={40} at={[160, 0]} onClick={onDelete} />
    {children}
  </button>
);

/** Hidden until the count-down shows it; its label is "seconds". */
export const CountDown = () => (
  <Toast name="countDown" size={[220, 44]} at={[330, FIELD_Y]} active={false}>
    <Outlined name="seconds" fontSize={28} color={colors.gold} at={[-76, 0]} />
    <Outlined text="秒后自动登录" at={[14, 0]} />
  </Toast>
);

/** Where the saved accounts unfold, below the picker. */
export const DROP_DOWN: { at: Pair; size: Pair } = { at: [0, FIELD_Y - 112], size: [400, 168] };

/** The rows go into "content". */
export const AccountRows = () => (
  <scrollView size={[384, 160]}>
    <layout name="content" type="column" size={[384, 0]} autoHeight />
  </scrollView>
);
