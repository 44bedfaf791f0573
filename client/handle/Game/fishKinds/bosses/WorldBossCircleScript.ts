import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bindAll, Node, type Point } from '@game/engine';

const [APPEARING, RUNNING, VANISHING] = [0, 1, 2];

/** The sight on the one spot where the world boss can be hit. */
export class WorldBossCircleScript extends ResourceKeepComponent {
  node_circle_list = bindAll(Node);

  private _isRun = false;

  changeCirclePos({ x, y }: Point): void {
    this.node.setPosition(x, y);
    if (this._isRun) void this.changeCircle(255);
  }

  async changeCircle(opacity: number): Promise<void> {
    this._isRun = opacity === 255;
    await this.showOnly(this._isRun ? APPEARING : VANISHING).perform();
    if (this._isRun) this.showOnly(RUNNING).play();
  }

  private showOnly(index: number): Animation {
    this.node_circle_list.forEach((circle, i) => (circle.active = i === index));
    return this.node_circle_list[index].component(Animation);
  }
}
