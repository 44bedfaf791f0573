/*
 * Shows a short notice with an OK button. CustomTips fills the "text" node, which has no words of
 * its own here, and receives closing and confirming as two separate calls.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Text, TextButton } from '@game/assets/theme';
import { CustomTips } from '@game/client/util/tips/CustomTips';
import { call } from '@game/engine';
import { look } from '../parts/look';

export default (
  <node name="changeTips">
    <CustomTips tipContent="text" />
    <EventPanel look={look} title="提示" size={[520, 320]} onClose={call(CustomTips, 'clickCloseCb')}>
      <Text name="text" fontSize={30} size={[440, 80]} at={[0, 40]} />
      <TextButton name="ok" text="确定" at={[0, -62]} onClick={call(CustomTips, 'clickSure')} />
    </EventPanel>
  </node>
);
