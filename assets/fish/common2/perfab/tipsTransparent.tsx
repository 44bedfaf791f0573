/*
 * Floats an outlined text with no box behind it, run by TipsTransparent.
 */
import { Outlined } from '@game/assets/theme';
import { TipsTransparent } from '@game/client/util/tips/TipsTransparent';

export default (
  <node name="tipsTransparent">
    <TipsTransparent txtLab="text" />
    <Outlined name="text" fontSize={26} />
  </node>
);
