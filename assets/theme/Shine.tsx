import { act, Button, Component, type NodeProps, type Pair } from '@game/engine';

const PASS_SECONDS = 1.1;
const PERIOD_SECONDS = 9;
const GOLDEN_RATIO = 0.618;
const WIDEST = 80;

/**
 * Lets its node pass over the parent once in each period. At both ends it is so narrow that it draws nothing, so a rest
 * costs no pixel, and no drawing list is made anew.
 */
class Passing extends Component {
  private static made = 0;

  /** How far it goes to either side. */
  reach = 0;

  override start(): void {
    // The golden ratio spreads any number of them evenly over the period.
    const share = (++Passing.made * GOLDEN_RATIO) % 1;
    this.schedule(this.pass, PERIOD_SECONDS, Infinity, share * PERIOD_SECONDS);
  }

  private pass(): void {
    if (this.node.parent?.getComponent(Button)?.interactable === false) return;
    const { reach } = this;
    this.node.run(
      act.tween(PASS_SECONDS, node => t => {
        node.x = reach * (2 * t - 1);
        node.scaleX = Math.sin(Math.PI * t);
      }),
    );
  }
}

/** A slow light over something precious of that size, now and then. It lies between the surface and what is written on it. */
export const Shine = ({ size: [width, height], children, ...props }: NodeProps & { size: Pair }) => (
  <sprite
    name="passingLight"
    spriteFrame="theme/shine"
    size={[Math.min(WIDEST, width / 2), height]}
    scale={[0, 1]}
    {...props}
  >
    <Passing reach={width / 2 - Math.min(WIDEST, width / 2) / 2} />
    {children}
  </sprite>
);

/** The same over the face of a button that names a price. */
export const PriceShine = ({ size: [width, height] }: { size: Pair }) => (
  <Shine size={[width - 12, height - 8]} at={[0, 2]} />
);
