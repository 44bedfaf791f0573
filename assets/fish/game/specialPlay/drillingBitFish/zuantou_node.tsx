/*
 * Builds the flying drill, whose script moves the root node and plays its clips. The fast whirl
 * has its own animation on `bit`, so it goes on while the root changes between `red` and `drop`.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Rays } from '@game/assets/theme';
import { drillingBitNodeScript as Drill } from '@game/client/handle/Game/miniGames/drillingBit/drillingBitNodeScript';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ReflectUtil } from '@game/client/util/ReflectUtil';
import { Animation, type Clip } from '@game/engine';
import { selfClip } from '../parts/pieces';
import { ART } from './parts/places';

/**
 * `red` flashes the hot drill over the normal one and switches the rays off; `drop` makes the rays
 * pulse instead.
 */
const CLIPS: Clip[] = [
  { name: 'red', seconds: 0.3, loop: true, nodes: { 'bit/hot': { opacity: [255, 130, 255] }, light: { active: [0] } } },
  { name: 'drop', seconds: 0.8, loop: true, nodes: { light: { scale: [1, 1.2, 1] } } },
];

/**
 * Handed to the script as a template and not placed in the tree. Its clip ends at opacity 0, so a
 * ring that has played is invisible.
 */
const ring = (
  <node name="drillRing">
    <sprite spriteFrame={`${ART}ring`}>
      <Animation
        clips={[selfClip('ring', 0.6, { scale: [1.8, 0.9, 1, 1], opacity: [80, 255, 255, 0], angle: [0, 90] })]}
      />
    </sprite>
  </node>
);

export default (
  <node name="drill">
    <Drill p_hitTestCirclePre={ring} p_animNode="." p_lightNode="light" mover="." timer="." />
    <ReflectUtil />
    <TimerUtile />
    <Animation clips={CLIPS} />
    <Rays name="light" size={[300, 300]} at={[0, 36]} color="#8fe6ff" blend="add" degreesPerSecond={120} />
    <sprite name="bit" spriteFrame={`${ART}drill`} at={[0, 40]}>
      <Animation clips={[selfClip('whirl', 0.16, { scaleX: [1, 0.93, 1] }, true)]} playOnLoad />
      <sprite name="hot" spriteFrame={`${ART}hotDrill`} opacity={0} />
    </sprite>
    <Glints node={{ at: [0, 110] }} rate={24} direction={[200, 340]} diameter={[12, 28]} />
  </node>
);
