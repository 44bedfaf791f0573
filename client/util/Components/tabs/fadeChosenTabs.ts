import { answers } from '@game/client/util/playerAsked';
import { BgLayer } from '@game/client/util/views/BgLayer';
import { Button, buttons, clock, type Node, snapshots, Toggle } from '@game/engine';

/** Parts whose chosen tab may be no neighbour, or is marked in another way. By name: the first screen lacks them. */
const CHOOSERS = ['ActivityItemScript', 'CheckBoxList', 'DownMenu', 'MultFuncBtn', 'TagList'] as const;

function isChosen(node: Node): boolean {
  const button = node.getComponent(Button);
  return button instanceof Toggle ? button.isChecked : button?.interactable === false;
}

/** A view's button beside the chosen one: what it stands for takes the place of what is shown. */
function isTab({ node }: Button): boolean {
  if (!node.getComponentInParents(BgLayer)) return false;
  const isBesideChosen = node.parent?.children.some(isChosen) ?? false;
  return isBesideChosen || CHOOSERS.some(name => node.getComponentInParents(name));
}

/**
 * From now on the old page of a view fades away over the new one, however the view changes its pages. What the server has
 * to fill comes as softly, when its answer is there.
 */
export function fadeChosenTabs(): void {
  let chosenInFrame = -1;
  buttons.on('click', button => {
    if (!isTab(button)) return;
    chosenInFrame = clock.frame;
    snapshots.leaveAfterimage();
  });
  answers.on('answer', clickedInFrame => {
    if (clickedInFrame === chosenInFrame) snapshots.leaveAfterimage();
  });
}
