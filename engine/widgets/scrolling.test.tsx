/*
 * Drives scroll views, lists and page views with simulated drags, taps and wheel turns, and reads
 * back offsets, events and rendered rows. Each `open` helper mounts a fresh widget under the
 * stage, and `step` lets time pass so that glides and timed scrolls can finish. Positions are
 * measured from the middle of the widget with y up, while offsets grow from the start of the
 * content, so a viewport 200 high has its top at y = 100.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { call, Component, List, ListItem, Node, PageView, ScrollView, stage, type TagProps } from '..';
import { census, drag, mount, step, tap, turnWheel } from '../testing';

afterEach(async () => {
  stage.root.destroyAllChildren();
  await step();
});

/**
 * Holds the finger still before it lifts, so that a drag ends where it was led and doesn't glide
 * on as a flick.
 */
const RESTING = { restMs: 400 };

describe('a scroll view', () => {
  // Content 1000 high in a view of 200 leaves offsets from 0 to 800.
  async function open(props: TagProps<'scrollView'> = {}) {
    const node = await mount(
      <scrollView size={[200, 200]} {...props}>
        <button name="content" size={[200, 1000]} />
      </scrollView>,
    );
    return { node, view: node.component(ScrollView) };
  }

  test('begins at the top, lets a tap through and makes a drag its own', async () => {
    const { node, view } = await open();
    // The top of the content meets the top of the view: 100 - 500 = -400.
    expect(node.get('view/content').y).toBe(-400);
    const clicked = vi.fn();
    view.content.on('click', clicked);
    // A movement of 4 still counts as a tap. The drag of 240 that follows must add no second
    // click.
    await drag(node, { x: 0, y: 4 });
    await drag(node, { x: 0, y: 240 }, RESTING);
    await step(500);
    expect(clicked).toHaveBeenCalledOnce();
    expect(view.offset.y).toBeCloseTo(240, 0);
  });

  test('glides on after a flick, and comes to rest at the end', async () => {
    const { node, view } = await open();
    const ended = vi.fn();
    node.on('scrollEnded', ended);
    await drag(node, { x: 0, y: 400 });
    await step(2000);
    expect(view.offset.y).toBe(800);
    expect(ended).toHaveBeenCalledOnce();
  });

  // Both kinds report that scrolling began, but without elasticity the content doesn't move, so no
  // "scrolling" follows. The elastic one has returned to 0 a second later.
  test.each([
    [true, -30, ['scrollBegan', 'scrolling', 'scrolling']],
    [false, 0, ['scrollBegan']],
  ])('pulled beyond its start (elastic: %s)', async (elastic, offset, events) => {
    const { node, view } = await open({ elastic });
    const heard: string[] = [];
    for (const event of ['scrollBegan', 'scrolling'] as const) node.on(event, () => heard.push(event));
    await drag(node, { x: 0, y: -40 }, { ms: 33 });
    expect([view.offset.y, heard]).toEqual([offset, events]);
    await step(1000);
    expect(view.offset.y).toBe(0);
  });

  test.each([
    ['the wheel', (node: Node) => turnWheel(node, 900)],
    ['a flick', (node: Node) => drag(node, { x: 0, y: 400 })],
    ['a slow finger', (node: Node) => drag(node, { x: 0, y: 900 }, { ms: 500, ...RESTING })],
  ])('moved to its end by %s asks for more, once until it has grown', async (_, scrollDown) => {
    const { node, view } = await open();
    const wanted = vi.fn();
    node.on('endReached', wanted);
    await scrollDown(node);
    await step(2000);
    // Already at the end, this turn must not ask again. Only the growth to 1200, which moves the
    // end from 800 to 1000, makes the next arrival count.
    turnWheel(node, 100);
    expect(wanted).toHaveBeenCalledOnce();
    view.content.height = 1200;
    turnWheel(node, 900);
    expect(wanted).toHaveBeenCalledTimes(2);
  });

  test('follows the wheel, and keeps inside content that shrinks', async () => {
    const { node, view } = await open();
    turnWheel(node, 5000);
    expect(view.offset.y).toBe(800);
    view.content.height = 300;
    // The offset is cut to 300 - 200 = 100 as soon as the height is written, with no step between.
    // The content's middle then lies at 100 - 150 + 100 = 50.
    expect([view.offset.y, view.content.y]).toEqual([100, 50]);
  });

  // The inner view scrolls sideways and the outer one up and down. The small share of a drag in
  // the other direction must move neither.
  test.each([
    [{ x: -120, y: 5 }, [0, 120]],
    [{ x: -5, y: 120 }, [120, 0]],
  ])('inside another takes only the drags of its direction: %o', async (by, offsets) => {
    const { node, view: outer } = await open();
    const row = (
      <scrollView size={[200, 1000]} direction="horizontal">
        <node name="content" size={[900, 1000]} />
      </scrollView>
    );
    const inner = (await mount(row, outer.content)).component(ScrollView);
    await drag(node, by, { ms: 100, ...RESTING });
    expect([outer.offset.y, inner.offset.x].map(Math.round)).toEqual(offsets);
  });
});

