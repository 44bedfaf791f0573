import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { exactAmount } from '@game/client/util/math/amounts';
import { Button, type Node, scenes } from '@game/engine';

/** Also for the buttons inside it: those without a handler of their own act as the whole. */
function SetInteractable(node: Node, isInteractable: boolean): void {
  const own = node.component(Button);
  own.interactable = isInteractable;
  for (const part of node.children.flatMap(child => child.getComponentsInChildren(Button))) {
    part.interactable = isInteractable;
    part.onClick ??= own.onClick;
  }
}

/** Lets a touch on the node describe the prop, and do nothing else. */
function ShowItemPannel(node: Node, propId: number): void {
  const touch = node.getComponent(Button) ? 'click' : 'touchEnd';
  node.off(touch);
  node.on(touch, () => {
    const keeper = node.getComponentInParents(ResourceKeepComponent);
    if (keeper && scenes.current) void GameUtil.addPropInfoPanel(keeper, scenes.current, propId);
  });
}

export const DF2020Utils = {
  SortByState: GameUtil.SortByState,
  SetInteractable,
  CountWithWanYi: exactAmount,
  GetReward: GameUtil.GetReward,
  Pay: GameUtil.Pay,
  ShowItemPannel,
  checkIsActivityEnd: (minutesLeft: number): boolean => minutesLeft <= 0,
};
