import type { Node } from '../core/Node';
import { Button } from '../widgets/Button';
import { Sprite } from '../widgets/Sprite';
import { TextWidget } from '../widgets/text/TextWidget';

/** What a player knows a control by: its pictures and its words. */
type Marks = ReadonlySet<unknown>;

/** An amount may count on while the control stays the same. */
const AMOUNTS = /[\d.,:]+[万亿w]?/g;

export const subjectOf = (control: Node): unknown => control.getComponent(Button)?.subject;

export function marksOf(control: Node): Marks {
  const button = control.getComponent(Button);
  const looks = shownIn(control).flatMap(node => {
    const [sprite, text] = [node.getComponent(Sprite), node.getComponent(TextWidget)];
    // The control's own picture also shows the finger.
    const picture = node === control && button ? button.restingSprite : sprite?.spriteFrame;
    return [sprite?.enabled && picture, text?.enabled && text.string.replace(AMOUNTS, '').trim()];
  });
  return new Set([button?.subject, ...looks].filter(Boolean));
}

/** Whether the control has become another one. A light or a dot that only comes or goes doesn't count. */
export const haveTurned = (before: Marks, now: Marks): boolean =>
  [...before].some(mark => !now.has(mark)) && [...now].some(mark => !before.has(mark));

const shownIn = (node: Node): Node[] => [
  node,
  ...node.children.filter(({ active, isValid }) => active && isValid).flatMap(shownIn),
];