describe('a list', () => {
  // Records what the list asks of its handlers, and names each row after its index so that a test
  // can recognise it.
  class Rows extends Component {
    rendered: number[] = [];
    selected: number[][] = [];
    render(row: Node, index: number) {
      row.name = `row${index}`;
      this.rendered.push(index);
    }
    select(_: Node, index: number, before: number) {
      this.selected.push([index, before]);
    }
  }

  async function open(count: number, props: TagProps<'list'> = {}) {
    const node = await mount(
      <list size={[200, 200]} row={<node size={[100, 50]} />} render={call(Rows, 'render')} {...props}>
        <Rows />
      </list>,
    );
    const list = node.component(List);
    list.numItems = count;
    return { node, list, rows: node.component(Rows) };
  }

  test('renders the rows in view during each write of the count', async () => {
    const { list, rows } = await open(1000);
    // Four rows of 50 fill the view of 200. Taking them out with `splice` empties the record for
    // the next check.
    expect(rows.rendered.splice(0)).toEqual([0, 1, 2, 3]);
    list.numItems = 1000;
    // Row 2 is in view and is rendered again; row 500 is not, and is passed over.
    list.updateItem([2, 500]);
    expect(rows.rendered.splice(0)).toEqual([0, 1, 2, 3, 2]);
    list.numItems = 0;
    expect([rows.rendered, list.content.children]).toEqual([[], []]);
  });

  test('shows 1,000 rows with no more nodes than fit plus two, and leaves none behind', async () => {
    const before = census();
    const { node, list } = await open(1000);
    // An index beyond the end leads to the last row, whose middle then lies 25 above the bottom
    // edge, at -75.
    list.scrollTo(5000, 2);
    await step(2100);
    expect(list.getItemByListId(999)).toMatchObject({ name: 'row999', worldPosition: { x: 0, y: -75 } });
    expect(list.getItemByListId(0)).toBeNull();
    expect(Node.liveCount - before.nodes - ['list', 'view', 'content'].length).toBeLessThanOrEqual(4 + 2);
    node.destroy();
    await step(50);
    expect(census()).toEqual(before);
  });

  test('that gets shorter while it is scrolled renders only rows that exist', async () => {
    const { list, rows } = await open(100);
    list.scrollTo(90, 0);
    rows.rendered = [];
    list.numItems = 6;
    // Six rows are 300 high, so the offset falls back to 100 and the first row in view is 2.
    expect(rows.rendered).toEqual([2, 3, 4, 5]);
  });

  // With 0 columns, as many rows stand side by side as fit: two of 100 in 200, so the third begins
  // a second line. Sideways, the second row's middle lies at -100 + 5 + 100 + 10 + 50 = 65. With
  // `lackCenter`, two lines of 50 are centred together, and a row alone in its line is centred
  // too.
  test.each([
    [{ columns: 0 }, 3, { x: -50, y: 25 }],
    [{ direction: 'horizontal', gap: 10, padding: 5 }, 2, { x: 65, y: 0 }],
    [{ lackCenter: true }, 2, { x: 0, y: -25 }],
    [{ lackCenter: true, columns: 2 }, 3, { x: 0, y: -25 }],
  ] as const)('places its last row with %o', async (props, count, place) => {
    const { list } = await open(count, props);
    expect(list.getItemByListId(count - 1)?.worldPosition).toEqual(place);
  });

  test('points a row out once, and then stays where the player has moved it', async () => {
    const { list } = await open(50);
    const offsets: number[] = [];
    // The second 9 is ignored, so the offset stays at the 100 to which `scrollTo(2, 0)` has set
    // it. The -1 moves nothing, but lets 9 be pointed out once more, at 9 * 50 = 450.
    for (const row of [9, 9, -1, 9, 20]) {
      list.pointOut(row, 0);
      await step(100);
      offsets.push(list.scrollView.offset.y);
      list.scrollTo(2, 0);
    }
    expect(offsets).toEqual([450, 100, 100, 450, 1000]);
  });

  test('tells which row was chosen', async () => {
    const { list, rows } = await open(9, { selectedEvent: call(Rows, 'select') });
    list.scrollTo(4, 0);
    // Row 4 is at the top, so its middle is at 75 and that of row 5 at 25. The first choice
    // reports -1 as the row before it.
    for (const y of [75, 25]) await tap({ x: 0, y });
    expect(rows.selected).toEqual([
      [4, -1],
      [5, 4],
    ]);
  });
});

