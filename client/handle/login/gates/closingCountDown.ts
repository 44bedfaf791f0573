import { countDown } from '@game/client/util/Components/time/countDown';
import { type Component, type Node, RichText } from '@game/engine';

const MUTED = '#a67c45';
const HIGHLIGHT = '#d9342b';

const textFor = (seconds: number) =>
  `<color=${MUTED}>(</c><color=${HIGHLIGHT}> ${seconds}s </c><color=${MUTED}>后自动退出)</c>`;

/** Counts down in the node's rich text, shows the 0 for a second too, and then closes. No seconds: it stays hidden. */
export function startClosingCountDown(owner: Component, node: Node, seconds: number, close: () => void): void {
  node.active = seconds > 0;
  const text = node.getComponentInChildren(RichText);
  if (!node.active || !text) return;
  countDown(owner, { from: seconds, show: left => (text.string = textFor(left)), onEnd: close });
}
