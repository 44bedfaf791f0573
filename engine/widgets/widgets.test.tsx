/*
 * Drives widgets as a player or a game's code would, and compares the sizes, places, looks and
 * events that result. Many cases build a small tree with `mount`, act on it by a tap, a drag or an
 * assignment, and read the components back from its nodes. What the engine leaves to the end of a
 * frame can be read only after an awaited `step`. The cases share one `stage.root`, so it is
 * emptied after each of them.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import {
  Button,
  call,
  type ClickEvent,
  Component,
  EditBox,
  Label,
  Layout,
  Node,
  ProgressBar,
  Slider,
  Sprite,
  SpriteFrame,
  stage,
  Toggle,
  touch,
  Widget,
} from '..';
import { drag, mount, step, tap } from '../testing';
import { fillOutline } from './fillShape';

afterEach(async () => {
  stage.root.destroyAllChildren();
  await step();
});

/**
 * Joining these pairs with a space gives text such as '-50,0 0,0', because each inner array writes
 * its own numbers with a comma.
 */
const places = (node: Node) => node.children.map(({ x, y }) => [x, y]);

describe('a sprite', () => {
  test('takes the size of each picture until its node is given one', () => {
    const sprite = new Node().addComponent(Sprite, { spriteFrame: new SpriteFrame(30, 20) });
    sprite.spriteFrame = new SpriteFrame(40, 10);
    expect([sprite.node.width, sprite.node.height]).toEqual([40, 10]);
    // An explicit size ends the following of pictures, so the 5 by 5 frame below changes nothing.
    sprite.node.setSize(90, 90);
    sprite.spriteFrame = new SpriteFrame(5, 5);
    expect([sprite.node.width, sprite.node.height]).toEqual([90, 90]);
  });

  test.each([
    ['horizontal', 0, 0.3, 0.3],
    ['vertical', 1, -0.4, 0.4],
    ['radial', 0.25, -0.75, 0.75],
    ['radial', 0.1, 1, 1],
    ['radial', 0.25, 0, 0],
  ] as const)('fills %s from %d by %d', (type, start, range, area) => {
    const points = fillOutline(type, start, range);
    // The shoelace sum gives twice the area, signed by the direction in which the outline runs,
    // hence `abs` and the halving. `% 7` joins the last point to the first, so it relies on an
    // outline of exactly seven points. A fill of 0.3 sums to 0.6 either way round.
    const twice = points.reduce((sum, [x, y], i) => sum + (x * points[(i + 1) % 7][1] - y * points[(i + 1) % 7][0]), 0);
    expect(Math.abs(twice) / 2).toBeCloseTo(area);
  });
});

describe('a button', () => {
  class Shop extends Component {
    bought: string[] = [];
    buy({ target }: ClickEvent, data: string) {
      this.bought.push(data);
      // The list is replaced while the first tap is still being handed out. '2' must arrive all
      // the same, and the second tap must add nothing.
      target.component(Button).clickEvents = [];
    }
  }

  test('calls all its handlers, even if one takes them away', async () => {
    const node = await mount(
      <button size={[80, 80]} clickEvents={[call(Shop, 'buy', '1'), call(Shop, 'buy', '2')]}>
        <Shop />
      </button>,
    );
    await tap(node);
    await tap(node);
    expect(node.component(Shop).bought).toEqual(['1', '2']);
  });

  test('that does not sink darkens its ground under the finger', async () => {
    const node = await mount(
      <button size={[200, 80]} dips={false}>
        <sprite name="ground" size={[200, 80]} />
        <sprite name="icon" size={[40, 40]} />
      </button>,
    );
    const [ground, icon] = [node.get('ground'), node.get('icon')];
    // A start other than 0 shows that letting go restores the old haze instead of clearing it.
    ground.haze = 5;
    touch.start(node.worldPosition);
    expect([ground.haze === 5, icon.haze]).toEqual([false, 0]);
    touch.end(node.worldPosition);
    expect(ground.haze).toBe(5);
  });

  test('that is switched off turns grey, or shows its disabled picture', async () => {
    const node = await mount(
      <button interactable={false}>
        <label name="text" string="买" />
      </button>,
    );
    const [button, sprite, label] = [node.component(Button), node.component(Sprite), node.get('text', Label)];
    // Both frames have the same size, so only their identity tells them apart.
    const [normal, disabled] = [new SpriteFrame(9, 9), new SpriteFrame(9, 9)];
    // The picture is set while the button is off, and must still be the one that comes back when
    // it is switched on.
    sprite.spriteFrame = normal;
    expect([sprite.grey, label.grey]).toEqual([true, true]);
    button.disabledSprite = disabled;
    expect([sprite.spriteFrame === disabled, sprite.grey, label.grey]).toEqual([true, false, false]);
    button.interactable = true;
    expect(sprite.spriteFrame).toBe(normal);
  });
});

