/*
 * A small settings panel with three on-off switches for music, sound effects and screen shake. One
 * table drives the rows, and each switch carries its own `SettingOpen`, which receives the click
 * and knows its setting by key.
 */
import { Icon, LEFT, Panel, Row, Text, panelSizes } from '@game/assets/theme';
import { SetLayerScript } from '@game/client/handle/layerScript/userCenter/SetLayerScript';
import { SettingOpen } from '@game/client/handle/layerScript/userCenter/SettingOpen';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Animation, type Clip, call } from '@game/engine';

/**
 * The button itself shows the off picture, with the on picture lying over it; fading the upper one
 * reveals the off state.
 */
const TURN_OFF: Clip = { name: 'turnOff', seconds: 0.15, nodes: { on: { opacity: [255, 0] } } };
/**
 * `key` names the button as well as the setting. `picture` is the number of a switch icon, not a
 * position in the list.
 */
const SWITCHES = [
  { key: ConstantVals.MUSICSET, text: '音乐', picture: 2 },
  { key: ConstantVals.EFFECTSET, text: '音效', picture: 5 },
  { key: ConstantVals.ZHENPINGSET, text: '震屏', picture: 3 },
];

export default (
  <node name="settingSwitches">
    <SetLayerScript />
    <Panel title="设置" size={panelSizes.small} onClose={call(SetLayerScript, 'onClickClose')} />
    {SWITCHES.map(({ key, text, picture }, index) => (
      <Row size={[520, 84]} at={[0, 74 - index * 92]}>
        <Icon picture={`fish/userCenter/switch/${picture}`} side={56} at={[-206, 0]} />
        <Text text={text} fontSize={28} anchor={LEFT} at={[-160, 0]} />
        <button name={key} spriteFrame="theme/switch-off" at={[180, 0]} onClick={call(SettingOpen, 'click')}>
          <Animation clips={[TURN_OFF]} />
          <SettingOpen key={key} />
          <sprite name="on" spriteFrame="theme/switch-on" />
        </button>
      </Row>
    ))}
  </node>
);
