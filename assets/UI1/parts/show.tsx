/** What the shows of big wins share. None of it takes a touch, so the player shoots on through it. */
import { CoinFountain, Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Glow, Rays } from '@game/assets/theme';
import { OnStage } from '@game/client/util/views/stage';
import { type Clip, type Curves, ease, type Key, type NodeProps, Numerals, type Pair } from '@game/engine';

export const SHOW_ART = 'UI1/res/';
const EXIT_SECONDS = 0.3;

/** Springs up at `start`. */
export const popAt = (start: number): Key[] => [
  [start, 0],
  [start + 0.35, 1, ease.backOut],
];
/** Swells for a moment at each of the times. */
export const beatsAt = (...times: number[]): Key[] =>
  times.flatMap((time): Key[] => [
    [time, 1],
    [time + 0.08, 1.22, ease.quadOut],
    [time + 0.3, 1, ease.quadOut],
  ]);

/** Falls onto the screen like a stamp. */
export const STAMPED: Curves = {
  scale: [
    [0.1, 3],
    [0.32, 0.92, ease.quadIn],
    [0.45, 1, ease.quadOut],
  ],
  opacity: [
    [0.1, 0],
    [0.22, 255],
  ],
};

/** The curves by which a `Spotlight` and the "body" beside it come and go. */
export function entrance(seconds: number): Record<string, Curves> {
  const exit = seconds - EXIT_SECONDS;
  return {
    light: {
      opacity: [
        [0, 0],
        [0.2, 255],
        [exit, 255],
        [seconds, 0],
      ],
    },
    'light/wave': {
      scale: [
        [0.3, 0],
        [1, 6, ease.cubicOut],
      ],
      opacity: [
        [0.3, 255],
        [1, 0],
      ],
    },
    body: {
      scale: [
        [exit, 1],
        [seconds, 0.2, ease.backIn],
      ],
      opacity: [
        [exit + 0.15, 255],
        [seconds, 0],
      ],
    },
  };
}

/** Darkens the sea a little, and puts beams and `coins` coins a second behind the show. */
export const Spotlight = ({ coins = 0, seconds = 2, color = '#ffd75a', y = 40 }) => (
  <node name="light">
    <OnStage />
    <sprite name="shade" spriteFrame="fish/texiao/shade" size={[1100, 760]} opacity={210} />
    <Rays size={[760, 760]} color={color} blend="add" at={[0, y]} />
    <Glow size={[520, 520]} color={color} opacity={190} at={[0, y]} />
    <sprite name="wave" spriteFrame="fish/texiao/ring" color={color} blend="add" opacity={0} />
    <CoinFountain
      burst={coins / 2}
      rate={coins}
      duration={seconds - 1}
      speed={[520, 980]}
      direction={[35, 145]}
      life={[1.2, 1.7]}
      node={{ size: [200, 20] }}
    />
    <Glints burst={24} rate={16} duration={seconds - 0.8} speed={[300, 800]} />
  </node>
);

/** The clip of a show whose score has its last word at `beats`. */
export function celebrate(seconds: number, beats: number[], events?: Clip['events']): Clip {
  return {
    name: 'celebrate',
    seconds,
    events,
    nodes: {
      ...entrance(seconds),
      'body/figure': { scale: popAt(0) },
      'body/heading': STAMPED,
      'body/plate': { scale: [...popAt(0.25), ...beatsAt(...beats)] },
    },
  };
}

const SUM_DIGITS = Array.from({ length: 10 }, (_, digit) => `${SHOW_ART}sum-${digit}`);

interface PlateProps {
  metal?: string;
  size: Pair;
}

/** A sum in the largest digits, as tall as the box or as wide. The font is for whatever is no plain number. */
export const Sum = (props: NodeProps) => (
  <node name="score" {...props}>
    <Numerals digits={SUM_DIGITS} string="0" font="font/gold" fontSize={66} />
  </node>
);

const PLATE_HEIGHT = 136;

/** The face of a plate; only its middle stretches. */
export const PlateFace = ({ metal = 'gold', size: [width, height], ...props }: NodeProps & PlateProps) => (
  <sprite
    name={metal}
    spriteFrame={`${SHOW_ART}plate-${metal}`}
    size={[(width * PLATE_HEIGHT) / height, PLATE_HEIGHT]}
    scale={height / PLATE_HEIGHT}
    {...props}
  />
);

/** A "score" on its golden plate. */
export const SumPlate = ({ size, children, ...props }: NodeProps & PlateProps) => (
  <node name="plate" {...props}>
    <PlateFace size={size} />
    <Sum size={[size[0] - 100, size[1] - 18]} />
    {children}
  </node>
);
