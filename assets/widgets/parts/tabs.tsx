import { Icon, Tab, tabSizes } from '@game/assets/theme';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Children, type NodeProps, type Pair } from '@game/engine';

export const TAB_GAP = 10;

interface TabListProps extends NodeProps {
  texts: readonly string[];
  kind?: 'side' | 'top';
  tabSize?: Pair;
  /** Pictures beside the texts, by tab; one serves all. */
  icons?: readonly string[];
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
  const hasIcon = icons.length > 0;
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
