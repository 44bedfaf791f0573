/*
 * Mounts pieces of the theme in the engine's test environment and checks what their scripts make
 * of them after a step: colours, passing light, ground detection and heights. Two tests need no
 * mounting: the one for `inkFor` and the one that looks up icons.
 */
import { expect, test } from 'vitest';
import { mount, step } from '@game/engine/testing';
import { registerArt } from '@game/app/registerArt';
import { CATALOGUE } from '@game/common/data/catalogue';
import { PropId } from '@game/common/data/props';
import { assets, Button, Label, RichText, toRgb } from '@game/engine';
import { readSheets } from '@game/tools/art/readManifest';
import { inkFor } from './inkFor';
import { Panel, Paragraph, PriceButton, Snug, tabTone, Tabs, tones } from '.';

registerArt(readSheets());

// `Tabs` starts with the first tab chosen, so this swaps the choice through `interactable` alone,
// as a view's script would.
test("a tab's caption follows the choice", async () => {
  const tabs = await mount(<Tabs texts={['一', '二']} />);
  tabs.get('tab0', Button).interactable = true;
  tabs.get('tab1', Button).interactable = false;
  await step();
  expect([tabs.get('tab0/label').color, tabs.get('tab1/label').color]).toEqual(
    [tabTone.ink, tones.gold.ink].map(toRgb),
  );
});

test.each([
  [true, 1],
  [false, 0],
])('a light passes over a price once in its period, if it can be paid (%o)', async (interactable, times) => {
  const button = await mount(<PriceButton interactable={interactable} />);
  const light = button.get('passingLight');
  let passes = 0;
  // Counts only the change from narrow to wide; a light that stays wide over several steps is one
  // pass.
  for (let frame = 0, wasWide = false; frame < 90; frame++) {
    await step(100, 100);
    const isWide = light.scaleX > 0.5;
    if (isWide && !wasWide) passes++;
    wasWide = isWide;
  }
  expect(passes).toBe(times);
});

test('what glares is drawn in the own colours, all else as it is named', () => {
  const drawn = (color: number) => toRgb(inkFor(color, { isOnDark: false }));
  // These stay for different reasons: 0xd9342b has a channel between the limits, 0xf05222 has too
  // much green for a glaring red, and white has no entry of its own. Below, 0x60ff00 still counts
  // as pure green, since 0x60 itself is faint.
  const named = [0xffffff, 0, 0x04204a, 0x6b3d14, 0xffe680, 0xd9342b, 0xf05222, 0x1455ad];
  expect(named.map(drawn)).toEqual(named);
  const glaring = [0xff0000, 0x00ff00, 0x60ff00, 0x0fffff, 0xffff00];
  expect(glaring.map(drawn)).toEqual(['#d9342b', '#8bec5a', '#8bec5a', '#74e3ff', '#ffe95a'].map(toRgb));
});

// An outline tells the ground only if it differs from the text's colour; otherwise the second case
// would count as dark.
test.each([
  ['plain, among dark words', <richText />, '<color=#764129>剩余</c><color=#ff0000>3</c>', false],
  [
    'made bold by an outline in its own colour',
    <richText color="#003f80" outline="#003f80" />,
    '<color=#f00>0</c>/50',
    false,
  ],
  ['plain, among light words', <richText />, '<color=#ff0000>0</c><color=#bae5ff>/2</c>', true],
  ['outlined in the dark', <richText outline="#04204a" />, '<color=#ff0000>0</c>', true],
])('a red text %s', async (_what, element, string, isOnDark) => {
  const text = (await mount(element)).component(RichText);
  text.string = string;
  expect(text.isOnDark).toBe(isOnDark);
});

test('every prop of the catalogue has its icon', () => {
  const names = [PropId.SCORE, 'Icon_99', ...CATALOGUE.map(prop => prop.displayid)];
  expect(names.filter(name => !assets.exists(`/fish/bag/icon/${name}`))).toEqual([]);
});

test('a panel is as low as what it holds, and grows with it', async () => {
  const view = await mount(
    <node>
      <Panel title="规则" size={[600, 500]} />
      <scrollView name="page" size={[560, 420]}>
        <Snug pages={['.']} />
        <node name="content" size={[560, 320]} />
      </scrollView>
    </node>,
  );
  // Content of 320 gives a paper of 324 and a panel 76 higher, 400. Content of 1000 stops at the
  // declared height of 500. The title plate stays 6 below the top edge: 200 - 6 = 194, then 250 -
  // 6 = 244.
  const heights = () => ['panel', 'panel/paper', 'page'].map(path => view.get(path).height);
  await step();
  expect([heights(), view.get('panel/titlePlate').y]).toEqual([[400, 324, 320], 194]);
  view.get('page/view/content').height = 1000;
  await step();
  expect([heights(), view.get('panel/titlePlate').y]).toEqual([[500, 424, 420], 244]);
});

test('a dialog is as high as its text', async () => {
  const view = await mount(
    <node>
      <Panel size={[600, 400]}>
        <Snug texts={['../text']} />
      </Panel>
      <Paragraph name="text" lineHeight={40} size={[500, 176]} />
      <node name="ok" size={[100, 50]} at={[0, -122]} />
    </node>,
  );
  const shown = async (text: string) => {
    view.get('text', Label).string = text;
    await step();
    return [view.get('panel').height, view.get('ok').y];
  };
  // Two lines of 40 take 80, which is 96 less than the declared 176, so the panel shrinks from 400
  // to 304. The button keeps its 78 from the bottom edge: -152 + 78 = -74, and -192 + 78 = -114
  // with four lines.
  expect([await shown('一行\n二行'), await shown('1\n2\n3\n4')]).toEqual([
    [304, -74],
    [384, -114],
  ]);
});
