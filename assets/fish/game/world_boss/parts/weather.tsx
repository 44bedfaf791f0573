/** The storm around the world boss, and the two skills that he sends out of it. */

import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { BACKDROP_SIZE, Glow } from '@game/assets/theme';
import { WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';
import { Animation, type Clip, type Curves, ease, type NodeProps, Particles } from '@game/engine';
import { Loop } from '../../boss/parts/overlay';
import { RES } from './places';

/** The length of each state, as on his body. */
const SECONDS = [2, 4, 0.4, 2, 2, 2, 3];
const SEAT_Y = -320;

export const FLICKER = [0, 255, 40, 255, 0, 0, 200, 0];

type State = keyof typeof WORLD_BOSS_STATUS;

/** A clip for each state, under its name in `names`. */
export const stateClips = (names: readonly string[], states: Record<State, Record<string, Curves>>): Clip[] =>
  Object.entries(states).map(([state, nodes]) => {
    const status = WORLD_BOSS_STATUS[state as State];
    return { name: names[status], seconds: SECONDS[status], loop: status === WORLD_BOSS_STATUS.RUN, nodes };
  });

/** A colour over the whole screen, which clips let in. */
export const Wash = (props: NodeProps) => (
  <sprite spriteFrame="theme/white" size={BACKDROP_SIZE} opacity={0} {...props} />
);

export const Lightning = (props: NodeProps) => <sprite name="lightning" spriteFrame={`${RES}lightning`} {...props} />;

export const Snow = ({ rate, ...props }: NodeProps & { rate: number }) => (
  <node name="snow" {...props}>
    <Particles
      spriteFrame={`${RES}snowflake`}
      rate={rate}
      life={[0.7, 1.2]}
      speed={[160, 340]}
      direction={[225, 250]}
      spin={[-160, 160]}
      diameter={[14, 36]}
    />
  </node>
);

/** A skill's effect lies on the lower seat and counts from the screen's middle, so half a turn takes it to the upper. */
export const Thunder = ({ name }: { name: string }) => (
  <node name={name}>
    <Glow color="#b48aff" size={[380, 300]} blend="add" at={[0, SEAT_Y + 60]}>
      <Loop seconds={0.5} opacity={[255, 110, 255]} />
    </Glow>
    {[-56, 0, 60].map((x, index) => (
      <Lightning scale={0.46} angle={-x / 4} at={[x, SEAT_Y + 96]}>
        <Loop seconds={0.6 + index * 0.17} opacity={[255, ...FLICKER, 255]} />
      </Lightning>
    ))}
    <sprite name="cloud" spriteFrame={`${RES}cloud`} scale={0.8} at={[0, SEAT_Y + 178]}>
      <Loop seconds={1.8} x={[-8, 8, -8]} />
    </sprite>
    <Glints rate={14} node={{ at: [0, SEAT_Y + 50] }} speed={[80, 260]} />
  </node>
);

const FREEZING: Clip[] = [
  { name: 'freeze', seconds: 0.4, easing: ease.backOut, nodes: { iceberg: { scaleY: [0, 1] } } },
  { name: 'melt', seconds: 0.6, nodes: { iceberg: { scaleY: [1, 0.2] }, '.': { opacity: [255, 0] } } },
];

export const Ice = ({ name }: { name: string }) => (
  <node name={name}>
    <Animation clips={FREEZING} playOnLoad />
    <Glow color="#8fe6ff" size={[420, 300]} at={[0, SEAT_Y + 50]} opacity={150} />
    <sprite name="iceberg" spriteFrame={`${RES}iceberg`} anchor={[0.5, 0]} at={[0, SEAT_Y - 14]} />
    <Snow rate={22} size={[340, 40]} at={[90, SEAT_Y + 240]} />
  </node>
);
