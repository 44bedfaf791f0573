/*
 * Offers the Android client for download in a notice with one answer. The script is given no
 * nodes, and serves only the download and close clicks here.
 */
import { Notice, NoticeText } from '@game/assets/fish/login/parts/Notice';
import { WDAndroidLayerScript as View } from '@game/client/handle/layerScript/channel/weChat/WDAndroidLayerScript';
import { call } from '@game/engine';

export default (
  <node name="wdAndroid">
    <View />
    <Notice
      title="下载微端"
      picture="fish/login/phone"
      onClose={call(View, 'onClickClose')}
      answers={[['立即下载', call(View, 'onClickDownload')]]}
    />
    <NoticeText text="下载安卓微端，捕鱼更流畅，登录还能领取专属礼包！" />
  </node>
);
