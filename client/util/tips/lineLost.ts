/** Tells a player who is taken out of a scene that he has lost his line. */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';

export function tellLineLost(): void {
  void ResourceLoadUtil.openTipsSml('网络连接失败，请检查网络并重试', { time: 3, isShielding: false });
}

/** For a player who is on his way to another scene, and may look away while it loads. */
export function explainOnArrival(): void {
  const { SCENE_LOADED, HALLSCENENAME, LONGINSCENENAME, GOTOSCENENOTIFY } = ConstantVals;
  const arrival = {};
  const explain = () => {
    events.targetOff(arrival);
    tellLineLost();
  };
  for (const scene of [HALLSCENENAME, LONGINSCENENAME]) events.on(SCENE_LOADED + scene, explain, arrival);
  events.on(GOTOSCENENOTIFY, () => events.targetOff(arrival), arrival);
}
