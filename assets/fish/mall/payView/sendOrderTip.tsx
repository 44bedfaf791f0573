/*
 * Shows a fixed notice that the order is being submitted.
 */
import { Outlined, Toast } from '@game/assets/theme';

export default (
  <node name="SENDORDERTIP">
    <Toast size={[440, 72]} />
    <Outlined text="正在提交订单，请稍候…" />
  </node>
);
