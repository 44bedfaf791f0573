import { Text, TextButton } from '@game/assets/theme';
import { Act445CustomTips } from '@game/client/handle/layerScript/Activity/445/Act445CustomTips';
import { call } from '@game/engine';
import { EventPanel, Figure } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="act445SignTips">
    <Act445CustomTips />
    <EventPanel look={look} title="次数不足" size={[660, 390]} onClose={call(Act445CustomTips, 'clickCloseCb')}>
      <Figure look={look} scale={0.68} at={[-200, -4]} />
      <Text
        text={'活动期间每购买1个礼包\n即可获得1次机会\n补签需1次，提前签到需2次'}
        fontSize={26}
        lineHeight={42}
        align="center"
        at={[92, 50]}
      />
      <TextButton name="go" text="前往商城" at={[92, -86]} onClick={call(Act445CustomTips, 'clickGoToCb')} />
    </EventPanel>
  </node>
);
