import { TabInk } from '@game/assets/theme/TabInk';
import { grown, Text } from '@game/assets/theme';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type NodeProps, type Pair } from '@game/engine';

/** The plates of `TitledTabs`, for a field `tagSps`. */
export const TAB_TITLES = ['theme/tab-top', 'theme/tab-top-chosen'];

/** A `TagList` whose tabs each have a "title", which the view changes with the choice. */
export const TitledTabs = ({ texts, size, ...props }: NodeProps & { texts: readonly string[]; size: Pair }) => (
  <node name="tagList" {...props}>
    <TagList />
    {texts.map((text, index) => (
      <button
        name={`tab${index}`}
        size={size}
        autoGrey={false}
        at={[(index - (texts.length - 1) / 2) * (size[0] + 6), 0]}
        onClick={call(TagList, 'clickTag')}
      >
        <TabInk button="." caption="label" />
        <sprite name="title" spriteFrame={TAB_TITLES[0]} size={size} />
        <Text name="label" text={text} fontSize={24} size={grown(size, -8)} />
      </button>
    ))}
  </node>
);
