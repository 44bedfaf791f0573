/*
 * Shows the same payment page as payWebView, but driven by WebviewUtils.
 */
import { call } from '@game/engine';
import { WebviewUtils } from '@game/client/sdk/pay/WebviewUtils';
import { PayPage } from './parts/PayPage';

export default (
  <node name="PAYWEBVIEWNEW">
    <WebviewUtils webView="page" />
    <PayPage onClose={call(WebviewUtils, 'close')} />
  </node>
);
