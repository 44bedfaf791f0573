import { CoinRain } from '@game/assets/fish/texiao/parts/sprays';
import { Glow } from '@game/assets/theme';
import { pictureOfWinner } from '@game/client/handle/Game/effect/bigWin/BigWinView';
import { WinFrame } from '@game/client/handle/Game/effect/bigWin/WinFrame';
import { Animation, type Children, type Clip, ease, toRgb } from '@game/engine';
import { celebrate, PlateFace, popAt, SHOW_ART, Spotlight, Sum } from './show';

/** Each outshines the last: its name, its light, and its coins in a second. */
const METALS = [
  ['silver', '#8fd8ff', 14],
  ['gold', '#ffd75a', 22],
  ['jewelled', '#f0a0ff', 30],
] as const;
const pathsTo = (parent: string) => METALS.map(([name]) => `${parent}/${name}`);
/** The middle of the beams, of the crest and of the creature that was caught. */
const HEART = 92;

/** The clip of a `BigWin`, whose sum has its last word at `beats`. */
export function bigWinClip(...pace: Parameters<typeof celebrate>): Clip {
  const clip = celebrate(...pace);
  return { ...clip, nodes: { ...clip.nodes, 'body/crest': { scale: popAt(0.05) } } };
}

const LAUGH: Clip = {
  name: 'laugh',
  seconds: 1.2,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': { angle: [-6, 6, -6], scaleX: [1, 1.04, 1, 1.04, 1], scaleY: [1, 0.95, 1, 0.95, 1] } },
};

const STARS = 5;
/** Stars go round a dazed creature's head. */
const DAZE: Clip = {
  name: 'daze',
  seconds: 1.8,
  loop: true,
  drive({ children }, share) {
    for (const [i, star] of children.entries()) {
      const angle = 2 * Math.PI * (share + i / STARS);
      star.setPosition(96 * Math.cos(angle), 24 * Math.sin(angle));
      star.scale = 0.8 - 0.25 * Math.sin(angle);
    }
  },
};

interface BigWinProps {
  seconds: number;
  /** A picture of its own, unless the children bring the title. */
  title?: string;
  /** The kind that was caught, unless the script knows it. */
  winner?: number;
  /** In place of a picture. */
  hero?: Children;
  /** Off for a creature that gives freely: it keeps its countenance. */
  isDazed?: boolean;
  children?: Children;
}

/** The caught creature laughs in a winged crest, over the title and a sum across half of the screen. */
export const BigWin = ({ seconds, title, winner, hero, isDazed = true, children }: BigWinProps) => (
  <>
    <WinFrame
      p_score="score"
      flash="flash"
      crests={pathsTo('crest')}
      plates={pathsTo('plate')}
      rains={pathsTo('rains')}
      beams={['rays', 'counterRays', 'light/glow']}
      colors={METALS.map(([, color]) => toRgb(color))}
    />
    <Spotlight coins={24} seconds={seconds} color={METALS[0][1]} y={HEART} />
    <node name="rains" at={[0, 360]}>
      {METALS.map(([name, , rate], i) => (
        <CoinRain rate={rate} duration={seconds - 1.4} node={{ name, size: [1340, 20], active: i === 0 }} />
      ))}
    </node>
    <node name="body">
      <node name="crest" at={[0, HEART]}>
        {METALS.map(([name], i) => (
          <sprite name={name} spriteFrame={`${SHOW_ART}crest-${name}`} active={i === 0} />
        ))}
      </node>
      <node name="figure" at={[0, HEART + 10]}>
        {hero ?? (
          <sprite name="picture" spriteFrame={winner === undefined ? undefined : pictureOfWinner(winner)}>
            <Animation clips={[LAUGH]} playOnLoad />
          </sprite>
        )}
        {isDazed && (
          <node name="stars" at={[30, 128]}>
            <Animation clips={[DAZE]} playOnLoad />
            {Array.from({ length: STARS }, () => (
              <sprite spriteFrame={`${SHOW_ART}star`} />
            ))}
          </node>
        )}
      </node>
      <Glow name="flash" size={[620, 620]} color="#ffffff" blend="add" opacity={0} at={[0, HEART]} />
      <node name="heading" at={[0, -62]}>
        {title !== undefined && <sprite name="title" spriteFrame={`${SHOW_ART}title-${title}`} />}
        {children}
      </node>
      <node name="plate" at={[0, -172]}>
        {METALS.map(([name], i) => (
          <PlateFace metal={name} size={[750, 150]} active={i === 0} />
        ))}
        <Sum size={[620, 128]} />
      </node>
    </node>
    {[-530, 530].map(x => (
      <CoinRain
        rate={2}
        duration={seconds - 1.2}
        life={[0.9, 1.2]}
        speed={[420, 640]}
        diameter={[84, 130]}
        node={{ name: 'near', at: [x, 380], size: [300, 20] }}
      />
    ))}
  </>
);
