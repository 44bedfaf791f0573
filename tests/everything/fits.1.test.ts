/*
 * Opens the client's views and scenes for a player with huge numbers and long names, and reports
 * the texts that do not fit where they are drawn. What is on screen becomes a list of boxes in
 * world coordinates, from back to front, with one box for each line of text. The checks compare
 * these boxes by geometry alone, so the order of the list decides what hides what. Names must be
 * lengthened before a view opens, and the game needs time to settle before it is measured. The
 * tests gather the messages and expect none.
 */
import type { Sample } from '@game/assets/Sample';
import { shownNodes } from '@game/app/screen';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { propRecordOf } from '@game/common/data/catalogue';
import { MAX_LEVEL } from '@game/common/data/levels';
import { HIGHEST_VIP } from '@game/common/data/vip';
import {
  contains,
  mapRect,
  type Node,
  type Point,
  type Rect,
  scenes,
  ScrollView,
  Sprite,
  TextWidget,
} from '@game/engine';
import type { Scenario } from '@game/server/scenarios/Scenario';
import { expect, test } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import { type Game, startGame } from '../harness';
import { shareOf } from '../share';
import { casesIn, clear, EVERYTHING, inSpecialRooms, startInRoomOf, startWithEverything, viewCases } from './viewCases';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
/** How long a page takes to come and to stand still. */
const SETTLES_MS = 3000;
/**
 * Holds only for text that has been scaled down: font size 20 at scale 0.5 gives 10 and is
 * reported, while a font size of 10 at scale 1 passes.
 */
const SMALLEST_SIGNS = 12;
/** Full-width signs at the ends of a text have air at their sides. */
const AIR = 8;
/**
 * Compared with the opacity of each node on the way up, not with their product: two nested nodes
 * at 40 still count as seen.
 */
const FAINT = 30;
/** What a text must stay on. A bar is none, since counts stand at its marks. */
const GROUND = /^theme\/(badge|button|card|cell|paper|pill|plate|round|row|toast|well)|\/look\/paper$/;

/** A name as long as the form takes it. */
const LONG_NAME = 'MERMAID_WARRIOR';
/** What a player has after many years of play. */
const RICH: Scenario = {
  ...EVERYTHING,
  level: MAX_LEVEL,
  vip: HIGHEST_VIP,
  score: 888_888_888_888,
  tickets: 88_888_888,
  props: EVERYTHING.props.map(({ id }) => ({ id, count: propRecordOf(id)?.stackable ? 888 : 8_888_888 })),
  arrange: ({ record }) => void (record.nickname = `${LONG_NAME}0`),
};

/**
 * Several entries can share a node, since a text gives one for each line. Empty words mark a
 * picture.
 */
interface Shown {
  node: Node;
  box: Rect;
  /** What a line of text says. */
  words: string;
}

const middleOf = ({ x, y, width, height }: Rect): Point => ({ x: x + width / 2, y: y + height / 2 });

/** The text's lines, without the air above and below them. */
function linesOf(text: TextWidget): Shown[] {
  const { node, shownLines, textBox } = text;
  const height = textBox.height / shownLines.length;
  const air = Math.max(0, height - text.fontSize * text.textScale);
  return shownLines.map((words, index) => {
    // Lines are counted from the top while y grows upwards. With a box 60 high, two lines and
    // signs 20 high, a line has 30 and air is 10, so the first starts at 35 above the bottom and
    // the second at 5.
    const y = textBox.y + textBox.height - (index + 1) * height + air / 2;
    const box = mapRect({ ...textBox, y, height: height - air }, corner => node.toWorld(corner));
    return { node, box, words: words.trim() };
  });
}

/**
 * A clipping ancestor hides a line only if the line's middle is outside it, so a line that is half
 * cut off is still checked.
 */
function isInSight({ node, box }: Shown): boolean {
  for (let around: Node | null = node; around; around = around.parent)
    if (around.opacity < FAINT || (around.clipsTouches && !contains(around.worldBox, middleOf(box)))) return false;
  return true;
}

const isGround = ({ node }: Shown) => GROUND.test(node.getComponent(Sprite)?.spriteFrame?.path ?? '');

/**
 * Small pictures over a text, such as marks, don't hide it. Over a text of 100 by 20, a picture of
 * 60 by 30 that is no ground covers nothing, but one of 60 by 41 does.
 */
const covers = (above: Shown, { box }: Shown) =>
  contains(above.box, middleOf(box)) &&
  above.box.width > box.width / 2 &&
  (isGround(above) || above.box.height > 2 * box.height);

function lieOver(one: Shown, other: Shown): boolean {
  const [a, b] = [one.box, other.box];
  const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  // A tab and its chosen look say the same.
  return width > AIR && height > Math.min(a.height, b.height) / 2 && one.words !== other.words;
}

