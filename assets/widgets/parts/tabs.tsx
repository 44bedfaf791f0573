/*
 * Builds three kinds of tab navigation: a flat row or column of tabs, a side tab with sub-tabs
 * that fold out, and a menu whose entries may hold items. The markup supplies named nodes, plates
 * and colours, while `TagList`, `MultFuncBtn` and `DownMenu` receive them as props and take the
 * clicks on the tabs. Names such as "tab0", "rows", "childeMask" and "colorLb" therefore belong to
 * the contract with those scripts. The pictures and inks at rest are set twice, on the nodes and
 * in the script's props, and both must agree.
 */
import { Icon, Tab, tabSizes, tabTone, Text, tones, typeSizes } from '@game/assets/theme';
import { DownMenu } from '@game/client/util/Components/choice/DownMenu';
import { MultFuncBtn } from '@game/client/util/Components/tabs/MultFuncBtn';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Children, type HandlerCall, toRgb, type NodeProps, type Pair } from '@game/engine';

/**
 * Also part of the pitch that `DropDownMenu` works out by hand, since its entries stand in a plain
 * node and not in a layout.
 */
const TAB_GAP = 10;

interface TabListProps extends NodeProps {
  texts: readonly string[];
  kind?: 'side' | 'top';
  tabSize?: Pair;
  /** Pictures beside the texts, by tab; one serves all. */
  icons?: readonly string[];
  /**
   * Falls back to `icons`, so a tab keeps its picture when chosen unless others are given.
   */
  chosenIcons?: readonly string[];
  /** What else a tab holds, such as a red dot. */
  extra?: (index: number) => Children;
}

/** A `TagList` of "tab0", "tab1" …: the first at the node's place, the others below it or to its right. */
export function TabList({
  texts,
  kind = 'side',
  tabSize = tabSizes[kind],
  icons = [],
  chosenIcons = icons,
  extra,
  at: [x, y] = [0, 0],
  children,
  ...props
}: TabListProps) {
  const [width, height] = tabSize;
  // Without icons the texts get no indent. With them, a tab beyond the end of the list takes the
  // first picture, which is how a single one serves all.
  const hasIcon = icons.length > 0;
  // The layout is anchored at its leading edge, so it is moved back by half a tab to put the
  // middle of the first tab on the given place. With y = 100 and tabs 60 high, the layout's top is
  // at 130 and the first tab's middle at 100. More tabs then extend the list without moving the
  // first.
  const flow =
    kind === 'side'
      ? ({ type: 'column', anchor: [0.5, 1], at: [x, y + height / 2] } as const)
      : ({ type: 'row', anchor: [0, 0.5], at: [x - width / 2, y] } as const);
  return (
    <layout name="tagList" gap={TAB_GAP} {...flow} {...props}>
      <TagList hasIcon={hasIcon} iconNormalSpriteFrame={icons} iconDisabledSpriteFrame={chosenIcons} />
      {texts.map((text, index) => (
        <Tab
          name={`tab${index}`}
          text={text}
          kind={kind}
          size={tabSize}
          indent={hasIcon ? 38 : 0}
          onClick={call(TagList, 'clickTag')}
        >
          {hasIcon && <Icon picture={icons[index] ?? icons[0]} side={36} at={[32 - width / 2, 0]} />}
          {extra?.(index)}
        </Tab>
      ))}
      {children}
    </layout>
  );
}

/**
 * In both pairs the plate at rest comes first and the chosen one second; the scripts and the nodes
 * pick them by that index.
 */
const TAB_PLATES = ['theme/tab-side', 'theme/tab-side-chosen'];
const SUB_PLATES = ['widgets/chip', 'widgets/chip-chosen'];
const SUB_SIZE: Pair = [tabSizes.side[0] - 14, 48];
/**
 * 48 for the plate and 6 between plates make 54, the step for fold-out rows and menu items alike.
 */
const SUB_PITCH = SUB_SIZE[1] + 6;

/**
 * Measured from the plate's left edge, the icon takes 9 to 39 and the title 40 up to 8 short of
 * the right edge, so they don't overlap. The button has no plate of its own and covers the row's
 * whole plate.
 */
const SubTabRow = () => (
  <node size={[SUB_SIZE[0], SUB_PITCH]}>
    <sprite name="bg" spriteFrame={SUB_PLATES[0]} size={SUB_SIZE} />
    <Icon side={30} at={[24 - SUB_SIZE[0] / 2, 0]} />
    <Text name="title" color={tabTone.ink} size={[SUB_SIZE[0] - 48, 40]} at={[16, 0]} />
    <button name="btn" size={SUB_SIZE} />
  </node>
);

