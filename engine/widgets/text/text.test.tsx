/*
 * Checks how text is measured, wrapped, shrunk and parsed, through mounted prefabs, bare nodes and
 * direct calls. The expected numbers rest on the headless rule: a character below U+2E80 is half
 * the font size wide, any other the full size, and a line is 1.25 font sizes high. At size 20 that
 * makes 10, 20 and 25.
 */
import { expect, onTestFinished, test } from 'vitest';
import { escapeMarkup, Font, Label, Node, RichText, typesetter } from '../..';
import { mount, step } from '../../testing';
import { parseMarkup } from './markup';

test('a detached label has its size at once, and markers take no room', () => {
  const label = new Node().addComponent(Label, { fontSize: 20 });
  label.string = '金币\u200b12\u200c\nx';
  expect([label.node.width, label.node.height]).toEqual([60, 50]);
});

test('a picture font shows words for its letters and takes their room, while the text stays as given', async () => {
  // The width below is 倒计时天时 at 20 each plus ":22" at 10 each, so 130.
  const font = new Font({}).showing({ d: '倒', j: '计', s: '时' }).showing({ t: '天' });
  const label = (await mount(<label font={font} fontSize={20} string="djs:2t2s" />)).component(Label);
  expect([label.string, label.shownLines, label.node.width]).toEqual(['djs:2t2s', ['倒计时:2天2时'], 130]);
  label.font = null;
  expect(label.shownLines).toEqual(['djs:2t2s']);
  const rich = await mount(<richText font={font} string="<color=#ffffff>2t</c><color=#ffdd00>2s</c>" />);
  expect(rich.component(RichText).shownLines).toEqual(['2天2时']);
});

test.each([
  ['between Chinese characters', '一二三四五六七', ['一二三四五', '六七']],
  ['between words', 'deep blue ocean', ['deep blue', 'ocean']],
  ['not before a full stop', '一二三四五。', ['一二三四', '五。']],
  ['not inside a number', '一二三四1000', ['一二三四', '1000']],
  ['inside a word that fills the line', 'abcdefghijkl', ['abcdefghij', 'kl']],
])('a text wraps %s', async (_, text, lines) => {
  // With a width but no height the label starts as "grow", so the height comes from the two lines
  // of 25.
  const node = await mount(<label size={[100, 0]} fontSize={20} string={text} />);
  expect(node.component(Label).shownLines).toEqual(lines);
  expect([node.width, node.height]).toEqual([100, 50]);
});

test.each([false, true])('a text shrinks into its box (wrap: %s)', async wrap => {
  // Unwrapped, 320 units shrink to 100 / 320 = 0.3125. Wrapped, the scale falls by steps of 0.95
  // to about 0.599, where eight characters fit on a line.
  const node = await mount(<label size={[100, 40]} fontSize={20} wrap={wrap} string={'鱼'.repeat(16)} />);
  const { textBox, shownLines } = node.component(Label);
  expect(textBox.width).toBeLessThanOrEqual(100);
  expect(shownLines).toHaveLength(wrap ? 2 : 1);
  expect([node.width, node.height]).toEqual([100, 40]);
});

test('every text passes the rewrite, and a destroyed label takes one quietly', async () => {
  const { rewrite } = typesetter;
  // The typesetter is shared, so a rewrite left in place would reach the tests that follow.
  onTestFinished(() => void (typesetter.rewrite = rewrite));
  typesetter.rewrite = text => text.toUpperCase();
  const label = (await mount(<label string="fish" />)).component(Label);
  expect(label.string).toBe('FISH');
  label.node.destroy();
  await step();
  label.string = 'gone';
  expect(label.shownLines).toEqual(['FISH']);
});

test('a label that a pool takes back shows what was written after it was destroyed', async () => {
  const node = await mount(<label string="old" />);
  node.reclaim = () => true;
  node.destroy();
  // The setter stores the text before any layout, so one that is skipped loses nothing.
  node.component(Label).string = 'new';
  await step();
  expect(node.component(Label).shownLines).toEqual(['new']);
});

test('any closing tag closes the innermost', () => {
  // The first closing tag ends the size, not the colour; the last finds only the base look and is
  // ignored.
  expect(parseMarkup('<color=#ff0000><size=30>a</c>b</size>c</c><size=9 color=#00FF00>d<br/>1<2', 20)).toEqual([
    { text: 'a', size: 30, color: 0xff0000 },
    { text: 'b', size: 20, color: 0xff0000 },
    { text: 'c', size: 20, color: null },
    { text: 'd', size: 9, color: 0x00ff00 },
    { text: '\n', size: 9, color: 0x00ff00 },
    { text: '1<2', size: 9, color: 0x00ff00 },
  ]);
});

test('what a player wrote shows as it was written', () => {
  const name = ' <size=99>&lt;</c>';
  // The ampersand is escaped first, so the name's own entity comes back as written and not as "<".
  const text = new Node().addComponent(RichText, { fontSize: 20, string: `<color=#ffffff>${escapeMarkup(name)}</c>` });
  expect(text.shownLines).toEqual([name]);
  expect(text.node.width).toBe(name.length * 10);
});
