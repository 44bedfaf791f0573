/** What the views and markers of the catch plays share. */
import { colors, Glow, Outlined, pictureFont, Rich, Toast } from '@game/assets/theme';
import { Animation, type Clip, type Curves, ease, type NodeProps, type Pair } from '@game/engine';

export const TIME_FONT = pictureFont({ m: '秒', b: '倍', '*': '×' }, 'gold');

/** A clip of the animated node itself. */
export const selfClip = (name: string, seconds: number, curves: Curves, loop = false): Clip => ({
  name,
  seconds,
  loop,
  easing: ease.sineInOut,
  nodes: { '.': curves },
});

export const Bobbing = ({ y = 0 }: { y?: number }) => (
  <Animation clips={[selfClip('bob', 1.6, { y: [y - 5, y + 7, y - 5], angle: [-3, 3, -3] }, true)]} playOnLoad />
);

export const Popping = () => <Animation clips={[selfClip('pop', 0.35, { scale: [0.2, 1.12, 1] })]} playOnLoad />;

export const CountDownLine = ({ at }: { at: Pair }) => (
  <Toast size={[320, 42]} at={at}>
    <Rich name="countDown" color={colors.white} fontSize={22} wrap={false} />
  </Toast>
);

/** Shows at the other seat while it plays in a view. */
export const Marker = ({ figure, text, ...props }: NodeProps & { figure: string; text: string }) => (
  <node {...props}>
    <Popping />
    <Glow size={[260, 200]} opacity={170} />
    <sprite name="figure" spriteFrame={figure} size={[150, 150]}>
      <Bobbing y={4} />
    </sprite>
    <sprite name="band" spriteFrame="fish/texiao/band" size={[300, 40]} at={[0, -54]}>
      <Outlined text={text} fontSize={24} color={colors.gold} />
    </sprite>
  </node>
);
