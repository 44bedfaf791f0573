/*
 * Gives a task's button its caption, outline and colour according to the state of the task,
 * through one object that holds both the table and the function using it.
 */
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { Label, type Node } from '@game/engine';

interface ButtonLook {
  outline: string;
  node: string;
  text: string;
}

/** How a task's button looks in each state. */
const color: Partial<Record<number, ButtonLook>> = {
  [GameTaskCommonState.KLJ]: { outline: '#d7500c', node: '#ffffff', text: '可领取' },
  [GameTaskCommonState.WWC]: { outline: '#008262', node: '#ffffff', text: '未达成' },
  [GameTaskCommonState.YLJ]: { outline: '#535353', node: '#ffffff', text: '已领取' },
};

/** The caption is the button's first child. */
function setBtnStatus(button: Node, status: number): void {
  const look = color[status];
  // A state missing from the table leaves the button as it was, with its earlier caption.
  if (!look) return;
  const caption = button.children[0].component(Label);
  caption.outline = look.outline;
  caption.string = look.text;
  button.color = look.node;
}

export const taskLook = { color, setBtnStatus };
