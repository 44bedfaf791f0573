import { type Clip, type Pair, Skeleton } from '@game/engine';

const BREATHE: Clip = {
  name: 'animation',
  seconds: 3,
  loop: true,
  nodes: { figure: { scale: [1, 1.03, 1], angle: [0, 1.2, 0, -1.2, 0] } },
};

/** The camp's god in the hall's entrance, with his feet at the origin. The hall moves him by `offset`, which this undoes. */
export const HallFigure = ({ name, picture, offset = [0, 0] }: { name: string; picture: string; offset?: Pair }) => (
  <node name={name}>
    <Skeleton clips={[BREATHE]} defaultAnimation="animation" />
    <node name="figure" at={[-offset[0], -offset[1]]}>
      <sprite spriteFrame={`fish/GodWar/skin/texture/${picture}`} anchor={[0.5, 0]} />
    </node>
  </node>
);
