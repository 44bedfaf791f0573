import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import type { Node } from '@game/engine';

const INK = '#9d341f';

/** The row in the tour's colours, ready to be filled. */
export function inkedTaskRow(node: Node): newTaskItem {
  const row = node.component(newTaskItem);
  row.RichTextColorConfig = { content: INK, num: INK };
  return row;
}
