import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { BACKDROP_SIZE } from '@game/assets/theme';
import { RimeOnFish } from '@game/client/handle/Game/frozen/RimeOnFish';
import { Animation, type Clip, ease } from '@game/engine';

const ART = 'fish/skill/bingdong/res/';

const FREEZE: Clip = {
  name: 'ice_cover',
  seconds: 0.8,
  easing: ease.cubicOut,
  nodes: {
    frost: { opacity: [0, 255] },
    rimes: { opacity: [0, 255] },
    wave: { scale: [0, 9], opacity: [255, 0] },
    top: { scaleY: [0, 1.3] },
    bottom: { scaleY: [0, 1.25] },
  },
};

const Icicles = ({ name, y, angle }: { name: string; y: number; angle: number }) => (
  <node name={name} at={[0, y]} angle={angle}>
    {[0, 1].map(x => (
      <sprite spriteFrame={`${ART}icicles`} anchor={[x, 1]} />
    ))}
  </node>
);

export default (
  <node name="ice_cover">
    <Animation clips={[FREEZE]} />
    <node name="rimes">
      <RimeOnFish rime={<sprite spriteFrame={`${ART}rime`} />} />
    </node>
    {/* As much larger than the stage as the sea: the bars beside it fade in over that rim. */}
    <node name="frost" scale={1.04}>
      <sprite spriteFrame={`${ART}frost`} size={BACKDROP_SIZE} />
      {/* Shows nothing on the stage, but the bars beside it take its colour, so that the frost goes on there. */}
      <sprite spriteFrame={`${ART}frostBeside`} size={BACKDROP_SIZE} color="#c8f1ff" opacity={128} />
    </node>
    <sprite name="wave" spriteFrame="fish/texiao/ring" />
    <Icicles name="top" y={333} angle={0} />
    <Icicles name="bottom" y={-333} angle={180} />
    <Glints rate={12} speed={[6, 30]} life={[0.8, 1.6]} diameter={[12, 30]} node={{ size: [1136, 600] }} />
  </node>
);
