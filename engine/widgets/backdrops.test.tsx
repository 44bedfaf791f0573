/*
 * Checks which nodes the drawing leaves out, and which covers are listed for the bars. Each test
 * starts with "hall" beneath "hub", whose child "view" carries a backdrop over the whole stage.
 * The tests then change that tree and call `draw`, which brings the flags of the containers up to
 * date.
 */
import { DESIGN, Node, SpriteFrame, stage } from '@game/engine';
import '@game/engine/testing';
import { beforeEach, expect, test } from 'vitest';
import { changedCovers, coversInOrder, leaveOutCovered } from './backdrops';
import { leaveOutEmptyMasks, Mask } from './Mask';
import { Sprite } from './Sprite';

let [hall, hub, view, close]: Node[] = [];

function draw(): void {
  // Null means that no cover has changed, and then what was left out before stays so.
  const covers = changedCovers();
  if (covers) leaveOutCovered(covers);
  leaveOutEmptyMasks();
}

beforeEach(() => {
  stage.root.destroyAllChildren();
  stage.frame(0);
  [hall, hub, view, close] = ['hall', 'hub', 'view', 'close'].map(name => new Node(name));
  stage.root.addChild(hall);
  stage.root.addChild(hub).addChild(view).addChild(close);
  // The view sits at the hub's origin, so this centres its picture on the stage, where it reaches
  // all four edges.
  hub.setPosition(DESIGN.width / 2, DESIGN.height / 2);
  const spriteFrame = Object.assign(new SpriteFrame(1386, 640), { isBackdrop: true });
  view.addComponent(Sprite, { spriteFrame });
  draw();
});

test('only what lies beneath a backdrop is left out of the drawing, and it stays active', () => {
  expect([hall, hub, view, close].map(({ container }) => container.visible)).toEqual([false, true, true, true]);
  expect(hall.activeInHierarchy).toBe(true);
});

// Each change breaks one condition of `hidesAllBeneath`. At a scale of 0.95 the picture is only
// 608 high and 1316.7 wide, an opacity of 250 is already below 1, and the other picture is not
// marked as a backdrop.
test.each<[string, () => unknown]>([
  ['pops up', () => (view.scale = 0.95)],
  ['fades', () => (hub.opacity = 250)],
  ['slides away', () => (view.x = 200)],
  ['is hidden', () => (hub.active = false)],
  ['is cut by a mask', () => hub.addComponent(Mask)],
  ['shows another picture', () => (view.component(Sprite).spriteFrame = new SpriteFrame(1386, 640))],
  ['is gone', () => (view.destroy(), stage.frame(0))],
])('a backdrop that %s hides nothing', (_, change) => {
  change();
  draw();
  expect(hall.container.visible).toBe(true);
});

test('a mask is drawn only while something shows inside', () => {
  const band = hub.addChild(new Node('band'));
  const news = band.addChild(new Node('news'));
  band.addComponent(Mask);
  // Draws first, because the flag is only worked out during a drawing.
  const isDrawn = () => (draw(), band.container.renderable);
  expect(isDrawn()).toBe(false);
  news.addComponent(Sprite, { spriteFrame: new SpriteFrame(9, 9) });
  expect(isDrawn()).toBe(true);
  news.active = false;
  expect(isDrawn()).toBe(false);
});

test('the bars beside the stage follow the backdrop that hides the others, and the sheets of colour over it', () => {
  const names = () => coversInOrder().map(({ node }) => node.name);
  const addCover = (parent: Node, name: string, size: number, isBackdrop: boolean) => {
    const node = parent.addChild(new Node(name));
    node.addComponent(Sprite, { spriteFrame: Object.assign(new SpriteFrame(size, size), { isBackdrop }) });
    // Three times the stage, so that even "sea", centred on the stage's corner, reaches over all
    // of it.
    node.setSize(3 * DESIGN.width, 3 * DESIGN.height);
    return node;
  };
  addCover(close, 'dim', 8, false);
  addCover(hall, 'sea', 1386, true);
  expect(names()).toEqual(['view', 'dim']);
  view.scale = 0.95;
  // The smaller view hides nothing any more, so the list now starts at "sea", the next backdrop
  // further back.
  expect(names()).toEqual(['sea', 'view', 'dim']);
  hub.active = false;
  expect(names()).toEqual(['sea']);
});
