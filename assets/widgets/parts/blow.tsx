import { Glow } from '@game/assets/theme';
import { Struck } from '@game/client/util/Components/animation/Struck';
import { Animation, type Clip, Component, type NodeProps, type Pair, Particles } from '@game/engine';

const BLOW: Clip = {
  name: 'blow',
  seconds: 0.42,
  nodes: {
    squashed: {
      scaleX: [
        [0, 1],
        [0.06, 1.15],
        [0.2, 0.95],
        [0.32, 1.02],
        [0.42, 1],
      ],
      scaleY: [
        [0, 1],
        [0.06, 0.8],
        [0.2, 1.07],
        [0.32, 0.98],
        [0.42, 1],
      ],
    },
    flash: {
      opacity: [
        [0, 170],
        [0.16, 0],
      ],
    },
  },
};

interface TargetProps extends NodeProps {
  /** How wide the figure is, and with it the light and the flight of the stars. */
  width: number;
  /** How far below the origin it stands: it is squashed against that ground. */
  ground?: number;
  /** How high above that ground it is hit. */
  height?: number;
  /** What flies about. */
  spark?: string;
}

/** Around a figure that takes blows, each by `Struck.take`. */
export const Target = ({
  width,
  ground = width / 2,
  height = ground,
  spark = 'widgets/star',
  children,
  ...props
}: TargetProps) => (
  <node name="struck" {...props}>
    <Struck stars="stars" />
    <Animation clips={[BLOW]} />
    <node name="squashed" at={[0, -ground]}>
      <node at={[0, ground]}>{children}</node>
    </node>
    <Glow
      name="flash"
      color="#fff6d8"
      blend="add"
      size={[1.2 * width, 1.2 * width]}
      at={[0, height - ground]}
      opacity={0}
    />
    <node name="stars" at={[0, height - ground + width / 4]}>
      <Particles
        spriteFrame={spark}
        playOnLoad={false}
        burst={9}
        speed={[width, 2.4 * width]}
        life={[0.35, 0.6]}
        diameter={[width / 9, width / 6]}
        spin={[-300, 300]}
        drag={0.9}
      />
    </node>
  </node>
);

const PLACES: Pair[] = [0, -46].flatMap(y => [0, -110, 110].map((x): Pair => [x, y]));
let numbers = 0;

/** Holds a blow's number and its marks a little aside, each new one elsewhere: those of quick blows would cover each other. */
export class Aside extends Component {
  override onLoad(): void {
    const [x, y] = PLACES[numbers++ % PLACES.length];
    for (const part of this.node.children) part.setPosition(part.x + x, part.y + y);
  }
}
