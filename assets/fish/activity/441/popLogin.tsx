/*
 * Asks the player to confirm the choice of a boat. The boat text is empty here and its name is
 * handed to the script as titleName, so the two must be renamed together; both buttons call the
 * script.
 */
import { Text, TextButton } from '@game/assets/theme';
import { ActivityZwLogin } from '@game/client/handle/layerScript/Activity/441/questions';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="popLogin">
    <ActivityZwLogin titleName="boat" />
    <EventPanel look={look} title="选择战船" size={[560, 340]} onClose={call(ActivityZwLogin, 'clickClose')}>
      <Text text="是否支持" fontSize={26} at={[0, 82]} />
      <Text name="boat" fontSize={42} color="#d2521b" at={[0, 32]} />
      <Text text="确定后无法更改所支持的战船" fontSize={20} at={[0, -16]} />
      <TextButton name="ok" text="确定" at={[0, -78]} onClick={call(ActivityZwLogin, 'clickSure')} />
    </EventPanel>
  </node>
);
