/*
 * Mounts one widget at a time on a stage, works it by taps, drags and steps of game time, and
 * compares what its handlers were told with what it shows. The handlers write to one shared list,
 * in the order of their calls, so a test can also prove that a touch was ignored or a value was
 * told twice. The list is emptied after each test, and spies are undone with it. Pauses between
 * touches matter, since several widgets behave differently while they still move or rest.
 */
import { ChoiceList, CountSlider, RadioGroup, StateButton } from '@game/assets/widgets/parts/choices';
import { InnerList, OuterList } from '@game/assets/widgets/parts/scrolling';
import { DropDownMenu, FoldOutTab, TabList } from '@game/assets/widgets/parts/tabs';
import { ButtonContinueClickC } from '@game/client/util/Components/buttons/ButtonContinueClickC';
import { ContBtn } from '@game/client/util/Components/buttons/ContBtn';
import { PolygonButton } from '@game/client/util/Components/buttons/PolygonButton';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { SpriteFreamChange } from '@game/client/util/Components/buttons/SpriteFreamChange';
import { StateBtn } from '@game/client/util/Components/buttons/StateBtn';
import { CheckBoxItem } from '@game/client/util/Components/choice/CheckBoxItem';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { RadioButton } from '@game/client/util/Components/choice/RadioButton';
import { SaveFileComponent } from '@game/client/util/Components/SaveFileComponent';
import { ScrollViewOptimize } from '@game/client/util/Components/scroll/ScrollViewOptimize';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { MULT_SUBTAG_CLICK_EVENT, MultFuncBtn } from '@game/client/util/Components/tabs/MultFuncBtn';
import { SwitchBaseLayerComponent } from '@game/client/util/Components/tabs/SwitchBaseLayerComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayer } from '@game/client/util/views/PopLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, call, Component, events, host, List, type Node, ScrollView, snapshots } from '@game/engine';
import { drag, tap } from '@game/engine/testing';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { pictureOf, shownIn, stageFor } from './stageFor';

const heard: unknown[] = [];

/**
 * Stands in for a game component that widgets call by method name. It keeps the second argument:
 * the text bound by hear for a button, or the chosen index for a list of boxes.
 */
class Ear extends Component {
  hear(_event: unknown, what: unknown): void {
    heard.push(what);
  }

  fill(row: Node): void {
    // Twenty items of 100 make an inner list far wider than its 300, so that it has room to
    // scroll.
    for (const list of row.getComponentsInChildren(List)) list.numItems = 20;
  }
}

const hear = (what = '') => call(Ear, 'hear', what);

afterEach(() => {
  // Emptied in place, because the handlers hold this very array.
  heard.length = 0;
  vi.restoreAllMocks();
});

