/*
 * Provides the ribbon that announces a rare fish, with the clip that carries it in and out, and
 * the path of a kind's name picture. The clip reaches the ribbon, the figure and the words by node
 * name, so those names must stay the same in both.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Glow, Rays } from '@game/assets/theme';
import { popAt, STAMPED } from '@game/assets/UI1/parts/show';
import { OnStage } from '@game/client/util/views/stage';
import { Animation, type Children, type Clip, ease } from '@game/engine';
import { RARE_ART } from '../places';

export const nameOf = (kind: number): string => `fish/fishTips/newSimplyTips/fishNames/name_${kind}`;

/**
 * `seconds` must exceed 0.7, or the figure's key at `seconds - 0.3` would no longer come after the
 * one at 0.4. With 3 seconds the figure arrives by 0.4, drifts 15 until 2.7 and then rushes off
 * while everything fades.
 */
const pass = (seconds: number): Clip => ({
  name: 'pass',
  seconds,
  nodes: {
    '.': {
      opacity: [
        [0, 0],
        [0.15, 255],
        [seconds - 0.3, 255],
        [seconds, 0],
      ],
    },
    ribbon: { scaleY: popAt(0) },
    figure: {
      x: [
        [0, -700],
        [0.4, -200, ease.backOut],
        [seconds - 0.3, -185],
        [seconds, 500, ease.quadIn],
      ],
    },
    words: STAMPED,
  },
});

interface BannerProps {
  colour: string;
  figure: Children;
  children: Children;
  /**
   * Length of the whole pass, entrance and exit included.
   */
  seconds?: number;
  scale?: number;
  y?: number;
}

/** A thin ribbon across the sea, through which fish are seen, with a figure that rushes in and words that fall onto it. Its owner plays it. */
export const Banner = ({ colour, figure, children, seconds = 3, scale = 1, y = 66 }: BannerProps) => (
  <node name="banner" at={[0, y]} scale={scale}>
    <OnStage />
    <Animation clips={[pass(seconds)]} />
    <node name="ribbon">
      <sprite name="cloth" spriteFrame={`${RARE_ART}banner`} size={[1100, 128]} color={colour} opacity={165} />
      {[-64, 64].map(edge => (
        <sprite name="hem" spriteFrame={`${RARE_ART}banner`} size={[1100, 5]} color="#ffd75a" at={[0, edge]} />
      ))}
      <Glints node={{ size: [760, 110] }} rate={14} speed={[10, 70]} />
    </node>
    <node name="figure">
      <Rays size={[300, 300]} blend="add" opacity={150} />
      <Glow size={[240, 240]} opacity={150} />
      {figure}
    </node>
    <node name="words" at={[130, 0]}>
      {children}
    </node>
  </node>
);
