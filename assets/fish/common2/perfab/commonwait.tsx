/*
 * Dims the screen and turns a spinner around a coin while data loads; LoadDataLayer gets the dim
 * and the spinner.
 */
import { Dim, Icon, Toast } from '@game/assets/theme';
import { LoadDataLayer } from '@game/client/util/tips/LoadDataLayer';

export default (
  <node name="commonwait">
    <LoadDataLayer maskNode="dim" p_loading="spinner" />
    <Dim opacity={90} />
    <Toast size={[140, 140]} />
    <sprite name="spinner" spriteFrame="theme/spinner" scale={1.35} />
    <Icon picture="theme/coin" side={40} />
  </node>
);
