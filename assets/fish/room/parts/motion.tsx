import { Animation, type Clip, ease, type Key } from '@game/engine';

const loop = (seconds: number, curves: NonNullable<Clip['nodes']>[string]): Clip => ({
  name: 'idle',
  seconds,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': curves },
});

/** Its node floats about the height `y`. Different periods keep neighbours out of step. */
export const Float = ({ y = 0, seconds = 3 }: { y?: number; seconds?: number }) => (
  <Animation clips={[loop(seconds, { y: [y - 4, y + 6, y - 4], angle: [-2, 2, -2] })]} playOnLoad />
);

export const Breathe = () => <Animation clips={[loop(1.8, { scale: [1, 1.04, 1] })]} playOnLoad />;

const SWAY_ANGLES = [0, 9, -8, 5, -3, 0];
const SWAY_STEP_SECONDS = 0.12;

/** Its node rests, and sways for a moment at the end of each period. */
export function Sway({ seconds }: { seconds: number }) {
  const from = seconds - (SWAY_ANGLES.length - 1) * SWAY_STEP_SECONDS;
  const keys = SWAY_ANGLES.map((angle, index): Key => [from + index * SWAY_STEP_SECONDS, angle]);
  return <Animation clips={[loop(seconds, { angle: [[0, 0], ...keys] })]} playOnLoad />;
}