test('a page view turns by a long drag and returns after a short one', async () => {
  const node = await mount(
    <pageView size={[200, 100]}>
      <pageIndicator name="dots" />
    </pageView>,
  );
  const view = node.component(PageView);
  const pages = [new Node(), new Node(), new Node()];
  for (const page of pages) view.addPage(page);
  // The drag of 90 turns to the second page, and the one of 30 falls back to it.
  for (const x of [-90, -30]) {
    await drag(node, { x, y: 0 }, RESTING);
    await step(500);
  }
  expect([view.currentPage, pages[1].worldPosition]).toEqual([1, { x: 0, y: 0 }]);
  expect(node.get('dots').children.map(dot => dot.opacity === 255)).toEqual([false, true, false]);
});

describe('a list of unusual rows', () => {
  const turned = vi.fn();

  class Feed extends Component {
    render(row: Node, index: number): void {
      row.height = index % 2 ? 150 : 50;
    }

    turn(page: number): void {
      turned(page);
    }
  }

  test('gives each row of its own size that much room', async () => {
    const row = (
      <node size={[200, 100]}>
        <ListItem adaptiveSize />
      </node>
    );
    const node = await mount(
      <list size={[200, 300]} row={row} render={call(Feed, 'render')}>
        <Feed />
      </list>,
    );
    const list = node.component(List);
    const edges = () => list.content.drawOrder.map(({ worldBox: { y, height } }) => [y + height, y]);
    list.numItems = 1000;
    // Heights alternate between 50 and 150, so four rows reach from 150 past the lower edge at
    // -150.
    expect(edges().flat()).toEqual([150, 100, 100, -50, -50, -100, -100, -250]);
    for (let y = 0; y <= 650; y += 50) list.scrollView.scrollToOffset({ y });
    // Each pair of rows takes 200, so row 7 begins at 3 * 200 + 50 = 650, just at the top edge.
    // Rows 8 and 9 follow it.
    expect(edges().flat()).toEqual([150, 0, 0, -50, -50, -200]);
  });

  test('comes to rest on a page, and tells when that is another', async () => {
    const node = await mount(
      <list size={[200, 200]} row={<node size={[200, 200]} />} pageChangeEvent={call(Feed, 'turn')}>
        <Feed />
      </list>,
    );
    const list = node.component(List);
    list.numItems = 5;
    // The first drag passes to page 1. The second is too short to leave it, and so must not be
    // reported.
    for (const y of [130, 40]) {
      await drag(node, { x: 0, y }, RESTING);
      await step(600);
      expect(list.scrollView.offset.y).toBe(200);
    }
    // Page 9 doesn't exist among five, so the list goes to the last one and reports 4.
    list.scrollTo(9, 0);
    expect(turned.mock.calls).toEqual([[1], [4]]);
  });
});
