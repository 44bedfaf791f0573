import { BACKDROP_SIZE, Bar, colors, Icon, type SpriteProps } from '@game/assets/theme';
import { AnimationProgressBar } from '@game/client/util/Components/animation/AnimationProgressBar';
import { LightAnimation } from '@game/client/util/Components/animation/LightAnimation';
import { rolling_lottery as RollingLottery } from '@game/client/util/Components/reel/rolling_lottery';
import { type NodeProps, Particles, type PrefabFields } from '@game/engine';

/** A `LightAnimation`: beams that take `seconds` for a turn. */
export const TurningLight = ({
  side = 220,
  seconds = 8,
  ...props
}: SpriteProps & { side?: number; seconds?: number }) => (
  <sprite name="light" spriteFrame="theme/rays" color={colors.gold} size={[side, side]} {...props}>
    <LightAnimation icon="." time={seconds} />
  </sprite>
);

/** Small pictures that drift across the whole screen: down like petals, or up like bubbles. */
export const Drift = ({ picture, rises }: { picture: string; rises?: boolean }) => (
  <node name="drift" size={BACKDROP_SIZE} opacity={200}>
    <Particles
      spriteFrame={picture}
      burst={22}
      rate={2.4}
      life={[7, 12]}
      speed={[25, 55]}
      direction={rises ? [75, 110] : [235, 275]}
      spin={rises ? [0, 0] : [-50, 50]}
      diameter={[16, 36]}
    />
  </node>
);

/** An `AnimationProgressBar` with its "label". */
export const GlidingBar = ({ children, ...props }: Parameters<typeof Bar>[0]) => (
  <Bar text="" {...props}>
    <AnimationProgressBar p_lb="label" />
    {children}
  </Bar>
);

/** The "select" that `playCircleAnim1` flashes on an item of that side; shown, it is a runner for `playCircleAnim`. */
export const Highlight = ({ side, ...props }: SpriteProps & { side: number }) => (
  <sprite name="select" spriteFrame="widgets/highlight" size={[side + 22, side + 22]} opacity={0} {...props} />
);

interface ReelProps extends NodeProps {
  /** One item, "item0" …, for each. Children are further items, `side` high. */
  pictures?: readonly string[];
  side?: number;
  /** How many items show: an odd number, so that one is in the middle. */
  rows?: number;
  spin?: PrefabFields<RollingLottery>;
}

/** A window on the `rolling_lottery` "strip". */
export function Reel({ pictures = [], side = 100, rows = 1, spin, children, ...props }: ReelProps) {
  const size = [side, side * rows] as const;
  return (
    <sprite name="reel" spriteFrame="theme/paper" size={[size[0] + 12, size[1] + 12]} {...props}>
      {rows > 1 && <sprite name="line" spriteFrame="theme/row-chosen" size={[side, side]} />}
      <mask size={size} radius={14}>
        <layout name="strip" type="column" size={size}>
          <RollingLottery max_speed_n={side * 26} turn_lap_n={5} inertia_n={side * 0.35} {...spin} />
          {pictures.map((picture, index) => (
            <node name={`item${index}`} size={[side, side]}>
              <Icon picture={picture} side={side * 0.78} />
            </node>
          ))}
          {children}
        </layout>
      </mask>
    </sprite>
  );
}
