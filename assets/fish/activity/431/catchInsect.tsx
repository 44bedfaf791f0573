/*
 * Lays out a small scene in which a net is thrown at one of several hiding places in a meadow. The
 * backdrop is one large button, so a touch goes to onClick of Activity431Catchinse, which is also
 * given the places, the chirp and the net by node name.
 */
import { BACKDROP_SIZE, Outlined } from '@game/assets/theme';
import { Activity431Catchinse } from '@game/client/handle/layerScript/Activity/431/Activity431Catchinse';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { Animation, call, type Clip, Skeleton } from '@game/engine';
import { look } from './parts/look';

const PLACES = [
  [-390, -120],
  [-230, -210],
  [-120, -80],
  [40, -190],
  [160, -90],
  [310, -200],
  [420, -100],
];

/**
 * The dot stands for the node that carries the animation. The glow swells from 0.7 to 1.3 as it
 * fades to nothing, so the jump back at the loop isn't seen as shrinking.
 */
const CHIRP: Clip = {
  name: 'chirp',
  seconds: 0.7,
  loop: true,
  nodes: { '.': { scale: [0.7, 1.3], opacity: [255, 0] } },
};

/**
 * The key net must match the sprite's name. It lands at x 20 because the hoop is drawn 20 left of
 * its picture's centre: at scale 0.8 that leaves it at 20 - 16 = 4.
 */
const FALL: Clip = {
  name: 'animation',
  seconds: 0.8,
  nodes: { net: { x: [190, 20, 20, 20], y: [260, 10, 10, 10], angle: [-50, 0, 6, 0], scale: [1.5, 0.8, 0.86, 0.8] } },
};

export default (
  <node name="catchInsect">
    <DestroyUnLockPopViewList />
    <Activity431Catchinse
      p_iconNode="places"
      p_spf={[0, 1, 2, 3].map(index => `${look}/hide${index}`)}
      p_circleSpine="chirp"
      p_wang="wang"
    />
    <button
      name="meadow"
      spriteFrame={`${look}/look/backdrop`}
      size={BACKDROP_SIZE}
      dips={false}
      onClick={call(Activity431Catchinse, 'onClick')}
    />
    <Outlined text="循着虫鸣，撒下捕虫网！" fontSize={34} color="#ffe680" at={[0, 230]} />
    <node name="places">
      {PLACES.map(at => (
        <sprite at={[at[0], at[1]]} spriteFrame={`${look}/hide0`} scale={1.2} />
      ))}
    </node>
    <node name="chirp">
      <sprite spriteFrame="theme/glow" color="#fff3a0" size={[190, 190]}>
        <Animation clips={[CHIRP]} playOnLoad />
      </sprite>
      <Outlined text="唧唧～" fontSize={26} at={[48, 62]} />
    </node>
    <node name="wang" active={false}>
      <Skeleton clips={[FALL]} />
      <sprite name="net" spriteFrame={`${look}/fallingNet`} />
    </node>
  </node>
);
