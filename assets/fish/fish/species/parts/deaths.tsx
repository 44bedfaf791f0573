/** What some deaths bring along. */

import { Flames, Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Glow } from '@game/assets/theme';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { LOOKS } from '../looks';
import { FIGURE_PICTURES, pictureOf } from '../puppet';
import { show } from './dances';
import { Puppet } from './Puppet';

const { DRAGON, ZHOUYU } = FISHNAMETYPE;

/** The kind's token falls on the origin and strikes it after `seconds`. */
export function Strike({ kind, seconds }: { kind: number; seconds: number }) {
  // The clip outlives the impact by 0.2 seconds, in which the token fades from 255 to 0 on the
  // spot: with `seconds` at 1 it lands at 1 and is gone at 1.2.
  const end = seconds + 0.2;
  // The curves find their target by the name `missile`, so it has to match the node below.
  // `quadIn` makes the fall gather speed up to the blow.
  const fall: Clip = {
    name: 'animation',
    seconds: end,
    easing: ease.quadIn,
    nodes: {
      missile: {
        x: [
          [0, -160],
          [seconds, 0],
        ],
        y: [
          [0, 460],
          [seconds, 0],
        ],
        opacity: [
          [seconds, 255],
          [end, 0],
        ],
      },
    },
  };
  // The glow leans along the path of the fall: from [-160, 460] to the origin is about 19 degrees
  // off the upright, and its own place at [-34, 100] lies on nearly the same line. A new starting
  // point needs a new angle and place.
  return (
    <node name="strike">
      <Skeleton clips={[fall]} />
      <node name="missile">
        <Glow size={[130, 420]} at={[-34, 100]} angle={19} color={LOOKS[kind].colour} blend="add" />
        <sprite name="token" spriteFrame={pictureOf(kind, 'token')} scale={1.7} />
      </node>
    </node>
  );
}

/**
 * A rocket's index sets its start, 0.22 seconds after the one before. The sixth starts at 1.1 and
 * has faded 0.8 later, at 1.9, just as the round ends; a seventh would start at 1.32 and be cut
 * off by the loop.
 */
const ROCKETS: [at: Pair, colour: string][] = [
  [[-380, 130], '#ff5a5a'],
  [[360, 160], '#ffd23a'],
  [[-250, -110], '#6ae0ff'],
  [[420, -80], '#ff8ae0'],
  [[-450, -30], '#8af07a'],
  [[230, -140], '#ff9a3a'],
];

/** Each rocket bursts in its turn of the round. */
const burstAt = (start: number): Clip => ({
  name: 'burst',
  seconds: 1.9,
  loop: true,
  nodes: {
    '.': {
      scale: [
        [start, 0],
        [start + 0.7, 1, ease.cubicOut],
      ],
      opacity: [
        [start + 0.35, 255],
        [start + 0.8, 0],
      ],
    },
  },
});

/**
 * All the rockets bear the same name, which does no harm because each has its own `Animation`,
 * whose clip moves `.`, the very node it sits on.
 */
export const Fireworks = () => (
  <node name="fish170Bom">
    {ROCKETS.map(([at, color], i) => (
      <sprite name="rocket" spriteFrame={`${FIGURE_PICTURES}rocket`} at={at} color={color} blend="add">
        <Animation clips={[burstAt(i * 0.22)]} playOnLoad />
      </sprite>
    ))}
    <Glints node={{ size: [1000, 480] }} rate={30} speed={[20, 120]} />
  </node>
);

/**
 * The dance takes its length from the kind's look, while the flames' `duration` is set by hand, so
 * a change to one has to be carried over to the other.
 */
export const BurningFleet = () => (
  <node name="fish187_die">
    <Puppet kind={ZHOUYU} clips={[show(ZHOUYU)]} scale={0.86} />
    <Flames
      node={{ size: [1300, 40], at: [0, -250] }}
      spriteFrame={pictureOf(ZHOUYU, 'token')}
      diameter={[50, 100]}
      rate={60}
      duration={6}
      direction={[75, 105]}
      speed={[300, 800]}
    />
  </node>
);

/**
 * `steps` appends these events to the beats of the bars. Their times are seconds from the start
 * and don't stretch with the look's length.
 */
export const DragonsDeath = () => (
  <node name="fish211Die">
    <Puppet
      kind={DRAGON}
      clips={[
        show(DRAGON, {
          events: [
            [1.3, 'zha'],
            [3.3, 'zha1'],
          ],
        }),
      ]}
      scale={1.1}
    />
  </node>
);
