import { NetScript } from '@game/client/handle/Game/bullet/NetScript';
import { Animation, type Clip, ease } from '@game/engine';

/** It springs open, tugs once and draws shut: quickly, so that five a second don't hide the fish. */
const casting: Clip = {
  name: 'net',
  seconds: 0.5,
  nodes: {
    mesh: {
      scale: [
        [0, 0.25],
        [0.12, 1.05, ease.quadOut],
        [0.22, 0.9],
        [0.3, 0.97],
        [0.5, 0.7, ease.quadIn],
      ],
      angle: [
        [0, -25],
        [0.5, 10, ease.quadOut],
      ],
      opacity: [
        [0, 255],
        [0.28, 235],
        [0.5, 0],
      ],
    },
  },
};

export const Net = ({ picture }: { picture: string }) => (
  <node name="net">
    <NetScript />
    <Animation clips={[casting]} />
    <sprite name="mesh" spriteFrame={picture} scale={0.25} />
  </node>
);
