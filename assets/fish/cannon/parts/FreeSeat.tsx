/*
 * Shows a plate with a waiting text; the caller's props come last, so they can place or rename it.
 */
import { colors, Outlined } from '@game/assets/theme';
import { Animation, type Clip, ease, type NodeProps } from '@game/engine';

/**
 * Dims the text to 140 and back, leaving the plate itself steady.
 */
const BREATHE: Clip = {
  name: 'breathe',
  seconds: 2.8,
  loop: true,
  easing: ease.sineInOut,
  nodes: { hint: { opacity: [255, 140, 255] } },
};

/** Stands in the other player's place while nobody sits there. */
export const FreeSeat = (props: NodeProps) => (
  <sprite spriteFrame="fish/cannon/freeSeat" {...props}>
    <Animation clips={[BREATHE]} playOnLoad />
    <Outlined name="hint" text="等待玩家加入…" fontSize={20} color={colors.foam} at={[0, 2]} />
  </sprite>
);