describe('tabs', () => {
  // Records its index along with the data, so that the order in which pages are filled can be
  // seen.
  class Page extends ActivitySubContentBaseComponent {
    override subIndex = 0;

    setData(data: unknown): void {
      heard.push([this.subIndex, data]);
    }
  }

  class Hub extends SwitchBaseLayerComponent {
    protected override msgMap = {
      0: { cmdCode: -1 },
      1: { cmdCode: CmdCode.QUERY_USER_SCORE, resp: buildProto.Award },
    };
    protected override switchTagEventName = 'hub_tab' as const;
    protected override activityOverText = '活动已结束';

    /**
     * Tab 0 has no command of its own in msgMap, so its page is filled from here; tab 1 gets its
     * data from the server's reply.
     */
    protected override switchTagDelegate(_tag: Node, index: number): void {
      if (index === 0) this.refreshSubContent(0, 'own');
    }

    override onClickClose(): void {
      // Destroying the node lets the test see the closing through isValid.
      this.node.destroy();
    }
  }

  test('the chosen one takes no touch and wears the chosen icon', async () => {
    const { game, node } = await stageFor(
      <TabList texts={['甲', '乙']} icons={['theme/lock']} chosenIcons={['theme/tick']} />,
    );
    node.component(TagList).setTagSelectEvent((_tag, index) => heard.push(index));
    // The second tap on 乙 must go unheard, as that tab is chosen by then.
    for (const text of ['甲', '乙', '乙']) await game.tap(text);
    expect(heard).toEqual([0, 1]);
    // Each icon list has a single entry, which serves both tabs: the unchosen one shows the lock,
    // the chosen one the tick.
    expect(node.children.map(tab => pictureOf(tab, 'icon'))).toEqual(['theme/lock', 'theme/tick']);
    node.component(TagList).setTotalTagByState(false);
    expect(node.getComponentsInChildren(Button).map(button => button.interactable)).toEqual([true, true]);
  });

  test('a tabbed layer makes each page once, fills it from its reply, and closes when the feature is over', async () => {
    const pages = [0, 1].map(index => (
      <node name={`page${index}`}>
        <Page subIndex={index} />
      </node>
    ));
    const { game, node } = await stageFor(
      <node>
        <Hub tagList="tagList" subContentContainer="pages" subContentPrefabs={pages} />
        <TabList texts={['甲', '乙']} />
        <node name="pages" />
      </node>,
    );
    node.component(Hub).sendLoginMsg(CmdCode.QUERY_USER_SCORE);
    await game.quiet();
    expect(shownIn(node.get('pages'))).toEqual(['page1']);
    events.emit('hub_tab', 0);
    // Two children after coming back to page 0 mean that it was shown again, not made a second
    // time.
    expect([shownIn(node.get('pages')), node.get('pages').children.length]).toEqual([['page0'], 2]);
    // Page 0 is filled by the delegate, page 1 by the reply, and page 0 once more on the return.
    // The match lets the reply carry further fields.
    expect(heard).toMatchObject([
      [0, 'own'],
      [1, { count: 0 }],
      [0, 'own'],
    ]);
    for (const msg of ['别的', '活动已结束']) {
      // Checked at the start of each round, so the second round proves that the first, unrelated
      // message left the layer open.
      expect(node.isValid).toBe(true);
      events.emit(ConstantVals.SERVER_ERROR, { msg, errorcode: 0, cmd: 0 });
    }
    expect(node.isValid).toBe(false);
  });

  test('a fold-out tab chooses its first row at each unfolding, and comes right when folded half way', async () => {
    const { game, node } = await stageFor(<FoldOutTab text="贵族" />);
    const tab = node.component(MultFuncBtn);
    const depths = () => [node.height, ...node.get('rows').children.map(row => row.y)];
    events.on(MULT_SUBTAG_CLICK_EVENT, data => heard.push(data), tab);
    tab.SubTagArray = ['炮台', '翅膀'].map((title, customData) => ({ title, customData }));
    await game.tap('贵族');
    await game.step(1100);
    // 炮台 is already chosen by the unfolding, so its tap adds nothing and only 翅膀 is heard. The
    // custom data goes in as a number and comes out as text.
    for (const title of ['炮台', '翅膀']) await game.tap(title);
    tab.flodMultBtn();
    await game.step(60);
    expect(node.height).toBe(62);
    // Unfolds again only 60 ms after the folding began. The rows must still end at their full
    // depths, 54 apart, and the last '0' heard shows that the first row is chosen whatever text is
    // passed here.
    tab.clickMainTagCb(null, '5');
    await game.step(300);
    expect(depths()).toEqual([177, -61, -115]);
    expect(heard).toEqual(['0', '1', '0']);
  });

  test('a menu opens one list at a time, pushes the entries below it down, and calls the first item', async () => {
    const entries = ['甲', '乙'].map(text => ({
      text,
      items: [1, 2].map(item => ({ text: text + item, onClick: hear(text + item) })),
    }));
    const { game, node } = await stageFor(
      <DropDownMenu entries={entries}>
        <Ear />
      </DropDownMenu>,
    );
    await game.tap('甲');
    // Comes right after the first tap, without a pause, and calls nothing: 乙1 is heard only once,
    // at the end. The next tap on 甲 does not call 甲1 again either.
    await game.tap('乙');
    await game.step(250);
    await game.tap('甲');
    await game.tap('甲2');
    // Two open items push the entry below from -72 to -180, which is 54 for each.
    expect([game.texts(node), node.get('entry1').y]).toEqual([['甲', '甲1', '甲2', '乙'], -180]);
    await game.tap('乙');
    await game.step(250);
    expect([game.texts(node), node.get('entry1').y]).toEqual([['甲', '乙', '乙1', '乙2'], -72]);
    expect(heard).toEqual(['甲1', '甲2', '乙1']);
  });
});

