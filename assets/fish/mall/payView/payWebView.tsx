/*
 * Shows the payment page under PayWebScript, which finds it as "page" and handles its closing.
 */
import { call } from '@game/engine';
import { PayWebScript } from '@game/client/sdk/pay/PayWebScript';
import { PayPage } from './parts/PayPage';

export default (
  <node name="PAYWEBVIEW">
    <PayWebScript webView="page" />
    <PayPage onClose={call(PayWebScript, 'closeEvent')} />
  </node>
);
