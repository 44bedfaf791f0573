import { celebrate, Spotlight, SumPlate } from './show';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Effect } from '@game/client/util/sound/Effect';
import { Animation } from '@game/engine';

interface PayoutProps {
  /** Pictures, unless the script loads them into "figure/picture" and "heading". */
  figure?: string;
  title?: string;
  /** How long its script counts the "score" up. The sum then stays to be read. */
  countSeconds: number;
  color?: string;
}

const READING_SECONDS = 1.4;

/** The show of a play's winnings, with the `Animation` that the view's script plays. */
export function Payout({ figure, title, countSeconds, color }: PayoutProps) {
  const seconds = countSeconds + READING_SECONDS;
  return (
    <>
      <Animation clips={[celebrate(seconds, [countSeconds], [[0, 'playEffect', Effect.ZHUANFANLE]])]} />
      <ClipSound />
      <Spotlight coins={26} seconds={seconds} color={color} />
      <node name="body">
        <node name="figure" at={[0, 110]}>
          <sprite name="picture" spriteFrame={figure} />
        </node>
        <sprite name="heading" spriteFrame={title} at={[0, -72]} />
        <SumPlate size={[560, 124]} at={[0, -178]} />
      </node>
    </>
  );
}
