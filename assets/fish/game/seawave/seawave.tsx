import { SeaPicture } from '@game/assets/scenes/parts/room/SeaLayers';
import { Animation, type Clip, ease, Particles } from '@game/engine';

const RES = 'fish/game/seawave/res';

const rolling: Clip = {
  name: 'seawave',
  seconds: 1.1,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    water: { y: [-30, 30, -30] },
    crest: { y: [36, -36, 36], scaleX: [1, 1.15, 1] },
    foam: { y: [-45, 45, -45], opacity: [170, 90, 170] },
  },
};

// The root ends up at the room's left edge, with the new sea over the room and the surf beyond that edge.
export default (
  <node name="seawave">
    <Animation clips={[rolling]} playOnLoad />
    <SeaPicture y={0} />
    <sprite name="water" spriteFrame={`${RES}/water`} at={[-150, 0]} />
    <sprite name="foam" spriteFrame={`${RES}/foam`} at={[-70, 0]} />
    <sprite name="crest" spriteFrame={`${RES}/crest`} at={[-160, 0]} />
    <node name="bubbles" at={[-220, 0]} size={[60, 640]}>
      <Particles
        spriteFrame="theme/bubble"
        rate={70}
        life={[0.4, 0.8]}
        speed={[120, 300]}
        direction={[-10, 40]}
        diameter={[8, 30]}
      />
    </node>
  </node>
);
