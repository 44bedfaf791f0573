import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, BlockInput, events, snapshots, Sprite, touch } from '@game/engine';
import { services } from '../services';
import { heardAnswers } from './heardAnswers';
import { Newcomer } from './strayTaps';

export const GREY_BACKGROUND = '/fish/common2/perfab/greyBGPrefab';

/** The grey sheet that carries a view or a dialog and keeps touches from the scene. The view's name closes it. */
export class BgLayer extends ResourceKeepComponent {
  bg = bind(Sprite);
  viewName = '';
  /** Despite the name: true lets touches through to the scene. */
  isShielding = false;

  override onLoad(): void {
    if (this.isShielding) return;
    this.addComponent(BlockInput);
    touch.noteArrival();
    this.addComponent(Newcomer);
  }

  /** Listens from now on, so that a view can close itself in its own `onLoad` or under a hidden parent. */
  closeOn(viewName: string): void {
    this.node.name = this.viewName = viewName;
    events.once(viewName, () => this.leave(), this);
  }

  /**
   * The view goes at once, since its callers wait for its end, while a picture of it fades. But if the player leaves
   * before the answer to his press, the view waits out of sight: it still has to tell him what he has got. The page
   * that would show his new totals is gone by then, so they are asked for.
   */
  leave(): void {
    const { node } = this;
    snapshots.leaveAfterimage();
    const answers = heardAnswers(node);
    if (!answers) return node.destroy();
    Object.assign(node, { name: '', active: false });
    void answers.then(() => {
      if (!node.isValid) return;
      node.destroy();
      services.GameUtil.queryUserScore();
      services.GameUtil.sendQueryThinPackInfo();
    });
  }

  setOpactiy(opacity: number): void {
    this.bg.node.opacity = opacity;
  }
}
