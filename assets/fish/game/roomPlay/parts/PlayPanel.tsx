import { Badge, Card, Icon, Outlined, RedDot, RoundButton, type ToneName, tones } from '@game/assets/theme';
import type { Children, HandlerCall } from '@game/engine';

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
  /** What the big form tells below its title, in place of the picture. */
  children?: Children;
}

/** The two forms of a room play's entrance, in the room's top left corner. */
export const PlayPanel = ({ title, picture, tone, onOpen, children }: PlayPanelProps) => (
  <>
    <blocker name="slideMask" size={[220, 150]} at={[100, 562]} />
    <button name="big" size={BIG} at={[96, 566]} active={false} onClick={onOpen}>
      <Card tone={tone} size={BIG} />
      <Outlined text={title} outline={tones[tone].edge} fontSize={24} size={[BIG[0] - 20, 32]} at={[0, 42]} />
      {children ?? <Icon picture={picture} side={76} at={[0, -14]} />}
      <node name="bigSwitch" at={[BIG[0] / 2 + 8, -40]} />
    </button>
    <node name="small" at={[48, 526]} active={false}>
      <RoundButton name="open" icon={picture} tone={tone} onClick={onOpen} />
      <node name="smallSwitch" at={[66, 0]} />
    </node>
    <Badge name="plaint" text="!" at={[22, 556]} active={false} />
    <RedDot name="redPoint" at={[22, 500]} active={false} />
  </>
);
