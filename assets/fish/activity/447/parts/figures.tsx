import { Glow } from '@game/assets/theme';
import { LayeredFigure } from '@game/assets/fish/fish/species/parts/LayeredFigure';
import { type Clip, ease, Skeleton } from '@game/engine';
import { look } from './look';

/** Afloat, nodding, and playing with what it holds. */
const ALIVE: Clip = {
  name: 'animation',
  seconds: 3.2,
  easing: ease.sineInOut,
  nodes: {
    figure: { y: [0, 9, 0], angle: [-1.5, 1.5, -1.5] },
    'figure/head': { angle: [-3, 4, -3], y: [0, 3, 0] },
    'figure/arm': { angle: [0, 5, 0] },
  },
};

/** The skeleton data of a dragon whose layers lie in that folder. */
export const livingDragon = (folder: string, scale = 1) => (
  <node name="dragon">
    <Skeleton clips={[ALIVE]} />
    <LayeredFigure folder={`${look}/${folder}`} scale={scale} />
  </node>
);

const SHINE: Clip = {
  ...ALIVE,
  nodes: { ...ALIVE.nodes, shine: { angle: [0, 60], opacity: [150, 230, 150] } },
};

/** The emperor before his rays, for the main page. */
export const mainPicture = () => (
  <node name="emperor">
    <Skeleton clips={[SHINE]} />
    <Glow color="#ffd070" size={[640, 560]} />
    <sprite name="shine" spriteFrame={`${look}/shine`} />
    <sprite spriteFrame={`${look}/perch`} at={[0, -176]} scale={1.7} />
    <LayeredFigure folder={`${look}/dragon/huanglong`} scale={1.32} />
  </node>
);
