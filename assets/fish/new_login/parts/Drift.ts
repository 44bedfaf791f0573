import { clock, Component, type Pair } from '@game/engine';

/** What leaves this area on one side comes back on the other. It is wider than any screen. */
const AREA = { width: 1440, height: 760 };

const wrapped = (value: number, span: number) => ((((value + span / 2) % span) + span) % span) - span / 2;

/**
 * Carries its node through the water for ever, swaying across its course. The place follows from the time of day, so
 * the sea goes on without a jump when one scene follows another.
 */
export class Drift extends Component {
  /** Units in a second. */
  velocity: Pair = [0, 0];
  sway: Pair = [0, 0];
  swaySeconds = 5;

  private home = { x: 0, y: 0 };
  private seconds = 0;

  override onLoad(): void {
    this.home = { x: this.node.x, y: this.node.y };
    this.seconds = clock.now() / 1000;
    this.update(0);
  }

  override update(dt: number): void {
    const { home, velocity, sway } = this;
    const seconds = (this.seconds += dt);
    const swing = Math.sin((2 * Math.PI * seconds) / this.swaySeconds + home.x);
    this.node.setPosition(
      wrapped(home.x + velocity[0] * seconds, AREA.width) + sway[0] * swing,
      wrapped(home.y + velocity[1] * seconds, AREA.height) + sway[1] * swing,
    );
  }
}
