import { TagList } from '@game/client/util/Components/tabs/TagList';
import type { Node } from '@game/engine';

const CHOSEN = 0x3a72c7;
const OTHER = 0xc4e3ff;

/** Two tabs by which a page shows one half of its rows. The first is chosen at once. */
export function chooseHalf(tabs: Node, onChosen: (half: number) => void): void {
  const list = tabs.component(TagList);
  list.setTagSelectEvent((chosen, half) => {
    for (const tab of list.getTagNodes()) tab.get('label').color = tab === chosen ? CHOSEN : OTHER;
    onChosen(half);
  });
}
