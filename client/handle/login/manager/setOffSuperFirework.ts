import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Award } from '@game/common/proto';
import { scenes } from '@game/engine';

/** Bursts over whatever scene is shown. The notice hands out the awards when it ends; false if it can't be shown. */
export async function setOffSuperFirework(nickname: string, awards: readonly Award[] = []): Promise<boolean> {
  // The caller may live as long as the session, but the pictures are to go with the notice.
  const keeper = new ResourceKeepComponent();
  const node = await keeper.loadPreToNode('fish/activity/341/notify_yh');
  const notice = node?.getComponent('Activity_341_Notify');
  if (!node || !notice || !scenes.canvas) {
    node?.destroy();
    keeper.destroy();
    return false;
  }
  notice.whenDestroyed(() => keeper.destroy());
  notice.setPlayerName(nickname);
  notice.YanHuaAward = awards;
  scenes.canvas.addChild(node);
  return true;
}