describe('choices', () => {
  test('a radio group starts with a node that exists, and remembers the one before', async () => {
    // There is no option 7 among three, so the group starts at 0.
    const { game, node } = await stageFor(<RadioGroup texts={['甲', '乙', '丙']} chosen={7} />);
    const radio = node.component(RadioButton);
    await game.tap('丙');
    // Index 3 is past the last option and changes nothing. Had it counted, 2 would now be the one
    // before; instead getNextClickId still gives 0, the choice before 丙.
    radio.setClick(3);
    expect([radio.getNextClickId(), radio.getClickId()]).toEqual(['0', '2']);
    expect(node.children.map(option => pictureOf(option))).toEqual([
      'widgets/chip',
      'widgets/chip',
      'widgets/chip-chosen',
    ]);
  });

  test.each([
    [false, [1], ['normal', 'checked']],
    [true, [], ['disabled', 'disabled']],
  ])('a list of boxes, disabled: %s', async (disabled, choices, looks) => {
    const { game, node } = await stageFor(
      <ChoiceList texts={['甲', '乙']} disabled={disabled} onChoose={hear()}>
        <Ear />
      </ChoiceList>,
    );
    await game.tap('乙');
    // A second tap on the chosen box is not told again, so the list of choices holds a single 1.
    await game.tap('乙');
    // An index below zero is refused with an error in the log, and the looks stay as the taps left
    // them.
    node.component(CheckBoxList).defaultIndex = -1;
    game.log.expectError(/the number set the wrong/);
    expect([heard, node.children.map(box => shownIn(box)[1])]).toEqual([choices, looks]);
  });

  test('a list adopts the boxes that stand in its prefab', async () => {
    const Box = ({ name, x }: { name: string; x: number }) => (
      <button
        name={name}
        at={[x, 0]}
        size={[80, 80]}
        spriteFrame="theme/knob"
        onClick={call(CheckBoxItem, 'clickEvent')}
      >
        <CheckBoxItem spr_item="." spr_frame_arr={['theme/knob-off', 'theme/knob']} />
      </button>
    );
    const { game, node } = await stageFor(
      <node>
        <Ear />
        <CheckBoxList item_list={['a', 'b']} default_index={1} click_event={hear()} />
        <Box name="a" x={0} />
        <Box name="b" x={100} />
      </node>,
    );
    // The list has renamed its boxes by index, so a and b are no longer their names. Box 1 is the
    // default and its tap stays silent; only the tap on box 0 is heard.
    for (const box of ['cboxitem_1', 'cboxitem_0']) await game.tap(box);
    expect([heard, node.children.map(box => pictureOf(box))]).toEqual([[0], ['theme/knob', 'theme/knob-off']]);
  });

  test('a count slider steps within its bounds, and tells of every value', async () => {
    const { game, node } = await stageFor(<CountSlider max={10} />);
    const slide = node.component(SlidePlus);
    events.on(SlidePlus.SLIDE_CHANGE_EVENT, value => heard.push(value), slide);
    // 0.55 of 10 is 5.5, which is told as 5. One step up gives 6, so the handle lands on 0.6 and
    // not on 0.65.
    slide.SlideProgress = 0.55;
    await game.tap('plus');
    expect(slide.slider?.progress).toBe(0.6);
    await drag(node.get('slider/handle'), { x: 200, y: 0 }, { ms: 1 });
    // The drag has reached the upper bound, so this step stays at 10, and the step down then gives
    // 9.
    await game.tap('plus');
    await game.tap('minus');
    expect(heard).toEqual([5, 6, 6, 10, 10, 9]);
  });
});

describe('buttons', () => {
  // Puts the components under test on a button whose clicks land in heard, so that a click they
  // hold back is missing there.
  const guarded = (...components: Parameters<typeof stageFor>) =>
    stageFor(
      <button name="btn" size={[100, 100]} onClick={hear('click')}>
        <Ear />
        {components}
      </button>,
    );

  test('a guarded one rests for half a second after each click', async () => {
    const { game } = await guarded(<ButtonContinueClickC />);
    // Apart from the time a tap itself takes, the taps fall at 0, 300, 600 and 700 ms. The first
    // and third are heard. The second falls within the rest and must not prolong it, or the third
    // would be lost as well.
    for (const pause of [300, 300, 100, 0]) {
      await game.tap('btn');
      await game.step(pause);
    }
    expect(heard).toHaveLength(2);
  });

  test('a polygon takes only the touches inside it', async () => {
    const corners = [
      [-10, -10],
      [10, -10],
      [10, 10],
      [-10, 10],
    ] as const;
    const { node } = await guarded(<PolygonButton points={corners} />);
    // All three points lie on the button, which is 100 wide, but only 0 lies within the polygon's
    // 10 to either side.
    for (const x of [0, 30, -30]) await tap(node.toWorld({ x, y: 0 }));
    expect(heard).toHaveLength(1);
  });

  test('a held one repeats until the finger leaves it; a quick second touch makes no first call', async () => {
    const { game, node } = await guarded(<ContBtn />);
    const callback = vi.fn();
    node.component(ContBtn).initContBtnConfig({ updateTime: 0.3, callback, param: 7 });
    await drag(node, { x: 0, y: 0 }, { ms: 1000 });
    // Three intervals of 0.3 s fit into the second, and one more call comes without waiting for an
    // interval.
    expect(callback).toHaveBeenCalledTimes(4);
    await game.step(100);
    // The finger slides off the button within 50 ms and makes no call, so the tap that follows
    // brings the count from four to five.
    await drag(node, { x: 200, y: 0 }, { ms: 50, restMs: 500 });
    await game.tap('btn');
    expect(callback).toHaveBeenCalledTimes(5);
    expect(callback).toHaveBeenLastCalledWith({ target: node }, 7);
  });

  test('one with states follows the last that has a look', async () => {
    const { game, node } = await stageFor(<StateButton />);
    const button = node.component(StateBtn);
    button.StateData = new Map([
      [1, { btnBg: 'theme/button-red', icon: 'theme/lock', content: '解锁' }],
      [2, { btnBg: 'theme/button-blue', content: '使用' }],
    ]);
    // State 3 has no entry, so the look of state 2 stays. That look names no icon, and the lock
    // from state 1 must be hidden.
    for (const state of [1, 2, 3]) button.setBtnCurrentState(state);
    await game.step();
    expect([pictureOf(node), game.texts(node), button.icon.active]).toEqual(['theme/button-blue', ['使用'], false]);
  });

  test('a sprite changes by name, and shows nothing beyond its list', async () => {
    const { node } = await guarded(<SpriteFreamChange sprite={['theme/lock', 'theme/tick']} />);
    // The name is the last part of the picture's path.
    node.component(SpriteFreamChange).setSpriteFreamByName('tick');
    expect(pictureOf(node)).toBe('theme/tick');
    node.component(SpriteFreamChange).setSpriteFreamByIndex(2);
    expect(pictureOf(node)).toBeUndefined();
  });

  test('one that pops a prefab puts it on its background beside the target', async () => {
    const { game } = await guarded(
      <PopLayer targetNode="." greyPre={<node name="grey" />} popPre={<node name="pop" />} />,
    );
    await game.tap('btn');
    // The pop-up's parent is the grey background, and that background must share a parent with the
    // button, which is the target here.
    expect(game.get('grey/pop').parent?.parent).toBe(game.get('btn').parent);
  });
});

