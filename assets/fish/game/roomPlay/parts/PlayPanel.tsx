import {
  Badge,
  Card,
  Icon,
  Outlined,
  RedDot,
  SignButton,
  Toast,
  Digits,
  type ToneName,
  tones,
} from '@game/assets/theme';
import type { Children, HandlerCall } from '@game/engine';
import { RingButton } from './RingButton';

/** The fields of a `RoomPlayEntrance` on the root beside a `PlayPanel`: `<BaiPaoPlayEntrance {...PANEL_NODES} />`. */
export const PANEL_NODES = {
  mask: 'slideMask',
  bigNode: 'big',
  bigSwitchNode: 'bigSwitch',
  smlNode: 'small',
  smlSwitchNode: 'smallSwitch',
  plaint: 'plaint',
  redPoint: 'redPoint',
};

/** It must be no wider than it slides. */
const BIG = [172, 132] as const;

interface PlayPanelProps {
  title: string;
  picture: string;
  tone: ToneName;
  /** Opens the play's main view, from either form. */
  onOpen: HandlerCall;
  onRule?: HandlerCall;
  /** What the big form tells below its title, in place of the picture. */
  children?: Children;
  /** What the small form tells. */
  inSmall?: Children;
}

/** The two forms of a room play's entrance, in the room's top left corner and clear of the buttons along its edge. */
export const PlayPanel = ({ title, picture, tone, onOpen, onRule, inSmall, children }: PlayPanelProps) => (
  <>
    <blocker name="slideMask" size={[220, 150]} at={[196, 562]} />
    <button name="big" size={BIG} at={[180, 566]} active={false} onClick={onOpen}>
      <Card tone={tone} size={BIG} />
      <Outlined text={title} outline={tones[tone].edge} fontSize={26} size={[BIG[0] - 44, 32]} at={[0, 42]} />
      {children ? (
        <Icon picture={picture} side={72} at={[-94, 34]} />
      ) : (
        <Icon picture={picture} side={76} at={[0, -14]} />
      )}
      {children}
      {onRule && <SignButton sign="help" side={40} at={[BIG[0] / 2 + 2, 46]} onClick={onRule} />}
      <node name="bigSwitch" at={[BIG[0] / 2 + 8, -40]} />
    </button>
    <node name="small" at={[132, 526]} active={false}>
      <RingButton name="open" icon={picture} tone={tone} onClick={onOpen} />
      {inSmall}
      <node name="smallSwitch" at={[66, 0]} />
    </node>
    <Badge name="plaint" text="!" at={[104, 552]} active={false} />
    <RedDot name="redPoint" at={[104, 504]} active={false} />
  </>
);

/** A number with its caption, below the title of a `PlayPanel`. Its label is "value". */
export const PanelFigure = ({ caption }: { caption: string }) => (
  <>
    <Outlined text={caption} fontSize={20} at={[0, 6]} />
    <Toast size={[136, 40]} at={[0, -31]}>
      <Digits name="value" tone="gold" fontSize={28} size={[118, 34]} />
    </Toast>
  </>
);
