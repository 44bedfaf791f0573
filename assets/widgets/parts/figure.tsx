import { Glow } from '@game/assets/theme';
import { EventFigure } from '@game/client/util/Components/awards/EventFigure';
import { Animation, type Clip, ease, type NodeProps } from '@game/engine';

const FLOAT: Clip = {
  name: 'float',
  seconds: 3.6,
  loop: true,
  nodes: { body: { y: [0, 5, 8, 5, 0], angle: [0, 1, 0, -1, 0] } },
};

/** The awards have unfolded by then. */
const CUE = 0.35;

/** Crouches, leaps, and leaps once more. The feet stay on the ground while the body is squashed. */
const HOP: Clip = {
  name: 'hop',
  seconds: CUE + 1.15,
  nodes: {
    body: {
      y: [
        [CUE, 0],
        [CUE + 0.12, -18],
        [CUE + 0.32, 58, ease.quadOut],
        [CUE + 0.5, 0, ease.quadIn],
        [CUE + 0.58, -13],
        [CUE + 0.74, 30, ease.quadOut],
        [CUE + 0.9, 0, ease.quadIn],
        [CUE + 0.97, -7],
        [CUE + 1.15, 0],
      ],
      scaleY: [
        [CUE, 1],
        [CUE + 0.12, 0.9],
        [CUE + 0.24, 1.06],
        [CUE + 0.5, 1],
        [CUE + 0.58, 0.93],
        [CUE + 0.7, 1.03],
        [CUE + 0.9, 1],
        [CUE + 0.97, 0.96],
        [CUE + 1.15, 1],
      ],
      scaleX: [
        [CUE, 1],
        [CUE + 0.12, 1.07],
        [CUE + 0.24, 0.96],
        [CUE + 0.5, 1],
        [CUE + 0.58, 1.05],
        [CUE + 0.7, 0.98],
        [CUE + 0.9, 1],
      ],
      angle: [
        [CUE + 0.12, 0],
        [CUE + 0.32, 6],
        [CUE + 0.5, 0],
        [CUE + 0.74, -5],
        [CUE + 0.9, 0],
      ],
    },
  },
};

/** Bows twice towards the page, which lies at its left. */
const NOD: Clip = {
  name: 'nod',
  seconds: CUE + 0.9,
  easing: ease.sineInOut,
  nodes: {
    body: {
      angle: [
        [CUE, 0],
        [CUE + 0.18, 10],
        [CUE + 0.38, 2],
        [CUE + 0.56, 8],
        [CUE + 0.9, 0],
      ],
      y: [
        [CUE, 0],
        [CUE + 0.18, -14],
        [CUE + 0.38, 0],
        [CUE + 0.56, -10],
        [CUE + 0.9, 0],
      ],
    },
  },
};

/** What an `EventFigure` does with its "body" when its player gains something. */
export const REACTIONS = [HOP, NOD];

/** The "body" of an event's leading figure, gently afloat. It shares the player's joy. */
export const LeadingFigure = ({ picture, children, ...props }: NodeProps & { picture?: string }) => (
  <node name="figure" {...props}>
    <EventFigure />
    <Animation clips={[FLOAT, ...REACTIONS]} playOnLoad />
    <Glow color="#ffffff" opacity={110} size={[340, 420]} />
    <sprite name="body" spriteFrame={picture}>
      {children}
    </sprite>
  </node>
);
