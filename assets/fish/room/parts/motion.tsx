import { Animation, type Clip, ease } from '@game/engine';

const loop = (seconds: number, curves: NonNullable<Clip['nodes']>[string]): Clip => ({
  name: 'idle',
  seconds,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': curves },
});

const BREATH = { scale: [1, 1.04, 1] };

/** Its node floats about the height `y`, and `breathes` if it lives. Different periods keep neighbours out of step. */
export const Float = ({
  y = 0,
  seconds = 3,
  breathes = false,
}: {
  y?: number;
  seconds?: number;
  breathes?: boolean;
}) => (
  <Animation
    clips={[loop(seconds, { y: [y - 4, y + 6, y - 4], angle: [-2, 2, -2], ...(breathes && BREATH) })]}
    playOnLoad
  />
);