describe('scrolling', () => {
  test('rows well outside the view are not drawn', async () => {
    const { game, node } = await stageFor(
      <scrollView size={[100, 200]}>
        <ScrollViewOptimize />
        <layout name="content" type="column">
          {Array.from({ length: 6 }, () => (
            <node size={[100, 120]} />
          ))}
        </layout>
      </scrollView>,
    );
    const view = node.component(ScrollView);
    const drawn = () => view.content.children.map(row => Number(row.opacity > 0)).join('');
    await game.step(50);
    // With no gaps, the third row starts at 240, only 40 below the view's edge, and is still
    // drawn; the fourth starts at 360 and is not. At the bottom the same holds in mirror image.
    expect(drawn()).toBe('111000');
    view.scrollToBottom();
    expect(drawn()).toBe('000111');
  });

  test('a list in a row takes the drags along it and leaves the others to the outer list', async () => {
    const { node } = await stageFor(
      <OuterList
        size={[300, 300]}
        render={call(Ear, 'fill')}
        row={<InnerList size={[300, 100]} row={<node size={[100, 100]} />} />}
      >
        <Ear />
      </OuterList>,
    );
    const list = node.component(List);
    list.numItems = 20;
    await drag(node, { x: -120, y: 0 }, { restMs: 400 });
    await drag(node, { x: 0, y: 120 }, { restMs: 400 });
    // Both offsets are read after both drags, so each also proves that the drag across it left it
    // alone.
    expect(list.getItemByListId(1)?.component(ScrollView).offset.x).toBeCloseTo(120, 0);
    expect(list.scrollView.offset.y).toBeCloseTo(120, 0);
  });
});

test('a capture gives its path when the host took the picture, and the empty text when there is none', async () => {
  const { game, node } = await stageFor(
    <node>
      <SaveFileComponent />
    </node>,
  );
  const saver = node.component(SaveFileComponent);
  // Game time runs while the save is under way. Awaiting the save by itself would leave the clock
  // standing if it waits for a frame.
  const capture = async () => (await Promise.all([saver.startSaveFile(), game.step(200)]))[0];
  // One pixel wide and two high, at four bytes a pixel: the upper row is all ones, the lower all
  // twos, so a swap of rows shows.
  const picture = { width: 1, height: 2, pixels: Uint8ClampedArray.of(1, 1, 1, 1, 2, 2, 2, 2) };
  const take = vi.spyOn(snapshots, 'take').mockReturnValue(picture);
  vi.spyOn(host, 'saveImage').mockReturnValue(true);
  expect(await capture()).toBe('nqQrCodePng.png');
  expect(saver.getPixelsData(node, false)).toEqual(Uint8ClampedArray.of(2, 2, 2, 2, 1, 1, 1, 1));
  // Brings back the real take, which has no picture to give here. saveImage still reports success,
  // so the failure can only come from the missing picture.
  take.mockRestore();
  expect(await capture()).toBe('');
  game.log.expectError(/save image data failed/);
});

/**
 * Adds the test's own event to the engine's typed list, so that Hub may name it and emit accepts
 * it with an index. It has no effect at run time.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    hub_tab: [index: number];
  }
}
