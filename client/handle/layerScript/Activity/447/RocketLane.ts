import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { DragonLane } from '@game/common/proto';
import { act, bind, type ClickEvent, Component, ease, Label, Node, Particles, Skeleton } from '@game/engine';

const START = { x: -429.693, y: 123.283 };
const END = { x: 814.049, y: 123.283 };
const [FLIGHT_SECONDS, REST_SECONDS] = [0.8, 0.5];
/** How far ahead of its middle the rocket lights a lantern. */
const REACH = 400;
const FADE_SECONDS = 0.2;
const SWAY = act.forever(act.moveTo(1, { x: START.x, y: START.y + 5 }), act.moveTo(1, { x: START.x, y: START.y - 5 }));

/** A rocket and the lanterns that it lights as it flies past. */
export class RocketLane extends Component {
  hj = bind(Node);
  fPartical = bind(Particles);
  /** What wraps the rocket in flight. */
  flame = bind(Skeleton);
  flameClip = '';
  /** Its children are the lanterns, whose places count from the lane's first. */
  list = bind(Node);
  useNode = bind(AwardIconComponent);
  countPanel = bind(Node);
  triangles = bind(Node);
  lb = bind(Label);

  /** How many rockets a launch sends: 0 for all that can be paid for. */
  count = 1;

  private readonly litLanterns = new Set<Node>();
  private isFlying = false;

  onSelectCountBtn(): void {
    this.countPanel.active = !this.countPanel.active;
    this.triangles.scaleY = this.countPanel.active ? -1 : 1;
  }

  onSelectCount(_event: ClickEvent, count: string): void {
    this.count = Number(count);
    this.lb.string = this.count === 0 ? '全部' : `${count}次`;
    this.onSelectCountBtn();
  }

  show({ cost, award: awards }: DragonLane): void {
    this.useNode.setIconNoLimit(cost ?? {}, 'x');
    this.list.children.forEach((lantern, index) => {
      const award = awards.find(({ pos }) => pos === index + 1)?.award;
      lantern.get('award', AwardIconComponent).setIcon(award?.id, award?.count);
    });
    // A purchase may bring the page during a flight, which then goes on.
    if (this.isFlying) return;
    this.hj.stopAllActions();
    this.hj.run(SWAY);
  }

  async fly(): Promise<void> {
    this.isFlying = true;
    this.flame.node.active = true;
    this.flame.setAnimation(0, this.flameClip, true);
    this.fPartical.node.active = true;
    this.fPartical.restart();
    this.hj.stopAllActions();
    await this.hj.perform(act.sequence(act.moveTo(FLIGHT_SECONDS, END, ease.rateIn(0.6)), act.delay(REST_SECONDS)));
  }

  /** Brings the rocket back, and puts the lanterns out. */
  land(): void {
    this.isFlying = false;
    this.hj.position = START;
    this.flame.node.active = false;
    this.fPartical.node.active = false;
    for (const lantern of this.litLanterns) fade(lantern, 255, 0);
    this.litLanterns.clear();
  }

  override update(): void {
    if (!this.isFlying) return;
    for (const lantern of this.list.children) {
      if (this.litLanterns.has(lantern) || this.hj.x + REACH <= lantern.x) continue;
      this.litLanterns.add(lantern);
      fade(lantern, 0, 255);
    }
  }
}

function fade(lantern: Node, from: number, to: number): void {
  const light = lantern.get('light');
  light.stopAllActions();
  light.opacity = from;
  light.run(act.fadeTo(FADE_SECONDS, to));
}
