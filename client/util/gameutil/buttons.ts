import { Button, clock, type Component, Handler, type MethodName, type Node, Sprite, TextWidget } from '@game/engine';
import { GameTaskCommonState } from '../ConstantVals';

interface HandlerRecord {
  target: Node;
  /** The names of the component's class and of its method. */
  file: string;
  cb: string;
  data?: string;
}

/** Takes a button's handlers away for a while. Handlers that it is given meanwhile stay. */
export async function onDealBtnStatus(button: Button, milliseconds = 1000): Promise<void> {
  const handlers = button.clickEvents;
  // Already resting: the first wait has the handlers and will bring them back.
  if (handlers.length === 0) return clock.sleep(milliseconds);
  button.clickEvents = [];
  await clock.sleep(milliseconds);
  if (button.isValid && button.clickEvents.length === 0) button.clickEvents = handlers;
}

export function unMadClick(buttonNode: Node, seconds = 1): void {
  const button = buttonNode.getComponent(Button);
  if (button) void onDealBtnStatus(button, seconds * 1000);
}

/** For a typed text that is refused: the press that has ended the typing may lie on the button, and must not act on it. */
export function dropPress(button: Button): void {
  void onDealBtnStatus(button, 500);
}

/** Replaces all of the button's handlers. */
export function setButtonClickEvent<T extends Component>(
  button: Button,
  component: T,
  method: MethodName<T>,
  customData?: string,
): void {
  button.onClick = Handler.of(component, method, customData);
}

export function getEventHandler({ target, file, cb, data }: HandlerRecord): Handler {
  return new Handler(target, file, cb, data);
}

export function setButtonGray(sprite: Sprite, grey: boolean): void {
  sprite.grey = grey;
}

export function setSpriteGray(sprite: Sprite): void {
  sprite.grey = true;
}

export function setButtonAllChilderGray(root: Node, grey: boolean): void {
  for (const part of [...root.getComponentsInChildren(Sprite), ...root.getComponentsInChildren(TextWidget)])
    part.grey = grey;
}

/** Lights a button while its task, or any task of `data`, can be claimed. */
export function setBtnLightVisible(
  button: Node,
  lightPath: string,
  state: number,
  { visible, data }: { visible?: boolean; data?: readonly { status: number }[] } = {},
): void {
  const isClaimable = (status: number) => status === GameTaskCommonState.KLJ;
  const light = button.find(lightPath);
  if (light) light.active = data?.some(({ status }) => isClaimable(status)) ?? visible ?? isClaimable(state);
}
