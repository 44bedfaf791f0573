import { BgLayer } from '@game/client/util/views/BgLayer';
import { DESIGN } from '@game/engine';

/** Covers the screen from wherever on it the parent stands. */
const COVER = [DESIGN.width * 3, DESIGN.height * 3] as const;

export default (
  <node name="greyBGPrefab" size={COVER}>
    <BgLayer />
    <sprite name="bg" spriteFrame="theme/white" color="#020c20" opacity={175} size={COVER} />
  </node>
);
