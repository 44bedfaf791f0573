import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Award } from '@game/common/proto';
import { scenes } from '@game/engine';

/** Bursts over whatever scene is shown. The notice hands out the awards when it ends; false if it can't be shown. */
export async function setOffSuperFirework(
  loader: ResourceKeepComponent,
  nickname: string,
  awards: readonly Award[] = [],
): Promise<boolean> {
  const node = await loader.loadPreToNode('fish/activity/341/notify_yh');
  const notice = node?.getComponent('Activity_341_Notify');
  if (!node || !notice || !scenes.canvas) {
    node?.destroy();
    return false;
  }
  notice.setPlayerName(nickname);
  notice.YanHuaAward = awards;
  scenes.canvas.addChild(node);
  return true;
}
