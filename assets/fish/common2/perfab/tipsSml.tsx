/*
 * Floats a text in a box a little above the middle. The blocker beneath it is handed to TipsSml as
 * isShielding.
 */
import { BACKDROP_SIZE, Outlined, Toast } from '@game/assets/theme';
import { TipsSml } from '@game/client/util/tips/TipsSml';

export default (
  <node name="tipsSml">
    <TipsSml bgLay="box" txtLab="text" isShielding="shield" />
    <blocker name="shield" size={BACKDROP_SIZE} />
    <Toast name="box" at={[0, 60]}>
      <Outlined name="text" fontSize={26} />
    </Toast>
  </node>
);
