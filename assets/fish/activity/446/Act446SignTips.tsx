import { Text, TextButton } from '@game/assets/theme';
import { Activity446CustomTips } from '@game/client/handle/layerScript/Activity/446/Activity446CustomTips';
import { call } from '@game/engine';
import { EventPanel, Figure } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="act446SignTips">
    <Activity446CustomTips />
    <EventPanel look={look} title="次数不足" size={[660, 390]} onClose={call(Activity446CustomTips, 'clickCloseCb')}>
      <Figure look={look} scale={0.68} at={[-200, -4]} />
      <Text
        text={'活动期间每充值一笔\n即可获得1次\n补签或提前签到机会'}
        fontSize={26}
        lineHeight={42}
        align="center"
        at={[92, 50]}
      />
      <TextButton name="go" text="前往商城" at={[92, -86]} onClick={call(Activity446CustomTips, 'clickGoToCb')} />
    </EventPanel>
  </node>
);
