import type { HandlerCall, NodeProps, Pair, TagProps } from '@game/engine';
import { grown, Icon, type SpriteProps } from './decoration';
import { PriceShine } from './Shine';
import { inkOf, TabInk } from './TabInk';
import { Caption, Outlined, Text } from './text';
import { typeSizes, type ToneName } from './tokens';

export type ButtonProps = TagProps<'button'>;
type PlateButtonProps = ButtonProps & { tone?: ToneName; text?: string; fontSize?: number };

export const buttonSizes = { small: [126, 50], medium: [170, 60], large: [220, 72] } as const;

/** The room that a button's picture keeps around its plate for the shadow. */
const SHADOW_MARGIN = 4;
/** Captions sit in the middle of the face, which the foot raises. */
const FACE_Y = 3;

const fontSizeFor = ([, height]: Pair) => Math.round(height * 0.48);

/** A glossy button; its label is "label". Green says go, gold is second, blue is neutral, red gives up. */
export function TextButton({
  tone = 'go',
  text,
  size = buttonSizes.medium,
  fontSize,
  children,
  ...props
}: PlateButtonProps) {
  const box: Pair = [size[0] - 20, size[1]];
  return (
    <button name="btn" spriteFrame={`theme/button-${tone}`} size={grown(size, SHADOW_MARGIN)} {...props}>
      {text !== undefined && (
        <Caption
          name="label"
          tone={tone}
          text={text}
          fontSize={fontSize ?? fontSizeFor(size)}
          size={box}
          at={[0, FACE_Y]}
        />
      )}
      {children}
    </button>
  );
}

/** One of the looks of a button that has several, like a `TextButton`'s. The button's script shows the right one. */
export const ButtonFace = ({
  tone = 'go',
  text,
  size = buttonSizes.small,
  fontSize = fontSizeFor(size),
  ...props
}: SpriteProps & { tone?: ToneName; text: string; fontSize?: number }) => (
  <sprite spriteFrame={`theme/button-${tone}`} size={grown(size, SHADOW_MARGIN)} active={false} {...props}>
    <Caption tone={tone} text={text} fontSize={fontSize} at={[0, FACE_Y]} />
  </sprite>
);

/** A button that shows what it costs: "icon" and "price". */
export function PriceButton({ icon = 'theme/coin', text, children, ...props }: PlateButtonProps & { icon?: string }) {
  const { tone = 'gold', size = buttonSizes.medium, fontSize = fontSizeFor(size) } = props;
  const side = size[1] * 0.62;
  const box: Pair = [size[0] - side - 30, size[1]];
  return (
    <TextButton {...props} tone={tone}>
      <PriceShine size={size} />
      <Icon picture={icon} side={side} at={[14 + (side - size[0]) / 2, FACE_Y]} />
      <Caption name="price" tone={tone} text={text} fontSize={fontSize} size={box} at={[side / 2 + 2, FACE_Y]} />
      {children}
    </TextButton>
  );
}

type Sign = 'close' | 'plus' | 'minus' | 'left' | 'right' | 'help';

/** A round button with one of the usual signs, named like the sign. */
export const SignButton = ({ sign, side = 68, ...props }: ButtonProps & { sign: Sign; side?: number }) => (
  <button name={sign} spriteFrame={`theme/${sign}`} size={[side, side]} {...props} />
);

export const CloseButton = (props: ButtonProps) => <SignButton sign="close" {...props} />;

type IconButtonProps = ButtonProps & { icon?: string; side?: number };

/** An "icon" on a round plate. */
export const RoundButton = ({
  icon,
  tone = 'blue',
  side = 72,
  children,
  ...props
}: IconButtonProps & { tone?: ToneName }) => (
  <button name="btn" spriteFrame={`theme/disc-${tone}`} size={[side, side]} {...props}>
    <Icon picture={icon} side={side * 0.58} at={[0, 2]} />
    {children}
  </button>
);

/** An "icon" on a small blue square, as in the hall's top bar. */
export const SquareButton = ({ icon, side = 54, children, ...props }: IconButtonProps) => (
  <button name="btn" spriteFrame="theme/square" size={[side, side]} {...props}>
    <Icon picture={icon} side={side * 0.68} at={[0, 1]} />
    {children}
  </button>
);

/** A free-standing "icon" with its "label" below. */
export const IconButton = ({
  icon,
  text,
  side = 60,
  fontSize = typeSizes.small,
  children,
  ...props
}: IconButtonProps & { text?: string; fontSize?: number }) => (
  <button name="btn" size={[side + 12, side + 16]} {...props}>
    <Icon picture={icon} side={side} at={[0, 8]} />
    <Outlined name="label" text={text} fontSize={fontSize} at={[0, 2 - side / 2]} />
    {children}
  </button>
);

type TabSide = 'side' | 'top';

export const tabSizes = { side: [150, 62], top: [150, 56] } as const;
const TAB_GAP = 10;

interface TabProps extends ButtonProps {
  text?: string;
  kind?: TabSide;
  chosen?: boolean;
  indent?: number;
  /** The view's script colours the label. */
  ownInk?: boolean;
  /** For a script that sets font sizes of larger screens. */
  labelScale?: number;
}

/** The chosen tab is the one that is not interactable. Its label is "label"; `indent` leaves room to the left of it. */
export const Tab = ({
  text,
  kind = 'side',
  chosen,
  indent = 0,
  ownInk,
  labelScale = 1,
  size = tabSizes[kind],
  spriteFrame,
  children,
  ...props
}: TabProps) => (
  <button
    name="tab"
    spriteFrame={spriteFrame ?? `theme/tab-${kind}`}
    disabledSprite={`theme/tab-${kind}-chosen`}
    interactable={!chosen}
    size={size}
    {...props}
  >
    {!ownInk && <TabInk button="." caption="label" onDark={spriteFrame !== undefined} />}
    <Text
      name="label"
      text={text}
      fontSize={typeSizes.button / labelScale}
      size={[(size[0] - indent - 8) / labelScale, (size[1] - 8) / labelScale]}
      scale={labelScale}
      at={[indent / 2, 0]}
      color={inkOf(chosen, spriteFrame !== undefined)}
    />
    {children}
  </button>
);

interface TabsProps extends NodeProps {
  texts: readonly string[];
  kind?: TabSide;
  chosen?: number;
  tabSize?: Pair;
  onClick?: HandlerCall | ((index: number) => HandlerCall);
}

/** Tabs "tab0", "tab1" …: the first at the node's place, the others below it or to its right. */
export function Tabs({
  texts,
  kind = 'side',
  chosen = 0,
  tabSize = tabSizes[kind],
  onClick,
  children,
  ...props
}: TabsProps) {
  const placeOf = (index: number): Pair =>
    kind === 'side' ? [0, -index * (tabSize[1] + TAB_GAP)] : [index * (tabSize[0] + TAB_GAP), 0];
  return (
    <node name="tabs" {...props}>
      {texts.map((text, index) => (
        <Tab
          name={`tab${index}`}
          text={text}
          kind={kind}
          chosen={index === chosen}
          size={tabSize}
          at={placeOf(index)}
          onClick={typeof onClick === 'function' ? onClick(index) : onClick}
        />
      ))}
      {children}
    </node>
  );
}
