/*
 * Shows one row with an off and an on choice for each key in `SwitchControlConfig`, in the order
 * of that map. Adding a key there adds a row here, and the column layout places it.
 */
import { Caption, colors, Icon, LEFT, Panel, Row, Text, type ToneName } from '@game/assets/theme';
import { SettingRow } from '@game/client/handle/layerScript/userCenter/SettingRow';
import { GameSettingView } from '@game/client/handle/layerScript/userCenter/GameSettingView';
import { GameControlSwitchEnum, SwitchControlConfig } from '@game/client/util/LocalDataManager';
import { call } from '@game/engine';

/**
 * The text is there twice: faded on the toggle, and again on the coloured checkmark, which covers
 * the first when shown. Both need the same string.
 */
const Choice = ({ name, text, tone, x }: { name: string; text: string; tone: ToneName; x: number }) => (
  <toggle name={name} size={[96, 72]} at={[x, 0]}>
    <Text text={text} fontSize={26} color={colors.faded} />
    <sprite name="checkmark" spriteFrame={`theme/button-${tone}`} size={[100, 56]}>
      <Caption tone={tone} text={text} fontSize={26} at={[0, 3]} />
    </sprite>
  </toggle>
);

/**
 * The id names the row and picks the icon, so a new id needs a switch picture with the same
 * number. The two choices are 96 wide at -48 and 48, so they meet in the middle and fit the
 * 196-wide track behind them. The row for one-key control gets the chosen look.
 */
const Option = ({ id }: { id: GameControlSwitchEnum }) => (
  <Row name={`option${id}`} size={[548, 68]} look={id === GameControlSwitchEnum.ONE_KEY_CONTROL ? 'chosen' : undefined}>
    <SettingRow title="name" />
    <Icon picture={`fish/userCenter/switch/${id}`} side={52} at={[-230, 0]} />
    <Text name="name" fontSize={28} anchor={LEFT} at={[-190, 0]} />
    <sprite name="track" spriteFrame="theme/field" size={[196, 52]} at={[162, 0]} />
    <toggleGroup name="toggleContainer" at={[162, 0]}>
      <Choice name="close" text="关" tone="grey" x={-48} />
      <Choice name="open" text="开" tone="go" x={48} />
    </toggleGroup>
  </Row>
);

/**
 * The script is given the column that holds the rows, not the rows one by one.
 */
export default (
  <node name="settingView">
    <GameSettingView optionNode="options" />
    <Panel title="设置" size={[620, 560]} onClose={call(GameSettingView, 'clickCloseCb')} />
    <layout name="options" type="column" gap={8} at={[0, -20]}>
      {[...SwitchControlConfig.keys()].map(id => (
        <Option id={id} />
      ))}
    </layout>
  </node>
);
