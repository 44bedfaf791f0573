/*
 * Sets texts with marked numbers on real labels and rich texts, and checks what they show once
 * installLabelExt has hooked into the typesetter.
 */
import { Label, Node, RichText } from '@game/engine';
import { expect, test } from 'vitest';
import { installLabelExt } from './labelExt';
import { PropmultManager, REG_CANNON_AFX, REG_CANNON_PFX, REG_SCORE_AFX, REG_SCORE_PFX } from './PropmultManager';

const score = (content: string | number) => REG_SCORE_AFX + content + REG_SCORE_PFX;
const cannon = (content: number) => REG_CANNON_AFX + content + REG_CANNON_PFX;

installLabelExt();
PropmultManager.MultRate = 100;

// At a rate of 100, 150000 becomes 15000000 and reads 1500万. A single digit keeps its marks.
test.each([
  [Label, `赢${score(150000)}或${score(1500000)}`, '赢1500万或1.5亿', true],
  [Label, `${cannon(25)}倍`, '2500倍', false],
  [Label, `${cannon(25)}倍赢${score(300)}`, '2500倍赢3万', true],
  [Label, `${score(5)}和${score(50)}`, `${score(5)}和5000`, true],
  [Label, '捕获50条', '捕获50条', false],
  [RichText, `<size=20>12</size>次${score('<color=#ff0000>300</c>')}`, '<size=20>12</size>次3万', true],
])('case %#: each mark shows its own amount', (Widget, text, shown, isMultRate) => {
  // Starts with a score mark, so isMultRate is true and has to be cleared by texts without one.
  const widget = new Node().addComponent<Label | RichText>(Widget, { string: score(10) });
  widget.string = text;
  expect([widget.string, widget.isMultRate]).toEqual([shown, isMultRate]);
});
