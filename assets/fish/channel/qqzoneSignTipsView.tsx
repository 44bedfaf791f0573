/*
 * Asks how to take a sign-in reward: directly, or doubled by sharing. Both answers and the close
 * button call the view script. The rich text beside the picture starts without content and is
 * handed to the script as its label.
 */
import { Notice } from '@game/assets/fish/login/parts/Notice';
import { Rich } from '@game/assets/theme';
import { QzoneSignTipsViewScript as View } from '@game/client/handle/layerScript/channel/qzone/QzoneSignTipsViewScript';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';

export default (
  <node name="qqzoneSignTipsView">
    <View p_label="text" />
    <DestroyUnLockPopViewList />
    <Notice
      title="签到奖励"
      picture="fish/login/gift"
      onClose={call(View, 'closeClick')}
      answers={[
        ['直接领取', call(View, 'getClick'), 'blue'],
        ['分享领双倍', call(View, 'doubleClick')],
      ]}
    />
    <Rich name="text" fontSize={24} lineHeight={36} size={[340, 180]} at={[80, 26]} />
  </node>
);
