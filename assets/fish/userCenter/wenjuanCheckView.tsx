/*
 * Shows a web page in a titled view; the script binds the "page" node and answers the close
 * button.
 */
import { WebPage } from '@game/assets/widgets/parts/WebPage';
import { WenJuanCheckScript } from '@game/client/handle/layerScript/userCenter/WenJuanCheckScript';
import { call } from '@game/engine';

export default (
  <node name="wenjuanCheckView">
    <WenJuanCheckScript wenjuan_webview="page" />
    <WebPage title="有奖问卷" scheme="item" onClose={call(WenJuanCheckScript, 'onClickBtnClose')} />
  </node>
);
