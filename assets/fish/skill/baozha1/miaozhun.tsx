/*
 * A sight that shrinks on to its place, then breathes while its ring spins.
 */
import { Animation } from '@game/engine';
import { sightClips } from '../parts/sightClips';

export default (
  <node name="miaozhun">
    <Animation clips={sightClips('miaozhun', 'miaozhun_xunhuan', 'ring')} />
    <sprite name="ring" spriteFrame="fish/skill/baozha1/res/sight" />
  </node>
);
