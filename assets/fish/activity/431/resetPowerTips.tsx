/*
 * Lays out the stamina panel, with a cricket above a label and a count slider. Activity431Frame is
 * attached without a time label.
 */
import { Text, TextButton } from '@game/assets/theme';
import { CountSlider } from '@game/assets/widgets/parts/choices';
import { Activity431Frame } from '@game/client/handle/layerScript/Activity/431/Activity431Frame';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { Cricket } from './parts/cricket';
import { look } from './parts/look';

const CLOSE = call(Activity431Frame, 'onClose');

/**
 * The skin chooses the folder for the legs and body alone. The cricket is 0.8 of its size, which
 * leaves room for the label under it.
 */
export default (
  <node name="resetPowerTips">
    <Activity431Frame />
    <EventPanel look={look} title="恢复体力" size={[600, 460]} onClose={CLOSE}>
      <Cricket skin="5p_lan" scale={0.8} at={[0, 92]} />
      <Text text="当前体力:" fontSize={24} at={[0, -14]} />
      <CountSlider at={[0, -92]} />
      <TextButton text="确定" size={[160, 52]} at={[0, -152]} onClick={CLOSE} />
    </EventPanel>
  </node>
);
