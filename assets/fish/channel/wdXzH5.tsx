/*
 * Offers a client download with a reward. The notice has two texts: a fixed line above, and below
 * it an empty one in another colour, which the script gets as its label to name the reward.
 */
import { Notice, NoticeText } from '@game/assets/fish/login/parts/Notice';
import { colors } from '@game/assets/theme';
import { WDXZH5LayerScript as View } from '@game/client/handle/layerScript/channel/weChat/WDXZH5LayerScript';
import { call } from '@game/engine';

export default (
  <node name="wdXzH5">
    <View label="reward" />
    <Notice
      title="下载有礼"
      picture="fish/login/gift"
      onClose={call(View, 'onClickClose')}
      answers={[['立即下载', call(View, 'onClickDownload')]]}
    />
    <NoticeText text="下载微端，登录即领专属礼包！" size={[340, 72]} at={[80, 70]} />
    <NoticeText name="reward" color={colors.good} size={[340, 90]} at={[80, -14]} />
  </node>
);
