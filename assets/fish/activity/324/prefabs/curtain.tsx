/*
 * Two mirrored curtain halves that slide together or apart through the clips named close and open;
 * they start apart.
 */
import { BACKDROP_SIZE } from '@game/assets/theme';
import { type Clip, ease, Skeleton } from '@game/engine';
import { look } from '../parts/look';

const [WIDTH, HEIGHT] = [BACKDROP_SIZE[0] / 2 + 20, BACKDROP_SIZE[1] + 40];
/**
 * Closed, each half reaches 10 past the middle, so they overlap by 20 and show no seam.
 */
const CLOSED = WIDTH / 2 - 10;
/**
 * Open, the inner edge lies 30 beyond the backdrop's side.
 */
const OPEN = CLOSED + WIDTH + 20;
const SECONDS = 0.9;

const slide = (name: string, from: number, to: number): Clip => ({
  name,
  seconds: SECONDS,
  nodes: {
    left: {
      x: [
        [0, -from],
        [SECONDS, -to, ease.sineInOut],
      ],
    },
    right: {
      x: [
        [0, from],
        [SECONDS, to, ease.sineInOut],
      ],
    },
  },
});

const half = (name: string, x: number) => (
  <sprite name={name} spriteFrame={`${look}/won/curtain`} size={[WIDTH, HEIGHT]} at={[x, 0]} />
);

export default (
  <node name="curtain">
    <Skeleton clips={[slide('close', OPEN, CLOSED), slide('open', CLOSED, OPEN)]} />
    {half('left', -OPEN)}
    {half('right', OPEN)}
  </node>
);
