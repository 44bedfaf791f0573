import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, type Action, type Handler, Layout, lerp, type Pair, random } from '@game/engine';
import { bezier_curve } from './bezier_curve';

export enum move_dire {
  上,
  下,
  左,
  右,
}

export interface SpinConfig {
  scroll_grid_cb_f?: () => void;
  scroll_finish_cb_f?: () => void;
  /** The reel has come to rest. */
  rebound_finish_cb_f?: () => void;
}

const TRACKS = {
  [move_dire.上]: { axis: 'y', side: 'height', sign: 1 },
  [move_dire.下]: { axis: 'y', side: 'height', sign: -1 },
  [move_dire.左]: { axis: 'x', side: 'width', sign: -1 },
  [move_dire.右]: { axis: 'x', side: 'width', sign: 1 },
} as const;

const SPIN = 'spin';
/** Quicker than this, the eye would miss it. */
const LEAST_REBOUND_SECONDS = 0.3;

const wrapped = (value: number, length: number) => ((value % length) + length) % length;

/** A slot machine's reel. It turns its node's children round, and stops with one of them in the node's middle. */
export class rolling_lottery extends ResourceKeepComponent {
  move_dire_e = move_dire.下;
  /** Units a second. */
  max_speed_n = 50;
  turn_lap_n = 10;
  /** The most laps that chance adds. */
  turn_lap_random_n = 0;
  /** The farthest that it runs past the stop before it springs back. */
  inertia_n = 50;
  /** The control points of speed over time, for the spin and for the way back. */
  scroll_action_os: readonly Pair[] = [
    [0, 0],
    [0.44, 0.8925],
    [0.375, 0.25],
    [0.75, 0.75],
    [1, 0.05],
  ];
  rebound_action_os: readonly Pair[] = [
    [0, -0.05],
    [0.5, -0.02],
    [1, 0],
  ];
  scorll_finish_cb_os: Handler[] = [];
  rebound_finish_cb_os: Handler[] = [];
  scroll_grid_cb_os: Handler[] = [];
  /** A frame that passes several cells tells of each. */
  scroll_grid_cb_supp_b = true;
  /** The length of one lap. `reset` measures it; a page that places the items by hand writes it. */
  Laplen = 0;

  private config: SpinConfig = {};
  private isMoving = false;

  get scroll_b(): boolean {
    return this.isMoving;
  }

  get Config_O(): SpinConfig {
    return this.config;
  }

  /** Stops, and lets the node's layout place the children once. */
  reset(): void {
    const { node } = this;
    const { width, height } = node;
    const layout = this.getComponent(Layout);
    node.stopAction(SPIN);
    this.isMoving = false;
    layout?.updateLayout();
    if (layout) layout.enabled = false;
    node.setSize(width, height);
    this.Laplen = node.children.reduce((sum, item) => sum + item[this.track.side], 0);
  }

  scroll(targetIndex: number, config: SpinConfig = {}): void {
    const target = this.node.children[targetIndex];
    if (!target) throw new RangeError(`The reel "${this.node.path}" has no item ${targetIndex}`);
    if (this.Laplen === 0) this.reset();
    const { axis, sign } = this.track;
    const laps = this.turn_lap_n + Math.floor(random.between(0, this.turn_lap_random_n + 1));
    const stop = laps * this.Laplen + wrapped((this.stopPlace - target[axis]) * sign, this.Laplen);
    const farthest = stop + random.between(0.5, 1) * this.inertia_n;
    const turnTo = this.turner();

    this.config = { ...config };
    this.isMoving = true;
    this.node.run(
      act.sequence(
        this.travel(this.scroll_action_os, 0, farthest, turnTo),
        act.call(() => tell(this.config.scroll_finish_cb_f, this.scorll_finish_cb_os)),
        this.travel(this.rebound_action_os, farthest, stop, turnTo, farthest > stop ? LEAST_REBOUND_SECONDS : 0),
        act.call(() => {
          this.isMoving = false;
          tell(this.config.rebound_finish_cb_f, this.rebound_finish_cb_os);
        }),
      ),
      SPIN,
    );
  }

  clearConfigCallBack(): void {
    this.config = {};
  }

  private get track() {
    return TRACKS[this.move_dire_e];
  }

  private get stopPlace(): number {
    const { axis, side } = this.track;
    return this.node.localBox[axis] + this.node[side] / 2;
  }

  /** Moves the reel as quickly as the top speed allows. */
  private travel(
    curve: readonly Pair[],
    from: number,
    to: number,
    turnTo: (way: number) => void,
    leastSeconds = 0,
  ): Action {
    const { easing, meanSpeed } = new bezier_curve(curve).asMotion();
    const seconds = Math.abs(to - from) / (Math.max(0.1, this.max_speed_n) * meanSpeed);
    return act.tween(Math.max(leastSeconds, seconds), () => t => turnTo(lerp(from, to, t)), easing);
  }

  /** Gives what places the items by the way that the reel has come from here. */
  private turner(): (way: number) => void {
    const { Laplen: lap, node, track } = this;
    const items = node.children.map(item => ({ item, start: item[track.axis] }));
    const low = this.stopPlace - lap / 2;
    let cellsTold = 0;
    return way => {
      for (const { item, start } of items) item[track.axis] = low + wrapped(start + way * track.sign - low, lap);
      const cells = Math.floor((way * items.length) / lap);
      if (!this.scroll_grid_cb_supp_b) cellsTold = Math.max(cellsTold, cells - 1);
      for (; cellsTold < cells; cellsTold++) tell(this.config.scroll_grid_cb_f, this.scroll_grid_cb_os);
    };
  }
}

function tell(callback: (() => void) | undefined, handlers: readonly Handler[]): void {
  callback?.();
  for (const handler of handlers) handler.emit();
}