test('one toggle of a group stays checked', async () => {
  const group = await mount(
    <toggleGroup>
      {[0, 100].map(x => (
        <toggle at={[x, 0]} size={[80, 80]} isChecked={x === 0}>
          <node name="checkmark" />
        </toggle>
      ))}
    </toggleGroup>,
  );
  const toggled = vi.fn();
  group.children[1].on('toggle', toggled);
  await tap(group.children[1]);
  // This toggle is checked already. The tap neither unchecks it nor tells its listener again, so
  // one event is heard in all.
  await tap(group.children[1]);
  expect(group.getComponentsInChildren(Toggle).map(toggle => toggle.checkMark?.active)).toEqual([false, true]);
  expect(toggled).toHaveBeenCalledOnce();
});

test.each([
  [0.25, 50],
  [7, 200],
  [NaN, 0],
  [-1, 0],
])('a progress of %d draws %d units from the left', async (progress, width) => {
  const node = await mount(
    <progressBar>
      <sprite name="bar" size={[200, 10]} />
    </progressBar>,
  );
  node.component(ProgressBar).progress = progress;
  // The share is held between 0 and 1, and NaN counts as 0: 7 draws the full 200. The left edge
  // stays at -100 even when the width is 0.
  expect(node.get('bar').box).toMatchObject({ x: -100, width });
});

test('a slider follows the finger, and keeps it from the scroll view around it', async () => {
  const node = await mount(
    <scrollView size={[400, 400]} direction="horizontal">
      <node name="content" size={[400, 400]}>
        <slider name="slider" size={[200, 10]}>
          <node name="handle" size={[30, 30]} />
        </slider>
      </node>
    </scrollView>,
  );
  const slider = node.get('view/content/slider', Slider);
  // The track runs from -100 to 100. The handle goes from -100 to 50, which is 150 / 200 = 0.75.
  // The scroll view moves along the same axis, so it would compete for this drag.
  await drag(slider.node.get('handle'), { x: 150, y: 0 });
  expect([slider.progress, slider.handle?.x]).toEqual([0.75, 50]);
});

test('an edit box hides a password, keeps to its limits and tells each step', async () => {
  const node = await mount(<editBox size={[200, 50]} password maxLength={4} inputMode="numeric" placeholder="密码" />);
  const box = node.component(EditBox);
  const heard: string[] = [];
  for (const event of ['editingBegan', 'textChanged', 'editingReturn', 'editingEnded'] as const)
    node.on(event, () => heard.push(event));
  await tap(node);
  // The numeric mode drops the 'a' and the limit cuts the rest to '1234'. The whole string comes
  // in one call, so `textChanged` is heard once.
  box.type('12a3456');
  box.submit();
  expect(heard).toEqual(['editingBegan', 'textChanged', 'editingReturn', 'editingEnded']);
  expect([node.get('TEXT_LABEL', Label).string, node.get('PLACEHOLDER_LABEL').active]).toEqual(['••••', false]);
  box.password = false;
  expect(node.get('TEXT_LABEL', Label).string).toBe('1234');
});

describe('a layout', () => {
  const cells = [0, 1, 2].map(() => <node size={[40, 20]} />);

  // Row: 3 × 40 + 2 × 10 = 140, so the first centre is -70 + 20 = -50. Reversed, the first cell
  // touches the right edge: 100 - 20 = 80. Column: the origin is the top left corner, so x is 5 +
  // 20 and y is -5 - 10. Grid: 40 + 10 + 40 fills the 90, the third cell wraps and is centred, and
  // the height becomes 20 + 4 + 20.
  test.each([
    [<layout gap={10}>{cells}</layout>, [140, 20], '-50,0 0,0 50,0'],
    [
      <layout reverse size={[200, 20]}>
        {cells}
      </layout>,
      [200, 20],
      '80,0 40,0 0,0',
    ],
    [
      <layout type="column" anchor={[0, 1]} padding={5} align="start">
        {cells}
      </layout>,
      [50, 70],
      '25,-15 25,-35 25,-55',
    ],
    [
      <layout type="grid" size={[90, 0]} gap={[10, 4]} justify="center">
        {cells}
      </layout>,
      [90, 44],
      '-25,12 25,12 0,-12',
    ],
  ])('arranges case %#', async (element, size, expected) => {
    const node = await mount(element);
    expect([node.width, node.height]).toEqual(size);
    expect(places(node).join(' ')).toBe(expected);
  });

  test('follows its children by the end of the frame, unless it is switched off', async () => {
    const node = await mount(<layout>{cells}</layout>);
    node.children[0].active = false;
    node.children[1].width = 100;
    await step();
    // The inactive child takes no room: 100 + 40 = 140.
    expect(node.width).toBe(140);
    node.component(Layout).enabled = false;
    node.children[1].destroy();
    await step();
    expect(node.width).toBe(140);
  });
});

test('a node keeps its distance from the edges of a parent that grows', async () => {
  const parent = await mount(
    <node size={[200, 100]}>
      <node size={[10, 10]}>
        <Widget left={10} right={30} bottom={5} />
      </node>
    </node>,
  );
  parent.setSize(400, 200);
  await step();
  // Left and right together stretch the node: 400 - 10 - 30 = 360, from -200 + 10. Bottom alone
  // only moves it, to -100 + 5, and the height stays 10.
  expect(parent.children[0].box).toEqual({ x: -190, y: -95, width: 360, height: 10 });
});
