/*
 * Builds one cell of the hunting board: a button whose clicks go to the JuwuTanBaoItem on it, with
 * two clips for turning the coin over. Both clips name their targets "coin" and "skull", so those
 * sprites must stay below the node that holds the Animation.
 */
import { JuwuTanBaoItem } from '@game/client/handle/Game/roomPlay/jwtb/JuwuTanBaoItem';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, ease } from '@game/engine';
import { look } from './look';

/**
 * Ends with scaleX at 0, so the coin is edge on and out of sight when the clip is over.
 */
const FLIP: Clip = {
  name: 'yingbi_fz',
  seconds: 0.5,
  nodes: { coin: { scaleX: [1, 0, 1, 0], y: [0, 22, 22, 0] } },
  events: [[0, 'playEffect', `${look}/turn`]],
};

/**
 * The coin closes at 0.45, the moment when the skull starts to grow from 0 and the sound plays;
 * move the three times together.
 */
const DEATH: Clip = {
  name: 'yingbi_death',
  seconds: 1.65,
  nodes: {
    coin: {
      scaleX: [
        [0, 1],
        [0.15, 0],
        [0.3, 1],
        [0.45, 0],
      ],
    },
    skull: {
      scale: [
        [0.45, 0],
        [0.75, 1.6, ease.backOut],
        [1.35, 1.6],
        [1.65, 1],
      ],
      angle: [0, 0, 0, 0, 12, -12, 12, -12, 0, 0],
    },
  },
  events: [[0.45, 'playEffect', `${look}/skull`]],
};

/**
 * The skull starts at scale 0 instead of inactive, so DEATH can bring it out by scale alone.
 */
export const HuntCell = () => (
  <button name="cell" size={[112, 112]} onClick={call(JuwuTanBaoItem, 'clickIconCb')}>
    <JuwuTanBaoItem />
    <sprite spriteFrame="theme/round" color="#a8642c" opacity={70} size={[108, 108]} />
    <sprite name="icon" active={false} />
    <node name="display">
      <Animation clips={[FLIP, DEATH]} />
      <ClipSound />
      <sprite name="coin" spriteFrame={`${look}/cover`} />
      <sprite name="skull" spriteFrame={`${look}/icon/icon4`} scale={0} />
    </node>
    <sprite name="ball" spriteFrame={`${look}/curse`} active={false} />
  </button>
);
