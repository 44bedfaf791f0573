import type { NodeProps, Pair, TagProps } from '@game/engine';
import { Spin } from './Spin';
import { Outlined } from './text';
import { BACKDROP_SIZE, colors, tones } from './tokens';

export type SpriteProps = TagProps<'sprite'>;

type RaysProps = SpriteProps & { degreesPerSecond?: number };

export const grown = ([width, height]: Pair, margin: number): Pair => [width + 2 * margin, height + 2 * margin];

/** A picture that fits into a square, whatever is loaded into it later. */
export const Icon = ({ picture, side = 48, ...props }: SpriteProps & { picture?: string; side?: number }) => (
  <sprite name="icon" spriteFrame={picture} size={[side, side]} sizeMode="contain" {...props} />
);

/** At the corner of something locked, which is so many units wide and keeps its colours: only what is over turns grey. */
export const Padlock = ({
  on,
  side = Math.max(26, on * 0.38),
  ...props
}: SpriteProps & { on: number; side?: number }) => (
  <Icon name="lock" picture="theme/lock" side={side} at={[-on * 0.37, on * 0.38]} {...props} />
);

export const RedDot = (props: SpriteProps) => <sprite name="redDot" spriteFrame="theme/dot" {...props} />;

/** A red count; its label is "count". */
export const Badge = ({ text = '1', children, ...props }: SpriteProps & { text?: string }) => (
  <sprite name="badge" spriteFrame="theme/badge" size={[34, 26]} {...props}>
    <Outlined name="count" text={text} fontSize={18} size={[26, 22]} outline={tones.red.edge} outlineWidth={1} />
    {children}
  </sprite>
);

export const Spinner = ({ children, ...props }: SpriteProps) => (
  <sprite name="spinner" spriteFrame="theme/spinner" {...props}>
    <Spin />
    {children}
  </sprite>
);

/** Two wheels of beams behind a prize, which turn against each other and add their light to what lies below. */
export const Rays = ({
  children,
  degreesPerSecond = 24,
  color = colors.gold,
  size,
  blend = 'add',
  ...props
}: RaysProps) => {
  const wheel = { spriteFrame: 'theme/rays', blend, color, size };
  return (
    <sprite name="rays" {...wheel} {...props}>
      <Spin degreesPerSecond={degreesPerSecond} />
      <sprite name="counterRays" {...wheel} scale={[-0.86, 0.86]}>
        <Spin degreesPerSecond={-2.4 * degreesPerSecond} />
      </sprite>
      {children}
    </sprite>
  );
};

export const Glow = (props: SpriteProps) => (
  <sprite name="glow" spriteFrame="theme/glow" color={colors.gold} {...props} />
);

/** A thin line across paper. */
export const Divider = ({ width, ...props }: NodeProps & { width: number }) => (
  <sprite name="line" spriteFrame="theme/white" color={colors.line} size={[width, 2]} {...props} />
);

/** Darkens the whole screen and takes its touches. */
export const Dim = (props: TagProps<'blocker'>) => (
  <blocker name="dim" spriteFrame="theme/white" color="#020c20" opacity={175} size={BACKDROP_SIZE} {...props} />
);

/** The sea with its rays and corals, over the whole screen. */
export const Sea = (props: SpriteProps) => (
  <sprite name="sea" spriteFrame="fish/bg/LoginBackground" size={BACKDROP_SIZE} {...props} />
);
