import { Card, Icon, Outlined, RedDot, type ToneName, tones } from '@game/assets/theme';
import { BlockInput, type Children, type HandlerCall, type Pair } from '@game/engine';

const SIZE: Pair = [196, 88];
const AT: Pair = [386, 590];

/** The fields of a `RoomPlayEntrance` on the root beside a `SeasonPanel`. */
export const SEASON_PANEL_NODES = {
  mask: 'slideMask',
  bigNode: 'big',
  bigSwitchNode: 'bigSwitch',
  smlNode: 'small',
  smlSwitchNode: 'smallSwitch',
  redPoint: 'redPoint',
};

interface SeasonPanelProps {
  title: string;
  /** Left out where the children bring their own. */
  picture?: string;
  tone: ToneName;
  onOpen: HandlerCall;
  /** Other than the label "value" below the title. */
  children?: Children;
}

/** The panel of a season's play in its rooms, beside the player's tasks. Nothing ever switches it to a small form. */
export const SeasonPanel = ({ title, picture, tone, onOpen, children }: SeasonPanelProps) => (
  <>
    <node name="slideMask">
      <BlockInput enabled={false} />
    </node>
    <button name="big" size={SIZE} at={AT} onClick={onOpen}>
      <Card tone={tone} size={SIZE} />
      <Icon picture={picture} side={84} at={[-62, 2]} />
      <Outlined text={title} outline={tones[tone].edge} fontSize={24} size={[122, 30]} at={[34, 20]} />
      {children ?? <Outlined name="value" fontSize={24} color="#ffe680" size={[116, 30]} at={[34, -16]} />}
      <node name="bigSwitch" />
    </button>
    <node name="small" active={false}>
      <node name="smallSwitch" />
    </node>
    <RedDot name="redPoint" at={[AT[0] + SIZE[0] / 2 - 8, AT[1] + SIZE[1] / 2 - 8]} active={false} />
  </>
);
