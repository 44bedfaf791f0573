/*
 * Builds a dark layer with two firework shows, each a hidden node with a single animation clip.
 * One list of bursts drives both halves of a show: flightOf turns its entries into curves, and
 * Show makes the sprites that those curves move, paired by index. The name of a show is at once
 * its node, its clip and its sound, so it must agree with node_ani_list and with a key of the
 * sound table.
 */
import { BACKDROP_SIZE } from '@game/assets/theme';
import { HuaDanFireScript323 } from '@game/client/handle/layerScript/Activity/323/HuaDanFireScript323';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, type Children, type Clip, ease, type Pair } from '@game/engine';
import { look } from './look';

/** A burst, where and when. */
type Burst = [picture: string, at: Pair, second: number, scale: number];

/** One after the other, low over the town. */
const PLAIN: Burst[] = [
  ['red', [-230, 90], 0.4, 1],
  ['blue', [210, 130], 0.75, 1.15],
  ['gold', [0, 60], 1.1, 1.5],
];

/** Willows and stars all over the sky, around the celebration's motto. */
const FESTIVE: Burst[] = [
  ['willow', [-330, 130], 0.4, 1.5],
  ['willow', [330, 130], 0.4, 1.5],
  ['star', [-160, -90], 0.9, 1],
  ['jade', [170, -100], 1.05, 1],
  ['red', [-420, -60], 1.3, 0.9],
  ['blue', [420, -50], 1.4, 0.9],
  ['gold', [0, 190], 1.6, 1.6],
  ['star', [-250, 40], 2, 1.2],
  ['jade', [260, 50], 2.1, 1.2],
];

/**
 * Seconds of climb before the burst. A burst earlier than 0.4 would put its first key before the
 * clip begins; the earliest ones are exactly at 0.4.
 */
const FLIGHT = 0.4;
/**
 * Seconds from the burst until it is gone. It has to stay above 0.6, the time of the opacity key
 * before it.
 */
const GLOW = 1.1;

/** A spark climbs to the place, and bursts there. */
const flightOf = ([, [, y], second, scale]: Burst, index: number): Clip['nodes'] => ({
  [`spark${index}`]: {
    y: [
      [second - FLIGHT, -330],
      [second, y, ease.quadOut],
    ],
    opacity: [
      [second - FLIGHT, 0],
      [second - FLIGHT + 0.02, 255],
      [second, 255],
      [second + 0.03, 0],
    ],
  },
  [`burst${index}`]: {
    scale: [
      [second, 0.08],
      [second + 0.4, scale, ease.cubicOut],
      [second + GLOW, scale * 1.1],
    ],
    opacity: [
      [second, 0],
      [second + 0.03, 255],
      [second + 0.6, 255],
      [second + GLOW, 0],
    ],
  },
});

/**
 * Starts together with the big golden burst at 1.6 and overshoots its full size before it settles.
 */
const MOTTO: Clip['nodes'] = {
  motto: {
    scale: [
      [1.6, 0],
      [1.95, 1, ease.backOut],
    ],
  },
};

interface ShowProps {
  name: string;
  bursts: readonly Burst[];
  /**
   * Has to cover the last burst plus GLOW: 1.1 + 1.1 = 2.2 for the plain show, 2.1 + 1.1 = 3.2
   * within the 3.4 of the festive one.
   */
  seconds: number;
  /** The curves of what else it shows. */
  nodes?: Clip['nodes'];
  /**
   * The sprites that the extra curves move; they come after the bursts and so lie over them.
   */
  children?: Children;
}

const Show = ({ name, bursts, seconds, nodes, children }: ShowProps) => (
  <node name={name} active={false}>
    <Animation
      clips={[
        {
          name,
          seconds,
          events: [[0, 'playEffect', `${look}/${name}`]],
          nodes: Object.assign({}, nodes, ...bursts.map(flightOf)),
        },
      ]}
    />
    <ClipSound />
    {bursts.map(([picture, at], index) => (
      <>
        <sprite name={`spark${index}`} spriteFrame="theme/sparkle" size={[26, 70]} at={at} opacity={0} />
        <sprite name={`burst${index}`} spriteFrame={`${look}/burst/${picture}`} at={at} opacity={0} />
      </>
    ))}
    {children}
  </node>
);

/** The night over the hub in which fireworks burst: one show for each kind. */
export const fireworkShow = (
  <blocker name="fireworkShow" size={BACKDROP_SIZE} active={false}>
    <HuaDanFireScript323 node_ani_list={['plain', 'festive']} />
    <sprite name="sky" spriteFrame="theme/white" color="#0c0a3c" opacity={225} size={BACKDROP_SIZE} />
    <Show name="plain" bursts={PLAIN} seconds={2.2} />
    <Show name="festive" bursts={FESTIVE} seconds={3.4} nodes={MOTTO}>
      <sprite name="motto" spriteFrame={`${look}/motto`} at={[0, 10]} scale={0} />
    </Show>
  </blocker>
);
