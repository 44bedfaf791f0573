/*
 * Draws a beast before a wheel of rays and lets it swell and bob without end.
 */
import { Rays } from '@game/assets/theme';
import { type Clip, ease, Skeleton } from '@game/engine';

/**
 * Each track ends on the value it starts with, scale 0.94 and y -3, so the loop closes without a
 * jump.
 */
const LOOM: Clip = {
  name: 'animation',
  seconds: 3,
  loop: true,
  easing: ease.sineInOut,
  nodes: { beast: { scale: [0.94, 1.04, 0.94], y: [-3, 5, -3] } },
};

/** The beast that looms over the entry of the four-symbols rooms. */
export const FourSymbolsEmblem = ({ name, light }: { name: string; light: string }) => (
  <node name={name}>
    <Skeleton clips={[LOOM]} />
    <Rays color={light} size={[180, 180]} />
    <sprite name="beast" spriteFrame="fish/room/res/hero-fourSymbols" />
  </node>
);
