/*
 * Gives each hiding place a random picture, puts the circle on one of them and drops the net
 * there, after a short wait or on a click. The view closes when the net's animation has ended.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import {
  bind,
  bindAll,
  Component,
  type Node as GameNode,
  Node,
  random,
  Skeleton,
  Sprite,
  SpriteFrame,
} from '@game/engine';

const WAIT_SECONDS = 1.5;

/** A net falls on the one hiding place that chirps. */
export class Activity431Catchinse extends Component {
  p_iconNode = bind(Node);
  p_spf = bindAll(SpriteFrame);
  p_circleSpine = bind(Node);
  p_wang = bind(Skeleton);

  /**
   * The click and the timer both call showWang; whichever comes second finds this set and does
   * nothing.
   */
  private hasFallen = false;

  override onLoad(): void {
    const places = this.p_iconNode.children;
    for (const place of places) place.component(Sprite).spriteFrame = pick(this.p_spf);
    const chosen: GameNode = pick(places);
    // The place and the circle may have different parents, so the position goes by way of world
    // coordinates.
    this.p_circleSpine.position = this.node.fromWorld(chosen.worldPosition);
    this.scheduleOnce(() => void this.showWang(), WAIT_SECONDS);
  }

  onClick(): void {
    void this.showWang();
  }

  async showWang(): Promise<void> {
    if (this.hasFallen) return;
    this.hasFallen = true;
    this.p_wang.node.position = this.p_circleSpine.position;
    this.p_wang.node.active = true;
    await this.p_wang.perform('animation');
    PopDataLayer.of(this).close();
  }
}

/**
 * With four items a draw of 0.6 gives 2.4, rounded down to index 2. An empty list yields
 * undefined.
 */
const pick = <T>(items: readonly T[]): T => items[Math.floor(random.next() * items.length)];