/** What the view shows, from back to front. */
function shownIn(view: Node): Shown[] {
  const shown = shownNodes(view).flatMap((node): Shown[] => {
    const text = node.getComponent(TextWidget);
    // Blank lines must go, or they would pass for pictures, which have empty words.
    if (text) return linesOf(text).filter(({ words }) => words);
    return node.getComponent(Sprite)?.spriteFrame ? [{ node, box: node.worldBox, words: '' }] : [];
  });
  return shown.filter(isInSight);
}

/** Whether a page cuts off an end of the text, and can't be scrolled there. */
function isCut({ node, box }: Shown): boolean {
  for (let around: Node | null = node; around; around = around.parent) {
    const page = around.getComponent(ScrollView);
    // A page that scrolls sideways can bring the end into sight, so only the pages around it are
    // still asked.
    if (!page || page.horizontal) continue;
    const { x, width } = page.view.worldBox;
    if (box.x < x - AIR || box.x + box.width > x + width + AIR) return true;
  }
  return false;
}

function misfitsIn(view: Node): string[] {
  const shown = shownIn(view);
  const texts = shown.filter(
    (it, index) => it.words && !shown.slice(index).some(above => !above.words && covers(above, it)),
  );
  return texts.flatMap((text, index) => {
    const { node, box, words } = text;
    const { textScale, fontSize } = node.component(TextWidget);
    // Grounds are sought under the node's first visible line, so a later line that has run off its
    // ground is still measured against it.
    const first = texts.find(it => it.node === node)!;
    const grounds = shown.filter(
      it =>
        isGround(it) &&
        node.isInside(it.node.parent!) &&
        contains(it.box, middleOf(first.box)) &&
        it.box.height > box.height,
    );
    // Looking only at later texts keeps a pair from being reported twice.
    const other = texts.slice(index + 1).find(it => lieOver(text, it));
    return [
      textScale < 1 && textScale * fontSize < SMALLEST_SIGNS && 'is squeezed',
      grounds.some(ground => box.width > ground.box.width) && 'is wider than its ground',
      text !== first && grounds.some(ground => box.y < ground.box.y) && 'lies below its ground',
      isCut(text) && 'is cut',
      other && `lies over "${other.words}"`,
    ].flatMap(fault => (fault ? [`"${words}" ${fault}: ${node.path}`] : []));
  });
}

function lengthenNames({ world }: Game): void {
  // One digit keeps the names equally long: serial 123 gives MERMAID_WARRIOR3, 16 signs.
  for (const [serial, profile] of world.company.all.entries())
    Object.assign(profile, { nickname: `${LONG_NAME}${serial % 10}` });
  for (const { record } of world.clubs.all) Object.assign(record, { name: '深海霸王龙骑士团' });
}

async function misfitsOf(game: Game, { view, data }: Sample): Promise<string[]> {
  // A text outside the tabs' pages is seen again under each tab, and the set keeps its message
  // once.
  const misfits = new Set<string>();
  const look = async () => {
    await pass(SETTLES_MS);
    const root = PopLayerManger.getPopView(view!);
    for (const misfit of root ? misfitsIn(root) : []) misfits.add(misfit);
  };
  void PopLayerManger.popView(view!, data?.());
  await look();
  for (const tab of PopLayerManger.getPopView(view!)?.getComponentInChildren(TagList)?.getTagNodes() ?? []) {
    if (!tab.activeInHierarchy) continue;
    await game.tap(tab);
    await look();
  }
  return [...misfits];
}

const share = (cases: typeof viewCases) => shareOf(oneIn(6, cases), ([, { view }]) => view!.path);

test.each([HALL, ROOM])('each text of a view has room for itself: %s', { timeout: 300_000 }, async place => {
  const game = await startWithEverything(place, RICH);
  lengthenNames(game);
  const misfits: string[] = [];
  for (const [, sample] of share(casesIn(place))) {
    await clear(game, place);
    misfits.push(...(await misfitsOf(game, sample)));
  }
  expect(misfits).toEqual([]);
});

test('each text of a special room’s view has room for itself', { timeout: 300_000 }, async () => {
  const misfits: string[] = [];
  for (const [, sample] of share(inSpecialRooms)) {
    const game = await startInRoomOf(sample);
    lengthenNames(game);
    misfits.push(...(await misfitsOf(game, sample)));
  }
  expect(misfits).toEqual([]);
});

test.each([HALL, ROOM])('each text of the scene has room for itself: %s', async place => {
  const game = await startGame({ scenario: RICH });
  lengthenNames(game);
  await game.login();
  await (place === HALL ? game.goTo(HALL) : game.enterRoom());
  // Closing is repeated so that a view that opens after one round is closed in the next and
  // doesn't cover the scene.
  for (let waited = 0; waited < 5; waited++) {
    PopLayerManger.closeAllPopView();
    await pass(1000);
  }
  expect(misfitsIn(scenes.canvas!)).toEqual([]);
});