/** A `MultFuncBtn`: a side tab that grows downwards from its top edge, which is its place. */
export function FoldOutTab({ text, children, ...props }: NodeProps & { text: string }) {
  const [width, height] = tabSizes.side;
  // The node's origin is its top edge, so whatever belongs in the middle of the tab goes down by
  // half its height: -32 for a tab 64 high.
  const middle: Pair = [0, -height / 2];
  return (
    <node name="foldOut" size={tabSizes.side} anchor={[0.5, 1]} {...props}>
      <MultFuncBtn
        mainTag="."
        subTag="rows"
        subTagPre={<SubTabRow />}
        distanceY={7}
        mainIconArray={TAB_PLATES}
        subIconArray={SUB_PLATES}
        titleColors={[tabTone.ink, tones.gold.ink]}
      />
      <node name="rows" at={middle} />
      <button
        name="bg"
        spriteFrame={TAB_PLATES[0]}
        size={tabSizes.side}
        at={middle}
        dips={false}
        onClick={call(MultFuncBtn, 'clickMainTagCb')}
      />
      <Text
        name="title"
        text={text}
        fontSize={typeSizes.button}
        color={tabTone.ink}
        size={[width - 44, 46]}
        at={middle}
      />
      <sprite name="arrow" spriteFrame="widgets/arrow" scale={0.8} at={[width / 2 - 13, middle[1]]} active={false} />
      {children}
    </node>
  );
}

interface MenuEntry {
  text: string;
  onClick?: HandlerCall;
  /** What else it holds, such as a red dot. */
  mark?: Children;
  /**
   * `MenuItems` doesn't read the items of an item, so the menu is one level deep.
   */
  items?: readonly MenuEntry[];
}

/**
 * Splits a colour into red, green and blue from 0 to 255, the form in which `DownMenu` gets its
 * colours: "#d2521b" becomes [210, 82, 27].
 */
const channelsOf = (color: string) => [16, 8, 0].map(shift => (toRgb(color) >> shift) & 255);

function MenuItems({ items }: { items: readonly MenuEntry[] }) {
  const [width, entryHeight] = tabSizes.side;
  // Must not be zero, as the anchor below divides by it: an entry with nothing under it leaves
  // `items` out instead of passing an empty list.
  const height = items.length * SUB_PITCH;
  // The mask's box begins below the entry, while its origin stays in the entry's middle.
  const anchorY = 1 + (entryHeight / 2 + 2) / height;
  // With three items and an entry 64 high, the height is 162 and the anchor 1 + 34 / 162, which
  // puts the box's top 34 below the entry's middle, 2 below its lower edge. "childNode" rests 162
  // higher, where even the last item lies above the box and is cut off.
  return (
    <mask name="childeMask" size={[width, height]} anchor={[0.5, anchorY]}>
      <node name="childNode" at={[0, height]} active={false}>
        {items.map(({ text, onClick, mark }, index) => (
          <button
            name={`item${index}`}
            spriteFrame={SUB_PLATES[0]}
            size={SUB_SIZE}
            at={[0, -2 - (index + 0.5) * SUB_PITCH]}
            onClick={onClick}
          >
            <Text name="colorLb" text={text} color={tabTone.ink} size={[SUB_SIZE[0] - 16, 40]} />
            {mark}
          </button>
        ))}
      </node>
    </mask>
  );
}

/** A `DownMenu` of "entry0" …, the first at the node's place. Choosing an entry also calls its first item. */
export function DropDownMenu({ entries, children, ...props }: NodeProps & { entries: readonly MenuEntry[] }) {
  const [normal, chosen] = [channelsOf(tabTone.ink), channelsOf(tones.gold.ink)];
  return (
    <node name="menu" {...props}>
      <DownMenu
        p_normalSpfAry={[TAB_PLATES[0]]}
        p_selectSpfAry={[TAB_PLATES[1]]}
        p_normalColorfAry={normal}
        p_selectColorfAry={chosen}
        p_childMenuNormalSpfAry={[SUB_PLATES[0]]}
        p_childMenuSelectSpfAry={[SUB_PLATES[1]]}
        p_childMenuNormalColorfAry={normal}
        p_childMenuSelectColorfAry={chosen}
        hasCallDefaultFun
      />
      {entries.map(({ text, onClick, mark, items }, index) => (
        <button
          name={`entry${index}`}
          spriteFrame={TAB_PLATES[0]}
          size={tabSizes.side}
          at={[0, -index * (tabSizes.side[1] + TAB_GAP)]}
          dips={false}
          onClick={onClick}
        >
          <Text name="colorLb" text={text} fontSize={typeSizes.button} color={tabTone.ink} />
          {mark}
          {items && <MenuItems items={items} />}
        </button>
      ))}
      {children}
    </node>
  );
}
