import { BACKDROP_SIZE } from '@game/assets/theme';
import { range } from '@game/common/range';
import { Animation, type Clip, ease, type NodeProps, Particles } from '@game/engine';
import { FAN_KINDS, GROWTH_KINDS, LANE_WIDTH, LANES, RES } from './racers';

/** How wide a stretch of the stadium is, before it begins anew. */
const STRETCH = 1040;
const SEATS = 22;
const SEAT_Y = 580;
const HOP = 15;

/** At any moment, a wave of spectators is in the air. Two of them fit into a stretch, and so join up with the next ones. */
const hopOf = (seat: number, share: number) =>
  HOP * Math.max(0, Math.sin(2 * Math.PI * (2 * share - (2 * seat) / SEATS))) ** 2;

const WAVE: Clip = {
  name: 'wave',
  seconds: 2.8,
  loop: true,
  nodes: Object.fromEntries(
    range(0, SEATS - 1).map(seat => [
      `fan${seat}`,
      { y: range(0, 24).map(step => SEAT_Y + (seat % 2) * 4 + hopOf(seat, step / 24)) },
    ]),
  ),
};

/** Spread by strides that share no factor with their numbers, so that no pattern shows. */
const GROWTHS = range(0, 15).map(index => ({
  kind: index % GROWTH_KINDS,
  x: (index * 293) % STRETCH,
  y: LANES[index % LANES.length] - LANE_WIDTH / 2 + 24,
}));

/** A stretch of the stadium: those in the front row, who jump, and what lies on the pool's floor. */
export const stretch = (
  <node name="stretch">
    {GROWTHS.map(({ kind, x, y }) => (
      <sprite spriteFrame={`${RES}/game/growth${kind + 1}`} at={[x, y]} />
    ))}
    <node name="crowd">
      <Animation clips={[WAVE]} playOnLoad />
      {range(0, SEATS - 1).map(seat => (
        <sprite
          name={`fan${seat}`}
          spriteFrame={`${RES}/game/fan${((seat * 5) % FAN_KINDS) + 1}`}
          at={[((seat + 0.5) * STRETCH) / SEATS, SEAT_Y]}
        />
      ))}
    </node>
  </node>
);

const swaying = (x: number, by: number, seconds: number): Clip => ({
  name: 'sway',
  seconds,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': { x: [x - by, x + by, x - by], scaleX: [1, 1.08, 1] } },
});

/** Nets of light that sway against each other, one from the top and one from the bottom, and soft beams from above. */
const NETS = [
  { sway: 60, seconds: 9, top: 1 },
  { sway: -80, seconds: 12, top: -1 },
] as const;
const BEAMS = [-430, -150, 140, 420];

/** The light in a pool of that height, and the flashes in the stand above it. */
export const Light = ({ height, ...props }: NodeProps & { height: number }) => (
  <node {...props}>
    {NETS.map(({ sway, seconds, top }) => (
      <sprite
        name="net"
        spriteFrame="fish/game/ambience/caustics"
        size={[1800, height]}
        anchor={[0.5, 1]}
        at={[0, (top * height) / 2]}
        angle={90 - 90 * top}
        opacity={60}
        blend="add"
      >
        <Animation clips={[swaying(0, sway, seconds)]} playOnLoad />
      </sprite>
    ))}
    {BEAMS.map((x, index) => (
      <sprite
        name="beam"
        spriteFrame="fish/game/ambience/beam"
        size={[230, height]}
        anchor={[0.5, 1]}
        at={[x, height / 2]}
        opacity={46}
        blend="add"
      >
        <Animation clips={[swaying(x, 26, 7 + 2 * index)]} playOnLoad />
      </sprite>
    ))}
    <node name="flashes" size={[BACKDROP_SIZE[0], 50]} at={[0, height / 2 + 50]}>
      <Particles spriteFrame="theme/sparkle" rate={5} life={[0.2, 0.4]} speed={[0, 0]} diameter={[18, 42]} additive />
    </node>
  </node>
);
