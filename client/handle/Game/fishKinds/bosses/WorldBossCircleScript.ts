/*
 * Shows a marker through three animated circles, of which one is active at a time: appearing,
 * running and vanishing. A request that comes while it runs is only stored as a wish, and the end
 * of the current pass acts on it. The marker then vanishes, and either appears again at the stored
 * place or turns transparent.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bindAll, Node, type Point } from '@game/engine';

const [APPEARING, RUNNING, VANISHING] = [0, 1, 2];

/** The sight on the one spot where the world boss can be hit. It finishes its loop before it moves or goes. */
export class WorldBossCircleScript extends ResourceKeepComponent {
  node_circle_list = bindAll(Node);

  private _isRun = false;
  /** What the last request during this loop asked for. */
  private wish: 'move' | 'hide' | null = null;
  private place: Point | null = null;

  changeCircle(opacity: number): void {
    if (opacity === 255) this.statusBegainRun();
    else if (opacity === 0) this.statusGone();
  }

  changeCirclePos({ x, y }: Point): void {
    // A repeated position must not make the marker vanish and appear again on the same spot.
    if (this.place?.x === x && this.place.y === y) return;
    if (this._isRun) return this.statusRunGone({ x, y });
    this.node.position = this.place = { x, y };
  }

  statusBegainRun(): void {
    if (!this._isRun) this.playBegain();
  }

  statusGone(): void {
    if (this._isRun) this.wish = 'hide';
  }

  statusRunGone(place: Point): void {
    this.place = place;
    this.wish = 'move';
  }

  playBegain(): void {
    // A wish left from the last run would end the new one after a single pass.
    this.wish = null;
    if (this.place) this.node.position = this.place;
    this.playOnly(APPEARING, () => this.playRun());
  }

  playRun(): void {
    this._isRun = true;
    // Each pass ends here, so a wish waits for one pass at most.
    this.playOnly(RUNNING, () => (this.wish ? this.playGone() : this.playRun()));
  }

  playGone(): void {
    this._isRun = false;
    this.playOnly(VANISHING, () => (this.wish === 'move' ? this.playBegain() : (this.node.opacity = 0)));
  }

  private playOnly(index: number, onEnd: () => unknown): void {
    this.node_circle_list.forEach((circle, i) => (circle.active = i === index));
    const animation = this.node_circle_list[index].component(Animation);
    animation.setCompleteListener(onEnd);
    animation.play();
  }
}
