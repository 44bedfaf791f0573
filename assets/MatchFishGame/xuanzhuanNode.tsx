/*
 * Circles four stars around a point for 1.5 seconds and fades them during the last quarter.
 */
import { Animation, type Clip } from '@game/engine';
import { RES } from './parts/racers';

const STARS = [0, 1, 2, 3];
const TURNS = 2.5;

const CIRCLE: Clip = {
  name: 'circle',
  seconds: 1.5,
  nodes: { '.': { opacity: [255, 255, 255, 255, 0] } },
  drive: ({ children }, share) =>
    children.forEach((star, index) => {
      // The stars keep a quarter turn apart on a flattened ellipse: star 1 starts at 90 degrees,
      // at (40, 12).
      const angle = 2 * Math.PI * (share * TURNS + index / STARS.length);
      star.setPosition(40 + 42 * Math.cos(angle), 12 * Math.sin(angle));
    }),
};

export default (
  <node name="xuanzhuanNode">
    <Animation clips={[CIRCLE]} />
    {STARS.map(() => (
      <sprite spriteFrame={`${RES}/game/star`} />
    ))}
  </node>
);
