/*
 * Shows a ping time beside a signal and a battery icon; PingView is given these three nodes by
 * name, so the names must match.
 */
import { Digits, Icon, typeSizes } from '@game/assets/theme';
import { PingView } from '@game/client/net/PingView';

export default (
  <node name="pingView" size={[132, 30]}>
    <PingView p_time="time" wifiSp="wifi" batterySp="battery" />
    <Digits name="time" fontSize={typeSizes.small} at={[-36, 0]} />
    <Icon name="wifi" side={26} at={[10, 0]} />
    <Icon name="battery" side={34} at={[46, 0]} />
  </node>
);
