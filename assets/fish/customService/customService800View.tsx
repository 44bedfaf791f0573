/*
 * Shows a web page in a titled window, whose close button calls the script that holds the page.
 */
import { WebPage } from '@game/assets/widgets/parts/WebPage';
import { CustomerService800Script } from '@game/client/handle/layerScript/service/CustomerService800Script';
import { call } from '@game/engine';

export default (
  <node name="customService800View">
    <CustomerService800Script webView="page" />
    <WebPage title="在线客服" onClose={call(CustomerService800Script, 'closeEvent')} />
  </node>
);
